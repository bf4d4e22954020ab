/*
 * Holds the future selves a person can choose from, as full catalogue records and as the smaller
 * copy for a user's record. The hand-written entries carry only what differs between them; a
 * mapping step adds the shared and derived fields once, at module load. The lookup by value then
 * reads the finished records, so it can return the icon that the mapping added.
 */
import type { Plain } from '@cloud/core/Reader';
import type { FutureSelfRecord } from '@/core/data/records/catalogue';
import type { FutureSelf } from '@/core/data/records/user';
import { daysAgo } from '../daysAgo';
import { picture } from '../picture';

/**
 * The links to the catalogue are plain strings. motherCategory holds a program's value, not its
 * title: 'communication' in steady_finisher is the program titled "Accomplishment".
 * sisterQualities holds module values such as 'goal_setting' and 'first_step', so renaming a
 * module means changing it here too. The order of sisterQualities matters, because the first one
 * is also used as the starting quality.
 */
const SELVES = [
  {
    value: 'trusted_leader',
    text: 'A Trusted Leader',
    explanationShort: 'People grow around me',
    definition: 'You ask before you tell, say the hard things kindly and share the credit.',
    group: ['people', 'tasks'],
    motherCategory: 'people',
    sisterQualities: ['coaching', 'listening', 'feedback', 'trust', 'delegation'],
    answerQuestionIssueShortTerm: 'Ask one good question before I give advice.',
    answerQuestionInterest: 'Become a leader whom people like to work with.',
    answerQuestionIssueLongTerm: 'I lead in a way that helps people do their best work.',
  },
  {
    value: 'good_friend',
    text: 'A True Friend',
    explanationShort: 'Close to those I love',
    definition: 'You make time, you listen, and people feel better after talking to you.',
    group: ['people', 'lifestyle'],
    motherCategory: 'people',
    sisterQualities: ['listening', 'trust', 'gratitude', 'conflict'],
    answerQuestionIssueShortTerm: 'Have one unhurried conversation a day.',
    answerQuestionInterest: 'Give the people I love my full attention.',
    answerQuestionIssueLongTerm: 'I have close relationships and make time for them.',
  },
  {
    value: 'brave_voice',
    text: 'A Brave Voice',
    explanationShort: 'I speak up and am heard',
    definition: 'You still get nervous, and you raise your hand anyway.',
    group: ['people', 'ideas'],
    motherCategory: 'confidence',
    sisterQualities: ['courage', 'clear_message', 'self_compassion', 'presenting'],
    answerQuestionIssueShortTerm: 'Speak up once in every meeting or class.',
    answerQuestionInterest: 'Share my ideas with more confidence.',
    answerQuestionIssueLongTerm: 'I say what I think, even when my heart beats faster.',
  },
  {
    value: 'focused_maker',
    text: 'A Focused Maker',
    explanationShort: 'I do what matters first',
    definition: 'You choose one thing, give it your best hours and close the laptop with a clear mind.',
    group: ['tasks'],
    motherCategory: 'priority',
    sisterQualities: ['focus', 'prioritizing', 'habits', 'boundaries'],
    answerQuestionIssueShortTerm: 'Finish one important thing before lunch.',
    answerQuestionInterest: 'Give my most important task my best hour.',
    answerQuestionIssueLongTerm: 'I spend my best hours on work that matters to me.',
  },
  {
    value: 'steady_finisher',
    text: 'A Steady Finisher',
    explanationShort: 'I see things through',
    definition: 'You turn big plans into small steps and take one of them every day.',
    group: ['tasks'],
    motherCategory: 'communication',
    sisterQualities: ['goal_setting', 'persistence', 'habits', 'first_step'],
    answerQuestionIssueShortTerm: 'Take one step toward my goal every day.',
    answerQuestionInterest: 'Move my biggest goal forward, one step a day.',
    answerQuestionIssueLongTerm: 'I finish what I start and enjoy getting there.',
  },
  {
    value: 'curious_explorer',
    text: 'A Curious Explorer',
    explanationShort: 'I keep learning',
    definition: 'You ask the extra question, try the unfamiliar and like changing your mind.',
    group: ['ideas'],
    motherCategory: 'clarity',
    sisterQualities: ['open_mind', 'curiosity', 'courage', 'strengths'],
    answerQuestionIssueShortTerm: 'Try one new thing every week.',
    answerQuestionInterest: 'Follow one question that makes me curious.',
    answerQuestionIssueLongTerm: 'I keep growing, and I enjoy being a beginner.',
  },
  {
    value: 'pathfinder',
    text: 'A Pathfinder',
    explanationShort: 'I know where I am going',
    definition: 'You know what you stand for, and your choices show it.',
    group: ['ideas', 'lifestyle'],
    motherCategory: 'clarity',
    sisterQualities: ['values', 'purpose', 'decisions', 'career_options'],
    answerQuestionIssueShortTerm: 'Name my three most important values.',
    answerQuestionInterest: 'Make one choice a day that feels like my own.',
    answerQuestionIssueLongTerm: 'I live by my values and know why my work matters.',
  },
  {
    value: 'calm_center',
    text: 'A Calm Center',
    explanationShort: 'Rested and present',
    definition: 'You work well, stop on time and have energy left for the rest of your life.',
    group: ['lifestyle'],
    motherCategory: 'balance',
    sisterQualities: ['recovery', 'boundaries', 'calm', 'movement'],
    answerQuestionIssueShortTerm: 'Take a real break every day.',
    answerQuestionInterest: 'Make room for rest before I need it.',
    answerQuestionIssueLongTerm: 'I have energy for my work and for the people I love.',
  },
];

/**
 * The spread comes first, so the fields set below it would win over a field of the same name in an
 * entry. Two of them are derived: trusted_leader gets 'coaching' as its initialLevelQuality, the
 * first of its sisterQualities, and the picture 'self-trusted_leader' as its icon. Changing a
 * value therefore also changes which picture is asked for, and putting another quality first
 * changes where that self starts.
 */
export const FUTURE_SELVES: Plain<FutureSelfRecord>[] = SELVES.map((self) => ({
  ...self,
  program: 'default',
  active: true,
  public: true,
  requirements: ['default'],
  initialLevelQuality: self.sisterQualities[0],
  icon: picture(`self-${self.value}`),
  createdAt: daysAgo(120),
}));

/** What the onboarding copies into the record of a person who chooses this future self. */
export function achievementSelf(value: string): FutureSelf {
  // The match is exact, and the first hit wins, so values must stay unique within the list.
  const self = FUTURE_SELVES.find((candidate) => candidate.value === value);
  // An unknown value stops the caller here with the value in the message, rather than letting a
  // record without text or icon through.
  if (!self) throw new Error(`There is no future self "${value}".`);
  // Only the descriptive fields are taken; the links, questions and flags stay in the catalogue
  // record. The copy is shallow: group is the same array as in FUTURE_SELVES, so a caller that
  // changes it in place changes the catalogue entry too.
  const { text, group, icon, explanationShort, definition } = self;
  return { value, text, group, icon, explanationShort, definition };
}
