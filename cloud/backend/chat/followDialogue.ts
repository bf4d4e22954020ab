import {
  classesOf,
  isChatReply,
  loadMessages,
  loadParser,
  type Message,
  sentencesOf,
} from '@cloud/agents/knowledge';
import { ANY_TOPIC, type Parser } from '@cloud/agents/parser/createParser';
import { OPENING_CLASSES } from '@cloud/agents/questionClasses';
import { isDocumentId } from '@/core/data/isDocumentId';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import type { MessageRecord } from '@/core/data/records/message';
import type { TrainingExampleRecord } from '@/core/data/records/training';
import { answersDanger } from '@/features/conversation/distress';
import { trainingId } from '@/features/conversation/vocabulary/trainingId';
import type { Backend } from '../Backend';
import type { WriteDuty } from '../Duty';
import { exchangesOf, isInChat } from './exchanges';
import { selectTips } from './selectTips';
import { stagesOf } from './stagesOf';
import { storedReading } from './storedReading';
import { trainingExample } from './trainingExample';

/** Several rounds' worth. A turn must not get slower as its dialogue grows. */
const RECENT_MESSAGES = 40;

/**
 * After each stored reply of the coach: the stage, the tips that fit, and the intents of what was said. An answer
 * that the parser is unsure of joins the training data, once.
 */
export const followDialogue: WriteDuty = {
  on: 'write',
  path: 'messages/{id}',
  run(backend, { path, params, before }) {
    const data = before ? undefined : backend.get<MessageRecord>(path);
    const reply = data && { id: params.id ?? '', path, data };
    if (!reply || !isChatReply(reply) || !isDocumentId(data.dialogueId)) return;
    const { userId, dialogueId } = data;
    const dialoguePath = `dialogues/${dialogueId}`;
    const dialogue = backend.get<DialogueRecord>(dialoguePath);
    if (!dialogue || dialogue.userId !== userId) return;

    const parse = loadParser(backend);
    const messages = loadMessages(backend, { userId, dialogueId }, RECENT_MESSAGES).filter(isInChat);
    const exchanges = exchangesOf(messages, parse);
    markQuestion(backend, reply, parse);
    for (const { message, answer, reading, isHint } of exchanges.filter(
      (each) => !each.message.data.intentClass,
    )) {
      const [intentQuality] = reading.best?.intent.qualities ?? [];
      backend.update(message.path, {
        intentClass: reading.intent,
        intentUser: storedReading(answer, reading),
        ...(intentQuality && { intentQuality }),
      });
      backend.update(dialoguePath, { lastIntentUser: reading.intent });
      backend.update(`insights/${userId}`, { 'latest.intentClass': reading.intent });
      const example = !isHint && trainingExample(answer, reading, backend.now());
      if (example && !backend.get(example.path)) backend.set(example.path, example.fields);
    }

    if (answersDanger(data)) withdrawExamples(backend, messages, dialogue.createdAt);

    // Once the session has ended the selection belongs to its results, which have an idea for each tip.
    const hasEnded = dialogue.phase?.startsWith('session_ended');
    if (!hasEnded)
      backend.update(dialoguePath, { contentSelection: selectTips(backend, dialogue, exchanges) });

    const isOpening = classesOf(reply).some((name) => OPENING_CLASSES.includes(name));
    const dialogueStage = isOpening ? undefined : stagesOf(messages.filter(isChatReply).flatMap(classesOf));
    if (dialogueStage) backend.update(dialoguePath, { dialogueStage });
  },
};

/** What was a harmless answer when it joined the training data may have been a hint of danger. */
function withdrawExamples(backend: Backend, messages: Message[], since: Date) {
  for (const message of messages.filter(({ data }) => !data.isCoach)) {
    const id = trainingId(sentencesOf(message).join(' '));
    const { createdAt } = (id && backend.get<TrainingExampleRecord>(`agent_trainingdata/${id}`)) || {};
    if (createdAt && createdAt >= since) backend.remove(`agent_trainingdata/${id}`);
  }
}

/** The chat offers tips and the explanation for those sentences that have an intent: here, the question. */
function markQuestion(backend: Backend, reply: Message, parse: Parser) {
  const sentences = sentencesOf(reply);
  const question = sentences.at(-1);
  if (!question || !classesOf(reply).at(-1)?.includes('_ask_')) return;
  const reading = parse(question);
  backend.update(reply.path, {
    intentCoach: storedReading(question, reading),
    intentsList: [...sentences.slice(0, -1).fill(''), `question_conclusions_${reading.topic ?? ANY_TOPIC}`],
  });
}
