/*
 * Defines the columns of the review tables. Some cells come straight from the dialogue, while
 * others wait for the person: they show a placeholder until the page has put that user into the
 * `people` map and built the columns anew.
 */
import Box from '@mui/material/Box';
import { cutText } from '@/core/data/cutText';
import type { UserRecord } from '@/core/data/records/user';
import { type Column, column } from '@/screens/admin/frames/list/columns';
import { localTimeText, timeText } from '../facts';
import type { Dialogue } from '../readRecords';

const UNREAD = 'Reading...';

/** Looks like the way in that it is. The whole row takes the click. */
const linkColumn = (
  header: string,
  width: number,
  value: (dialogue: Dialogue) => string | undefined,
): Column<Dialogue> => ({
  ...column(header, width, value),
  // Changes just the look of the cell; the value given to `column` stays the plain text.
  draw: (dialogue) => (
    <Box component="span" sx={{ color: 'accentText', fontWeight: 700 }}>
      {value(dialogue)}
    </Box>
  ),
});

/** How the lists of feedback and of tasks begin. */
export const DATE_AND_USER = [
  column<Dialogue>('Date', 160, ({ createdAt }) => timeText(createdAt)),
  linkColumn('User (click ID to see user info)', 260, ({ userId }) => userId ?? '-'),
];

/** `people` holds, by the dialogues' `userId`, those whose rows have been opened. */
export function reviewColumns(people: ReadonlyMap<string | undefined, UserRecord>): Column<Dialogue>[] {
  // Wraps a cell so that it is worked out once the person is known. Channel uses it too, though
  // its text comes from the dialogue, and passes a shorter placeholder.
  const ofPerson =
    (known: (user: UserRecord, dialogue: Dialogue) => unknown, unread = UNREAD) =>
    (dialogue: Dialogue) => {
      // Looked up by `userId`, so opening one row fills in all rows of the same person.
      const user = people.get(dialogue.userId);
      return user ? known(user, dialogue) : unread;
    };

  function createdText({ userId, createdAt, dialogueType }: Dialogue) {
    const user = people.get(userId);
    // The person's local time can be added just when the person is known; until then the cell has
    // one time and the type.
    const times = [timeText(createdAt), ...(user ? [localTimeText(createdAt, user)] : [])];
    // Non-breaking spaces hold the parts on one line. A missing type leaves "()".
    return [...times, `(${dialogueType ?? ''})`].join('\u00a0');
  }

  // biome-ignore format: one line a column
  return [
    column('User', 90, ofPerson(({ username = '' }) => `${cutText(username, 3)}***`)),
    column('Category', 125, (dialogue) => dialogue.currentCategory),
    column('Dialogues', 100, ofPerson((user) => user.dialogueCounter)),
    column('Channel', 90, ofPerson((_, dialogue) => dialogue.channel || 'n/a', '...')),
    column('User Timezone', 150, ofPerson((user) => user.timezone)),
    column('Created At', 385, createdText),
    column('Summary', 240, ({ userId, title }) => people.get(userId)?.lastTitle || title),
    linkColumn('', 70, () => 'Details'),
  ];
}
