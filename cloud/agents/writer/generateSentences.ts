/** The sentence generator, without a language model: it rewords its input and draws on the stored texts. */
import type { Line } from '../conversation/Scene';
import type { Intent, Parser } from '../parser/createParser';
import { wordsOf } from '../parser/words';
import { examplesAbout } from './examplesAbout';
import { inTurn, rewordings } from './rewordings';

export const NO_MODEL_TEXT =
  'No language model runs in the local cloud, so it cannot answer a free prompt. It knows only the prepared prompts for examples of an intent and for alternatives of a question.';

const ASKS_FOR_EXAMPLES = /^Give me (\d+) examples that (.*?)'(.+?) or (.*?)' and keep them/s;
const ASKS_FOR_QUESTIONS = /^Give me (\d+) accountability question alternatives.*?"(.*)"/s;
const ASKS_FOR_REACTIONS = /^Give me the (\d+) best reactions/;
/** Anybody may call, and matching takes the cube of a prompt's length. */
const LONGEST_PROMPT = 2000;

interface Request {
  input: string;
  rewrite_num: number;
  phrase?: string;
}

interface Knowledge {
  parse: Parser;
  lines: Line[];
}

export function generateSentences({ input, rewrite_num, phrase = '' }: Request, knowledge: Knowledge) {
  const most = rewrite_num > 0 ? rewrite_num : Number.POSITIVE_INFINITY;
  if (phrase === 'open')
    return answerPrompt(input.slice(0, LONGEST_PROMPT), knowledge.parse)?.slice(0, most) ?? NO_MODEL_TEXT;

  const entries = input.split('\n').flatMap((line) => line.trimEnd().replace(/,$/, '') || []);
  const reactions = phrase.match(ASKS_FOR_REACTIONS)?.[1];
  const sentences = reactions
    ? reactionsTo(entries, Math.min(Number(reactions), most), knowledge)
    : inTurn(entries.map(rewordings));

  const plain = (text: string) => text.trim().toLowerCase();
  const given = new Set(entries.map(plain));
  return [...new Set(sentences)].filter((sentence) => !given.has(plain(sentence))).slice(0, most);
}

function answerPrompt(prompt: string, parse: Parser) {
  const [, questions, question] = prompt.match(ASKS_FOR_QUESTIONS) ?? [];
  if (question) return rewordings(question).slice(0, Number(questions));

  const [, count, task = '', title, gist = ''] = prompt.match(ASKS_FOR_EXAMPLES) ?? [];
  if (!title) return undefined;
  return examplesAbout({ task, title, gist, count: Number(count) }, parse).map((example) => `# ${example}`);
}

/** What the bot would say to most of the examples. Their intent has its own responses already, so a line always comes too. */
function reactionsTo(examples: string[], count: number, { parse, lines }: Knowledge) {
  const votes = new Map<Intent, number>();
  for (const { best } of examples.filter((example) => wordsOf(example).length > 0).map(parse)) {
    if (best) votes.set(best.intent, (votes.get(best.intent) ?? 0) + 1);
  }
  const [intent] = [...votes].sort(([, a], [, b]) => b - a)[0] ?? [];
  if (!intent) return [];

  // A new intent names no classes yet, and takes those of its sentiment class.
  const relatives = parse(examples[0] ?? '').candidates.map((candidate) => candidate.intent);
  const classes = [intent, ...relatives].find(
    (each) => each.sentiment === intent.sentiment && each.responseUtterances?.length,
  )?.responseUtterances;
  const affirmations = lines
    .filter((line) => classes?.includes(line.utterance_class) && line.leadership?.includes('default'))
    .map((line) => line.template?.text)
    .filter((text) => text && !/[{?]/.test(text));
  const responses = (intent.responses ?? []).slice(0, affirmations.length > 0 ? count - 1 : count);
  return [...responses, ...affirmations].slice(0, count);
}
