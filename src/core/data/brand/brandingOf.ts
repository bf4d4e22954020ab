import type { DefaultSet } from '../records/signupCode';

/** A sign-up code holds more than branding, such as its owners and the roles it gives. */
export const brandingOf = (record: DefaultSet): DefaultSet =>
  Object.fromEntries(Object.entries(record).filter(([name]) => name.includes('program')));
