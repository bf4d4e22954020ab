/*
 * Turns a block of short sample texts into seed documents for training. Each text goes through a
 * parser built from the intents, and the text, the parse result and a staggered age go to
 * trainingExample, whose path and fields form one document. All of this runs once, when the module
 * loads.
 */
import { createParser } from '@cloud/agents/parser/createParser';
import { trainingExample } from '@cloud/backend/chat/trainingExample';
import type { Document } from '../Document';
import { daysAgo } from '../daysAgo';
import { INTENTS } from './intents';

/** What people have said in the last days, and the parser could not place. */
const TEXTS = `
  My head is all over the place | Running on fumes | I was up half the night with the neighbors' party
  The wheels came off after lunch | A bit flat | The quarterly numbers | It was a rough commute and I arrived annoyed
  I forgot to eat until four | Everything took twice as long and I got frustrated | I am bored with all of it
  Rough night | Totally drained | Really frustrated | A lousy start
  I nailed the pitch this morning | We finally shipped the new version | I cooked a lovely meal from scratch
  The garden looks beautiful right now | I solved the puzzle that bugged me for weeks | Super cheerful | Fresh as a daisy
  Quite inspired | I will tidy the garage on Saturday | I am going to write to my old teacher
  I want to cook at home more often | I plan to leave the office at five | I will paint | I must tidy
  The train was full as usual | We are moving house in spring | It comes down to how the morning begins
  There is a board review on Thursday | My tax return | The garden | Coffee first | Piano practice
  How do I stop overthinking? | What should I say to my landlord? | Is it normal to feel like this?
  Can you help me with my speech | Any tips for a long flight | I need advice on moving abroad
`;

const parse = createParser(INTENTS);

/**
 * Trimming first keeps the line breaks at both ends of the block from yielding empty texts. A
 * text's age follows from its position: index 1 gives 0.93 days, and index 8 wraps round to 0.74.
 */
export const TRAINING_TEXTS = TEXTS.trim()
  .split(/\s*[|\n]\s*/)
  .flatMap((text, index): Document[] => {
    // Steps of this size mix the classes over six days.
    const example = trainingExample(text, parse(text), daysAgo(0.1 + ((index * 0.83) % 6)));
    // The inner pair survives flatMap's one level of flattening, while an empty array drops the
    // text.
    return example ? [[example.path, example.fields]] : [];
  });
