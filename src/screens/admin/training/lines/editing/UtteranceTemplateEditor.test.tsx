// @vitest-environment jsdom
import { drawAs, pageText, press, typeInto } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { useDocument } from '@/core/data/live/useDocument';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { type LineRef, readLine } from '../Line';
import { UtteranceTemplateEditor } from './UtteranceTemplateEditor';

const cloud = testCloud();
/**
 * Has to name the same document as `agentUtter('utter_ask_help', 'a')` in the test, where the card
 * reads by reference and the cloud is changed by path.
 */
const PATH = 'agent_utterances/utter_ask_help/utterances/a';

/**
 * Follows the document live, so that a change from outside reaches the card while its dialog is
 * open.
 */
function Card({ lineRef }: { lineRef: LineRef }) {
  const { data } = useDocument(lineRef);
  const line = data && readLine(data, lineRef);
  return (
    line && (
      <EditedRecord content={line} dbUpdateLink={lineRef}>
        <UtteranceTemplateEditor title="Line" line={line} hasAdvanced={false} />
      </EditedRecord>
    )
  );
}

test('a line that somebody else has changed is replaced as a whole, not mixed with the new one', async () => {
  const tess = await cloud.person('tess', { roles: ['ADMIN'] });
  await cloud.put({ [PATH]: { template: { text: 'How are you?' } } });
  drawAs(tess, <Card lineRef={tess.gateway.agentUtter('utter_ask_help', 'a')} />);
  await expect.poll(pageText).toContain('How are you?');
  press('Edit/Change Line');
  await cloud.change(PATH, { template: { text: 'What do you need?' } });
  await expect.poll(pageText).toContain('What do you need?');

  // A multiline TextField draws a second, hidden textarea to measure its height, so the
  // explanation is at index 2, not 1.
  typeInto(document.querySelectorAll('textarea')[2], 'It is about your mood');
  press('Save');
  await expect.poll(pageText).toContain('somebody has changed this in the meantime');
  // A press on a disabled button would do nothing, so the second save waits.
  await expect.poll(() => document.querySelector('[role=dialog] button:disabled')).toBeNull();
  press('Save');
  await expect.poll(() => document.querySelector('[role=dialog]')).toBeNull();
  // The draft began with the first text, which therefore comes back together with the new
  // explanation.
  expect(await cloud.document(PATH)).toMatchObject({
    template: { text: 'How are you?', attachment: { explanation: 'It is about your mood' } },
  });
});
