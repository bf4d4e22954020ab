/*
 * Asks the generator for texts based on a list's entries and appends the result to the record.
 * Both asks share one path and differ in the request and in the field that receives the texts.
 */
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import {
  canGenerateFrom,
  generationFailure,
  moreExamples,
  NOTHING_GENERATED_TEXT,
  responsesTo,
} from '../generation/sentenceClient';
import type { ExampleList } from './ExampleList';
import { addToList } from './listWrites';

/** Further sentences for a list, or responses to it. They are stored at once, in the record that asked. */
export function useGeneration({ entries = [], record, field }: ExampleList) {
  const gateway = useGateway();
  const { run, busy, statusLine } = useDeed();
  const [wasAsked, setWasAsked] = useState(false);

  function generate(ask: typeof moreExamples, into: string) {
    // Set before the check, so that a refused ask turns isBlocked on. With 60 entries nothing is
    // sent, and the flag clears once the list holds 1 to 59.
    setWasAsked(true);
    if (!canGenerateFrom(entries)) return;
    void run(async () => {
      // Only a failed request gets the generator's line; an error of the later write passes on
      // unchanged.
      const texts = await ask(gateway, entries).catch(generationFailure);
      if (texts.length === 0) return NOTHING_GENERATED_TEXT;
      if (!record) return `Generated, but not kept: ${texts.join(' # ')}`;
      await addToList({ ref: record, field: into }, texts);
      return `Generated ${texts.length} for ${into}.`;
    });
  }

  return {
    busy,
    isBlocked: wasAsked && !busy && !canGenerateFrom(entries),
    statusLine,
    sentences: () => generate(moreExamples, field),
    responses: () => generate(responsesTo, 'responses'),
  };
}
