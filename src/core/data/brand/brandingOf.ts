import * as v from 'valibot';
import type { DefaultSet } from '../records/signupCode';

const Text = v.string();
const Texts = v.array(Text);
/** A brand that has taken back all its own names stores an empty map, which must not hide every life stage. */
const TextsByKey = v.pipe(v.record(Text, v.nullable(Texts)), v.minEntries(1));

/** The fields that are not a single text. */
const SHAPES = new Map<string, v.GenericSchema>([
  ['programs', Texts],
  ['programMinPrograms', Texts],
  ['programIntro', TextsByKey],
  ['programLifeStages', TextsByKey],
]);

/**
 * A sign-up code holds more than branding, such as its owners and the roles it gives. Anybody can found a brand and
 * send its link, and the device keeps the set: a field of the wrong kind would break every later start.
 */
export const brandingOf = (record: DefaultSet): DefaultSet =>
  Object.fromEntries(
    Object.entries(record).filter(
      ([name, value]) => name.includes('program') && v.is(SHAPES.get(name) ?? Text, value),
    ),
  );
