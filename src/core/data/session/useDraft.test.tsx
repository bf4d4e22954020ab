// @vitest-environment jsdom
import { drawAs, press, typeInto } from '@testing/draw';
import { testCloud } from '@testing/testCloud';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { useDraft } from './useDraft';

const cloud = testCloud();
const field = () => document.querySelector('input');

function Field() {
  // The default stands in for `undefined` only, so an empty draft shows as an empty field and
  // hides "stored".
  const [text = 'stored', setText] = useDraft('note');
  return <input value={text} onChange={({ target }) => setText(target.value)} />;
}

function Screen() {
  // The number is the key of `Field`, so each press mounts a new one, whose effect drops a blank
  // draft.
  const [visit, setVisit] = useState(1);
  return (
    <>
      <Field key={visit} />
      <button type="button" onClick={() => setVisit(visit + 1)}>
        Come back
      </button>
    </>
  );
}

test.each([
  ['begun', 'begun'],
  ['', 'stored'],
  [' ', 'stored'],
])('whoever leaves "%s" in a field finds "%s" there later', async (left, found) => {
  drawAs(await cloud.person('una'), <Screen />);
  typeInto(field(), left);
  expect(field()?.value).toBe(left);
  press('Come back');
  // Polled, because a blank draft is still drawn once before the effect removes it.
  await expect.poll(() => field()?.value).toBe(found);
});
