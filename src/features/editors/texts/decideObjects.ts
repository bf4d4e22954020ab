import { isFieldName } from '@/core/data/isFieldName';
import { inWriting, isSame, listOf, mapOf, valueAt } from '@/core/data/storedValues';
import { refuse, SKIP, type Verdict, write } from '../frame/Verdict';
import { isTooLong, tooLongText } from './lengthLimit';

type Texts = Record<string, unknown>;

/** A list of objects and its new entry. An editor of one object has no `entries`, and works on `added`. */
export interface ObjectsDraft {
  entries: Texts[];
  added: Texts;
}

export interface ObjectRules {
  /** The value is one object of named texts, not a list of them. */
  objectSet?: boolean;
  /** The key whose text takes the place of "TEMPLATE" in a path that ends in "_TEMPLATE". */
  templateParam?: string;
  /** The largest number of characters of a text. */
  max?: number;
}

const TEMPLATE = '_TEMPLATE';

export const openObjects = (value: unknown, { objectSet }: ObjectRules): ObjectsDraft =>
  objectSet ? { entries: [], added: mapOf(value) } : { entries: listOf(value).map(mapOf), added: {} };

const textsOf = ({ entries, added }: ObjectsDraft) =>
  [...entries, added].flatMap(Object.values).map(inWriting);
const hasText = (entry: Texts) => Object.values(entry).some((text) => inWriting(text).trim());

/** `record` tells which keys are taken. A write that makes a new key has a `path`. */
export function decideObjects(
  { path, opened, record }: { path: string; opened: unknown; record: unknown },
  draft: ObjectsDraft,
  rules: ObjectRules,
): Verdict {
  const before = openObjects(opened, rules);
  const edited = textsOf(draft).filter((text) => !textsOf(before).includes(text));
  if (edited.some((text) => isTooLong(text, rules.max))) return refuse(tooLongText(rules.max));

  if (rules.objectSet && path.includes(TEMPLATE)) {
    const key = newKey(path, draft.added, rules, record);
    return typeof key === 'string' ? write(draft.added, { path: key }) : key;
  }
  if (isSame(draft, before)) return SKIP;
  if (!rules.objectSet) return write([...draft.entries, draft.added].filter(hasText));

  const renamed: Texts = {};
  for (const [name, entry] of Object.entries(draft.added)) {
    const key = name.includes(TEMPLATE) ? newKey(name, mapOf(entry), rules, draft.added) : name;
    if (typeof key !== 'string') return key;
    renamed[key] = entry;
  }
  return write(renamed, isSame(renamed, draft.added) ? {} : { path });
}

/** The template with the typed code in it, or a refusal. */
function newKey(template: string, texts: Texts, { templateParam }: ObjectRules, holder: unknown) {
  if (!templateParam) return refuse('Missing Key Parameter');
  const code = inWriting(texts[templateParam]);
  if (!code.trim()) return refuse('Define Key Parameter');
  if (!isFieldName(code)) return refuse('A key takes only the letters A to Z, digits and hyphens');
  const key = template.replace(TEMPLATE, `_${code}`);
  return valueAt(holder, key) === undefined ? key : refuse(`The key ${code} exists already`);
}
