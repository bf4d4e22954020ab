import { loadEnv } from 'vite';
import { expect, test } from 'vitest';
import { settingsProblem } from './settingsProblem';

const example = loadEnv('example', '.');

test('the example settings are complete', () => {
  expect(settingsProblem(example)).toBeUndefined();
});

test('what only shows its form in the example must not stay', () => {
  const problem = settingsProblem({ ...example, VITE_WEBSITE_URL: 'https://ada.example' }, example);
  expect(problem).toContain('VITE_FIREBASE_CONFIG, VITE_SUPPORT_ACCOUNT_UID.');
});

test('without a website, the terms and the privacy policy need addresses of their own', () => {
  const alone = { ...example, VITE_WEBSITE_URL: '', VITE_TERMS_URL: 'https://ada.example/terms' };
  expect(settingsProblem(alone)).toContain('VITE_PRIVACY_URL');
  expect(settingsProblem({ ...alone, VITE_PRIVACY_URL: 'https://ada.example/privacy' })).toBeUndefined();
});

test('the config of a project whose Realtime Database is off lacks an address', () => {
  const shown = `const firebaseConfig = {
    apiKey: "a", authDomain: "b", projectId: "c",
    storageBucket: "d", messagingSenderId: "5", appId: "1:5:web:f",
  };`;
  expect(settingsProblem({ ...example, VITE_FIREBASE_CONFIG: shown })).toContain('lacks databaseURL.');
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
