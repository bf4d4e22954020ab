import type { Timestamp } from './Timestamp';

export type OnboardingCategory =
  'welcomePages' | 'futureSelf' | 'onboardQuick' | 'tutorial' | 'goalSuggestions';

export type PageFeature = 'chooseGroup' | 'chooseSelf' | 'quality' | 'chat';

export interface PageButton {
  active?: boolean;
  feature?: 'VALUE' | 'BUTTONSTATE' | 'ROUTINE' | 'CONTENT' | 'TUTORIAL' | 'HOME';
  title?: string;
  text?: string;
  /** The caption of the tile's action. */
  button?: string;
  /** For "BUTTONSTATE": the group of future selves that the button stands for. */
  value?: string;
}

/** onboardingContent/{id}. Any field may be missing. The headings may hold "{{username}}". */
export interface OnboardingPageRecord {
  category?: OnboardingCategory;
  active?: boolean;
  /** For staff only. */
  title?: string;
  author?: string[];
  createdAt?: Timestamp;
  /** The position in the welcome pages and the steppers. */
  page?: number;
  /** The position among the tutorials. */
  engagementCounter?: number;
  /** The heading. Tutorial pages with the same heading form one set. */
  h1?: string;
  h2?: string;
  /** `h3` to `h6` are the lines of the body, or what the bot says. */
  h3?: string;
  h4?: string;
  h5?: string;
  h6?: string;
  /** The suggested goal, for the category "goalSuggestions". */
  text?: string;
  imageMain?: string;
  /** Shown in turn when there is no `imageMain`. */
  images?: string[];
  youtubeId?: string;
  features?: PageFeature[];
  buttons?: PageButton[];
  /** The label of the button that leads to `buttonLandingPage`. */
  button?: string;
  /** A key of `ROUTES`. */
  buttonLandingPage?: string;
  /** Who sees a tutorial: "default" is everybody, "velmo" the public edition, else the code of an edition. */
  programs?: string[];
  program?: string;
  /** "total" when missing; "teams" is for coaches. */
  badgeFamily?: string;
  /** Life stages that a page of the welcome chat offers as answers. */
  buttonConfirm1?: string;
  buttonConfirm2?: string;
  buttonConfirm3?: string;
  buttonConfirm4?: string;
  /** The key under which an edition's `programIntro` may replace the lines of a welcome page. Not the document id. */
  id?: string;
}
