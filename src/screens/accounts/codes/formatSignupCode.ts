import { codeFrom } from '@/core/data/codeFrom';

/** The input rule of every code field, which may also be left empty. */
export const formatSignupCode = (text: string): string => text.trim() && codeFrom(text);

/** Whether enough is typed to be worth looking up. The "#" counts. */
export const isWholeCode = (code: string): boolean => code.length >= 3;
