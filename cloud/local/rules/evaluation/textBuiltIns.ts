import { createHash } from 'node:crypto';
import { RE2JS } from 're2js';
import { builtIn } from './builtIn';
import { fail } from './RulesError';
import { Path, type RuleValue, typeOf } from './values';

export const TEXT_METHODS = [
  builtIn('size', ['string'], (text) => BigInt(text.length)),
  builtIn('lower', ['string'], (text) => text.toLowerCase()),
  builtIn('upper', ['string'], (text) => text.toUpperCase()),
  builtIn('trim', ['string'], (text) => text.trim()),
  builtIn('toUtf8', ['string'], (text) => Buffer.from(text)),
  builtIn('matches', ['string', 'string'], (text, pattern) => compile(pattern).matches(text)),
  builtIn('split', ['string', 'string'], (text, pattern) => compile(pattern).split(text)),
  builtIn('replace', ['string', 'string', 'string'], (text, pattern, replacement) =>
    compile(pattern).matcher(text).replaceAll(replacement),
  ),
  builtIn('size', ['bytes'], (bytes) => BigInt(bytes.length)),
  builtIn('toBase64', ['bytes'], (bytes) => bytes.toString('base64')),
  builtIn('toHexString', ['bytes'], (bytes) => bytes.toString('hex').toUpperCase()),
];

export const TEXT_FUNCTIONS = [
  builtIn('string', ['any'], toText),
  builtIn('path', ['string'], (text) => new Path(text.split('/').filter(Boolean))),
  ...['md5', 'sha256'].flatMap((algorithm) =>
    (['string', 'bytes'] as const).map((type) =>
      builtIn(`hashing.${algorithm}`, [type], (content) => createHash(algorithm).update(content).digest()),
    ),
  ),
];

export function toText(value: RuleValue): string {
  if (value instanceof Path) return `/${value.segments.join('/')}`;
  if (typeof value === 'number' && Number.isInteger(value)) return value.toFixed(1);
  return value === null || typeof value !== 'object' ? String(value) : fail(`${typeOf(value)} is no text`);
}

const compiled = new Map<string, RE2JS>();

/** RE2 rather than RegExp: it is the service's syntax, and no pattern can hang the server. */
function compile(pattern: string): RE2JS {
  try {
    const expression = compiled.get(pattern) ?? RE2JS.compile(pattern);
    compiled.set(pattern, expression);
    return expression;
  } catch {
    return fail(`bad pattern ${pattern}`);
  }
}
