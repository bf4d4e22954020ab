/** Answers that steer the conversation and say nothing about the person. */
const CHAT_CONTROL_WORDS = [
  'skip',
  'Skip',
  'next',
  'Repeat',
  'Change Question',
  'Retry Question',
  'Goodbye',
  'Guide me!',
  'Next',
  'Next!',
  'Guide me',
  'Mentor me!',
  'Mentor me',
];

export const isControlWord = (answer: string): boolean => CHAT_CONTROL_WORDS.includes(answer);
