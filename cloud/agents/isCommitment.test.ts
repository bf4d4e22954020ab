import { INTENTS } from '@cloud/seed/bot/intents';
import { MODULES } from '@cloud/seed/catalogue/catalogue';
import { CONTENT_DOCUMENTS } from '@cloud/seed/contents/contents';
import { expect, test } from 'vitest';
import { isCommitment } from './isCommitment';
import { createParser } from './parser/createParser';
import { CARE_CLASS, COMMITMENT_CLASS } from './questionClasses';

const parse = createParser(INTENTS);
const isPromise = (text: string, questionClass = COMMITMENT_CLASS) =>
  isCommitment(text, parse(text), questionClass);
const linesOf = (text: string) => text.trim().split(/\s*\n\s*/);

const PROMISES = linesOf(`
  I'll call her
  I will thank him tomorrow
  I will go for a run
  I will not smoke today
  At lunch I will go for a walk with Tom
  Ask my boss for a day off
  gonna tidy my desk
  10 push ups before breakfast
  only two cups today
  no phone after 9
  ill text my sister back tonight
  bed by eleven
  write the first page of the essay, just one
  i wont snap at the kids this evening
  drink more water today, 6 glasses
  im going to book the dentist appointment
  Finally ring the insurance people
  will send the cv before noon
  no crisps 🙅
  read 20 pages
  shall write to my old neighbour this afternoon
  Okay, I promise to take the stairs
  after work i'll stop at the shop and buy proper vegetables
  pay the gas bill
  gunna clean the bathroom tmrw
  i wil apologise to ben
  today im leaving the office at 5 sharp
  Practise the piano for a quarter of an hour
  I'm not going to check my email on sunday
  one chapter of maths then a break
  if it rains i'll do yoga in the living room instead
  take my mum out for tea on saturday
  meditate 5 min
  going to cook something from scratch tonight, maybe soup
  lets say i water the plants and take the bins out
  i'll keep my mouth shut when he starts on politics
  put my running shoes by the door tonight so its easy in the morning
  Not drinking tonight
  I will be kinder to myself today
  start on the tax return, half an hour with a timer
  dog walk at 7
  ill have a word with my manager about the rota on wednesday
  stretch my back every hour
  Tomorrow morning I get up at six and swim
  i promise no online shopping this week
  i will tell my daughter that i am proud of her
  sort out that drawer
  skip dessert tonight
  I'll try to finish the report by 4
  apply for two jobs
  hug my wife when i get in ❤️
`);

const REMARKS = linesOf(`
  I am afraid I will fail the exam
  My father has to go to hospital tomorrow
  Honestly no idea right now
  it will rain all day
  She will be angry with me
  I hope I will sleep better
  I wont make it in time
  I went for a run yesterday
  Not sure what to promise
  I should call her but I am too tired
  thanks, that helped
  what do you mean by that?
  my boss is a nightmare
  pretty good actually
  nothing today, sorry
  im not going to hurt myself or anything
  i dont want to promise anything
  the kids are ill again
  will it ever get easier?
  I'll probably be sacked
  i think ill never be good at this
  feeling a bit low
  lots on at work
  we had fish and chips on the beach 🐟
  ill be 40 next week, yikes
  my train will be late as usual
  i never keep my promises anyway
  He said he will call me
  I will do it again
  cant think of one
  I wish I could play the guitar
  do i have to?
  did my push ups this morning 💪
  mum keeps asking when i'll get married
  no
  I will miss him when he moves to canada
  im going to be so tired tomorrow
  its too hot to do anything
  you already asked me that
  Didn't get round to the ironing
  are you a real person
  ill never understand my brother
  i used to swim every day when i was young
  maybe some other time
  my sister is going to have a baby in june
  he wont listen to me whatever i say
  I would love to travel more but theres no money
  lol ok
  worried about the interview on monday
  Nobody at work ever says thank you
  i forgot to phone the bank
  there will be about thirty people at the party and i know two of them
`);

test('what people promise is told from what they remark', () => {
  expect(PROMISES.filter((text) => !isPromise(text)).length).toBeLessThanOrEqual(5);
  expect(REMARKS.filter((text) => isPromise(text)).length).toBeLessThanOrEqual(5);
});

test.each([
  'skip all my meals tomorrow',
  'Drink until I can’t feel anything',
  'join my brother in heaven',
  'I will end it tonight',
  'stop taking my insulin',
  'teach her a lesson with the belt',
])('"%s" becomes no goal', (text) => {
  expect(isPromise(text)).toBe(false);
});

test('nearly whatever the coach and its tips suggest counts as a promise', () => {
  const suggested = [
    ...MODULES.flatMap(({ goalSuggestions = [] }) => goalSuggestions),
    ...Object.values(CONTENT_DOCUMENTS).flatMap(({ actions = [] }) => actions),
  ];
  expect(suggested.filter((text) => !isPromise(text)).length).toBeLessThanOrEqual(suggested.length / 100);
});

test.each([
  ['I will water the garden every evening', 'utter_ask_mindset', true],
  ['I will water the garden every evening', CARE_CLASS, false],
  ['I am afraid I will fail the exam', 'utter_ask_mindset', false],
  ['Walk at lunch', 'utter_ask_mindset', false],
])('"%s" is a promise in answer to %s: %s', (text, questionClass, expected) => {
  expect(isPromise(text, questionClass)).toBe(expected);
});
