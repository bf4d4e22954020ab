import { ratingLabelled } from '@/screens/chat/transcript/ratings';
import { isFarewell } from '../concern/readConcern';
import { partRemark } from './partRemark';
import { wordsOf } from './words';

export type Command =
  | 'next'
  | 'change'
  | 'repeat'
  | 'goodbye'
  | 'guide'
  | 'mentor'
  | 'explain'
  | 'why'
  | 'unsure'
  | 'thanks'
  | 'decline'
  | 'rebuff'
  | 'correct'
  | 'greet'
  | 'privacy'
  | 'identify';

const COMMANDS: [Command, RegExp][] = [
  ['next', /^(skip|next|pass)( question)?$/],
  ['decline', /^(no|nope|nah|no thanks|no thank you)$/],
  [
    'decline',
    /^((no|nope) )?(that(s| is| was)? (all|it|everything)|nothing (else|more))( for (now|today))?$/,
  ],
  [
    'change',
    /^((change|another|other|different) question|((can|could) you |please )?ask (me )?(something else|another question))$/,
  ],
  [
    'repeat',
    /^(repeat|retry question|pardon|what was (the|that|your) question( again)?|(sorry )?((can|could) you )?(repeat|say) (that|it|the question)( again| please)*)$/,
  ],
  [
    'greet',
    /^(hi|hello|hey|hiya|howdy|yo|good (morning|afternoon|evening))( (there|coach|bot|you|again|everyone))?$/,
  ],
  ['goodbye', /^((thanks|thank you|ok) )?(goodbye|good bye|bye|good night|stop|end|quit)$/],
  [
    'goodbye',
    /^(sorry )?(i )?(have to|have got to|got to|gotta) go( now)?$|^see you( later| soon| tomorrow)?$/,
  ],
  [
    'goodbye',
    // "I want to end this" may be about more than the chat.
    /^(leave me alone|go away|(i want to|i would like to|please) stop( here| now| this)?|(let us|let|can we) (stop|end)( here| now| this)?)$/,
  ],
  ['rebuff', /^(shut up|(fuck|piss|screw) (off|you|this)|why do you (even )?care|i hate (you|this))$/],
  [
    'rebuff',
    /^(you( are)?|this( app| bot| chat| question)? is) (so |a |an )?(stupid|useless|dumb|pointless|idiot|waste of time)( bot| app)?$/,
  ],
  [
    'identify',
    /^((who|what) are you|(are you|am i talking to) (a |an )?(real |actual )?(real|person|human|bot|robot|ai|machine))$/,
  ],
  [
    'identify',
    /^(how are you( doing)?( today)?|((i am )?(fine|good|great|ok|well) )?((thanks|thank you) )?(and|how about|what about) you|can i (speak|talk) (to|with) a (real )?(human|person))$/,
  ],
  [
    'privacy',
    /^((is|are) (this|that|it|the chat|these chats|my answers) (really )?(confidential|private|anonymous|secret|stored|saved|recorded)|(who|can (anybody|anyone|somebody|someone|my (boss|coach|company|employer|team))) (else )?(can |will )?(read|see|reads|sees) (this|that|it|my answers|what i (write|say|tell you|type))|(do|will) you (tell|store|save|share) (anybody|anyone|this|that|it|my answers))( here| too)?$/,
  ],
  ['guide', /^(guide|tell) me$/],
  ['mentor', /^(mentor me|help)$/],
  [
    'explain',
    /^(what do you mean( \w+){0,4}|((can you )?give me )?an example|i (do|did) not (get|understand)( (it|(the|this|that|your) question|that|this))?|(sorry )?what (does|is) (that|this)( supposed to)? mean|(that|this|the|your)( question)? makes no sense|what|huh)$/,
  ],
  ['why', /^why (do|are|would) you (ask(ing)?|want to know|need to know)( me)?( this| that)?$/],
  [
    'thanks',
    /^((ok|okay|oh|great|good|cool) )?(thanks|thank you|thx|cheers)( a lot| a million| so much| very much)?( for (that|this|it|asking|listening|the tip))?$/,
  ],
  [
    'unsure',
    /^((i )?(really )?do not know|(i have )?no idea|(i am )?not sure|idk|dunno|hm+|nothing( really)?)$/,
  ],
  [
    'unsure',
    /^(no clue|beats me|who knows|you tell me|how (should|would) i know|(i )?do not know what to (say|write|answer))$/,
  ],
];

/** What an answer asks of the conversation itself, if it says nothing else. */
export function commandOf(text: string): Command | undefined {
  const plain = wordsOf(text).join(' ');
  const command = COMMANDS.find(([, pattern]) => pattern.test(plain))?.[0];
  if (command) return command;
  const { remark, rest } = partRemark(text);
  return remark && !rest ? remark : isFarewell(text) ? 'goodbye' : undefined;
}

/** 1 to 5 for a tapped face or a label of the slider. */
export function ratingOf(text: string): number | undefined {
  const slot = text.match(/^\/inform_measurement\{"\w+":(\d)\}$/)?.[1];
  return slot ? Number(slot) : ratingLabelled(text);
}
