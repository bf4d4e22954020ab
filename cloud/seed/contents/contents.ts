/*
 * Builds the seed records for articles, tips and quotes and exports them as one map from document
 * path to record. The tip collections are merged into a table keyed by module value, which also
 * gives articles their topics and decides which modules a quote is linked to. Each of the three
 * lists pairs a short name with a record, and the export turns that name into a path through
 * contentId. All of this is computed while the module loads, so the helper constants must stay
 * above the lists that call them.
 */
import { ANY_TOPIC } from '@cloud/agents/parser/createParser';
import type { Plain } from '@cloud/core/Reader';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import type { ContentRecord } from '@/core/data/records/content';
import { MODULES, PROGRAMS } from '../catalogue/catalogue';
import { daysAgo } from '../daysAgo';
import { ACCOMPLISHMENT_TIPS } from './accomplishmentTips';
import { ARTICLES } from './articles';
import { BALANCE_TIPS } from './balanceTips';
import { contentId } from './contentId';
import { ENGAGEMENT_TIPS } from './engagementTips';
import { MEANING_TIPS } from './meaningTips';
import { POSITIVITY_TIPS } from './positivityTips';
import { QUOTES } from './quotes';
import { RELATIONSHIPS_TIPS } from './relationshipsTips';

type Content = Plain<ContentRecord>;

/**
 * The keys are module values, and lookups go by exact match. If two collections had the same key,
 * the later spread would replace the whole entry, topics and tips together, instead of joining
 * them.
 */
const TIPS = {
  ...POSITIVITY_TIPS,
  ...ENGAGEMENT_TIPS,
  ...RELATIONSHIPS_TIPS,
  ...MEANING_TIPS,
  ...ACCOMPLISHMENT_TIPS,
  ...BALANCE_TIPS,
};

/**
 * Spread first into each record, so that fields written after it win. Articles and tips replace
 * contentVotes with a computed number, while quotes keep the 1. The requirements array is one
 * shared object in all these records, so it must not be changed in place.
 */
const PUBLISHED: Content = {
  program: 'default',
  active: true,
  public: true,
  requirements: ['default'],
  contentVotes: 1,
  commentsCount: 0,
};

/**
 * Combined with topics to form class names, and used alone as the keys of a tip's intentCategory.
 * One more kind here adds one class per topic to each record that carries classes.
 */
const INTENT_KINDS = [
  'accomplishment',
  'indicator',
  'conclusions',
  'challenge',
  'failurereason',
  'activity',
  'intention',
  'consulting',
];

/**
 * Turns a list into a lookup object: ['work', 'focus'] becomes { work: true, focus: true }.
 * Duplicates collapse into one key, and an empty list gives an empty object.
 */
const allTrue = (keys: string[]) => Object.fromEntries(keys.map((key) => [key, true]));
/**
 * Gives undefined for a value that is no program, which is why callers use optional chaining on
 * the result.
 */
const programOf = (value: string) => PROGRAMS.find((program) => program.value === value);

/**
 * Goes up one level only. A category whose program has a motherCategory yields that one; a
 * category without a parent, or one that is no program, yields itself. A module can therefore sit
 * in a program or directly in a pillar and still be compared with its neighbors.
 */
const pillarOf = (category = '') => programOf(category)?.motherCategory ?? category;

/** The picture of a module's tip: another of its pillar for each, since they stand side by side, and with its articles. */
function sceneOf(module: (typeof MODULES)[number], index: number) {
  const pillar = pillarOf(module.category);
  // Gathers the pictures of all programs and modules in the same pillar, programs first. The
  // module itself passes the second filter, so its own picture is in the list and the list cannot
  // be empty.
  const scenes = [
    ...PROGRAMS.filter(({ value }) => pillarOf(value) === pillar),
    ...MODULES.filter(({ category }) => pillarOf(category) === pillar),
  ].map(({ url }) => url);
  // Programs and modules may share a picture. Without removing repeats, two neighboring positions
  // could show the same one.
  const different = [...new Set(scenes)];
  // Starts one place after the module's own picture and wraps around at the end. With five
  // pictures and the module's at position 3, tips 0, 1 and 2 get positions 4, 0 and 1. The
  // module's own picture comes back only when index + 1 reaches a multiple of the number of
  // pictures, so a pillar with few pictures does repeat.
  return different[(different.indexOf(module.url) + 1 + index) % different.length];
}

/** A module's key, and those of the modules that are derived from it. */
const keysOf = (value: string) => [
  value,
  ...MODULES.filter((module) => module.value.endsWith(`.${value}`)).map((module) =>
    stripValueVariant(module.value),
  ),
];

/**
 * Tips are spread over these by title length plus position, modulo seven. A first tip with a title
 * of 19 characters gets index 5, saturday.
 */
const WEEKDAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

/** A search compares single words in lower case. */
const wordsOf = (text: string) => [...new Set(text.toLowerCase().match(/[a-z]{4,}/g))];
/**
 * Crosses each topic with each kind, so 'work_focus' gives eight classes, from
 * inform_accomplishment_work_focus to inform_consulting_work_focus, and three topics give 24. No
 * topics give an empty list.
 */
const classesOf = (topics: string[]) =>
  topics.flatMap((topic) => INTENT_KINDS.map((kind) => `inform_${kind}_${topic}`));

/**
 * The module key is taken out of the article under the name value, so that the later spread of the
 * article does not write it into the record.
 */
const articles = Object.entries(ARTICLES).map(([name, { module: value, ...article }]): [string, Content] => {
  // May find nothing. The category is then undefined, and the picture too unless the article
  // brings its own, but the record is still built.
  const module = MODULES.find((module) => module.value === value);
  // An article borrows its topics from the tips of its module. Without an entry there, its classes
  // and intent words are computed as empty.
  const topics = TIPS[value]?.topics ?? [];
  // Splits topics at the underscore and keeps each part once: 'work_planning' and 'work_focus'
  // become work, planning and focus.
  const intentWords = [...new Set(topics.flatMap((topic) => topic.split('_')))];
  // Tags are replaced by a space, not by nothing, so that "end.</p><p>Next" counts as two words.
  // Trimming comes before the split because the outer tags leave spaces at both ends, which would
  // count as empty words.
  const words = article.text
    .replace(/<[^>]+>/g, ' ')
    .trim()
    .split(/\s+/).length;
  // The article is spread last, so any field it sets itself overrides the computed one. The
  // computed votes run from 8 to 30 and depend on the length alone, so they are the same on every
  // run: 500 words leave a remainder of 17 and give 25.
  return [
    name,
    {
      ...PUBLISHED,
      category: 'tips',
      createdAt: daysAgo(20),
      leadership_category: module?.category,
      leadership_quality: keysOf(value),
      textWordCount: words,
      url: module?.url ?? programOf(module?.category ?? '')?.url,
      validated: true,
      contentVotes: 8 + (words % 23),
      utteranceClass: classesOf(topics),
      intentSearchTags: intentWords,
      intentTags: allTrue(intentWords),
      ...article,
    },
  ];
});

/**
 * Walks the modules and not the tip table, so tips under a key that no module has as its value do
 * not appear in the result.
 */
const tips = MODULES.flatMap((module) => {
  // A module without an entry falls back to two empty lists and contributes no records.
  const { topics = [], tips: drafts = [] } = TIPS[module.value] ?? {};
  const intentWords = [...new Set(topics.flatMap((topic) => topic.split('_')))];
  // Drafts are read by position: title, text, explanation, actions. The position of the draft
  // itself matters too, since it sets the picture, age, weekday, reach and name of the tip.
  return drafts.map(([title, text, explanation, actions], index): [string, Content] => {
    // The app's widest searches read a hundred tips. With two of each module, they reach all modules.
    const isGeneral = index < 2;
    // Three tips of a module are dated 90, 60 and 30 days back; a fifth would land in the future.
    // The subtitle is the first explanation without its final period, so explanation needs at
    // least one entry. Votes run from 1 to 9 by title length: 19 characters give 2. Tags keep only
    // runs of four or more letters a to z, so 'work_focus' yields work and focus, and "Can It Be
    // Undone?" just undone.
    const tip: Content = {
      ...PUBLISHED,
      category: 'tips',
      createdAt: daysAgo(90 - index * 30),
      leadership_category: module.category,
      leadership_quality: keysOf(module.value),
      title,
      subtitle: explanation[0].replace(/\.$/, ''),
      text: `<p>${text}</p>`,
      textWordCount: text.split(' ').length,
      url: sceneOf(module, index),
      validated: true,
      explanation,
      actions,
      tags: wordsOf(`${module.text} ${topics.join(' ')} ${title}`),
      // A search shows nine hits, and those by class first.
      utteranceClass: index === 0 ? classesOf(topics) : undefined,
      contentVotes: 1 + (title.length % 9),
      promotion: { weekday: WEEKDAYS[(title.length + index) % WEEKDAYS.length] },
      intentSearchTags: intentWords,
      intentTags: allTrue(isGeneral ? [...intentWords, ANY_TOPIC] : intentWords),
      intentCategory: allTrue(isGeneral ? [...INTENT_KINDS, 'sentiment'] : INTENT_KINDS),
    };
    // Numbers start at 1, as in focus-1. Inserting or reordering drafts therefore moves the names,
    // and with them the paths, to other tips.
    return [`${module.value}-${index + 1}`, tip];
  });
});

/**
 * The keys of the quotes are categories: a program, or a pillar above several programs.
 */
const quotes = Object.entries(QUOTES).flatMap(([program, sayings]) => {
  // Matches a module by its own category or by the parent of that category. A quote of a pillar
  // thus reaches the modules of all its programs, and a quote of a program only those directly in
  // it.
  const modules = MODULES.filter(({ category }) =>
    [category, programOf(category)?.motherCategory].includes(program),
  );
  // The linked modules are narrowed to those with an entry in the tip table, then widened by the
  // keys of the modules derived from them. All sayings under one key get the same links.
  return sayings.map(([title, subtitle], index): [string, Content] => [
    `quote-${program}-${index + 1}`,
    {
      ...PUBLISHED,
      category: 'quotes',
      createdAt: daysAgo(100),
      leadership_category: program,
      leadership_quality: modules.filter(({ value }) => value in TIPS).flatMap(({ value }) => keysOf(value)),
      title,
      subtitle,
    },
  ]);
});

/** Tips and quotes, by path. */
export const CONTENT_DOCUMENTS = Object.fromEntries(
  [...articles, ...tips, ...quotes].map(([name, content]) => [`contents/${contentId(name)}`, content]),
);
