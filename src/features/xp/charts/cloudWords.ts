import { capitalised } from '@/core/data/storedText';

/** Each from the most to the least important word. */
export interface WordLists {
  tagsPrimary: readonly string[];
  tagsSecondary: readonly string[];
  tagsThird: readonly string[];
}

export interface CloudWord {
  text: string;
  /** In pixels. */
  size: number;
  /** In degrees. */
  rotate: number;
  /** The list that it comes from, counted from 0. */
  list: number;
}

const SMALLEST_SIZE = 10;

export function cloudWords(
  { tagsPrimary, tagsSecondary, tagsThird }: WordLists,
  baseSize: number,
): CloudWord[] {
  return [
    ...tagsPrimary.map((word, rank) => ({
      text: capitalised(word),
      size: 2 * baseSize - 5 * rank,
      rotate: 0,
      list: 0,
    })),
    ...tagsSecondary.map((text, rank) => ({ text, size: baseSize - 2 * rank, rotate: 0, list: 1 })),
    ...tagsThird.map((text, rank) => ({
      text,
      size: baseSize - 4 * rank,
      rotate: rank === 2 ? 90 : 90 * rank,
      list: 2,
    })),
  ].filter(({ size }) => size >= SMALLEST_SIZE);
}
