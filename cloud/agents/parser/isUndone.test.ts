import { expect, test } from 'vitest';
import { isUndone } from './isUndone';

const KEPT = `
  I was nervous but I said it anyway | Yes, although he was not happy | It was hard, but I told him | done. hated every minute lol
  She didn't like it, but I stuck to it | I couldn't believe it, he said yes | Not easy, but I kept it | It didn't go well, he got angry
  I told her I can't do it this week, she was disappointed | Yes but I was too tired to enjoy it | I forgot at first, then did it before bed
  I simply said no | Without problems | I will do it again tomorrow, it was lovely | I didn't think I would manage, but I did
  The call was awful | Told him, can't complain`;
const MISSED = `
  Didn't get to it | not yet | Sadly not | Oh no, I completely forgot about it | I wanted to, but then my boss came in | tomorrow maybe
  Skipped it | it didn't happen | honestly i was too tired | He wasn't there, so I couldn't ask him | I almost did, but then I didn't dare
  It was a good day but I forgot my promise | No, but I will tomorrow | ill do it later | Still have to do it | No time, sorry`;

test.each([
  [false, KEPT],
  [true, MISSED],
])('an answer tells that something was not done: %s', (expected, texts) => {
  const all = texts.trim().split(/\s*[|\n]\s*/);
  expect(all.filter((text) => isUndone(text) !== expected)).toEqual([]);
});
