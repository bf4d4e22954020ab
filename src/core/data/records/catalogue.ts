import type { Timestamp } from './Timestamp';

/** A life stage that a record suits; "default" stands for all of them. */
export type LifeStageRequirement =
  'default' | 'executive' | 'professional' | 'seeker' | 'student' | 'teenager';

/** The Big Five, then the six parts of PERMA-V. */
export type Trait = 'O' | 'C' | 'E' | 'A' | 'N' | 'pP' | 'pE' | 'pR' | 'pM' | 'pA' | 'pV';

/** How much a program or module strengthens each trait: 10, 25, 50, 75 or 90. */
export type TraitTargets = Partial<Record<Trait, number>>;

interface CatalogueRecord {
  /** The key by which other records refer to this one. It is not the document id. */
  value: string;
  /** The title. */
  text: string;
  /** The edition that the record belongs to; "default" is the public catalogue. */
  program: string;
  active: boolean;
  /** Offered outside its edition as well. */
  public?: boolean;
  premium?: boolean;
  explanationShort?: string;
  definition?: string;
  icon?: string;
  createdAt?: Timestamp;
}

interface Presentation {
  /** The colour behind the icon. */
  backgroundColor?: string;
  /** The address of a wide picture. */
  url?: string;
  /** HTML. */
  extraText?: string;
  /** Uids of the creators. */
  author?: string[];
  personalityTraitsTarget?: TraitTargets;
}

/** What a person takes on by choosing a program or a future self. */
interface Choice {
  /** The value of the standard program that this one is listed under, or leads to. */
  motherCategory?: string;
  /** The value of the start module. */
  initialLevelQuality?: string;
  requirements?: LifeStageRequirement[];
  /** The mid-term objective. */
  answerQuestionInterest?: string;
  answerQuestionIssueShortTerm?: string;
  /** Becomes the person's vision statement. */
  answerQuestionIssueLongTerm?: string;
}

/** The coach or organisation behind a program. */
interface CoachPage {
  coach_name?: string;
  coach_title?: string;
  coach_email?: string;
  /** The name of the website at `coach_contact_url`. */
  coach_contact?: string;
  coach_contact_url?: string;
  /** HTML. */
  coach_text?: string;
  /** The address of a picture. */
  coach_url?: string;
}

/** leadership_categories/{id} */
export interface ProgramRecord extends CatalogueRecord, Presentation, Choice, CoachPage {
  youtubeId?: string;
}

/** leadership_qualities/{id}. The value of a derived module is dotted: its own key, then its `motherQuality`. */
export interface ModuleRecord extends CatalogueRecord, Presentation {
  /** The value up to its dot. A copied record keeps its source's, so readers derive it from `value`. */
  valueID?: string;
  /** The value of its program. */
  category: string;
  /** Values of further programs that list it. */
  categories?: string[];
  /** The position within the program, 1 to 10. */
  level?: number;
  /** Also shown as a card among the programs that are listed under its own. */
  asCategory?: boolean;
  /** Values of the modules that support this one. */
  sisterQualities?: string[];
  /** The public module whose questions and content serve this one too. */
  motherQuality?: string;
  crossQualities?: string[];
  goalSuggestions?: string[];
  unlockXP?: number;
  isOriginal?: boolean;
}

/** leadership_programs/{id}: who a newcomer may choose to become. */
export interface FutureSelfRecord extends CatalogueRecord, Choice {
  /** The answers of the onboarding's first question under which it is offered. */
  group?: string[];
  /** The modules that come with it; the first two are ticked. */
  sisterQualities?: string[];
}
