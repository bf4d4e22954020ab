import { wordsOf } from './words';

/** What is said about the chat itself: a complaint, a correction of the coach, or that the question was asked before. */
type Remark = 'rebuff' | 'correct' | 'next';

const POINTLESS =
  '(stupid|useless|dumb|pointless|rubbish|boring|silly|ridiculous|nonsense|garbage|idiot|waste of time|not (helping|helpful))';
const BAD = `(${POINTLESS}|annoying|crap|terrible|awful|creepy|joke|no help|not working)`;
/** "I already told you …", "No, I mean …" */
const LEADS_IN =
  /^((no|ok|okay|omg|well|sorry|look|honestly|what|but|and|because|that|i( just| really)? (mean|said|think|feel like)|i( have)? (already )?told you) )+(?=(you|your|this|the|that|why|do|i) )/;

const REMARKS_ON_CHAT: [Remark, RegExp][] = [
  ['rebuff', new RegExp(`^this is (\\w+ ){0,2}${POINTLESS}$`)],
  [
    'rebuff',
    new RegExp(
      `^((this|your|these) (app|bot|chat|questions?)|the (bot|chat|questions?)) (is|are) (\\w+ ){0,2}${BAD}\\b`,
    ),
  ],
  ['rebuff', new RegExp(`^you( are)? (\\w+ ){0,2}${BAD}( (app|bot|thing))?$`)],
  [
    'rebuff',
    /^you (never|(do|did|are) not)( even| really)? (listen(ing)?|understand(ing)?|get (it|me)|help(ing)?|make sense|making sense)( to)?( me| anything| at all)*$/,
  ],
  [
    'rebuff',
    /^do you even |^why (would|should) i (tell|answer|trust|talk to) (you|this|an? (app|bot|machine|program|computer))\b|^(i (hate|do not like|want to delete|will delete) |delete )(this|these|your) (\w+ )?(app|bot|chat|questions?)\b/,
  ],
  [
    'correct',
    /^(that|thats|this)( is| was)?( really)? not (what i (meant|mean|said|asked)|true|right)$|^i (did not|never) (say|said|mean|meant) (that|this|it)( like that)?$|^you (got|understood|read|took) (me|it|that|this) (\w+ )?wrong$|^you misunderstood( me| that| it)?$/,
  ],
  [
    'next',
    /^you( have)? ((already|just|always) )?(ask|asked|keep asking)( me)? (that|this|the same)\b|^i( have)? (already|just) (answered|told you|said)( that| this| it)?$|^(the )?same question again$/,
  ],
];

/** Tells what a text says of the chat itself from the rest, which may be an answer. */
export function partRemark(text: string): { remark?: Remark; rest: string } {
  let remark: Remark | undefined;
  const others = text.split(/(?<=[.!?;,\n])/).filter((part) => {
    const plain = wordsOf(part).join(' ').replace(LEADS_IN, '');
    const found = REMARKS_ON_CHAT.find(([, pattern]) => pattern.test(plain))?.[0];
    remark ??= found;
    return plain && !found;
  });
  return { remark, rest: others.join('').trim() };
}
