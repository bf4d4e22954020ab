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
}

/** The word under which tips about a topic are filed: "sleep" for "health_sleep". */
export const subjectOf = (topic: string) => topic.slice(topic.lastIndexOf('_') + 1);

/** The tips that have to do with what was said or with the module, the best first. */
export function tipsAbout(tips: Tip[], { text, topics, modules }: Interest): Tip[] {
  const said = stemsOf(text);
  const subjects = new Set(topics.map(subjectOf));
  return tips
    .map((tip) => {
      const words = countShared(said, stemsOf([tip.title, ...(tip.tags ?? [])].join(' ')));
      const sharedTopics = countShared(subjects, new Set(tip.intentSearchTags));
      const inPassing = countShared(said, stemsOf([tip.explanation, tip.actions].flat().join(' ')));
      const isOfModule = tip.leadership_quality?.some((module) => modules.includes(module));
      // A shared word is often chance ("ask", "write"), so it weighs least.
      const score = (isOfModule ? 3 : 0) + sharedTopics * 2 + words / 2;
      return { tip: { ...tip, overlap_length: sharedTopics + words }, score: score && score + inPassing / 4 };
    })
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .map(({ tip }) => tip);
}
