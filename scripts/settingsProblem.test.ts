import { loadEnv } from 'vite';
import { expect, test } from 'vitest';
import { settingsProblem } from './settingsProblem';

const example = loadEnv('example', '.');

test('the example settings are complete', () => {
  expect(settingsProblem(example)).toBeUndefined();
});

test.each([
  ['VITE_FIREBASE_PROJECT_ID', ''],
  ['VITE_FIREBASE_DATABASE_URL', 'my-project.firebaseio.com'],
  ['VITE_TERMS_URL', 'javascript:alert(1)'],
  ['VITE_BRANDED_EDITIONS', '{acme:'],
  ['VITE_BRANDED_EDITIONS', '{"acme":{"code":"ACME"}}'],
])('%s=%s is named as the problem', (name, value) => {
  expect(settingsProblem({ ...example, [name]: value })).toContain(name);
});
