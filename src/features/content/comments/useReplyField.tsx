import { useState } from 'react';
import { type CommentReplyEntry, LONGEST_COMMENT } from '@/core/data/records/contentEngagement';
import { useDraft } from '@/core/data/session/useDraft';
import { logAnalyticsEvent } from '@/core/platform/analytics';
import { MessageField } from '@/features/conversation/voice/MessageField';
import { carryOut } from '../engagement/Reading';
import { addReply, type Commenting } from './commentDeeds';
import { maskAddresses } from './maskAddresses';

// The rules take no more.
const MOST_REPLIES = 100;

/** The field for a reply to `author`'s comment. It is open from a tap until it is sent, and while it holds a text. */
export function useReplyField(commenting: Commenting, author: string, replies: CommentReplyEntry[] = []) {
  const [text, setText] = useDraft(`content/${commenting.item.id}/reply/${author}`);
  const [wasOpened, setOpened] = useState(false);
  const hasRoom = replies.length < MOST_REPLIES;

  function send() {
    const reply = maskAddresses(text ?? '').trim();
    if (!reply) return;
    setText(undefined);
    setOpened(false);
    carryOut(commenting, addReply(commenting, author, reply), 'reply', () => setText(text));
    logAnalyticsEvent('goal_completion', 'GoalUserCommentsReply');
  }

  return {
    hasRoom,
    isOpen: wasOpened || text !== undefined,
    open: () => setOpened(true),
    field: hasRoom && (
      <MessageField
        placeholder="Add a comment..."
        value={text ?? ''}
        longest={LONGEST_COMMENT}
        onChange={setText}
        onSend={send}
        autoFocus={wasOpened}
      />
    ),
  };
}
