import { wordsOf } from './words';

export type Command =
  'next' | 'change' | 'repeat' | 'goodbye' | 'guide' | 'mentor' | 'explain' | 'unsure' | 'decline';

const COMMANDS: [Command, RegExp][] = [
  ['next', /^(skip|next|pass)( question)?$/],
  ['decline', /^(no|nope|no thanks|no thank you|that( is)? all)$/],
  ['change', /^(change|another|other|different) question$/],
  ['repeat', /^(repeat|retry question)$/],
  ['goodbye', /^((thanks|thank you|ok) )?(goodbye|good bye|bye|good night|stop)$/],
  ['guide', /^(guide|tell) me$/],
  ['mentor', /^(mentor me|help)$/],
  ['explain', /^(what do you mean.*|i do not (understand|get it)( the question| that)?|what|huh)$/],
  [
    'unsure',
    /^((i )?(really )?do not know|(i have )?no idea|(i am )?not sure|idk|dunno|hm+|nothing( really)?)$/,
  ],
];

/** What an answer asks of the conversation itself, if it says nothing else. */
export function commandOf(text: string): Command | undefined {
  const plain = wordsOf(text).join(' ');
  return COMMANDS.find(([, pattern]) => pattern.test(plain))?.[0];
}

const SCALES = [
  ['lousy', 'not the best', 'normal', 'good', 'excellent'],
  ['very bad', 'not good', 'normal', 'good', 'excellent'],
  ['Nothing at all', 'Not much', 'Something', "I'm On-Track", "It's Done"],
];

/** 1 to 5 for a tapped face or a label of the slider. */
export function ratingOf(text: string): number | undefined {
  const slot = text.match(/^\/inform_measurement\{"\w+":(\d)\}$/)?.[1];
  return slot ? Number(slot) : SCALES.map((scale) => scale.indexOf(text) + 1).find(Boolean);
}

/** Too important to leave to examples that staff can edit away. */
export const speaksOfSelfHarm = (text: string) =>
  /\b(suicid\w*|(kill|hurt|harm|cut)(ing|ting)? myself|self harm\w*|end my life|want to die|not want to (live|be alive))\b/.test(
    wordsOf(text).join(' '),
  );
