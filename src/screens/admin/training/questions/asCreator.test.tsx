// @vitest-environment jsdom
import { demoData } from '@cloud/seed/demoData';
import { choose, click, drawForFreya, shows, within } from '@testing/creatorScreen';
import { pageText, typeInto } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { expect, test } from 'vitest';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { UtteranceRecord } from '@/core/data/records/training';
import { AddQuestionWizard } from '../wizard/AddQuestionWizard';
import { QuestionManager } from './QuestionManager';
import { QuestionSettingsDialog } from './QuestionSettingsDialog';

/**
 * One seeded cloud serves the whole file, so the tests compare with what they read themselves
 * rather than with fixed ids.
 */
const cloud = testCloud({ seed: demoData });
const SHARED = 'Which of your values has cost you something?';

/**
 * Reads the collection anew at each call, which lets a poll notice a write that lands later.
 */
const quizLines = () => cloud.collection<UtteranceRecord>('agent_utterances/utter_ask_quiz/utterances');

/**
 * Opens the three levels from the outside in. Each click is limited to the named entry, since the
 * same button label can occur in several entries.
 */
async function openPowerQuestions() {
  await click('Show Modules', within('Lead Through Change'));
  await click('Show Section', within('Take Your Bearings'));
  await click('Show Items', within('Power Question'));
}

// The student filter first empties the open section, and the question created under it then
// carries that stage as its requirement.
test('in her program she creates a question and switches it on; a filter reaches the open section', async () => {
  // Ids from before the click, so that the new line can be told from the seeded ones.
  const before = (await quizLines()).map(({ id }) => id);
  await drawForFreya(cloud, <QuestionManager />);
  await openPowerQuestions();
  await shows('3 items');
  await choose('', 'student');
  await shows('0 items');

  await click('Create question +');
  await shows('Added item: utter_ask_quiz');
  await click('Edit', 'article');
  await click('active', '[role=dialog]');
  // Polls because the writes finish after the clicks. The expected array has one element, so a
  // second new line would fail the test as well.
  await expect
    .poll(async () => (await quizLines()).filter(({ id }) => !before.includes(id)))
    .toMatchObject([
      { status: 'active', leadership: ['bearings'], requirements: ['student'], author: ['Freya Lindqvist'] },
    ]);
});

// The found question has no lower-case "what", so the plain text filter would hide it; it shows
// because the search found it. Choosing a stage then empties the list.
test('what she finds in the whole class stays until she changes the life stage', async () => {
  await drawForFreya(cloud, <QuestionManager />);
  await openPowerQuestions();
  await shows('3 items');
  typeInto(document.querySelector<HTMLInputElement>('[placeholder="Filter Selection by Text"]'), 'what');
  await click('Find questions +');
  await shows('What could you leave undone without anybody minding?');
  await choose('', 'student');
  await shows('0 items');
});

test('among given questions she creates none, and only reads the one that she shares', async () => {
  // Looks the id up by its text, so the test does not depend on how the seed assigns ids.
  const ids = (await quizLines()).filter(({ template }) => template.text === SHARED).map(({ id }) => id);
  await drawForFreya(cloud, <QuestionManager searchByUtterIds={ids} />);
  await openPowerQuestions();
  await click('Edit', within(SHARED));
  await shows('You cannot modify or deactivate this question');

  // Checked after the dialog has appeared; on a screen still being drawn, the absence of the
  // button would prove nothing.
  expect(pageText()).not.toContain('Create question +');
  // Icon buttons are known by their aria label and the others by their text. The dialog's whole
  // list is compared, so an extra control that could change the question would fail the test.
  const controls = [...document.querySelectorAll('[role=dialog] button')].map(
    (each) => each.ariaLabel ?? each.textContent,
  );
  expect(controls).toEqual(['Close dialog', 'Close', 'Generate Explanation', 'Generate Rewrites']);
});

// The source has two sentences and the wizard takes the last, so "Hello." never becomes the
// question.
test('for a foreign question the wizard saves one of her own, which she can then modify', async () => {
  await drawForFreya(cloud, <AddQuestionWizard source={['Hello.', SHARED]} />);
  await click('Go');
  await click('Growth > Direction');
  await click('Lead Question > Power Question');
  await click('Edit/Change Choose a Module');
  await choose(within('Program'), 'Lead Through Change');
  await choose(within('Base Module'), 'All Hands');
  await click('Save', '[role=dialog]');
  await shows('6. Save, adjust or add next question:');
  // Step 6 is already on screen here, so the missing "Modify" means that the question is still the
  // foreign one. It appears only after the save.
  expect(pageText()).not.toContain('Modify');

  await click('Save');
  await shows('This question is (now) available.');
  await shows('Modify');
  // Finds both lines with this text. The first keeps its two modules, and the saved copy names
  // only the module chosen in the wizard.
  const filed = (await quizLines())
    .filter(({ template }) => template.text === SHARED)
    .map(({ leadership }) => leadership);
  expect(filed).toEqual([['bearings', 'values'], ['all_hands']]);
});

/**
 * A component of its own because useGateway is a hook and has to run while rendering, inside the
 * providers that drawForFreya sets up.
 */
function SettingsUnderFilter({ id }: { id: string }) {
  return (
    <QuestionSettingsDialog
      open
      onClose={() => {}}
      lineRef={useGateway().agentUtter('utter_ask_highlight', id)}
      mode={{ searchByIntent: 'inform_indicator_everyday' }}
      searchTag="steady"
      reanalysis={{ toggle: async () => {}, statusLine: () => <></> }}
    />
  );
}

// The dialog gets the search tag "steady", yet the intent group inform_neutral_short, which does
// not contain it, must still be offered.
test("the manager's text filter hides no intent from her, who could not lift it in the picker", async () => {
  const lines = await cloud.collection<UtteranceRecord>('agent_utterances/utter_ask_highlight/utterances');
  // Picks a line that names her among its authors, because the test needs one whose follow-up
  // intents she may edit.
  const own = lines.find(({ author }) => author?.includes('Freya Lindqvist'));
  await drawForFreya(cloud, <SettingsUnderFilter id={own?.id ?? ''} />);
  await click('Edit/Change Follow-up AI Intents');
  await shows('Group: inform_neutral_short');
});
