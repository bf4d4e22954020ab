const SPACE_AND_COMMENTS = /(?:\s|\/\/.*|\/\*[\s\S]*?\*\/)*/y;
const NAME = /[A-Za-z_]\w*/y;
const WORD_CHARACTER = /\w/;

/**
 * Reads characters on demand instead of making a list of tokens: whether "/" divides or begins a path
 * depends on the place. All patterns must be sticky.
 */
export class Scanner {
  #position = 0;
  #afterSpace = -1;

  constructor(private readonly text: string) {}

  /** Takes what the pattern matches right here, without passing over space. */
  matchHere(pattern: RegExp): string | undefined {
    pattern.lastIndex = this.#position;
    const found = pattern.exec(this.text)?.[0];
    this.#position += found?.length ?? 0;
    return found;
  }

  /** Where a dozen signs are tried in turn, only the first looks for space. */
  #passSpace() {
    if (this.#position === this.#afterSpace) return;
    this.matchHere(SPACE_AND_COMMENTS);
    this.#afterSpace = this.#position;
  }

  match(pattern: RegExp): string | undefined {
    this.#passSpace();
    return this.matchHere(pattern);
  }

  /** Takes a sign or a whole word if it comes next. */
  take(token: string): boolean {
    this.#passSpace();
    const end = this.#position + token.length;
    const cutsWord = WORD_CHARACTER.test(token) && WORD_CHARACTER.test(this.text.charAt(end));
    if (cutsWord || !this.text.startsWith(token, this.#position)) return false;
    this.#position = end;
    return true;
  }

  takeOneOf<Token extends string>(tokens: readonly Token[]): Token | undefined {
    return tokens.find((token) => this.take(token));
  }

  expect(token: string) {
    if (!this.take(token)) this.missing(`"${token}"`);
  }

  name(what = 'a name'): string {
    return this.match(NAME) ?? this.missing(what);
  }

  /** Items between commas, up to and including the closing sign. */
  listUntil<Item>(closing: string, readItem: () => Item): Item[] {
    const items: Item[] = [];
    while (!this.take(closing)) {
      items.push(readItem());
      if (this.take(closing)) break;
      if (!this.take(',')) this.missing(`"," or "${closing}"`);
    }
    return items;
  }

  expectEnd() {
    if (this.match(/$/y) === undefined) this.missing('the end of the file');
  }

  /** Line and column, counted from 1. */
  place() {
    const lines = this.text.slice(0, this.#position).split('\n');
    return { line: lines.length, column: (lines.at(-1)?.length ?? 0) + 1 };
  }

  missing(what: string): never {
    const { line, column } = this.place();
    throw new SyntaxError(`line ${line}, column ${column}: expected ${what}`);
  }
}
