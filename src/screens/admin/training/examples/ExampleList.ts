import type { DocumentReference } from '@/core/data/gateway/database';
import type { IntentKey, IntentTarget } from '../assigning/giveToIntent';
import type { ResultStore } from '../checks/resultStore';
import type { CheckReports } from '../checks/useListCheck';

/** What a host tells of the list that it shows. */
export interface ExampleList {
  field: string;
  entries: string[] | undefined;
  /** The record that holds the list. Without it nothing is saved, and a moved sentence leaves no list. */
  record?: DocumentReference<object>;
  /** The intent that the entries should get. */
  intent?: IntentKey;
  /** For a host that keeps the results longer than the card lives. */
  results?: ResultStore;
  reports?: CheckReports;
  canGenerate?: boolean;
  /** It is stored in plain text order. */
  isSorted?: boolean;
  /** A sentence that is given to an intent stays in it. */
  keepsMoved?: boolean;
  /** For the prompt panel. */
  prompt?: string;
  classFilter?: string;
  onSaved?(list: string[]): void;
}

/** A move in the making. It outlasts the dialog. */
export interface Move {
  target?: IntentTarget;
  /** Keys of rows. */
  selection: string[];
  /** Only rows that the parser gives the target's intent are shown. */
  isFeaturedOnly: boolean;
}

export const NO_MOVE: Move = { selection: [], isFeaturedOnly: false };
