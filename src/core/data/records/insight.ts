export type SentimentKind = 'positive' | 'intention' | 'neutral' | 'negative';

export interface SentimentSummary {
  /** How many statements of each kind the person made. */
  total?: Partial<Record<SentimentKind, { engagements: number }>>;
  /** The most frequent topic of each kind. */
  '1stRank'?: Partial<Record<SentimentKind, { value: string; title?: string }>>;
}

export interface Engagements {
  total?: { points: { category: 'total'; points: number } };
  /** By the value of the program. */
  leadership_category?: Record<string, { points: number }>;
  /** By the value of the module, without its dotted part. */
  leadership_quality?: Record<string, { value: string; points: number }>;
  /** By the kind of engagement: "chat", "content", "social", "followUp". */
  type?: Record<string, { points: number }>;
  '1stRank'?: {
    leadership_category?: { value: string; points: number };
    leadership_quality?: { valueID: string; points: number };
  };
}

interface UsualTime {
  /** The mean local time of the chats, as "07:45". */
  last4Weeks?: { timeLocalMean?: string };
}

/** insights/{uid}: a person's figures, kept by the back end. Any field may be missing. */
export interface InsightRecord {
  engagements?: Engagements;
  sentiments?: { latest?: SentimentSummary };
  /** The intent class of the latest message. */
  latest?: { intentClass?: string };
  insightsPriming?: UsualTime;
  insightsReflection?: UsualTime;
}
