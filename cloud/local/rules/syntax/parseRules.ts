import { parseExpression } from './parseExpression';
import { Scanner } from './Scanner';
import type { Allow, MatchBlock, Method, PatternPart, RuleFunction, Rules } from './tree';

const METHODS: Method[] = ['get', 'list', 'create', 'update', 'delete'];

/** Throws a SyntaxError that names line and column. */
export function parseRules(text: string, service = 'cloud.firestore'): Rules {
  const scanner = new Scanner(text);
  const version = parseVersion(scanner);
  scanner.expect('service');
  scanner.expect(service);
  const root = parseBlock(scanner, []);
  scanner.expectEnd();
  return { version, root };
}

function parseVersion(scanner: Scanner): Rules['version'] {
  if (!scanner.take('rules_version')) return 1;
  scanner.expect('=');
  const quoted = scanner.match(/'[12]'|"[12]"/y) ?? scanner.missing("'1' or '2'");
  scanner.take(';');
  return quoted.includes('2') ? 2 : 1;
}

function parseBlock(scanner: Scanner, pattern: PatternPart[]): MatchBlock {
  const block: MatchBlock = { pattern, functions: new Map(), allows: [], matches: [] };
  scanner.expect('{');
  while (!scanner.take('}')) {
    if (scanner.take('match')) block.matches.push(parseBlock(scanner, parsePattern(scanner)));
    else if (scanner.take('allow')) block.allows.push(parseAllow(scanner));
    else if (scanner.take('function')) {
      const declared = parseFunction(scanner);
      block.functions.set(declared.name, declared);
    } else scanner.missing('"match", "allow", "function" or "}"');
  }
  return block;
}

function parsePattern(scanner: Scanner): PatternPart[] {
  const parts: PatternPart[] = [];
  scanner.expect('/');
  do parts.push(parsePatternPart(scanner));
  while (scanner.take('/'));
  return parts;
}

function parsePatternPart(scanner: Scanner): PatternPart {
  if (!scanner.matchHere(/\{/y)) {
    return { kind: 'text', text: scanner.matchHere(/[^\s/{}]+/y) ?? scanner.missing('a path segment') };
  }
  const name = scanner.name();
  const kind = scanner.takeOneOf(['=**', '=*']) === '=**' ? 'rest' : 'one';
  scanner.expect('}');
  return { kind, name };
}

function parseAllow(scanner: Scanner): Allow {
  const allow: Allow = {
    line: scanner.place().line,
    methods: [],
    condition: { kind: 'literal', value: true },
  };
  do allow.methods.push(...parseMethods(scanner));
  while (scanner.take(','));
  if (scanner.take(':')) {
    scanner.expect('if');
    allow.condition = parseExpression(scanner);
  }
  scanner.take(';');
  return allow;
}

function parseMethods(scanner: Scanner): Method[] {
  if (scanner.take('read')) return ['get', 'list'];
  if (scanner.take('write')) return ['create', 'update', 'delete'];
  return [scanner.takeOneOf(METHODS) ?? scanner.missing('a method')];
}

function parseFunction(scanner: Scanner): RuleFunction {
  const name = scanner.name();
  scanner.expect('(');
  const parameters = scanner.listUntil(')', () => scanner.name());
  scanner.expect('{');
  const variables: RuleFunction['variables'] = [];
  while (scanner.take('let')) {
    const variable = scanner.name();
    scanner.expect('=');
    variables.push([variable, parseExpression(scanner)]);
    scanner.expect(';');
  }
  scanner.expect('return');
  const result = parseExpression(scanner);
  scanner.take(';');
  scanner.expect('}');
  return { name, parameters, variables, result };
}
