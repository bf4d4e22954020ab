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
  // The scroll event of a moment ago may still be on its way, and a row that moved under the pointer would lose the tap.
  box.addEventListener('pointerdown', note, true);
  box.addEventListener('focusin', restore);
  return () => {
    box.removeEventListener('scroll', note);
    box.removeEventListener('pointerdown', note, true);
    box.removeEventListener('focusin', restore);
  };
}
