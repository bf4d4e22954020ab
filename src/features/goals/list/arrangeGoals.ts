import { titleOf } from '../actions/goalActions';
import { type Goal, isOpen, isPressing, pillarOf } from '../Goal';

export type Block = 'important' | 'ongoing' | 'new' | 'done' | 'failed';

/** A card in its block: the id of its goal, then those of the goals folded under it. */
interface Place {
  block: Block;
  ids: string[];
  /** The intent group whose goals fold here. */
  group?: string;
}

export interface Arrangement {
  places: Place[];
  /** Goals that hold their title against others. A stashed one still does, or its twin would pop up in its place. */
  listed: string[];
  /** Goals that came when the budget was spent. One enters for each that is stashed, or every change would add cards. */
  late: string[];
  /** With `filterMode`: the programs that have open goals, and the one shown. */
  categories: string[];
  category?: string;
  /** The newest open goal. */
  latestId?: string;
}

export interface Options {
  /** How many open goals one delivery may add. */
  budget: number;
  groupItems?: boolean;
  filterMode?: boolean;
  hideOffTrack?: boolean;
}

export const NOTHING_ARRANGED: Arrangement = { places: [], listed: [], late: [], categories: [] };

const FALLBACK_CATEGORY = 'communication';

const categoryOf = (goal: Goal) => pillarOf(goal) ?? FALLBACK_CATEGORY;

/** Sorts goals, given newest first, into blocks. A goal that has its place in `before` keeps it, whatever its status. */
export function arrangeGoals(goals: Goal[], options: Options, before = NOTHING_ARRANGED): Arrangement {
  const present = new Map(goals.map((goal) => [goal.id, goal]));
  const isShown = (id: string) => present.has(id) && !present.get(id)?.hide;
  const filter = options.filterMode ? categoriesOf(goals, before) : { categories: [], category: undefined };
  const candidates = goals.filter(
    (goal) => !options.filterMode || categoryOf(goal) === (filter.category ?? FALLBACK_CATEGORY),
  );

  let places = before.places
    .map((place) => ({ ...place, ids: place.ids.filter(isShown) }))
    .filter(({ ids }) => ids.length > 0);
  const listed = new Set(before.listed.filter((id) => present.has(id)));
  const late: string[] = [];
  const placed = new Set(places.flatMap(({ ids }) => ids));
  const vacated = before.places
    .filter(({ block }) => block !== 'done' && block !== 'failed')
    .flatMap(({ ids }) => ids.filter((id) => !isShown(id)));
  const budget = { waiting: vacated.length, new: options.budget };

  for (const goal of candidates) {
    const { id, intentClass } = goal;
    if (!intentClass || goal.hide || placed.has(id)) continue;
    const kind = before.late.includes(id) ? 'waiting' : 'new';
    if (budget[kind] <= 0) {
      late.push(id);
      continue;
    }
    const isTitleTaken = [...listed].some(
      (other) => other !== id && titleOf(present.get(other) ?? {}) === titleOf(goal),
    );
    const group = options.groupItems ? intentClass.split('_')[2] : undefined;
    const fold = group ? places.find((place) => place.group === group) : undefined;
    const block = blockOf(goal);

    if (fold && goal.important) {
      places = [
        ...places.filter((place) => place !== fold),
        { block: 'important', group, ids: [id, ...fold.ids] },
      ];
      budget[kind]--;
    } else if (fold) {
      if (isTitleTaken) continue;
      fold.ids.push(id);
      budget[kind]--;
    } else if (block === 'failed') {
      places.push({ block, ids: [id] });
      continue;
    } else if (isTitleTaken || (block !== 'done' && goal.offTrack && options.hideOffTrack)) {
      continue;
    } else if (block === 'done') {
      places.push({ block, ids: [id] });
    } else {
      places.push({ block, group, ids: [id] });
      budget[kind]--;
    }
    listed.add(id);
  }

  return { ...filter, places, listed: [...listed], late, latestId: candidates.find(isOpen)?.id };
}

function blockOf(goal: Goal): Block {
  if (goal.done) return 'done';
  if (goal.failed) return 'failed';
  if (isPressing(goal)) return 'important';
  return goal.onTrack || goal.offTrack ? 'ongoing' : 'new';
}

/** Categories keep their order, and the one shown stays also when its last goal is done. */
function categoriesOf(goals: Goal[], before: Arrangement) {
  const open = goals.filter((goal) => goal.intentClass && isOpen(goal));
  const counted = open.map(categoryOf);
  const category = before.category ?? open.map(pillarOf).find(Boolean) ?? counted[0];
  const kept = before.categories.filter((each) => each === category || counted.includes(each));
  return { category, categories: [...new Set([...kept, ...counted])] };
}
