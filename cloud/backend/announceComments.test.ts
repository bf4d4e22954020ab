import { startLocalCloud } from '@cloud/local/startLocalCloud';
import { expect, onTestFinished, test } from 'vitest';
import type { InAppMessage } from '@/core/data/records/user';

test("a new comment drops the oldest of many announced ones, but no conversation's entry", async () => {
  const talk: InAppMessage = { type: 'SUPPORT', dialogueId: 'talk' };
  const announced = (contentId: string): InAppMessage => ({ type: 'MESSAGES', group: 'comment', contentId });
  const before = Array.from({ length: 199 }, (_, index) => announced(`tip${index}`));
  const cloud = await startLocalCloud({
    port: 0,
    seed: () => ({
      documents: {
        // Nothing more fits into this record, as a stranger may have seen to.
        'users/aaron': { ballast: 'x'.repeat(1024 * 1024 - 20) },
        'users/ana': { newMessages: [talk, ...before] },
        'contents/new/contentsEngagement/aaron': { bookmark: true },
        'contents/new/contentsEngagement/ana': { bookmark: true },
      },
    }),
  });
  onTestFinished(cloud.close);

  cloud.documents.commit([
    {
      path: 'contents/new/contentsEngagement/ben',
      set: { comment: 'This has helped me a great deal', commentVisible: true },
    },
  ]);
  await expect
    .poll(() => cloud.documents.get('users/ana'))
    .toEqual({ newMessages: [talk, ...before.slice(-99), announced('new')] });
});
