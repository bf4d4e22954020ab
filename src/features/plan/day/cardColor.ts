/** A program's colour if the control kit can compute with it: it throws on names and on other lengths. */
export const cardColor = (wanted: string | undefined, fallback: string): string =>
  wanted && /^#([0-9a-f]{3}){1,2}$/i.test(wanted) ? wanted : fallback;
