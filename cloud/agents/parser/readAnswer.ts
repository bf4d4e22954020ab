import { ratingLabelled } from '@/features/conversation/ratingLabels';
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
  | 'refuse'
  | 'rebuff'
  | 'correct'
  | 'greet'
  | 'privacy'
  | 'identify'
  | 'safe'
  | 'needHelp';

/** Only what answers no question ends the chat: "Tomorrow", "Going to bed" and "Have a nice evening" may. */
const FAREWELL = [
  '(good ?)?b+ye+|good ?night|gn|(night|nite|nighty) (night|nite)|sweet dreams|ciao|cheerio|ta ?ra|adios|so long|peace out',
  'ttyl|gtg|g2g|cya|laters|signing off|logging off|(i am )?off to bed|take care|have a good one|i am out|enough for (now|today)',
  '(see|catch) (you|ya|u)( (later|soon|tomorrow|tonight|around|next time|in the (morning|evening)))?',
  '(talk|speak|chat)( to (you|u)| again| more)* (later|soon|tomorrow|tonight|another time)|until (tomorrow|tonight|next time|later|this evening)',
  '(lets?( us)?|we can|can we) ((stop|end|finish)( here| this)?|call it a (day|night)|(talk|continue|go on) (later|tomorrow|tonight|another time))',
  '(i )?(have to|have got to|got to|gotta|must) (go|run|dash|leave|get going|stop here)|(i )?(need to|should|better) (go|stop here)',
  // "I want to end this" may be about more than the chat.
  '((i want|i would like) to )?(stop( here| this)?|(stop|end)( of)?( the| this| our)? (chat|conversation))|end|quit|go away|leave me alone',
].join('|');
const BESIDE_FAREWELL =
  'ok|okay|alright|all right|right|well|so|and|but|sorry|please|thanks|thank you|cheers|anyway|coach|bot|mate|now|then|for (now|today|tonight|listening|(the|this) chat)|from me|my dear|sleep (well|tight)|i am (off|done)|that(s| is)? (all|it)|have a (good|nice|great|lovely) (day|evening|night)|you too|lol|x+';
const LEAVES = new RegExp(`^((${BESIDE_FAREWELL}) )*(${FAREWELL})( (${FAREWELL}|${BESIDE_FAREWELL}))*$`);

const SPEAK =
  '(say|tell|answer|share|discuss|talk|speak)(ing)?( you)?( about)?( (it|(that|this)( question| one)?|him|her|them|my \\w+))?';
const REFUSES = new RegExp(
  `^((sorry|no|nope) )*(i )?(((would|will) )?(rather not|prefer not to)( ${SPEAK})?|(do not (really )?(want to|wanna|like to|feel like)|(am )?not) ${SPEAK})( (now|today|here))?$`,
);

const COMMANDS: [Command, RegExp][] = [
  // "I am safe" and "I need help now" are the buttons that stand beside "Find a helpline".
  [
    'safe',
    /^((yes|yeah|yep|ok|okay|fine|no|i (already )?(said|told you)) )*(i am|we are) ((absolutely|completely|perfectly|really|totally|still|quite) )?safe( (now|again|really|thanks|thank you|i promise|do not worry))*$/,
  ],
  [
    'needHelp',
    /^((please|pls|plz|somebody|someone) )*(help me+|(i )?(really )?need (some |urgent )?help|(please|pls|plz|somebody|someone) help|sos)( (help me+|please|pls|plz|now|urgently))*$/,
  ],
  [
    'needHelp',
    /^(please )?((i need|send|get|call) )?(me )?(an |the |a )?(ambulance|police|doctor now)( please| now)*$/,
  ],
  [
    'next',
    /^((ok|okay|yes|no|please|just|lets?|us|we|(can|could|may)( i| you)?|(go|skip|move on) to the) )*(skip|next|pass( on)?|continue|go on|move on)( (the|this|that|it|one|question|for|please|pls|plz|now|then|thanks))*$/,
  ],
  [
    'next',
    /^(i|ill|id) ((will|want to|would|would like to|would rather|like to|rather) )?(just )?skip( (the|this|that|it|one|question))*$/,
  ],
  ['goodbye', LEAVES],
  ['refuse', REFUSES],
  [
    'refuse',
    /^((that|this|it)( is)? (too )?(private|personal)|((that|it) (is )?)?none of your business( frankly)?|no comment|(can we )?(talk about|do) something else( please)?)$/,
  ],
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
  ['rebuff', /^(shut up|(fuck|piss|screw) (off|you|this)|why do you (even )?care|i hate (you|this))$/],
  [
    'identify',
    /^((who|what) are you|(are you|is this|am i talking to) (a |an )?(real |actual )?(real|person|human|bot|robot|ai|machine))$/,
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
    /^(what do you mean( \w+){0,4}|((can you )?give me )?an example|i (do|did) not (get|understand)( (it|(the|this|that|your) question|that|this))?|(sorry )?what (does|is) (that|this)( supposed to)? mean|(that|this|the|your)( question)? makes no sense|what|huh|\?+)$/,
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
  const plain = wordsOf(text).join(' ') || text.trim();
  const command = COMMANDS.find(([, pattern]) => pattern.test(plain))?.[0];
  if (command) return command;
  const { remark, rest } = partRemark(text);
  return remark && !rest ? remark : undefined;
}

/** 1 to 5 for a tapped face or a label of the slider. */
export function ratingOf(text: string): number | undefined {
  const slot = text.match(/^\/inform_measurement\{"\w+":(\d)\}$/)?.[1];
  return slot ? Number(slot) : ratingLabelled(text);
}
