import { cutText } from '@/core/data/cutText';

/** Cut between two words. */
export const shortened = (text: string, longest: number) =>
  text.length <= longest ? text : `${cutText(text, longest).replace(/\s+\S*$/, '')}…`;
