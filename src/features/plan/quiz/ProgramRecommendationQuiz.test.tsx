// @vitest-environment jsdom
import { programEntry } from '@testing/catalogueEntries';
import { draw, pageText, press } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { createStore } from 'zustand';
import { GatewayContext } from '@/core/data/gateway/GatewayContext';
import type { Session } from '@/core/data/session/createSession';
import { SessionContext } from '@/core/data/session/SessionContext';
import { ProgramRecommendationQuiz } from './ProgramRecommendationQuiz';

const cloud = testCloud();

test('opened without the programs it says so, and recommends once they have come', async () => {
  const { gateway, user } = await cloud.person('ana', { programs: ['default'] });
  await cloud.put({
    'leadership_categories/people': programEntry('people', {
      personalityTraitsTarget: { O: 50 },
      answerQuestionInterest: 'Interest',
      answerQuestionIssueShortTerm: 'Soon',
      answerQuestionIssueLongTerm: 'One day',
    }),
  });
  await cloud.goOffline(gateway);
  draw(
    <GatewayContext value={gateway}>
      <SessionContext value={createStore(() => ({ user })) as unknown as Session}>
        <ProgramRecommendationQuiz open user={user} onClose={() => {}} />
      </SessionContext>
    </GatewayContext>,
  );
  await expect.poll(pageText).toContain('The programs could not be loaded.');

  await cloud.goOnline(gateway);
  press('Try again');
  await expect.poll(pageText).toContain('What would you like to improve?Title of people:');
});
