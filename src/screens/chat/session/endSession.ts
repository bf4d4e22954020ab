import { serverTimestamp, type Writes } from '@/core/data/gateway/database';
import type { DialoguePostprocessRecord } from '@/core/data/records/dialogue';
import { chatsOf, experienceOf } from '@/core/data/user/counters';
import { logAnalyticsEvent } from '@/core/platform/analytics';
import type { ChatMessage } from '../transcript/ChatMessage';
import { dialogueStats } from '../transcript/dialogueStats';
import { taskAnswers } from '../transcript/taskAnswers';
import { resetAgent } from './agentLine';
import type { Chat, Dialogue } from './Chat';

interface Ending {
  by: 'agent' | 'person';
  /** The whole conversation. */
  said: readonly ChatMessage[];
  feedback?: string;
}

/** A topic comes before a wish for help, as a call to action too. */
const TASKS = ['askReflectionTopic', 'askHelp', 'askFeedback'] as const;
const SHORTEST_CALL_TO_ACTION = 31;

/** The one deed that ends a session: dialogue, person and the start of the analysis in one batch. */
export function endSession(chat: Chat, writes: Writes, dialogue: Dialogue, { by, said, feedback }: Ending) {
  const { gateway } = chat;
  const { user, round } = chat.getState();
  const isComplete = by === 'agent';
  // What the coach has not replied to may be a cry for help, which belongs on no list.
  const heard = isComplete ? said : said.slice(0, said.findLastIndex(({ isCoach }) => isCoach) + 1);
  const answers = taskAnswers(heard);
  // What an earlier end has filed stays as it is: staff may have closed the task, and the person have a newer aim.
  const news = TASKS.filter((task) => answers[task] !== (dialogue[task] ?? ''));
  const end: DialoguePostprocessRecord = {
    ...answers,
    openTask: news.length > 0 ? Object.values(answers).some(Boolean) : undefined,
    phase: isComplete ? 'session_ended' : 'session_ended_earlier',
    dialogueEnded: true,
    xpEnd: experienceOf(user),
    dialogueStats: isComplete ? dialogueStats(said) : undefined,
  };
  const callToAction = news.find(
    (task) => task !== 'askFeedback' && answers[task].length >= SHORTEST_CALL_TO_ACTION,
  );

  writes.update(gateway.dialogue(dialogue.id), { ...end, feedback: feedback || undefined });
  writes.merge(gateway.dialoguePostprocess(dialogue.id, 'dialogueEnded'), end);
  writes.update(gateway.user(user.uid), {
    firstSessionDone: true,
    dialogueStatus: 'ended',
    [`${dialogue.dialogueType === 'priming' ? 'priming' : 'reflection'}SessionFinishedAt`]: serverTimestamp(),
    ctaText: callToAction ? answers[callToAction] : undefined,
  });

  // The listener will say the same in a moment; until then a second tap must find the session ended.
  const ended = { ...(chat.getState().dialogue ?? dialogue), phase: end.phase };
  chat.setState({ dialogue: ended, round: round + 1, opening: false, missed: false });
  void resetAgent(gateway, dialogue);
  if (isComplete) countCompletion(chatsOf(user));
}

function countCompletion(earlierChats: number) {
  if (earlierChats < 1) logAnalyticsEvent('goal_completion', 'GoalCompleteChat');
  else if (earlierChats <= 3) logAnalyticsEvent('returning', 'GoalCompleteChat');
}
