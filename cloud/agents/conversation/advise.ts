import { intentPath } from '@/features/conversation/vocabulary/intentName';
import { ANY_TOPIC, asksMentor, type Reading, responsesOf } from '../parser/createParser';
import { subjectOf, type Tip, tipsAbout } from '../tipsAbout';
import { acknowledge } from './acknowledge';
import { exampleButton } from './exampleButton';
import type { Turn } from './Turn';

/** Keeps the app on its Mentor tab. */
export const MENTOR_INTENT = 'request_consulting';

const LONGEST_TIP = 300;
/** One word that a concern shares with a tip is often chance: "Shall I close the window?" and “Close the Book”. */
const FEWEST_SHARED = 2;
const REFERS_BACK = /\b(it|that|this|him|her|them|should I do)\b/i;

/** Answers a concern from the stored advice and tips, and admits it when they hold nothing about it. */
export function adviseOn(turn: Turn, concern: string) {
  const { parse } = turn.scene;
  const reading = parse(concern);
  const { candidates, best, sentiment } = reading;
  const topic =
    subjectFor(turn, reading) ??
    (REFERS_BACK.test(concern) ? subjectFor(turn, parse(turn.conversation.lastAnswer ?? '')) : undefined);
  const asked = candidates.find(
    ({ intent }) => intent.intent === `question_conclusions_${topic ?? ANY_TOPIC}`,
  );
  // "How do I get to the station?" is nearly "How do I get to the point?", but about something else.
  const mayMean = [...reading.subjects, ANY_TOPIC];
  const isTaught =
    best?.matchedTense && asksMentor(reading) && mayMean.includes(intentPath(best.intent.intent));
  const taught = isTaught ? best : undefined;
  const advices = [taught, asked].flatMap((each) => (each ? responsesOf(each) : [])).filter(turn.isFresh);

  const tip = freshTips(turn, concern, topic).find((each) =>
    topic ? isAbout(each, topic) : (each.overlap_length ?? 0) >= FEWEST_SHARED,
  );
  // What was advised lately is repeated only for want of a tip.
  const advice =
    advices.find((text) => !turn.scene.saidLately.includes(text)) ?? (tip ? undefined : advices[0]);
  if (!advice && !tip) {
    // Who only tells of a trouble has asked for nothing that could be unknown.
    if (sentiment.startsWith('inform')) acknowledge(turn, reading);
    else turn.say('utter_inform_no_advice');
    return void turn.ask('utter_ask_help', 'mentor');
  }
  if (advice) turn.addText(advice, 'utter_inform_advice');
  offer(turn, tip);
}

const isAbout = (tip: Tip, topic: string) => !!tip.intentSearchTags?.includes(subjectOf(topic));
const isOwn = (tip: Tip, { scene }: Turn) =>
  !!tip.leadership_quality?.some((key) => scene.moduleKeys.includes(key));

/** Where two subjects fit, that of the person's module goes first. */
function subjectFor(turn: Turn, reading: Reading) {
  const subjects = asksMentor(reading) ? reading.subjects : [];
  const ownTips = turn.scene.tips.filter((tip) => isOwn(tip, turn));
  return (
    subjects.find((subject) => ownTips.some((tip) => isAbout(tip, subject))) ?? subjects[0] ?? reading.topic
  );
}

/** Help with the question that is open: a tip of the module, as near to the question as there is one. */
export function guide(turn: Turn) {
  const { question, lastAnswer = '' } = turn.conversation;
  const tips = freshTips(turn, `${question?.text} ${lastAnswer}`);
  const tip = tips.find((each) => isOwn(each, turn)) ?? tips[0];
  if (tip) offer(turn, tip);
  else turn.ask('utter_ask_help', 'mentor');
}

/** Those told longest ago come first, then the most fitting. */
function freshTips({ scene, isFresh }: Turn, text: string, topic?: string) {
  const ranked = tipsAbout(scene.tips, { text, topics: topic ? [topic] : [], modules: scene.moduleKeys });
  return ranked
    .filter((tip) => gistOf(tip) && isFresh(gistOf(tip)))
    .map((tip) => ({ tip, lastTold: scene.saidLately.findLastIndex((said) => said.includes(gistOf(tip))) }))
    .sort((a, b) => a.lastTold - b.lastTold)
    .map(({ tip }) => tip);
}

/** A short tip is told whole, a long one by its conclusions. */
function gistOf({ text = '', explanation = [] }: Tip) {
  const plain = text
    .replace(/<[^>]*>/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();
  const fitsBubble = plain.length > 0 && plain.length <= LONGEST_TIP && !/&#?\w+;/.test(plain);
  return fitsBubble ? plain : explanation.join(' ');
}

function offer(turn: Turn, tip: Tip | undefined) {
  if (tip) turn.addText(`From the tip “${tip.title}”: ${gistOf(tip)}`, 'utter_inform_advice');
  const question = turn.ask('utter_recommend_advice_ask_further', 'mentor');
  if (question && tip?.actions) question.buttons = tip.actions.slice(0, 2).map(exampleButton);
}
