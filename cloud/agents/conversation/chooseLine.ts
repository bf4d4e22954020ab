import { isMeantFor, isOfModule } from '../isMeantFor';
import { admits } from '../knowledge';
import type { Mood, ReplyItem } from './Conversation';
import type { Line, Scene } from './Scene';

export interface Wish {
  utteranceClass: string;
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
  const options = scene.lines
    .filter((line) => line.utterance_class === wish.utteranceClass && suits(line, scene, wish))
    .flatMap((line) => {
      const text = filledIn(line.template.text, scene, wish);
      if (!text || wish.except.includes(text)) return [];
      const isStale = scene.saidLately.includes(text);
      return { line, text, score: specificity(line, scene, wish) - (isStale ? 5 : 0) + scene.random() };
    });
  const [best] = options.sort((a, b) => b.score - a.score);
  if (!best) return undefined;
  const { template } = best.line;
  return {
    ...template,
    text: best.text,
    attachment: { ...template.attachment, utterance_class: wish.utteranceClass },
  };
}

const followsIntent = (line: Line, { intent }: Wish) => !!intent && !!line.intents?.includes(intent);

function suits(line: Line, scene: Scene, wish: Wish) {
  const day = scene.time.getDay();
  const partOfWeek =
    day % 6 === 0 ? ['weekend'] : day >= 2 && day <= 4 ? ['weekday', 'midweek'] : ['weekday'];
  return (
    admits(line.agent, scene.kind) &&
    isMeantFor(line, scene, followsIntent(line, wish)) &&
    admits(line.sentiment && [line.sentiment], wish.mood) &&
    admits(line.requirements, scene.lifeStage) &&
    admits(line.session, reached(PRACTICE, scene.finishedChats)) &&
    admits(line.day, WEEKDAYS[day], ...partOfWeek) &&
    admits(line.day_time, reached(DAY_TIMES, scene.time.getHours()))
  );
}

function specificity(line: Line, scene: Scene, wish: Wish) {
  const fitsMood = wish.mood !== 'default' && line.sentiment === wish.mood;
  return (followsIntent(line, wish) ? 3 : 0) + (isOfModule(line, scene) ? 2 : 0) + (fitsMood ? 6 : 0);
}

/** Nothing where the line has a placeholder whose value is not known. */
function filledIn(text: string, scene: Scene, { commitment }: Wish) {
  const values: Record<string, string | undefined> = {
    name: scene.firstName,
    module: scene.moduleName,
    commitment,
  };
  const placeholder = /\{(name|module|commitment)\}/g;
  if ([...text.matchAll(placeholder)].some(([, name = '']) => !values[name])) return undefined;
  return text.replace(placeholder, (_, name) => values[name] ?? '');
}
