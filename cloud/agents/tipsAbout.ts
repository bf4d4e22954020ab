import type { Plain } from '@cloud/core/Reader';
import type { SelectedContent } from '@/core/data/records/content';
import { countShared, stemsOf } from './parser/words';

export type Tip = Plain<SelectedContent>;

export interface Interest {
  /** What the person said. */
  text: string;
  /** The topics that the parser found in it. */
  topics: string[];
  /** Base keys of the modules in play. */
  modules: string[];
  /** Whose tips will do where nothing better is left. */
  program?: string;
}

/** The word under which tips about a topic are filed: "sleep" for "health_sleep". */
export const subjectOf = (topic: string) => topic.slice(topic.lastIndexOf('_') + 1);

const stemsByText = new Map<string, Set<string>>();

/** Every answer is held against the whole library, whose texts seldom change. */
function stemsOfTip(text: string) {
  const stems = stemsByText.get(text) ?? stemsOf(text);
  stemsByText.set(text, stems);
  return stems;
}

/** The tips that have to do with what was said or with the module, the best first. */
export const tipsAbout = (tips: Tip[], interest: Interest): Tip[] =>
  scoreTips(tips, interest)
    .sort((a, b) => b.score - a.score)
    .map(({ tip }) => tip);

export function scoreTips(tips: Tip[], { text, topics, modules, program }: Interest) {
  const said = stemsOf(text);
  const subjects = new Set(topics.map(subjectOf));
  return tips.flatMap((tip) => {
    const words = countShared(said, stemsOfTip([tip.title, ...(tip.tags ?? [])].join(' ')));
    const sharedTopics = countShared(subjects, new Set(tip.intentSearchTags));
    const isOfModule = tip.leadership_quality?.some((module) => modules.includes(module));
    const isOfProgram = program && tip.leadership_category === program;
    // A shared word is often chance ("ask", "write"), so it weighs least.
    const score = (isOfModule ? 3 : 0) + (isOfProgram ? 1 : 0) + sharedTopics * 2 + words / 2;
    if (score === 0) return [];
    const inPassing = countShared(said, stemsOfTip([tip.explanation, tip.actions].flat().join(' ')));
    return { tip: { ...tip, overlap_length: sharedTopics + words }, score: score + inPassing / 4 };
  });
}
