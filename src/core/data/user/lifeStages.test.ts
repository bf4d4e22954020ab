/*
 * Checks the label for a program's audience, with the general stage names and with an edition's
 * own.
 */
import { expect, test } from 'vitest';
import { lifeStagesLabel } from './lifeStages';

/**
 * `Executive` has an empty list, so it yields no label, just like the stages not named here.
 */
const edition = { programLifeStages: { Student: ['Apprentice'], Executive: [] } };

test.each([
  [['student', 'executive'], {}, 'Best for: Higher Education Student | Executives & Leaders'],
  [['default'], {}, 'Best for: default'],
  [[], {}, ''],
  [['default'], edition, ''],
  [undefined, edition, 'Best for: Apprentice'],
])('the label of %j in the edition %j is "%s"', (requirements, set, label) => {
  expect(lifeStagesLabel(requirements, set)).toBe(label);
});
