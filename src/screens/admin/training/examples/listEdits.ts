/** What a person has changed in a list, kept apart from the list, which others may change meanwhile. */

export interface Row {
  /** Names the entry whatever its position: its stored text, and which of several equal ones it is. */
  key: string;
  /** Missing in a row that the person has added. */
  stored?: string;
  text: string;
}

/** The rows that differ from what is stored, by their key. */
export type Edits = ReadonlyMap<string, Row>;

export const NO_EDITS: Edits = new Map();

/** An edit whose entry has gone meanwhile follows at the end, like a new entry. */
export function rowsOf(list: string[], edits: Edits): Row[] {
  const seen = new Map<string, number>();
  const rows = list.map((stored) => {
    const nth = (seen.get(stored) ?? 0) + 1;
    seen.set(stored, nth);
    const key = `${nth} ${stored}`;
    return edits.get(key) ?? { key, stored, text: stored };
  });
  const listed = new Set(rows);
  return [...rows, ...[...edits.values()].filter((row) => !listed.has(row))];
}

export function withText(edits: Edits, row: Row, text: string): Edits {
  return text === row.stored ? without(edits, [row]) : new Map(edits).set(row.key, { ...row, text });
}

export const without = (edits: Edits, rows: Row[]): Edits =>
  new Map([...edits].filter(([key]) => !rows.some((row) => row.key === key)));

let addedRows = 0;

export function withAdded(edits: Edits, texts: string[]): Edits {
  const rows = texts.map((text): Row => ({ key: `added ${++addedRows}`, text }));
  return new Map([...edits, ...rows.map((row) => [row.key, row] as const)]);
}

/** Generated lists come with a "#" before each sentence. */
export const piecesOf = (text: string) =>
  text
    .split('#')
    .map((piece) => piece.trim())
    .filter(Boolean);

/** The list to store. Only what was typed is split: an untouched entry keeps its "#". */
export function applyEdits(list: string[], edits: Edits): string[] {
  const rows = rowsOf(list, edits).map(({ key, text }) => (edits.has(key) ? piecesOf(text) : [text]));
  return [
    ...rows.flatMap((pieces) => pieces.slice(0, 1)),
    ...rows.flatMap((pieces) => pieces.slice(1)),
  ].filter(Boolean);
}
