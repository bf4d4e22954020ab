import type { Scanner } from './Scanner';
import type { BinaryOperator, Expression } from './tree';

/** From the loosest to the tightest. Against its reference page, the service binds `in` and `is` looser than `==`. */
const PRECEDENCE: (BinaryOperator | 'is')[][] = [
  ['||'],
  ['&&'],
  ['in', 'is'],
  ['==', '!='],
  ['<=', '>=', '<', '>'],
  ['+', '-'],
  ['*', '/', '%'],
];
const TYPE = /(?:bool|bytes|duration|float|int|latlng|list|map|number|path|set|string|timestamp)\b/y;
const NUMBER = /\d+(?:\.\d+)?/y;
const QUOTED = /b?(?:'(?:[^'\\\n]|\\.)*'|"(?:[^"\\\n]|\\.)*")/y;
const SLASH_BUT_NO_COMMENT = /\/(?![/*])/y;
const ESCAPES: Record<string, string> = { n: '\n', t: '\t', r: '\r', b: '\b', f: '\f', v: '\v', a: '\x07' };

export function parseExpression(scanner: Scanner): Expression {
  const test = parseBinary(scanner, 0);
  if (!scanner.take('?')) return test;
  const yes = parseExpression(scanner);
  scanner.expect(':');
  return { kind: 'choice', test, yes, no: parseExpression(scanner) };
}

/** Takes all operators that bind at least as tightly as the level `loosest`. */
function parseBinary(scanner: Scanner, loosest: number): Expression {
  const operators = PRECEDENCE.slice(loosest).flat();
  let left = parseUnary(scanner);
  for (;;) {
    const operator = scanner.takeOneOf(operators);
    if (!operator) return left;
    const level = PRECEDENCE.findIndex((peers) => peers.includes(operator));
    left =
      operator === 'is'
        ? { kind: 'is', of: left, type: scanner.match(TYPE) ?? scanner.missing('a type') }
        : { kind: 'binary', operator, left, right: parseBinary(scanner, level + 1) };
  }
}

function parseUnary(scanner: Scanner): Expression {
  if (scanner.take('!')) return { kind: 'not', of: parseUnary(scanner) };
  if (scanner.take('-')) return { kind: 'minus', of: parseUnary(scanner) };
  let expression = parsePrimary(scanner);
  for (;;) {
    if (scanner.take('.')) expression = parseMember(scanner, expression);
    else if (scanner.take('[')) expression = parseSubscript(scanner, expression);
    else return expression;
  }
}

function parseMember(scanner: Scanner, of: Expression): Expression {
  const name = scanner.name();
  return scanner.take('(')
    ? { kind: 'call', of, name, args: parseItems(scanner, ')') }
    : { kind: 'field', of, name };
}

function parseSubscript(scanner: Scanner, of: Expression): Expression {
  const from = parseExpression(scanner);
  const to = scanner.take(':') ? parseExpression(scanner) : undefined;
  scanner.expect(']');
  return to ? { kind: 'range', of, from, to } : { kind: 'index', of, index: from };
}

function parsePrimary(scanner: Scanner): Expression {
  if (scanner.take('(')) return parseUntilParenthesis(scanner);
  if (scanner.take('[')) return { kind: 'list', items: parseItems(scanner, ']') };
  if (scanner.take('{')) return { kind: 'map', entries: scanner.listUntil('}', () => parseEntry(scanner)) };
  if (scanner.take('/')) return parsePath(scanner);
  const value = parseLiteral(scanner);
  if (value !== undefined) return { kind: 'literal', value };
  const name = scanner.name('an expression');
  return scanner.take('(') ? { kind: 'call', name, args: parseItems(scanner, ')') } : { kind: 'name', name };
}

function parseUntilParenthesis(scanner: Scanner): Expression {
  const inner = parseExpression(scanner);
  scanner.expect(')');
  return inner;
}

function parseItems(scanner: Scanner, closing: string): Expression[] {
  return scanner.listUntil(closing, () => parseExpression(scanner));
}

function parseEntry(scanner: Scanner): [Expression, Expression] {
  const key = parseExpression(scanner);
  scanner.expect(':');
  return [key, parseExpression(scanner)];
}

function parsePath(scanner: Scanner): Expression {
  const segments: Expression[] = [];
  do {
    if (scanner.matchHere(/\$\(/y)) segments.push(parseUntilParenthesis(scanner));
    else {
      const value = scanner.matchHere(/[\w-]+|\(default\)/y) ?? scanner.missing('a path segment');
      segments.push({ kind: 'literal', value });
    }
  } while (scanner.matchHere(SLASH_BUT_NO_COMMENT));
  return { kind: 'path', segments };
}

function parseLiteral(scanner: Scanner) {
  if (scanner.take('true')) return true;
  if (scanner.take('false')) return false;
  if (scanner.take('null')) return null;
  const number = scanner.match(NUMBER);
  if (number) return number.includes('.') ? Number(number) : BigInt(number);
  const quoted = scanner.match(QUOTED);
  if (!quoted) return undefined;
  return quoted.startsWith('b') ? Buffer.from(unquote(quoted.slice(1))) : unquote(quoted);
}

function unquote(quoted: string): string {
  return quoted
    .slice(1, -1)
    .replace(/\\(u[\da-fA-F]{4}|x[\da-fA-F]{2}|.)/g, (_, code: string) =>
      code.length > 1 ? String.fromCharCode(Number.parseInt(code.slice(1), 16)) : (ESCAPES[code] ?? code),
    );
}
