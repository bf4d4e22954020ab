import { loadEnv } from 'vite';
import { expect, test } from 'vitest';
import { settingsProblem } from './settingsProblem';

const example = loadEnv('example', '.');

test('the example settings are complete', () => {
  expect(settingsProblem(example)).toBeUndefined();
});

test('what the console tells must not stay as the example has it', () => {
  const problem = settingsProblem({ ...example, VITE_FIREBASE_PROJECT_ID: 'mine' }, example);
  expect(problem).toContain('VITE_SUPPORT_ACCOUNT_UID');
  expect(problem).not.toContain('VITE_FIREBASE_PROJECT_ID');
});

test.each([
  ['VITE_FIREBASE_PROJECT_ID', ''],
  ['VITE_FIREBASE_DATABASE_URL', 'my-project.firebaseio.com'],
  ['VITE_TERMS_URL', 'javascript:alert(1)'],
  ['VITE_SIGN_IN_PROVIDERS', 'google, Facebook'],
  ['VITE_APP_STORE_ID', '1234567890'],
  ['VITE_BRANDED_EDITIONS', '{acme:'],
  ['VITE_BRANDED_EDITIONS', '{"acme":{"code":"ACME"}}'],
])('%s=%s is named as the problem', (name, value) => {
  expect(settingsProblem({ ...example, [name]: value })).toContain(name);
});
