import type { Backend, PlainFields } from './Backend';

interface Written {
  path: string;
  /** What the `{names}` of the duty's pattern stand for. */
  params: Record<string, string>;
  /** Missing for a new document. */
  before?: PlainFields;
  /** Missing for a deleted one. */
  after?: PlainFields;
}

export type Step = (backend: Backend) => void;

/** Started by its own writes too: write only what differs. */
export interface WriteDuty {
  on: 'write';
  /** A pattern such as `users/{uid}/badges/{id}`. */
  path: string;
  /** May give steps that each get a run of their own, and can fail by themselves. */
  run(backend: Backend, written: Written): Step[] | undefined;
}

export interface TimeDuty {
  on: 'time';
  /**
   * The paths of the documents whose `scheduledAt` has come. Each gets a run of its own. One that fails is put off for
   * longer and longer, so that it holds up no others.
   */
  findDue(backend: Backend): string[];
  run(backend: Backend, path: string): void;
}

interface FunctionCall {
  /** Missing unless a valid ID token came with the call. */
  uid?: string;
  query: Record<string, string>;
  /** Unchecked JSON. */
  body: unknown;
}

/** Answers at `/functions/<its name in the table of duties>`. */
export interface CallDuty {
  on: 'call';
  run(backend: Backend, call: FunctionCall): { status?: number; body: unknown };
}

/** What a run writes and sends takes effect together when it returns, and not at all when it throws. */
export type Duty = WriteDuty | TimeDuty | CallDuty;
