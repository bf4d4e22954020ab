/*
 * Checks the two pure functions behind the welcome chat with tables of cases: which answers a page
 * offers, and which headings it shows under an edition. No component is rendered; plain page and
 * brand objects go in.
 */
import { expect, test } from 'vitest';
import { brandingOf } from '@/core/data/brand/brandingOf';
import type { OnboardingPageRecord } from '@/core/data/records/onboardingPage';
import type { DefaultSet } from '@/core/data/records/signupCode';
import { answersOf, brandedPage } from './welcomeChat';

/**
 * buttonConfirm3 is missing, so these cases also show that a gap between the buttons yields no
 * answer.
 */
const STAGES = { buttonConfirm1: 'Student', buttonConfirm2: 'Not sure', buttonConfirm4: 'Executive' };

// Each row holds a title, the page, the edition and the answers as "value: label". Where an
// edition names only Executive, Teenager and Student drop out, while "Not sure" stays because it
// is no life stage.
test.each<[string, OnboardingPageRecord, DefaultSet, string[]]>([
  ['no question', { buttonLandingPage: 'HOME' }, {}, ['Okay: Okay']],
  ['a question beside a link', { ...STAGES, buttonLandingPage: 'HOME' }, {}, []],
  [
    'the life stages',
    STAGES,
    {},
    ['Teenager: Youngster', 'Student: College/Uni Student', 'Not sure: Not sure', 'Executive: Leader'],
  ],
  [
    'the stages in other places',
    { buttonConfirm1: 'Executive', buttonConfirm2: 'Student' },
    {},
    ['Executive: Executive', 'Student: Student'],
  ],
  [
    'the stages of an edition',
    STAGES,
    { programLifeStages: { Executive: ['Captain'] } },
    ['Not sure: Not sure', 'Executive: Captain'],
  ],
  [
    'the stages of an edition that has emptied its names',
    { buttonConfirm1: 'Professional' },
    brandingOf({ programLifeStages: {} }),
    ['Professional: Professional'],
  ],
])('the answers of a page with %s', (_, page, brand, expected) => {
  expect(answersOf(page, brand).map(({ value, label }) => `${value}: ${label}`)).toEqual(expected);
});

// "Welcome" has one sentence, so h4 becomes undefined instead of keeping "there". An empty list,
// or an id of two characters, leaves the page as it was.
test.each([
  ['Welcome', ['Ahoy', undefined]],
  ['Private', ['Hi', 'there']],
  ['ab', ['Hi', 'there']],
])('under an edition the page "%s" says %j', (id, expected) => {
  const { h3, h4 } = brandedPage(
    { id, h3: 'Hi', h4: 'there' },
    { programIntro: { Welcome: ['Ahoy'], Private: [], ab: ['Ahoy'] } },
  );
  expect([h3, h4]).toEqual(expected);
});
