import { connectClient } from '@cloud/local/firestore/testing/connectClient';
import { QUERY_CASES, runQueryCase, writeQueryDocuments } from '@cloud/local/firestore/testing/queryCases';
import { OPEN_RULES, serveFirestore } from '@cloud/local/firestore/testing/serveFirestore';
import { setLogLevel, terminate } from 'firebase/firestore';
import { DEMO_PROJECT } from '@/core/demoProject';
import type { GoogleEmulator } from './googleEmulator';
import type { Verdict } from './Verdict';

export async function compareQueries(emulator: GoogleEmulator): Promise<Verdict[]> {
  // The client would print each refusal that the cases bring about.
  setLogLevel('silent');
  await emulator.loadRules(DEMO_PROJECT.projectId, OPEN_RULES);
  const server = await serveFirestore();
  const localClient = connectClient(server.port);
  const googleClient = connectClient(emulator.port);
  const verdicts: Verdict[] = [];
  try {
    await Promise.all([localClient, googleClient].map(writeQueryDocuments));
    for (const queryCase of QUERY_CASES) {
      verdicts.push({
        name: queryCase.name,
        expected: queryCase.expected,
        local: await runQueryCase(localClient, queryCase),
        google: await runQueryCase(googleClient, queryCase),
      });
    }
    return verdicts;
  } finally {
    await Promise.all([localClient, googleClient].map(terminate));
    await server.close();
  }
}
