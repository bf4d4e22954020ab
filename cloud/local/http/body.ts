import type { IncomingMessage } from 'node:http';
import { text } from 'node:stream/consumers';
import * as v from 'valibot';
import { HttpError } from './HttpError';

export async function readForm(request: IncomingMessage) {
  return new URLSearchParams(await text(request));
}

/** An empty body counts as `{}`. */
export async function readJson(request: IncomingMessage): Promise<unknown> {
  const body = await text(request);
  try {
    return JSON.parse(body || '{}');
  } catch {
    throw new HttpError(400, 'The body is not JSON.');
  }
}

/** Gives the input if it fits the schema, and refuses the request otherwise. */
export function checked<Schema extends v.GenericSchema>(schema: Schema, input: unknown) {
  const result = v.safeParse(schema, input);
  if (!result.success) throw new HttpError(400, v.summarize(result.issues));
  return result.output;
}
