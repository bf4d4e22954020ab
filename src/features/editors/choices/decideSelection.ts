import { finishedList, isUntouched, type ListDraft } from '../frame/ListDraft';
import { refuse, SKIP, type Verdict, write } from '../frame/Verdict';

export interface SelectionRules {
  sorting?: boolean;
  selectAtLeastOne?: boolean;
  /** Ticking an option replaces the whole list. */
  selectMaxOne?: boolean;
  /** From this many stored entries on, no further one is offered. */
  maxNumberOfItems?: number;
}

/** The rule of a list whose entries are chosen from options. */
export function decideSelection<Entry>(
  opened: unknown,
  draft: ListDraft<Entry>,
  rules: SelectionRules,
): Verdict {
  if (isUntouched(opened, draft)) return SKIP;
  const list = finishedList(draft, rules.sorting);
  return rules.selectAtLeastOne && list.length === 0
    ? refuse('Need at least one item selected.')
    : write(list, isSingle(rules) ? { isWhole: true } : {});
}

const isSingle = ({ selectMaxOne, maxNumberOfItems }: SelectionRules) =>
  selectMaxOne || maxNumberOfItems === 1;

export function toggleOption(draft: ListDraft, option: string, selectMaxOne?: boolean): ListDraft {
  const { entries } = draft;
  if (entries.includes(option)) {
    return { ...draft, entries: entries.map((entry) => (entry === option ? '' : entry)) };
  }
  return { ...draft, entries: selectMaxOne ? [option] : [...entries, option] };
}
