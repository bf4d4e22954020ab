import { expect, test } from 'vitest';
import { createParser } from '../parser/createParser';
import { PROMISE_CLASS } from '../questionClasses';
import { NEW_CONVERSATION } from './Conversation';
import { isMissed } from './isMissed';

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

test('nearly everybody who has not kept a promise is known by it, and hardly anybody who has', () => {
  const question = { text: '', attachment: { utterance_class: PROMISE_CLASS } };
  const parse = createParser([]);
  const missedIn = (texts: string) =>
    texts
      .trim()
      .split(/\s*[|\n]\s*/)
      .filter((text) => isMissed({ ...NEW_CONVERSATION, question }, parse(text)));
  expect(missedIn(KEPT).length).toBeLessThan(3);
  expect(missedIn(MISSED).length).toBeGreaterThan(14);
});
