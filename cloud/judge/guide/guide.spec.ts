// Follows "Put it on a Firebase project" of the README on Google's emulators.
import { appendFileSync, cpSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { serveFolder } from '@cloud/local/serveFolder';
import { startLocalCloud } from '@cloud/local/startLocalCloud';
import { expect, test } from '@playwright/test';
import { arriveAsNewcomer, makeFirstCatalogue } from '../../../e2e/support/firstCatalogue';
import { signIn, WIDE } from '../../../e2e/support/journey';
import { findGoogleEmulator, startGoogleEmulator } from '../googleEmulator';
import { copyOfProject } from './copyOfProject';
import { startFirebaseTools, WITH_NODE_24 } from './startFirebaseTools';
import { turnToEmulators } from './turnToEmulators';

const PROJECT = 'demo-guide';
const SUPPORT = { email: 'support@example.com', password: 'correct horse' };

const settings = (supportUid: string) => `
VITE_FIREBASE_CONFIG='{
  apiKey: "any",
  authDomain: "${PROJECT}.firebaseapp.com",
  databaseURL: "https://${PROJECT}-default-rtdb.europe-west1.firebasedatabase.app",
  projectId: "${PROJECT}",
  storageBucket: "${PROJECT}.firebasestorage.app",
  messagingSenderId: "1",
  appId: "1:1:web:1"
}'
VITE_SUPPORT_ACCOUNT_UID=${supportUid}
VITE_WEBSITE_URL=https://www.demo-guide.example
`;

const stops: (() => Promise<unknown>)[] = [];
test.afterAll(() => Promise.all(stops.map((stop) => stop())));

/** What somebody does in the console, past the rules. */
async function inConsole(method: string, address: string, body: object) {
  const headers = { authorization: 'Bearer owner', 'content-type': 'application/json' };
  const response = await fetch(address, { method, headers, body: JSON.stringify(body) });
  expect(response.status).toBe(200);
  return response.json();
}

test('the guide leads from an empty project to the home screen of a newcomer', async ({ browser }, info) => {
  const folder = info.outputPath('project');
  const app = join(folder, 'dist/browser');
  const { run, leftBehind } = copyOfProject(folder);

  await test.step('pack the function, which the emulators load when they start', () => {
    const speech = join(folder, 'cloud/speech');
    const { functions } = JSON.parse(readFileSync('firebase.json', 'utf8'));
    for (const command of functions.predeploy)
      run(`${WITH_NODE_24} -c '${command}'`, { RESOURCE_DIR: speech });
    writeFileSync(join(speech, `.env.${PROJECT}`), 'SPEECH_CACHE_BUCKET=none');
    writeFileSync(join(speech, '.secret.local'), 'SPEECH_AWS_KEY_ID=none\nSPEECH_AWS_SECRET_KEY=none');
  });

  mkdirSync(app, { recursive: true });
  const firestore = await startGoogleEmulator(findGoogleEmulator() ?? '');
  stops.push(firestore.stop);
  await firestore.loadRules(PROJECT, readFileSync('cloud/firestore.rules', 'utf8'));
  const firebase = await startFirebaseTools(folder, PROJECT);
  stops.push(firebase.stop);
  // It also stands in for the Realtime Database, which only tells the app that it is connected.
  const local = await startLocalCloud({ port: 0, serveApp: serveFolder(app) });
  stops.push(local.close);

  const accounts = `${firebase.auth}/identitytoolkit.googleapis.com/v1/projects/${PROJECT}/accounts`;
  const { localId: uid } = await inConsole('POST', accounts, SUPPORT);
  cpSync(join(folder, '.env.example'), join(folder, '.env.production'));
  appendFileSync(join(folder, '.env.production'), settings(uid));
  await test.step('build', () => run('npm run build'));

  const newDevice = async () => {
    const context = await browser.newContext({ baseURL: firebase.hosting, viewport: WIDE });
    const sockets = local.url.replace('http', 'ws');
    await context.addInitScript(turnToEmulators, { auth: firebase.auth, firestore: firestore.url, sockets });
    return context.newPage();
  };
  const page = await newDevice();
  await signIn(page, SUPPORT);
  await expect(page.getByText('Please come back later.')).toBeVisible();
  const record = `${firestore.url}/v1/projects/${PROJECT}/databases/(default)/documents/users/${uid}`;
  await inConsole('PATCH', `${record}?updateMask.fieldPaths=roles`, {
    fields: { roles: { arrayValue: { values: [{ stringValue: 'ADMIN' }] } } },
  });
  await makeFirstCatalogue(page);
  await arriveAsNewcomer(await newDevice());

  await test.step('the function refuses a stranger', async () => {
    const answer = await fetch(`${firebase.functions}/${PROJECT}/europe-west1/speech`, { method: 'POST' });
    expect(answer.status).toBe(401);
  });

  await test.step('the local cloud answers as hosting does', async () => {
    const [script] = readdirSync(join(app, 'static'));
    for (const path of ['/', '/coach/users', `/static/${script}`, '/static/gone.js', '/__/auth/iframe']) {
      expect(await answerAt(local.url, path), path).toEqual(await answerAt(firebase.hosting, path));
    }
  });

  expect(leftBehind()).toEqual([]);
});

async function answerAt(origin: string, path: string) {
  const { status, headers } = await fetch(origin + path);
  const names = ['cache-control', 'content-security-policy', 'referrer-policy', 'x-content-type-options'];
  return { status, headers: names.map((name) => headers.get(name)) };
}
