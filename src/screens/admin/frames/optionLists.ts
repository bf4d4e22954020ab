/** What the editors of the catalogue offer. The app filters and scores on these values, so each list stands once. */
import { PILLARS } from '@/core/data/catalogue/pillars';
import type { LifeStageRequirement, Trait } from '@/core/data/records/catalogue';
import type { ContentRecord } from '@/core/data/records/content';
import { TRAIT_TARGET_LEVELS } from '@/core/data/traits';
import { type Option, optionsOf } from '@/features/editors/options';

/**
 * The Record type demands a text for each life stage, so a stage added to `LifeStageRequirement`
 * does not compile until it is worded here.
 */
export const LIFE_STAGE_TEXTS: Record<LifeStageRequirement, string> = {
  default: 'Question for every situation',
  executive: 'Executive/Entrepreneur',
  professional: 'Professional/Employed',
  seeker: 'Available/Job-seeker',
  student: 'Student (Uni)',
  teenager: 'K-12/Teenager',
};

/**
 * Built from the shared texts, as the creator's list below is. A new stage therefore reaches both,
 * and the creator's list only overrides the wording of two.
 */
export const LIFE_STAGE_REQUIREMENTS = optionsOf(LIFE_STAGE_TEXTS);

/** The same values, in the words of the creator's content settings. */
export const CREATOR_LIFE_STAGE_REQUIREMENTS = optionsOf({
  ...LIFE_STAGE_TEXTS,
  default: 'Question for every life-stage',
  executive: 'Leader/Entrepreneur',
});

/**
 * The keys are the values and the texts are only for reading: what is shown as neutral has the
 * value 'default'.
 */
export const SENTIMENT_PREFERENCES = optionsOf({
  positive: 'positive - previous response positive',
  default: 'neutral - can be always asked',
  negative: 'negative - previous response negative',
});

/**
 * The lack of a special day is a value of its own, 'default', and not an empty choice.
 */
export const PROMOTION_WEEKDAYS = optionsOf({
  default: 'No special day',
  monday: 'Monday',
  tuesday: 'Tuesday',
  wednesday: 'Wednesday',
  thursday: 'Thursday',
  friday: 'Friday',
  saturday: 'Saturday',
  sunday: 'Sunday',
});

/** A module is worth 200 points. */
export const UNLOCK_XP_LEVELS: Option<number>[] = [
  { value: 0, text: '0% of first Module (0XP)' },
  { value: 50, text: '25% of first Module (50XP)' },
  { value: 100, text: '50% of first Module (100XP)' },
  { value: 200, text: '100% of first Module (200XP)' },
  { value: 300, text: '50% of second Module (300XP)' },
  { value: 400, text: 'Two modules completed (400XP)' },
  { value: 600, text: 'Three modules completed (600XP)' },
  { value: 800, text: 'Four modules completed (800XP)' },
  { value: 1000, text: 'Five modules completed (1000XP)' },
];

export const PROGRAM_PILLARS = optionsOf(PILLARS);

/** The keys of `personalityTraitsTarget`. */
export const TRAIT_TARGET_KEYS = optionsOf({
  O: 'Openness',
  C: 'Consciousness',
  E: 'Extroversion',
  A: 'Agreeableness',
  N: 'Neuroticism',
  pP: 'Positive Emotions',
  pE: 'Engage',
  pR: 'Relations.',
  pM: 'Meaning',
  pA: 'Accompl.',
  pV: 'Life-Balance',
} satisfies Record<Trait, string>);

/**
 * Keyed by the target level. A level added to `TRAIT_TARGET_LEVELS` needs its word here too, or
 * its option would have no text.
 */
const LEVEL_TEXTS = { 10: 'none', 25: 'some', 50: 'medium', 75: 'high', 90: 'perfect' };

/**
 * Numbers and order come from `TRAIT_TARGET_LEVELS`, and only the words from the table above:
 * level 25 becomes { value: 25, text: 'some' }.
 */
export const TRAIT_TARGET_OPTIONS: Option<number>[] = TRAIT_TARGET_LEVELS.map((value) => ({
  value,
  text: LEVEL_TEXTS[value],
}));

/** The words by which a long list of AI labels can be narrowed. */
export const AI_LABEL_GROUPS = [
  'balance',
  'self',
  'mindset',
  'learning',
  'productivity',
  'work',
  'career',
  'success',
  'business',
  'people',
  'communication',
];

/**
 * The type refuses an entry that is no category of a content record, but it does not notice a
 * category left out. A new one must be added here by hand.
 */
export const CONTENT_CATEGORIES: NonNullable<ContentRecord['category']>[] = [
  'tips',
  'quotes',
  'challenges',
  'donts',
  'other',
];
