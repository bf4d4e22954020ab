/*
 * Checks that `mailName` keeps real names whole and disarms hostile ones, and that the service's
 * name is still recognised after cleaning.
 */
import { HOSTILE_NAMES, NAMES_OF_THE_SERVICE, REAL_NAMES } from '@testing/mailNames';
import { expect, test } from 'vitest';
import { mailName, posesAsService } from './mailName';

test.each([...REAL_NAMES.map((name) => [name, name]), ...HOSTILE_NAMES, ['', '']])(
  'of the name %j a mail has %j',
  (name, left) => {
    expect(mailName(name)).toBe(left);
    expect(posesAsService(left)).toBe(false);
  },
);

test.each(NAMES_OF_THE_SERVICE)('%j poses as the service', (name) => {
  expect(posesAsService(mailName(name))).toBe(true);
});
