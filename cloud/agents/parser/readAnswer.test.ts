import { expect, test } from 'vitest';
import { ratingLabel } from '@/features/conversation/ratingLabels';
import { commandOf, ratingOf } from './readAnswer';

test.each(['mood', 'assessment', 'progress'] as const)(
  'what the app calls a rating of the %s is read as one',
  (scale) => {
    const ratings = [1, 2, 3, 4, 5];
    expect(ratings.map((rating) => ratingOf(ratingLabel(scale, rating)))).toEqual(ratings);
  },
);

const FAREWELLS = `
  bye | Good night! | gotta run | ok thanks, talk tomorrow | I've got to go now, sorry | see you later coach | let's stop here
  have a good one | off to bed, night night | let's continue tomorrow | stop | Stop, please
  end chat | I want to end this chat | let's call it a night`;
const REFUSALS = `
  I'd rather not say | I don't want to talk about it | I do not want to talk about my father | that's private
  none of your business | I'd prefer not to answer that | can we talk about something else`;
const WISHES_TO_GO_ON = `
  continue | let's continue | go on | ok, go on please | next please | next one | ok next | skip this one | can we skip this
  please skip that question | can I skip it? | I'd rather skip this | ill skip this one | next pls | pass on this one | let's move on
  skip the question | just skip it | I want to skip | I'd skip that one | go to the next one`;
const ANSWERS = `
  tomorrow | later | a good night | sleep well | close enough | I have to go to the dentist | I don't want to go there
  my boss said goodbye | I will call her tomorrow, bye | I don't want to talk to him | go on a trip | I want to end this
  keep going | next week I will skip lunch with Tom | skip lunch | I want to pass | pass it on | going to bed | I need to stop | I don't want to | continue tomorrow | private | I need help with my tax | Help someone | can you help me | have a nice evening | write tomorrow`;

test.each([
  ['goodbye', FAREWELLS],
  ['refuse', REFUSALS],
  ['next', WISHES_TO_GO_ON],
  ['explain', '? | ??? | huh?'],
  ['mentor', 'help'],
  [
    'needHelp',
    'I need help now | I really need help! | help me please | pls help me | someone help | need help | SOS | send an ambulance please',
  ],
  [undefined, ANSWERS],
])('what means %s as a whole answer', (command, texts) => {
  const all = texts.trim().split(/\s*[|\n]\s*/);
  expect(all.filter((text) => commandOf(text) !== command)).toEqual([]);
});
