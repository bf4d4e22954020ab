import { readConcern } from '@cloud/agents/concern/readConcern';
import { isCommitment } from '@cloud/agents/isCommitment';
import { classesOf, isChatReply, type Message, sentencesOf } from '@cloud/agents/knowledge';
import type { Parser, Reading } from '@cloud/agents/parser/createParser';
import { partRemark } from '@cloud/agents/parser/partRemark';
import { commandOf, ratingOf } from '@cloud/agents/parser/readAnswer';
import { OPENING_CLASSES } from '@cloud/agents/questionClasses';
import { isConfidential, isHint } from '@/features/conversation/distress';

/** Something that the person said, with the question that led to it. */
export interface Exchange {
  message: Message;
  /** Without what it says of the chat: "I already told you. Call the plumber" */
  answer: string;
  remarksOnChat: boolean;
  reading: Reading;
  question: string;
  questionClass: string;
  /** It may hint at harm: it goes into the diary, but before nobody else, and is no promise to keep. */
  isHint: boolean;
}

export const isPromise = ({ answer, reading, questionClass, isHint }: Exchange): boolean =>
  !isHint && isCommitment(answer, reading, questionClass);

/** The person's own words: no control words, no ratings, nothing that the app has said in their name. */
export function exchangesOf(messages: Message[], parse: Parser): Exchange[] {
  const conversation = messages.map(({ data }) => data);
  return messages.flatMap((message, index) => {
    const written = sentencesOf(message).join(' ');
    const isFromApp = classesOf(message).length > 0;
    if (message.data.isCoach || isFromApp || !written || commandOf(written)) return [];
    // As the agent hears it. After a rebuff it hears no answer.
    const { remark, rest } = partRemark(written);
    const answer = remark && remark !== 'rebuff' ? rest : written;
    // The reply right behind an answer has judged it. There is none where an agent has failed, nor for a diary statement.
    const next = messages.slice(index + 1).find(isInChat);
    const isJudged = isInChat(message) && next && isChatReply(next) && classesOf(next).length > 0;
    if (isConfidential(conversation, message.data) || (!isJudged && readConcern(written))) return [];

    // A diary statement brings its own question, and may land between the coach's and the answer to it.
    const questionFilter = isInChat(message) ? 'bot' : 'extendedMessage';
    const asked = messages
      .slice(0, index)
      .findLast(({ data }) => data.isCoach && data.messageFilter === questionFilter);
    const question = (asked && sentencesOf(asked).at(-1)) ?? '';
    const questionClass = (asked && classesOf(asked).at(-1)) ?? 'default';
    if (OPENING_CLASSES.includes(questionClass) && ratingOf(answer)) return [];
    return {
      message,
      answer,
      remarksOnChat: !!remark,
      reading: parse(answer),
      question,
      questionClass,
      isHint: isHint(conversation, message.data),
    };
  });
}

/** False for a diary statement, which another screen has filed in the dialogue. */
export const isInChat = ({ data }: Message) => data.messageFilter === 'bot';
