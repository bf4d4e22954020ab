/** An accuracy as it is shown: "0.56" and 0.56 read 56. Nothing for what is no number. */
export function percent(accuracy: string | number | undefined): number | undefined {
  const share = Number.parseFloat(String(accuracy));
  return Number.isNaN(share) ? undefined : Math.round(share * 100);
}
