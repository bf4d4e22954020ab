/** Every request to the two cloud functions that write text. None has a time-out or a second try. */
import * as v from 'valibot';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { serviceAddresses } from '@/core/settings';

export interface GenerateSentencesRequest {
  /** One sentence, several joined into one text, or a free prompt. */
  input: string;
  /** How many sentences are asked for; 0 leaves that to the prompt. */
  rewrite_num: number;
  uniqueness?: number;
  level?: number;
  /** "open" for a prompt, "thesaurus" for other wordings of one text, or an instruction that frames the input. */
  phrase?: string;
  max_tokens?: number;
}

export interface GenerateAiResponseRequest {
  input: string;
  quality: 1;
}

export const GENERATION_FAILED_TEXT = 'No text could be generated. Please try again.';
export const NOTHING_GENERATED_TEXT = 'The generator found nothing new.';

/** For `catch`: fails with the line that a person is shown. */
export function generationFailure(cause: unknown): never {
  throw new Error(GENERATION_FAILED_TEXT, { cause });
}

const RESPONSES_PHRASE =
  'Give me the 3 best reactions, each in a short sentence, as an empathetic listener with coaching skills that matches well to any of these example comments ';

type Cloud = Pick<FirebaseGateway, 'localCloud'>;

const Sentences = v.array(v.string());

/** Gives the reply's JSON, unchecked. Fails for a status outside 200 to 299. */
async function call(
  cloud: Cloud,
  name: string,
  body: GenerateSentencesRequest | GenerateAiResponseRequest,
): Promise<unknown> {
  const response = await fetch(`${serviceAddresses(cloud.localCloud).functions}/${name}`, {
    method: 'POST',
    mode: 'cors',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`The service answered with status ${response.status}.`);
  return response.json();
}

const generateSentences = async (cloud: Cloud, request: GenerateSentencesRequest) =>
  v.parse(Sentences, await call(cloud, 'generate_sentences', request));

/** Other wordings of a question, or what the instruction asks for. Where there are none, the question alone. */
export async function paraphraseQuestion(cloud: Cloud, text: string, instruction = '') {
  const asked = instruction.length > 10 ? { input: instruction, phrase: 'open' } : { input: text };
  const sentences = await generateSentences(cloud, { ...asked, rewrite_num: 6, uniqueness: 3, level: 4 });
  return sentences.length > 0 ? sentences : [text];
}

export const paraphrase = (cloud: Cloud, text: string, count = 3) =>
  generateSentences(cloud, { input: text, rewrite_num: count });

/** Wordings that stay close to the text. Nobody has asked for them, so a failure gives none. */
export const thesaurus = (cloud: Cloud, text: string) =>
  generateSentences(cloud, { input: text, rewrite_num: 10, uniqueness: 0.5, phrase: 'thesaurus' }).catch(
    (): string[] => [],
  );

export async function generateAiResponse(cloud: Cloud, text: string) {
  return v.parse(Sentences, await call(cloud, 'generate_airesponse', { input: text, quality: 1 })).join(' ');
}

export async function answerPrompt(cloud: Cloud, input: string) {
  const request = { input, phrase: 'open', rewrite_num: 0, level: 4, uniqueness: 3, max_tokens: 1000 };
  const reply = v.parse(v.union([v.string(), Sentences]), await call(cloud, 'generate_sentences', request));
  return [reply].flat().join('\n\n');
}

/** Whether a list has enough entries to go by, and still room for more. */
export const canGenerateFrom = (entries: string[]) => entries.length > 0 && entries.length < 60;

const listRequest = (entries: string[], separator: string): GenerateSentencesRequest => ({
  input: entries.join(separator),
  rewrite_num: entries.length > 30 ? 1 : entries.length > 20 ? 3 : 10,
  uniqueness: 3,
});

/** Further entries for a list of any kind. */
export const moreEntries = (cloud: Cloud, entries: string[]) =>
  generateSentences(cloud, listRequest(entries, '\n'));

export const moreExamples = (cloud: Cloud, examples: string[]) =>
  generateSentences(cloud, listRequest(examples, ', \n'));

export const responsesTo = (cloud: Cloud, examples: string[]) =>
  generateSentences(cloud, { ...listRequest(examples, ', \n'), phrase: RESPONSES_PHRASE });
