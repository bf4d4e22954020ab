/**
 * The browser scrolls to whatever gets the focus, and so shifts a row when the dialog of a half-hidden slide closes.
 * Keeps the row where it was. Returns the function that ends that.
 */
export function stayPut(box: HTMLElement) {
  let place = box.scrollLeft;
  const note = () => {
    place = box.scrollLeft;
  };
  // Comes before the scroll event of the same focus.
  const restore = () => {
    box.scrollLeft = place;
  };
  box.addEventListener('scroll', note);
  box.addEventListener('focusin', restore);
  return () => {
    box.removeEventListener('scroll', note);
    box.removeEventListener('focusin', restore);
  };
}
