import type { ChatMessage } from '../transcript/ChatMessage';

const notice = (uid: string, ...text: string[]): ChatMessage => ({
  uid,
  isCoach: true,
  text,
  utteranceClass: ['inform'],
});

const HELP = 'If you need somebody now: findahelpline.com lists people to talk to, by country.';

/** What the page itself says where something got lost, in the coach's place. It is never stored. */
export const NOTICES = {
  answer: notice('unheard', 'Sorry, I could not hear this just now. I will answer as soon as I can.', HELP),
  reply: notice('error', 'Sorry, the connection was bad and I missed what you said...', HELP),
  lastWords: notice('unheardEnd', 'Sorry, I could not hear your last words.', HELP),
};
