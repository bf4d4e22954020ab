import { expect, test } from 'vitest';
import { createParser } from '../parser/createParser';
import { PROMISE_CLASS } from '../questionClasses';
import { NEW_CONVERSATION } from './Conversation';
import { promiseOutcome } from './promiseOutcome';

const KEPT = `
  I was nervous but I said it anyway | Yes, although he was not happy | It was hard, but I told him | did it, she says hi
  She didn't like it, but I stuck to it | I couldn't believe it, he said yes | Not easy, but I kept it | It was fine, he just nodded
  I told her I can't do it this week, she was disappointed | I forgot at first, then did it before bed | I simply said no
  Without problems | The call was awful | Told him, can't complain | Better than expected | I finished the report | she cried and hugged me`;
const MISSED = `
  Unfortunately I had to work late | Skipped it | I did not get to it | not yet, she is at work | Sadly not | tomorrow maybe
  Oh no, I completely forgot about it | I wanted to, but then my boss came in | honestly i was too tired | ill do it later
  He wasn't there, so I couldn't ask him | I almost did, but then I didn't dare | No time, sorry | Still have to do it
  I fell asleep in front of the TV | The gym was closed | I lost my temper again`;

const question = { text: '', attachment: { utterance_class: PROMISE_CLASS } };
const parse = createParser([]);

test.each([
  ['kept', KEPT, 'missed'],
  ['missed', MISSED, 'kept'],
])('nearly every promise that was %s is known by the answer', (outcome, texts, opposite) => {
  const found = texts
    .trim()
    .split(/\s*[|\n]\s*/)
    .map((text) => promiseOutcome({ ...NEW_CONVERSATION, question }, parse(text)));
  expect(found.filter((each) => each === outcome).length).toBeGreaterThan(found.length * 0.7);
  expect(found.filter((each) => each === opposite).length).toBeLessThan(3);
});
