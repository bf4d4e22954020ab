import type { TraitTargets } from './catalogue';
import type { Timestamp } from './Timestamp';

/** The scoring model. "PLENTA" is scored by the partner service; "DISC" and "MBTI" are kept, but not offered. */
export type QuestionnaireCategory = 'OCEAN' | 'PERMA-V' | 'CUSTOM' | 'PLENTA' | 'DISC' | 'MBTI';

/** A run can be answered in the first three only. */
export type QuestionType = 'single' | 'likert' | 'rating' | 'multiple' | 'matrix' | 'text' | 'ranking';

/** From 75 on, above 55, the middle, below 45, and up to 25. */
export type ScoreBand = '75' | '55' | '50' | '45' | '25';

/** What a result says about one trait: a sentence for each band, and these. */
export interface ResultText extends Partial<Record<ScoreBand, string>> {
  /** The trait's name. */
  text?: string;
  description?: string;
  /** The ends of its bar. */
  lowText?: string;
  highText?: string;
}

/** How much an answer moves each trait. The keys are staff's text: keep them out of dotted paths. */
export type Weights = Record<string, number>;

interface Edited {
  active?: boolean;
  /** The edition that owns it; "default" is the public one. */
  program?: string;
  /** The value of a program, or "default" for any. */
  leadership_category?: string;
  /** Values of modules. */
  leadership_quality?: string[];
  author?: string[];
  source?: string;
  sourceUrl?: string;
  utteranceClass?: string[];
  utteranceDescriptions?: { utter?: string[]; response?: string[] };
  /** "inactive" in a copy. Nothing reads it. */
  status?: string;
  createdAt?: Timestamp;
}

/** questionnaires/{id} */
export interface QuestionnaireRecord extends Edited {
  title?: string;
  subtitle?: string;
  /** The introduction, as HTML. */
  text?: string;
  category?: QuestionnaireCategory;
  /** By trait key. An entry replaces the built-in one whole. */
  resultTexts?: Record<string, ResultText>;
  /** The trait keys of a "CUSTOM" questionnaire: its `program`, "_" and a code of up to three characters. */
  custom?: Record<string, { code?: string; item?: 'custom' }>;
  /** For a partner questionnaire with a `pP`: the scores by which programs are recommended after it. */
  personalityTraitsTarget?: TraitTargets;
  /** A run starts only with at least so many questions. */
  items?: number;
  public?: boolean;
  premium?: boolean;
  icon?: string;
  /** The address of a wide picture. */
  url?: string;
  backgroundColor?: string;
  tags?: string[];
  actions?: unknown[];
}

/** questionnaireSets/{id}: one question. */
export interface QuestionnaireQuestionRecord extends Edited {
  /** The ids of the questionnaires that ask it. */
  questionnaires?: string[];
  question?: string;
  /** Stands above the question. */
  title?: string;
  imageUrl_question?: string;
  /** 0 to 100. Without it the question is part of no run. */
  position?: number;
  /** Chooses the editor's fields for points. A run scores by the category of the questionnaire. */
  category?: string;
  type?: QuestionType;

  /** The options of a single choice; their points and pictures are numbered from 0. */
  responses?: string[];
  [points: `pointsResponse${number}`]: Weights | undefined;
  [picture: `imageUrl${number}`]: string | undefined;

  pointsScaleLikert?: Weights;
  /** The kind of likert scale, for staff only. */
  variant?: string;
  /** The entries 1 to 5 replace the likert labels; entry 0 is unused. */
  answers?: string[];

  pointsScaleRating?: Weights;
  scalePointsStart?: number;
  scalePointsEnd?: number;
  scaleTextStart?: string;
  scaleTextEnd?: string;

  /** By guid: for whom the partner service has prepared it, and its id there. The back end writes both. */
  plentaUserGuid?: Record<string, boolean>;
  plenta_question_ids?: Record<string, string>;
}
