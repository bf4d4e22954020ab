/** Cut between two words. */
export const shortened = (text: string, longest: number) =>
  text.length <= longest ? text : `${text.slice(0, longest).replace(/\s+\S*$/, '')}…`;
