import type { Timestamp } from './Timestamp';

export type Tense = 'default' | 'past' | 'future';

/** An intent that the parser has considered for a text. */
export interface IntentCandidate {
  sentiment: string;
  name: string;
  confidence?: number;
  /** The response that goes with it. */
  text?: string;
}

/** One reply of the parser, laid flat. */
export interface NluExampleResult {
  text: string;
  entities: unknown[];
  sentiment: string;
  intent: string;
  confidence: {
    /** The best first. Where the class has no intents, its name stands in the first place. */
    intent: (IntentCandidate | string)[];
    sentiment: { name?: string; confidence?: number }[];
    /** Some back ends tell which of their tests the reading has passed. */
    criteria?: {
      criteriaIntent?: boolean;
      criteriaIntentDistanceSecond?: boolean;
      criteriaResponse?: boolean;
      criteriaResponseDistanceSecond?: boolean;
      criteriaIntentResponseOverlap?: boolean;
    };
  };
  response: string;
  /** 0 to 1. */
  accuracy: number;
}

/** What the parser made of one text, as it is stored. */
export interface RecognisedIntent extends Partial<NluExampleResult> {
  approved?: boolean;
  setaccuracy?: number;
}

/** `agent_trainingdata/{the letters of the text}`: words from a chat that wait for an intent. */
export interface TrainingExampleRecord extends RecognisedIntent {
  /** A new reading sets it anew. */
  createdAt?: Timestamp;
  /** When it was last read again. */
  updatedAt?: Timestamp;
}

/** `agent_responses/{id}`: one thing that people say, with their examples and the bot's replies. */
export interface IntentRecord {
  /** The prefix of its sentiment class and a path, such as "inform_challenge_energy_sleep". */
  intent: string;
  /** The name by which lines and pickers choose it; usually the same as `intent`. */
  class: string;
  /** The sentiment class, such as "inform_negative_short". */
  sentiment: string;
  description?: string;
  guide?: string;
  author?: string[];
  active: boolean;
  tenses: Tense[];
  createdAt?: Timestamp;

  examples?: string[];
  examplesPast?: string[];
  examplesFuture?: string[];
  /** Moved aside: recognised with little confidence, or as another intent. */
  examplesLow?: string[];
  examplesFalse?: string[];
  examplesAuto?: string[];
  examplesBad?: string[];

  /** Direct replies, never questions. */
  responses?: string[];
  responsesPast?: string[];
  responsesFuture?: string[];
  /** Utterance classes whose lines serve as further replies. */
  responseUtterances?: string[];

  /** Of each list's latest check, as "0.83". */
  accuracy?: { examples?: string; examplesPast?: string; examplesFuture?: string; updatedAt?: Timestamp };
  clean?: boolean;

  intentText?: string;
  intentTitle?: string;
  category?: string;
  qualities?: string[];
  lookup?: boolean;
  entity?: string;
  synonymActive?: boolean;
  synonym?: string;
  program?: string;
  intentTags?: Record<string, boolean>;
}

/** `agent_utterances/{class}`: notes for those who write lines of a class. */
export interface UtteranceClassRecord {
  utterance_class: string;
  program?: string;
  definition?: string;
  do?: string[];
  donot?: string[];
}

/** A line in the form in which an agent sends it. */
export interface UtteranceTemplate {
  text: string;
  attachment?: { explanation?: string; utterance_class?: string; event?: string };
  /** The titles of a rating's buttons are numbers. */
  buttons?: { title: string | number; payload: string }[];
}

/** `agent_utterances/{class}/utterances/{id}`: a line of the bot. A missing list and "default" mean any value, an empty list none. */
export interface UtteranceRecord {
  /** The document's id. */
  mongodb_id: string;
  createdAt?: Timestamp;
  updatedAt?: Timestamp;
  status: 'active' | 'inactive';
  utterance_class: string;
  template: UtteranceTemplate;

  /** "priming", "reflection" or "routine". */
  agent?: string[];
  /** Modules; with "asIntent" the line follows up its `intents` in any module. */
  leadership?: string[];
  /** Programs, likewise. */
  category?: string[];
  /** How practised the person is: "first", "basic", "intermediate" or "advanced". */
  session?: string[];
  persona?: string[];
  /** Life stages. */
  requirements?: string[];
  mindset_type?: string[];
  input_channels?: string[];
  day?: string[];
  day_time?: string[];
  /** The mood that the line fits. */
  sentiment?: 'negative' | 'default' | 'positive';
  /** Of the answer that it expects. */
  tenses?: Tense[];
  /** Answers of these intents may lead to this line. */
  intents?: string[];

  /** The parser's reading of the line itself. */
  nlu?: { intent?: string; intentAcc?: number; topic?: string; topicAcc?: number };
  author?: string[];
  vote?: number;
  voteCount?: number;
  program?: string;
}

/** `utterDescriptions/{id}`: a kind of question, as a person would name it. */
export interface UtterDescriptionRecord {
  active: boolean;
  /** Groups the descriptions. */
  category: string;
  /** The utterance class. */
  value: string;
  text: string;
}
