/** The first conclusion also serves as the subtitle. */
export type TipDraft = [
  title: string,
  text: string,
  conclusions: [string, string],
  commitments: [string, string],
];

/** By module: the parser's topics that its tips speak to, and the tips. */
export type TipsByModule = Record<string, { topics: string[]; tips: [TipDraft, TipDraft, TipDraft] }>;
