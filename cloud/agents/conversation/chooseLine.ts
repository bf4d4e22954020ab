import { isMeantFor, isOfModule, selects } from '../isMeantFor';
import { isOpenQuestion } from '../questionClasses';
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

/** A line that suits the person and the moment: the most specific of those not said lately, else that of longest ago. */
export function chooseLine(scene: Scene, wish: Wish): ReplyItem | undefined {
  const isWanted = (line: Line) =>
    wish.classes.includes(line.utterance_class) ||
    (wish.followUpClasses?.includes(line.utterance_class) && followsIntent(line, wish));
  const options = scene.lines
    .filter((line) => isWanted(line) && suits(line, scene, wish))
    .flatMap((line) => {
      const text = filledIn(line.template.text, scene, wish.commitment);
      if (!text || wish.except.includes(text)) return [];
      const lastSaid = scene.saidLately.findLastIndex(isWordedAs(line.template.text));
      return { line, text, lastSaid, score: specificity(line, scene, wish) + scene.random() };
    });
  // "Neither up nor down" is no remark on a bad day, not even for a change. Most questions do for any mood.
  const isRemark = !wish.classes.some((name) => isOpenQuestion(name));
  const fitting = options.filter(({ line }) => isRemark && fitsMood(line, wish));
  const [best] = (fitting.length > 0 ? fitting : options).sort(
    (a, b) => a.lastSaid - b.lastSaid || b.score - a.score,
  );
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

const fitsMood = (line: Line, { mood }: Moment) => mood !== 'default' && line.sentiment === mood;

function specificity(line: Line, scene: Scene, wish: Wish) {
  // What a creator has written goes before what her module borrows, or what serves every program.
  const [ownKey = '', motherKey] = scene.moduleKeys;
  const isOwn = isOfModule(line, scene)
    ? motherKey && line.leadership?.includes(ownKey)
    : line.category?.includes(scene.program ?? '');
  return (
    (followsIntent(line, wish) ? 3 : 0) +
    (isOfModule(line, scene) ? 2 : 0) +
    (isOwn ? 1 : 0) +
    (fitsMood(line, wish) ? 6 : 0)
  );
}

const PLACEHOLDER = /\{(name|module|commitment|promise)\}/g;

/** Whether a sentence is this line, whatever its placeholders stood for. */
function isWordedAs(template: string) {
  const parts = template.split(/\{.*\}/);
  return (said: string) =>
    parts.length > 1 ? said.startsWith(parts[0] ?? '') && said.endsWith(parts[1] ?? '') : said === template;
}

/** Nothing where the line has a placeholder whose value is not known. */
export function filledIn(text: string, scene: Scene, commitment?: string) {
  const values: Record<string, string | undefined> = {
    name: scene.firstName,
    module: scene.moduleName,
    commitment,
    promise: scene.promise,
  };
  if ([...text.matchAll(PLACEHOLDER)].some(([, name = '']) => !values[name])) return undefined;
  return text.replace(PLACEHOLDER, (_, name) => values[name] ?? '');
}
