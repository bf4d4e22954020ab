import { isBlank } from '@/core/data/storedValues';
import { SKIP, type Verdict, write } from '../frame/Verdict';

/** The rule of a plain value: it is written when it is set and differs. */
export const decideValue = (opened: unknown, draft: unknown): Verdict =>
  isBlank(draft) || draft === opened ? SKIP : write(draft);
