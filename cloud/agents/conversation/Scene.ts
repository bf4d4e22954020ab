import type { Plain } from '@cloud/core/Reader';
import type { SessionKind } from '@/core/data/records/dialogue';
import type { UtteranceRecord } from '@/core/data/records/training';
import type { Parser } from '../parser/createParser';
import type { Tip } from '../tipsAbout';

export type Line = Plain<UtteranceRecord>;

/** All that an agent knows in one turn, apart from the conversation so far. */
export interface Scene {
  kind: SessionKind;
  lines: Line[];
  tips: Tip[];
  parse: Parser;
  random(): number;
  /** As the person's clock shows it. */
  time: Date;

  firstName?: string;
  lifeStage?: string;
  finishedChats: number;
  program?: string;
  moduleKeys: string[];
  moduleName?: string;
  goalSuggestions: string[];

  /** The person was in danger when we last heard of her, or has said so since to nobody who could hear it. */
  isInDanger: boolean;
  /** The latter. */
  criedUnheard: boolean;
  /** The coach's last words were about danger, grief or a subject to leave alone. */
  isInConfidence: boolean;
  isSmallTalk: boolean;
  /** The dialogue has been ended once, and the person wants more. */
  isLaterRound: boolean;
  /** The coach's stored sentences of this dialogue, which are not said again. */
  saidInDialogue: string[];
  /** Those sentences' classes. */
  classesInDialogue: string[];
  /** Those of about the last two weeks, oldest first. What was said longest ago gets its turn first. */
  saidLately: string[];
  /** In the evening: what the person has promised for this day. */
  promise?: string;
}
