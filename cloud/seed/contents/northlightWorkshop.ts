/** What Freya has on her desk in the creator tool: a program that is not ready yet, and an article at each stage. */
import { createParser } from '@cloud/agents/parser/createParser';
import { analyse } from '@cloud/backend/tagger/tagContent';
import type { Plain } from '@cloud/core/Reader';
import type { ContentRecord } from '@/core/data/records/content';
import { INTENTS } from '../bot/intents';
import { NORTHLIGHT } from '../catalogue/northlight';
import type { Document } from '../Document';
import { daysAgo } from '../daysAgo';
import { DEMO_PEOPLE } from '../people';
import { picture } from '../picture';
import { contentId } from './contentId';

type Content = Plain<ContentRecord>;

/**
 * The edition marks each record and ends its path, and steadyLead is the category that drafts
 * belong to unless they name another.
 */
const { program: edition, value: steadyLead, url, coach_name, coach_contact_url } = NORTHLIGHT.program;
/**
 * Built once from the intents and handed to each run of the tagger below.
 */
const parse = createParser(INTENTS);

/**
 * Common to the unready program and its module. The active flag is left out on purpose of the
 * spread, since the two set it differently.
 */
const unfinished = {
  program: edition,
  premium: true,
  author: [DEMO_PEOPLE.creator.uid],
  createdAt: daysAgo(3),
};

/**
 * The two documents refer to each other by value, so their strings must change together. The
 * program's initialLevelQuality equals the module's valueID, and the module's category equals the
 * program's value. The module's own value is its valueID, a dot and its motherQuality. The program
 * is inactive while its module is active.
 */
const FIRST_DAYS: Document[] = [
  [
    'leadership_categories/demo-draft-first-days',
    {
      ...unfinished,
      value: 'NORTHLIGHT_first_arriv',
      text: 'First Hundred Days',
      explanationShort: 'Arrive Well in a New Role',
      definition:
        'A new team watches your first weeks closely. Use them to listen before you change anything.',
      initialLevelQuality: 'NORTHLIGHT_liste_meet',
      active: false,
    },
  ],
  [
    'leadership_qualities/demo-draft-listening-tour',
    {
      ...unfinished,
      value: 'NORTHLIGHT_liste_meet.listening',
      valueID: 'NORTHLIGHT_liste_meet',
      motherQuality: 'listening',
      category: 'NORTHLIGHT_first_arriv',
      text: 'Listening Tour',
      explanationShort: 'Meet Everyone Once',
      backgroundColor: NORTHLIGHT.program.backgroundColor,
      icon: picture('icon-listening'),
      level: 1,
      isOriginal: false,
      active: true,
    },
  ],
];

/**
 * Removes the first # of the edition, so an edition '#x' gives a path ending in _x. The edition
 * suffix keeps these paths apart from the ones that contents.ts builds from the same contentId.
 */
const pathOf = (name: string) => `contents/${contentId(name)}_${edition.replace('#', '')}`;

/**
 * Starts an item as inactive and not public. The given fields are spread last and win, which is
 * how the quote below becomes active while public stays false.
 */
const draft = (fields: Content): Content => ({
  program: edition,
  leadership_category: steadyLead,
  active: false,
  public: false,
  contentVotes: 1,
  createdAt: daysAgo(5),
  ...fields,
});

/**
 * Without paragraphs the result has a title and subtitle but no text fields at all, which is the
 * state of an article that was only just created.
 */
function article(title: string, subtitle: string, paragraphs: string[] = []): Content {
  // Becomes false when there are no paragraphs, and spreading false adds nothing, so neither an
  // empty text nor a count appears. Words are counted before the tags are added, and joining with
  // a space keeps the last word of one paragraph apart from the first of the next.
  const text = paragraphs.length > 0 && {
    text: paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join(''),
    textWordCount: paragraphs.join(' ').split(' ').length,
  };
  // Built through draft, so it inherits the inactive state, the category and the date of five days
  // ago. The picture and the source come from the program and its coach.
  return draft({
    category: 'tips',
    leadership_quality: ['all_hands'],
    title,
    subtitle,
    tags: ['all hands'],
    url,
    source: coach_name,
    sourceUrl: coach_contact_url,
    ...text,
  });
}

/** The item after a run of the tagger, with its proposals. An approved one has taken the first three of each kind. */
function analysed(name: string, item: Content, { isApproved = false } = {}): Document[] {
  // The fields go straight into the item, while the proposals are lists by kind and are stored
  // apart from it. The item itself is not changed here; a new object is built below.
  const { proposals, fields } = analyse(item, parse);
  // Copies at most three entries of each kind; a shorter list is taken whole. Without approval
  // this is false and adds nothing when spread, so validated is not set by this step.
  const approval = isApproved && {
    validated: true,
    actions: proposals.actions.slice(0, 3),
    explanation: proposals.explanation.slice(0, 3),
  };
  // Later spreads win: tagger fields over the item, approval over both, and active: true over the
  // draft's false. The analysis is dated four days back, one day after the draft was created. Each
  // kind of proposal follows as its own document below the item, for example keyWords/actions with
  // a single field actions. It holds the full list, even when the item has taken only three.
  return [
    [pathOf(name), { ...item, ...fields, ...approval, active: true, analyzedDate: daysAgo(4) }],
    ...Object.entries(proposals).map(
      ([kind, proposal]): Document => [`${pathOf(name)}/keyWords/${kind}`, { [kind]: proposal }],
    ),
  ];
}

/**
 * The articles go through the stages in order: only a title, then written but inactive, then
 * analysed, then analysed and approved. Results of analysed are spread because each call returns
 * the item and its proposal documents, whereas the other entries are a single path and record. The
 * short names become part of the paths, so they must differ from each other.
 */
export const NORTHLIGHT_WORKSHOP: Document[] = [
  ...FIRST_DAYS,
  [
    pathOf('harbour'),
    draft({
      category: 'quotes',
      leadership_quality: ['bearings', 'even_keel', 'all_hands', 'set_course'],
      title: 'People can bear bad news. What wears them out is no news.',
      subtitle: 'Freya Lindqvist',
      tags: ['lead through change'],
      active: true,
    }),
  ],
  [pathOf('new'), article('A NEW ARTICLE TITLE', 'NEW SUBTITLE')],
  [
    pathOf('rumours'),
    article('Get Ahead of the Rumour', 'Silence Is Filled With Guesses', [
      'A rumour grows wherever a team has questions and no answers. People rarely invent good news, so the story in the corridor is usually worse than the truth.',
      'Ask two colleagues what they have heard this week. Tell your team what is decided and what is still open. Name the date of your next update, and keep that date even when nothing has changed. Trust grows from small promises that are kept.',
    ]),
  ],
  ...analysed(
    'quiet',
    article('Hear the Quiet Ones', 'The Loudest Voice Is Not the Team', [
      'In most meetings three people do nearly all of the talking. Quiet colleagues often see a problem first, because they spend the meeting listening. Their silence is easily mistaken for agreement.',
      'Send your question a day before the meeting. Give everyone two minutes to write before anybody speaks. Speak last, and thank the first person who disagrees with you. A team learns quickly whether honest words are welcome.',
    ]),
  ),
  ...analysed(
    'worry',
    article('Ask About the Worry', 'Resistance Has a Reason', [
      'Resistance to a change is often a worry that nobody has asked about. Arguments do not reach a worry, but a calm conversation does. People who feel heard can live with a decision that they dislike.',
      'Invite one colleague for a short walk. Ask what worries them most about the change. Listen without defending your plan, and repeat what you have heard in your own words. Follow up on one point within a week.',
    ]),
    { isApproved: true },
  ),
];
