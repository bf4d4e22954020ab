import type { ReactNode } from 'react';
import type { Verdict, Write } from './Verdict';

export interface Field {
  name: string;
  label: string;
  /** On the card what is stored now; in the dialog what was stored when it opened. */
  value: unknown;
}

export interface CardField extends Field {
  /** The label, unless the host hides it. */
  shownLabel?: string;
  infoText?: string;
  /** Saves from the card, without the dialog. Missing on a read-only card. */
  saveNow?(write: Write): void;
}

export interface OpenField<Draft> extends Field {
  draft: Draft;
  /** Takes a change, and clears the message line or sets it. */
  change(draft: Draft | ((before: Draft) => Draft), message?: string): void;
  /** Sets the message line and leaves the draft. */
  say(message: string): void;
}

export interface OpenDialog<Draft> {
  fields: OpenField<Draft>[];
  message: string;
  busy: boolean;
  close(): void;
}

/** What makes one kind of editor. The frame does the rest: card, dialog, draft, message line and writing. */
export interface Member<Draft> {
  show(field: CardField): ReactNode;
  /** For a value of which the card shows only the beginning. */
  showWhole?(field: CardField): ReactNode;
  /** The draft with which a stored value opens. */
  open(value: unknown, name: string): Draft;
  input(field: OpenField<Draft>, dialog: OpenDialog<Draft>): ReactNode;
  decide(opened: unknown, draft: Draft, name: string): Verdict;

  dialogTitle?: string;
  hideEditButton?: boolean;
  /** Stands above the inputs of all fields. */
  dialogStart?: ReactNode;
  /** By default a message disables "Save". */
  maySave?(dialog: OpenDialog<Draft>): boolean;
  /** Arranges the dialog's buttons. A button of type "submit" saves. */
  actions?(buttons: { cancel: ReactNode; save: ReactNode }, dialog: OpenDialog<Draft>): ReactNode;
}
