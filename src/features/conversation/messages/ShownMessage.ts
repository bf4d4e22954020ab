import type { MessageRecord } from '@/core/data/records/message';

/** A stored message, or one that a screen has made up. A new `uid` starts the typing afresh. */
export type ShownMessage = { uid: string } & Pick<MessageRecord, 'isCoach' | 'text'> &
  Partial<
    Pick<
      MessageRecord,
      'utteranceClass' | 'intentsList' | 'username' | 'createdAt' | 'voteUser' | 'voteFeedback'
    >
  >;

/** Stored lists can have gaps. */
export const sentencesOf = ({ text = [] }: ShownMessage) => text.filter(Boolean);

export const joinedText = (message: ShownMessage, separator = ' ') =>
  sentencesOf(message).join(separator).trim();
