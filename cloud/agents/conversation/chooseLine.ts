import { isMeantFor, isOfModule, selects } from '../isMeantFor';
import type { Mood, ReplyItem } from './Conversation';
import type { Line, Scene } from './Scene';

export interface Wish {
  classes: string[];
  /** Further classes, of which only the lines that follow up `intent` count. */
  followUpClasses?: string[];
  mood: Mood;
  /** The intent of the answer that the line follows. */
  intent?: string;
  /** Texts that are out of the question. */
  except: string[];
  /** What the person has resolved, for lines that quote it. */
  commitment?: string;
}

const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];
const DAY_TIMES = { sleep: 0, morning: 5, noon: 11, afternoon: 14, evening: 18, night: 22 };
const PRACTICE = { first: 0, basic: 1, intermediate: 5, advanced: 20 };

const reached = (thresholds: Record<string, number>, value: number) =>
  Object.entries(thresholds).findLast(([, from]) => value >= from)?.[0];

/** One of the most specific lines that suit the person and the moment. */
export function chooseLine(scene: Scene, wish: Wish): ReplyItem | undefined {
  const isWanted = (line: Line) =>
    wish.classes.includes(line.utterance_class) ||
    (wish.followUpClasses?.includes(line.utterance_class) && followsIntent(line, wish));
  const options = scene.lines
    .filter((line) => isWanted(line) && suits(line, scene, wish))
    .flatMap((line) => {
      const text = filledIn(line.template.text, scene, wish.commitment);
      if (!text || wish.except.includes(text)) return [];
      const isStale = scene.saidLately.includes(text);
      return { line, text, score: specificity(line, scene, wish) - (isStale ? 5 : 0) + scene.random() };
    });
  const [best] = options.sort((a, b) => b.score - a.score);
  if (!best) return undefined;
  const { template, utterance_class } = best.line;
  return {
    ...template,
    text: best.text,
    attachment: { ...template.attachment, utterance_class },
  };
}

type Moment = Pick<Wish, 'intent' | 'mood'>;

const followsIntent = (line: Line, { intent }: Moment) => !!intent && !!line.intents?.includes(intent);

/** The copy of a line that names no chat holds one empty name. It suits both, like its source. */
const chatsOf = ({ agent }: Line) => (agent?.length === 1 && agent[0] === '' ? undefined : agent);

export function suits(line: Line, scene: Scene, wish: Moment) {
  const day = scene.time.getDay();
  const partOfWeek =
    day % 6 === 0 ? ['weekend'] : day >= 2 && day <= 4 ? ['weekday', 'midweek'] : ['weekday'];
  return (
    selects(chatsOf(line), scene.kind) &&
    isMeantFor(line, scene, followsIntent(line, wish)) &&
    selects(line.sentiment && [line.sentiment], wish.mood) &&
    selects(line.requirements, scene.lifeStage) &&
    selects(line.session, reached(PRACTICE, scene.finishedChats)) &&
    selects(line.day, WEEKDAYS[day], ...partOfWeek) &&
    selects(line.day_time, reached(DAY_TIMES, scene.time.getHours()))
  );
}

function specificity(line: Line, scene: Scene, wish: Wish) {
  const fitsMood = wish.mood !== 'default' && line.sentiment === wish.mood;
  // What a creator has written goes before what her module borrows, or what serves every program.
  const [ownKey = '', motherKey] = scene.moduleKeys;
  const isOwn = isOfModule(line, scene)
    ? motherKey && line.leadership?.includes(ownKey)
    : line.category?.includes(scene.program ?? '');
  return (
    (followsIntent(line, wish) ? 3 : 0) +
    (isOfModule(line, scene) ? 2 : 0) +
    (isOwn ? 1 : 0) +
    (fitsMood ? 6 : 0)
  );
}

/** Nothing where the line has a placeholder whose value is not known. */
export function filledIn(text: string, scene: Scene, commitment?: string) {
  const values: Record<string, string | undefined> = {
    name: scene.firstName,
    module: scene.moduleName,
    commitment,
  };
  const placeholder = /\{(name|module|commitment)\}/g;
  if ([...text.matchAll(placeholder)].some(([, name = '']) => !values[name])) return undefined;
  return text.replace(placeholder, (_, name) => values[name] ?? '');
}
