import { cutText } from '@/core/data/cutText';

/** A text that is longer than `longest` is cut to `kept` characters and three dots. */
export const shorten = (text: string, longest: number, kept = longest - 3): string =>
  text.length > longest ? `${cutText(text, kept)}...` : text;
