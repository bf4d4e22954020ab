/*
 * Checks settingsProblem against the example settings, which must themselves pass. Most tests
 * spread that example and change one or two values, so that a complaint can come only from the
 * change. An example is passed as the second argument only where the comparison with it is being
 * tested; without it, values left as they are count as filled in.
 */
import { loadEnv } from 'vite';
import { expect, test } from 'vitest';
import { settingsProblem } from './settingsProblem';

const example = loadEnv('example', '.');

test('the example settings are complete', () => {
  expect(settingsProblem(example)).toBeUndefined();
});

test('what only shows its form in the example must not stay', () => {
  // The website differs from the example, so it is not listed. The full stop in the expected text
  // proves that the list ends before it.
  const problem = settingsProblem({ ...example, VITE_WEBSITE_URL: 'https://ada.example' }, example);
  expect(problem).toContain('VITE_FIREBASE_CONFIG, VITE_SUPPORT_ACCOUNT_UID.');
});

test('without a website, the terms and the privacy policy need addresses of their own', () => {
  // One of the two pages is not enough: with the website empty, both must be named.
  const alone = { ...example, VITE_WEBSITE_URL: '', VITE_TERMS_URL: 'https://ada.example/terms' };
  expect(settingsProblem(alone)).toContain('VITE_PRIVACY_URL');
  expect(settingsProblem({ ...alone, VITE_PRIVACY_URL: 'https://ada.example/privacy' })).toBeUndefined();
});

test('all that the console shows may be copied, once the Realtime Database is on', () => {
  const { VITE_FIREBASE_CONFIG } = example;
  // The second argument holds only the config, so the other settings, still those of the example,
  // are not reported first.
  const problemWith = (database = '') => {
    const shown = `import { initializeApp } from "firebase/app";
      // https://firebase.google.com/docs/web/setup#available-libraries

      // Your web app's Firebase configuration
      const firebaseConfig = {
        apiKey: "a", // restricted
        ${database}
        authDomain: "b", projectId: 'c', storageBucket: "d",
        messagingSenderId: "5", appId: "1:5:web:f",
      };
      const app = initializeApp(firebaseConfig);`;
    return settingsProblem({ ...example, VITE_FIREBASE_CONFIG: shown }, { VITE_FIREBASE_CONFIG });
  };
  expect(problemWith('databaseURL: "https://c-default-rtdb.firebaseio.com",')).toBeUndefined();
  expect(problemWith()).toContain('lacks your databaseURL.');
  // Pastes in the databaseURL line of the example itself: a value is there, but an unchanged one
  // counts as lacking.
  expect(problemWith(/databaseURL.*/.exec(VITE_FIREBASE_CONFIG ?? '')?.[0])).toContain(
    'lacks your databaseURL.',
  );
});

test.each([
  ['VITE_FIREBASE_CONFIG', ''],
  ['VITE_FIREBASE_CONFIG', '{ apiKey: '],
  ['VITE_TERMS_URL', 'javascript:alert(1)'],
  ['VITE_MAIN_HOSTS', 'app.ada.example, https://coaching.ada.example'],
  ['VITE_COACH_HOSTS', 'Coach.ada.example'],
  ['VITE_AGENT_DOMAIN', 'agents.ada.example/'],
  ['VITE_SIGN_IN_PROVIDERS', 'google, Facebook'],
  ['VITE_APP_STORE_ID', '1234567890'],
  ['VITE_BRANDED_EDITIONS', '{acme:'],
  ['VITE_BRANDED_EDITIONS', '{"acme":{"code":"ACME"}}'],
])('%s=%s is named as the problem', (name, value) => {
  expect(settingsProblem({ ...example, [name]: value })).toContain(name);
});
