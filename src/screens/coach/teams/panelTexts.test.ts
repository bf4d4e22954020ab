/*
 * Checks which editors `editorsLeft` names, and that the advice on handing the right on appears
 * only if no other coach has it.
 */
import { expect, test } from 'vitest';
import type { Person } from '@/core/data/records/user';
import { editorsLeft } from './panelTexts';

/**
 * Without further arguments `adminPrograms` is an empty array, so that person may edit no brand.
 */
const coach = (username: string, ...adminPrograms: string[]): Person => ({
  uid: username,
  username,
  adminPrograms,
});

test.each([
  [coach('Kim', '#SEA'), [coach('Omar', '#SEA'), coach('Lena')], 'stays with you and Omar.', false],
  [coach('Kim', '#SEA'), [coach('Omar', '#LAKE')], 'stays with you.', true],
  [coach('Kim'), [], 'stays with nobody here.', true],
])('when %o leaves %j, the right to edit the brand %s', (leaver, others, who, needsHandingOn) => {
  const text = editorsLeft('#SEA', leaver, others);
  expect(text).toContain(who);
  expect(text.includes('User Roles')).toBe(needsHandingOn);
});
