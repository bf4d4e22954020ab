// Asks the local cloud and Google's own Firestore emulator the same questions, and prints every difference.
import { findGoogleEmulator, HOW_TO_INSTALL, startGoogleEmulator } from '@cloud/judge/googleEmulator';
import type { Verdict } from '@cloud/judge/Verdict';
import { withoutKeepAlive } from '@cloud/judge/withoutKeepAlive';
import { loadBrowserClient } from '@testing/loadBrowserClient';

/**
 * Both answers must equal the expected one. If the local cloud and Google agree with each other
 * but not with the expectation, that is printed as a difference too.
 */
function report(subject: string, verdicts: Verdict[]) {
  const differences = verdicts.filter(
    ({ expected, local, google }) => local !== expected || google !== expected,
  );
  console.log(`${subject}: ${verdicts.length - differences.length} of ${verdicts.length} agree.`);
  for (const { name, expected, local, google } of differences) {
    console.log(`  ${name}\n    expected: ${expected}\n    local:    ${local}\n    Google:   ${google}`);
    // Set instead of exiting at once, so that the remaining comparisons still run and report.
    process.exitCode = 1;
  }
}

async function judge(jar: string) {
  loadBrowserClient();
  // Static imports would load these modules before loadBrowserClient() has run. Imported here,
  // they come after it.
  const { compareAccess } = await import('@cloud/judge/compareAccess');
  const { compareExpressions } = await import('@cloud/judge/compareExpressions');
  const { compareQueries } = await import('@cloud/judge/compareQueries');

  console.log("Starting Google's Firestore emulator …");
  const emulator = await startGoogleEmulator(jar);
  // One emulator serves all three comparisons, one after the other, and is stopped even if one of
  // them throws.
  try {
    report('Queries', await withoutKeepAlive(() => compareQueries(emulator)));
    report('Access table', await compareAccess(emulator));
    report('Rules language', await compareExpressions(emulator));
  } finally {
    await emulator.stop();
  }
}

const jar = findGoogleEmulator();
// Without the emulator the program ends with a message and without an error code, so a successful
// exit does not prove that anything was compared.
if (jar) await judge(jar);
else console.log(`Nothing was compared. ${HOW_TO_INSTALL}`);

// Timers of the ended clients would keep the process for another half minute.
process.exit();
