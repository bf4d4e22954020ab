import { mayBeQuoted } from '@/features/conversation/distress';
import { type ChatMessage, hasClass } from './ChatMessage';
import { isControlWord } from './isControlWord';

const TASKS = [
  ['askHelp', 'utter_ask_help'],
  ['askReflectionTopic', 'utter_ask_reflection_topic'],
  ['askFeedback', 'utter_ask_feedback'],
] as const;

/** The newest answers to the questions that the dialogue keeps. Read from the messages, they outlast a reload. */
export function taskAnswers(messages: readonly ChatMessage[]) {
  const answers = { askHelp: '', askReflectionTopic: '', askFeedback: '' };
  for (const [index, message] of messages.entries()) {
    const answer = message.text.at(-1) ?? '';
    if (message.isCoach || isControlWord(answer) || !mayBeQuoted(messages, message)) continue;
    const task = TASKS.find(([, question]) => hasClass(messages[index - 1], question));
    if (task) answers[task[0]] = answer;
  }
  return answers;
}
