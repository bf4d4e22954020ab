import type { Timestamp } from './Timestamp';

/** `contents/{id}`: an article ("tips"), a quote or another piece of learning material. */
export interface ContentRecord {
  createdAt?: Timestamp;
  updatedAt?: Timestamp;
  /** The names of those who wrote or edited it; in older records their e-mail addresses. */
  author?: string[];
  /** "inactive" on a duplicate. Nothing reads it. */
  status?: string;

  /** The edition that owns it; "default" is the public catalogue. */
  program?: string;
  leadership_category?: string;
  /** Base keys of its modules. */
  leadership_quality?: string[];
  category?: 'tips' | 'quotes' | 'challenges' | 'donts' | 'other';

  active?: boolean;
  /** Can be found from outside its edition. */
  public?: boolean;
  /** `actions` and `explanation` are approved, and the chat may use them. */
  validated?: boolean;
  /** The life stages it suits; empty or with "default", all of them. */
  requirements?: string[];
  sentiment?: 'positive' | 'default' | 'negative';
  unlockXP?: number;
  promotion?: { weekday?: string };
  isCourse?: boolean;
  isNonCommunity?: boolean;
  isGoalSetting?: boolean;
  isReviewable?: boolean;
  interactiveQuestions?: { question?: string; description?: string }[];

  /** Of a quote, the quote itself. */
  title?: string;
  /** Of a quote, its author. */
  subtitle?: string;
  /** HTML. */
  text?: string;
  textWordCount?: number;
  /** The picture. */
  url?: string;
  mediaType?: 'none' | 'audio' | 'video' | 'youtube';
  /** The audio or video file. */
  s3Url?: string;
  youtubeId?: string;
  source?: string;
  sourceTitle?: string;
  sourceUrl?: string;
  amazonUrl?: string;
  /** Further reading. Only entries of the type "link" are shown. */
  resources?: { type?: string; url?: string; text?: string }[];
  backgroundColor?: string;
  topicTitle?: string;

  /** Commitments, each "I will …". */
  actions?: string[];
  /** Key conclusions, a sentence each. */
  explanation?: string[];
  tags?: string[];

  /** The utterance classes and intents it matches. */
  utteranceClass?: string[];
  /** By a word of an intent's path, such as "focus". */
  intentTags?: Record<string, boolean>;
  intentSearchTags?: string[];
  /** By the kind of an intent, such as "challenge". */
  intentCategory?: Record<string, boolean>;
  analyzed?: boolean;
  analyzedDate?: Timestamp;
  utteranceDescriptions?: { utter?: string[]; response?: string[] };

  contentVotes?: number;
  commentsCount?: number;
}

/** An entry of a dialogue's `contentSelection`: a copy of a tip that fits the session. */
export interface SelectedContent extends ContentRecord {
  contentId: string;
  /** How many of its tags the session has touched. */
  overlap_length?: number;
}

/** What the tagger proposes for an item. Each field lies in the document of its name in `contents/{id}/keyWords`. */
export interface ContentProposals {
  tags: string[];
  questions: string[];
  actions: string[];
  explanation: string[];
  /** Versions of the text, as HTML. */
  texts: string[];
  /** AI labels, and their descriptions in the same order. */
  utteranceDescriptions: { utter: string[]; response: string[] };
}

/** `contents/{id}/keyWords/{name}`. In "questions" the question pool also keeps its books. */
export interface KeywordProposalRecord extends Partial<ContentProposals> {
  /** The lines that were made from proposals. */
  questionIds?: string[];
  /** The proposals that were taken. */
  checked?: string[];
  questionSets?: { initialQuestion: string; id: string; utterance: string }[];
}

/** `contents/{id}/postprocess/searchKeyWords`: the change to true starts the tagger. */
export interface KeywordSearchTriggerRecord {
  triggerStartSearch: boolean;
}
