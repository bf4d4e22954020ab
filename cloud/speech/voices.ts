export interface Voice {
  pollyVoiceId: string;
  /** Its folder in the cache. Nothing outside these folders is ever read or written. */
  pollyVoiceSet: string;
}

const voice = (language: string, id: string): Voice => ({
  pollyVoiceId: id,
  pollyVoiceSet: `${language}/${id}/`,
});

/** By the persona's name. */
export const VOICES = new Map([
  ['default', voice('en-GB', 'Arthur')],
  ['Chap', voice('en-GB', 'Arthur')],
  ['Champ', voice('en-US', 'Stephen')],
  ['Maven', voice('en-US', 'Ruth')],
  ['Sheila', voice('en-AU', 'Olivia')],
  ['Belle', voice('en-IE', 'Niamh')],
  ['Yaar', voice('en-IN', 'Kajal')],
]);
