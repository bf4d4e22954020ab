import type { ChatMessage } from '../transcript/ChatMessage';

const notice = (uid: string, ...text: string[]): ChatMessage => ({
  uid,
  isCoach: true,
  text,
  utteranceClass: ['inform'],
});

const HELP =
  'If you need help now, please call your emergency number. findahelpline.com lists people to talk to, by country.';

/** What the page itself says where something got lost, in the coach's place. It is never stored. */
export const NOTICES = {
  unheard: notice(
    'error',
    'Sorry, the connection was bad and I missed what you said...',
    'I will answer as soon as I can.',
    HELP,
  ),
  lastWords: notice('unheardEnd', 'Sorry, I could not hear your last words.', HELP),
};
