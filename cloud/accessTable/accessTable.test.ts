import { afterAll, describe, expect, test } from 'vitest';
import { ACCESS_TABLE } from './accessTable';
import { play } from './play';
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
