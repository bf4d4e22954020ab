import { get } from '@cloud/accessTable/operations';
import { outcomeOf, send } from '@cloud/accessTable/play';
import { serveFirestore } from '@cloud/local/firestore/testing/serveFirestore';
import { EXPRESSION_CASES, rulesAsking, truthOf } from '@cloud/local/rules/expressionCases';
import { DEMO_PROJECT } from '@/core/demoProject';
import type { GoogleEmulator } from './googleEmulator';
import type { Verdict } from './Verdict';

export async function compareExpressions(emulator: GoogleEmulator): Promise<Verdict[]> {
  const verdicts: Verdict[] = [];
  for (const [expression, expected] of EXPRESSION_CASES) {
    const rules = rulesAsking(expression);
    await emulator.loadRules(DEMO_PROJECT.projectId, rules);
    const server = await serveFirestore({ rules });
    const local = await truthAt(`http://127.0.0.1:${server.port}`).finally(server.close);
    verdicts.push({ name: expression, expected, local, google: await truthAt(emulator.url) });
  }
  return verdicts;
}

function truthAt(url: string) {
  return truthOf(async (path) => {
    const outcome = await outcomeOf(await send(url, get(path)));
    if (outcome.startsWith('failed')) throw new Error(`Reading ${path} at ${url} ${outcome}`);
    return outcome === 'allowed';
  });
}
