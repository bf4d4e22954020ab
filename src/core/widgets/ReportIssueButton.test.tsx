// @vitest-environment jsdom
import { draw, pageText, press } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { flushSync } from 'react-dom';
import { expect, test } from 'vitest';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { GatewayContext } from '@/core/data/gateway/GatewayContext';
import { ReportIssueButton } from './ReportIssueButton';

const THANKS = 'Thank you for reporting this issue!';
const cloud = testCloud();

/**
 * Opens the dialog, types the comment and submits it. It returns without waiting for the outcome,
 * so the tests poll for that.
 */
function report(gateway: FirebaseGateway, comment: string) {
  draw(
    <GatewayContext value={gateway}>
      <ReportIssueButton item="tip-7" dict={{ page: 2 }} />
    </GatewayContext>,
  );
  press('Report Issue');
  const field = document.querySelector('textarea');
  // setRangeText bypasses the value setter that React tracks, so React takes the input event for a
  // real change.
  flushSync(() => {
    field?.setRangeText(comment);
    field?.dispatchEvent(new Event('input', { bubbles: true }));
  });
  press('Submit');
}

test('thanks the person once the report is stored', async () => {
  report((await cloud.person('ada')).gateway, 'The link is dead');
  // Storing is still under way here, so thanks at this point would be premature.
  expect(pageText()).not.toContain(THANKS);

  await expect.poll(pageText).toContain(THANKS);
  // No issue was passed to the button, hence "unknown"; dict arrives as JSON text.
  expect(await cloud.collection('appErrors')).toMatchObject([
    { errorMessage: 'unknown', source: 'tip-7', dataPoint1: 'The link is dead', dataPoint2: '{"page":2}' },
  ]);
});

test('says so when the report is refused, and keeps the text', async () => {
  report(cloud.gateway(), 'The link is dead');

  await expect.poll(pageText).toContain('could not be sent');
  expect(pageText()).not.toContain(THANKS);
  // The comment is cleared only after a stored report.
  expect(document.querySelector('textarea')?.value).toBe('The link is dead');
});
