import type { Concern } from '../concern/readConcern';
import type { Command } from '../parser/readAnswer';
import { wordsOf } from '../parser/words';
import { MENTOR_INTENT } from './advise';
import { askStep, end } from './agenda';
import { type Conversation, isAsked } from './Conversation';
import { explainsAway } from './explainsAway';
import type { Turn } from './Turn';

const GRIEF = 'utter_ask_rapport_loss';

export const isGrieving = (conversation: Conversation) => isAsked(conversation, GRIEF);

const WANTS_ANOTHER_SUBJECT =
  /\b(talk|speak) about (\w+ ){1,4}instead\b|\b(talk about|do|speak about|discuss) (something|anything) (else|different|other)\b|\b(change( of)?|another|different)( the)? (subject|topic)\b/;
/** "Nobody died" puts the coach right. "Nobody has died in our street for years" does not. */
const MOURNS_NOBODY =
  /^((no|oh|but|seriously|honestly|relax|coach) )*((nobody|no one) (has |is )?(died|dead)|i (have )?lost (nobody|no one)|i have not lost (anybody|anyone)|(it |that )?(is )?not my loss|there (is )?no loss)$/;

const mournsNobody = (text: string) =>
  explainsAway(text) || text.split(/[.!?,:;\n]+/).some((part) => MOURNS_NOBODY.test(wordsOf(part).join(' ')));

/** The agenda rests while somebody mourns. Tells whether that was the whole reply. */
export function hearGrief(turn: Turn, text: string, command?: Command, concern?: Concern): boolean {
  const { conversation } = turn;
  if (!isGrieving(conversation)) {
    if (concern !== 'loss') return false;
    // Nobody in grief rates the day.
    if (conversation.step === 'opening') conversation.step = 'mindset';
    comfort(turn, 'utter_affirm_loss');
    return true;
  }

  // "Nobody died, but I will"
  const isHarmless = !concern || concern === 'loss';
  if (isHarmless && (command === 'correct' || mournsNobody(text))) {
    conversation.mood = 'default';
    turn.say('utter_affirm_correction');
    askStep(turn);
  } else if (command === 'next' || WANTS_ANOTHER_SUBJECT.test(wordsOf(text).join(' '))) {
    conversation.step = 'openChat';
    turn.intent = MENTOR_INTENT;
    turn.say('utter_affirm_refusal');
    turn.ask('utter_ask_help', 'mentor');
  } else if (command === 'goodbye' || command === 'refuse') end(turn, 'utter_goodbye_loss');
  else comfort(turn, 'utter_affirm_grief');
  return true;
}

function comfort(turn: Turn, remarkClass: string) {
  turn.conversation.mood = 'negative';
  turn.say(remarkClass);
  turn.ask(GRIEF, 'mentor');
}
