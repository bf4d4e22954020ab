import { inWriting } from '@/core/data/storedValues';
import { isHexColor } from '@/core/widgets/readableColor';
import { refuse, SKIP, type Verdict, write } from '../frame/Verdict';
import { isTooLong, tooLongText } from './lengthLimit';
import { videoId } from './videoId';

export interface TextRules {
  /** The largest number of characters. */
  max?: number;
  /** An empty text may be saved. */
  emptyOption?: boolean;
  /** Title case while typing; a full stop at the end is cut at Save. */
  titleFormat?: boolean;
  hexColorFormat?: boolean;
  /** A link is reduced to its video's id. */
  youTubeFormat?: boolean;
}

export function decideText(opened: unknown, draft: string, rules: TextRules): Verdict {
  if (opened !== undefined && draft === inWriting(opened)) return SKIP;
  const trimmed = draft.trim();
  const titled = rules.titleFormat ? trimmed.replace(/\.$/, '') : trimmed;
  const value = rules.youTubeFormat ? videoId(titled) : titled;
  if (titled && !value) return refuse('This link leads to no video.');
  if (!value && !rules.emptyOption) return SKIP;
  if (isTooLong(value, rules.max)) return refuse(tooLongText(rules.max));
  if (rules.hexColorFormat && !isHexColor(value)) return refuse('Invalid color input');
  return write(value);
}
