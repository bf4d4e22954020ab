export type Comparison = '==' | '!=' | '<' | '<=' | '>' | '>=';
export type Arithmetic = '+' | '-' | '*' | '/' | '%';
export type BinaryOperator = Comparison | Arithmetic | 'in' | '&&' | '||';

export type Call = { kind: 'call'; of?: Expression; name: string; args: Expression[] };

export type Expression =
  | { kind: 'literal'; value: null | boolean | bigint | number | string | Buffer }
  | { kind: 'name'; name: string }
  | { kind: 'list'; items: Expression[] }
  | { kind: 'map'; entries: [key: Expression, value: Expression][] }
  | { kind: 'path'; segments: Expression[] }
  | { kind: 'field'; of: Expression; name: string }
  | { kind: 'index'; of: Expression; index: Expression }
  | { kind: 'range'; of: Expression; from: Expression; to: Expression }
  | { kind: 'not' | 'minus'; of: Expression }
  | { kind: 'is'; of: Expression; type: string }
  | { kind: 'choice'; test: Expression; yes: Expression; no: Expression }
  | { kind: 'binary'; operator: BinaryOperator; left: Expression; right: Expression }
  | Call;

export type Method = 'get' | 'list' | 'create' | 'update' | 'delete';

export interface Allow {
  line: number;
  methods: Method[];
  condition: Expression;
}

export interface RuleFunction {
  name: string;
  parameters: string[];
  variables: [name: string, value: Expression][];
  result: Expression;
}

/** In a match path: fixed `text`, `{name}` for one segment, `{name=**}` for the rest. */
export type PatternPart = { kind: 'text'; text: string } | { kind: 'one' | 'rest'; name: string };

export interface MatchBlock {
  pattern: PatternPart[];
  functions: Map<string, RuleFunction>;
  allows: Allow[];
  matches: MatchBlock[];
}

export interface Rules {
  version: 1 | 2;
  root: MatchBlock;
}
