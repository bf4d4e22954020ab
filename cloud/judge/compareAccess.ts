import { readFileSync } from 'node:fs';
import { ACCESS_TABLE } from '@cloud/accessTable/accessTable';
import { batch, set } from '@cloud/accessTable/operations';
import { outcomeOf, play, type Stage, send } from '@cloud/accessTable/play';
import { startLocalStage } from '@cloud/accessTable/startLocalStage';
import { databaseRoot } from '@cloud/local/firestore/names';
import { DEMO_PROJECT } from '@/core/demoProject';
import type { GoogleEmulator } from './googleEmulator';
import type { Verdict } from './Verdict';

const { projectId } = DEMO_PROJECT;
/** With this token the emulator skips its rules. */
const OWNER = 'owner';

export async function compareAccess(emulator: GoogleEmulator): Promise<Verdict[]> {
  await emulator.loadRules(projectId, readFileSync('cloud/firestore.rules', 'utf8'));
  const googleStage = stageAt(emulator.url);
  const localStage = await startLocalStage();
  const verdicts: Verdict[] = [];
  try {
    for (const family of ACCESS_TABLE) {
      for (const row of family.rows) {
        verdicts.push({
          name: `${family.name}: ${row.actor} ${row.deed}`,
          expected: row.expected,
          local: await play(localStage, family, row),
          google: await play(googleStage, family, row),
        });
      }
    }
    return verdicts;
  } finally {
    await localStage.close();
  }
}

function stageAt(url: string): Stage {
  return {
    url,
    tokenOf: unsignedToken,
    async reset(documents) {
      await fetch(`${url}/emulator/v1/${databaseRoot(projectId)}`, { method: 'DELETE' });
      const writes = Object.entries(documents).map(([path, fields]) => set(path, fields));
      const outcome = await outcomeOf(await send(url, batch(...writes), OWNER));
      if (outcome !== 'allowed') throw new Error(`Storing the documents of a row ${outcome}`);
    },
  };
}

function unsignedToken(uid: string): string {
  const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
  return `${encode({ alg: 'none', typ: 'JWT' })}.${encode({ sub: uid, user_id: uid, aud: projectId })}.`;
}
