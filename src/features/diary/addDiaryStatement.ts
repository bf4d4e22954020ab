import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { add, arrayUnion, batch, documentIn, serverTimestamp } from '@/core/data/gateway/database';
import type { Person } from '@/core/data/records/user';
import { getOrCreateCurrentDialogue } from './getOrCreateCurrentDialogue';
import { journalDates, journalWeekOf } from './journalDates';
import { sessionWindowStart } from './sessionWindows';

export interface DiaryStatement {
  /** The person's words. Fewer than three characters are not recorded. */
  answer: string | undefined;
  question?: string;
  /** The class of bot line that the question stands for, as "utter_ask_activity". */
  utteranceClass?: string;
  /** The content that the statement is about. */
  contentId?: string;
  /** "activities" marks words about a goal that exists: the back end must not make another from them. */
  category?: 'activities' | 'profile' | 'content' | 'onboarding' | 'search' | 'manual';
}

/**
 * Records something said outside the chat as a question and answer of the current dialogue, and in the week's
 * journal. Settles when all is stored; who does not wait for that wraps it in `inBackground`.
 */
export async function addDiaryStatement(
  gateway: FirebaseGateway,
  user: Person,
  statement: DiaryStatement,
): Promise<void> {
  const { answer, question = 'Mindset', utteranceClass = 'default', contentId, category } = statement;
  if (!answer || answer.length <= 2) return;

  const { currentDialogue, kind } = await getOrCreateCurrentDialogue(gateway, user);
  const windowStart = sessionWindowStart(kind, user);
  const owner = { userId: user.uid, dialogueId: currentDialogue };
  const message = { ...owner, createdAt: serverTimestamp(), contentId: contentId || undefined };
  const answerMessage = documentIn(gateway.messages());

  // Two writes, since one batch would give question and answer the same time. They leave the device in order.
  await Promise.all([
    add(gateway.messages(), {
      ...message,
      isCoach: true,
      text: [...leadIn(statement), question],
      utteranceClass: [utteranceClass],
      messageFilter: 'extendedMessage',
    }),
    batch(gateway, (writes) => {
      writes.set(answerMessage, {
        ...message,
        isCoach: false,
        text: [answer],
        message: answer,
        addFollowUp: category === 'activities' ? false : undefined,
      });
      writes.merge(gateway.insightsWordsArchiveMessages(user.uid, journalWeekOf(windowStart)), {
        category: 'weeklyJournal',
        messages: arrayUnion({
          ...owner,
          ...journalDates(windowStart),
          messageId: answerMessage.id,
          message: answer,
          bot_utter: utteranceClass,
          question,
          questionTitle: question,
        }),
      });
    }),
  ]);
}

function leadIn({ utteranceClass, category }: DiaryStatement): string[] {
  if (utteranceClass === 'utter_ask_resources_goal') return ['What is your intention on:'];
  return category === 'activities' ? ['Please tell me more about:'] : [];
}
