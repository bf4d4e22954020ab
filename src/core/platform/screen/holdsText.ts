/** Whether a field on the screen holds a text, which a reload would drop. */
export const holdsText = (): boolean =>
  [...document.querySelectorAll<HTMLInputElement>(':read-write')].some(
    (field) => !field.closest('[aria-hidden="true"]') && (field.value ?? field.textContent).trim(),
  );
