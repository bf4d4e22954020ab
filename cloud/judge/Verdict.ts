/** What the local cloud and Google's emulator answered to one case. */
export interface Verdict {
  name: string;
  expected: string;
  local: string;
  google: string;
}
