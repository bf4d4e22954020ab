const QUESTION_WORD = /how|who|when|where|why|which|what/;
const CLAUSE_OR_SENTENCE = /\(?[^.]+(?: but | or | however )\)?|\(?[^.?!]+[.?!]\)?/g;
const SHORT = 20;

/** The core of an answer: its last clause or sentence, where that says enough. Questions stay whole. */
export function cutIntoOneSentence(text: string): string {
  const whole = `${text}.`.toLowerCase();
  if (QUESTION_WORD.test(whole)) return text;
  const last = whole.match(CLAUSE_OR_SENTENCE)?.findLast((fragment) => fragment.length > 4) ?? '';
  return last.length > SHORT && last.length < whole.length ? last : text;
}
