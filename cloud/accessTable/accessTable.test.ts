import { afterAll, describe, expect, test } from 'vitest';
import { ACCESS_TABLE } from './accessTable';
import { recordWith } from './people';
import { play, type Stage } from './play';
import { startLocalStage } from './startLocalStage';

const stage = await startLocalStage();
afterAll(stage.close);

for (const family of ACCESS_TABLE) {
  describe(family.name, () => {
    for (const row of family.rows) {
      test(`${row.expected}: ${row.actor} ${row.deed}`, async () => {
        expect(await play(stage, family, row)).toBe(row.expected);
      });
    }
  });
}

/** A device that was offline may still hold any of the writes that this table allows her. */
test('nothing that names Ulla is stored after the deletion of her account', async () => {
  const isHers = (part: unknown) => JSON.stringify(part).includes('ulla');
  const closed = recordWith('ulla', { username: 'DELETED ACCOUNT', email: 'DELETED ACCOUNT' });
  const afterwards: Stage = {
    ...stage,
    reset: (documents) =>
      stage.reset({
        ...Object.fromEntries(Object.entries(documents).filter((entry) => !isHers(entry))),
        ...closed,
      }),
  };

  const stored: string[] = [];
  for (const family of ACCESS_TABLE) {
    for (const row of family.rows) {
      const { actor, deed, operation, expected } = row;
      const writes = operation.kind === 'commit' ? operation.writes : [];
      const isHeld = writes.some((write) => write.fields && write.path !== 'users/ulla' && isHers(write));
      if (actor !== 'ulla' || expected !== 'allowed' || !isHeld) continue;
      if ((await play(afterwards, family, row)) === 'allowed') stored.push(`${family.name}: ${deed}`);
    }
  }
  expect(stored).toEqual([]);
});
