import type { IncomingMessage } from 'node:http';
import * as v from 'valibot';
import { HttpError } from './HttpError';

/** The real database takes 10 MiB in one request, and a form's encoding can make that three times as long. */
const LARGEST_BODY = 32 * 1024 * 1024;
/** Well above the 20 levels of a document, and far below what overflows the stack of those who walk a body. */
const DEEPEST_BODY = 100;

/** Beyond the limit nothing is held: the rest is let pass, so that the caller is still there for the refusal. */
export async function readText(request: IncomingMessage, limit = LARGEST_BODY): Promise<string> {
  const chunks: Buffer[] = [];
  let size = 0;
  try {
    for await (const chunk of request) {
      size += chunk.length;
      if (size <= limit) chunks.push(chunk);
    }
  } catch {
    throw new HttpError(400, 'The body broke off.');
  }
  if (size > limit) throw new HttpError(413, `The body is larger than ${limit} bytes.`);
  return Buffer.concat(chunks).toString();
}

export async function readForm(request: IncomingMessage) {
  return new URLSearchParams(await readText(request));
}

/** An empty body counts as `{}`. */
export async function readJson(request: IncomingMessage, limit?: number): Promise<unknown> {
  const body = parseJson((await readText(request, limit)) || '{}');
  if (isDeeperThan(DEEPEST_BODY, body)) throw new HttpError(400, 'The body is nested too deeply.');
  return body;
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new HttpError(400, 'The body is not JSON.');
  }
}

const isDeeperThan = (levels: number, value: unknown): boolean =>
  typeof value === 'object' &&
  value !== null &&
  (levels === 0 || Object.values(value).some((member) => isDeeperThan(levels - 1, member)));

/** Gives the input if it fits the schema, and refuses the request otherwise. */
export function checked<Schema extends v.GenericSchema>(schema: Schema, input: unknown) {
  const result = v.safeParse(schema, input);
  if (!result.success) throw new HttpError(400, v.summarize(result.issues));
  return result.output;
}
