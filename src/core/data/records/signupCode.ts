import type { UserRecord } from './user';

export type LifeStage = 'Teenager' | 'Student' | 'Available' | 'Professional' | 'Executive';

/** The branding of an edition: the fields of its sign-up code whose names contain "program". */
export interface DefaultSet {
  /** The sign-up code, beginning with "#". */
  programCode?: string;
  programTitle?: string;
  programSubTitle?: string;
  /** HTML. */
  programDescription?: string;
  /** The teaser picture, 1200 by 627. */
  programImage?: string;
  /** The square app icon. */
  programLogo?: string;
  /** The logo of the company. */
  programBrand?: string;
  programCompany?: string;
  programSupportURL?: string;
  programEmail?: string;
  programURL?: string;
  programInstallURL?: string;
  /** Light background of the content window. */
  programColorPrimary?: string;
  /** Informative text. */
  programColorInfo?: string;
  /** Light background of the text body. */
  programColorFront?: string;
  programColorButton?: string;
  /** Dark background of the navigation. */
  programColorBack?: string;
  /** The name of the bot. */
  programAvatarName?: string;
  /** The bot's lines: "Hello" on the sign-in page, the others on the welcome page with that `id`. */
  programIntro?: Record<string, string[]>;
  /** The edition's own name for a life stage, as a list of one line. */
  programLifeStages?: Partial<Record<LifeStage, string[]>>;
  /** Editions that are always included. Without "default" the public programs are hidden. */
  programMinPrograms?: string[];
  /** Editions that the code opens. */
  programs?: string[];
}

/** signupCodes/{code}, written outside the app. The code "RESET" holds the defaults of a sign-up without a code. */
export interface SignupCodeRecord extends DefaultSet {
  code?: string;
  /** Laid over the record of an account that is created with this code. */
  newUser?: UserRecord;
  /** Merged into the record of somebody who adds the code later. A list with "$$EXTEND" is united, not replaced. */
  addingCode?: UserRecord;
  owner?: string[];
}
