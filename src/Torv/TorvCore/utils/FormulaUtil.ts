/**
 * Splits a text into tokens and computes their value by recursive descent while reading, without
 * building a tree. evalFormula is the way in, and an error from splitting, reading or computing
 * ends there as 0 with a warning. An Expression gives its value once, since its position in the
 * tokens only moves forward.
 */
const TOKEN = /\s*((?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?|[<>=!]=|[-+*/()<>])/iy;

const SUMS: Readonly<Record<string, (a: number, b: number) => number>> = {
  '+': (a, b) => a + b,
  '-': (a, b) => a - b,
};
const PRODUCTS: Readonly<Record<string, (a: number, b: number) => number>> = {
  '*': (a, b) => a * b,
  '/': (a, b) => {
    // Thrown here because a comparison would hide the Infinity from the later finite check: 1/0<5
    // would become a plain 0 without a warning.
    if (b === 0) throw new Error('division by zero');
    return a / b;
  },
};
const COMPARISONS: Readonly<Record<string, (a: number, b: number) => number>> = {
  '<': (a, b) => Number(a < b),
  '<=': (a, b) => Number(a <= b),
  '>': (a, b) => Number(a > b),
  '>=': (a, b) => Number(a >= b),
  '==': (a, b) => Number(a === b),
  '!=': (a, b) => Number(a !== b),
};
/** From the weakest binding to the strongest. */
const LEVELS = [COMPARISONS, SUMS, PRODUCTS];

/** Arithmetic written as text; it knows numbers, operators and parentheses, and nothing else. */
export class FormulaUtil {
  /**
   * The value of an expression, bare or wrapped in backtick, "${", "}" and backtick. Comparisons give 1 or 0. What
   * cannot be computed gives 0 and a warning.
   */
  static evalFormula(text: string): number {
    try {
      const value = new Expression(/^\s*`\$\{(.*)\}`\s*$/s.exec(text)?.[1] ?? text).value();
      if (!Number.isFinite(value)) throw new Error('not finite');
      return value;
    } catch (error) {
      ELog.w(`Formula "${text}" counts as 0`, error);
      return 0;
    }
  }
}

class Expression {
  readonly #tokens: string[];
  #next = 0;

  constructor(text: string) {
    this.#tokens = split(text);
  }

  value(): number {
    const value = this.#binary(0);
    // Two numbers in a row, as in "1 2", stop the reading after the first; the rest must not be
    // dropped silently.
    if (this.#next < this.#tokens.length) throw new Error(`unexpected ${this.#tokens[this.#next]}`);
    return value;
  }

  #binary(level: number): number {
    const operators = LEVELS[level];
    if (!operators) return this.#operand();
    let value = this.#binary(level + 1);
    for (;;) {
      const operator = operators[this.#tokens[this.#next] ?? ''];
      if (!operator) return value;
      this.#next++;
      // The right side is read one level stronger, so equal operators group from the left: 10-4-3
      // is (10-4)-3 = 3.
      value = operator(value, this.#binary(level + 1));
    }
  }

  #operand(): number {
    const token = this.#tokens[this.#next++];
    if (token === '-') return -this.#operand();
    if (token === '+') return this.#operand();
    if (token === '(') {
      const value = this.#binary(0);
      if (this.#tokens[this.#next++] !== ')') throw new Error('missing )');
      return value;
    }
    const value = Number(token);
    // Past the last token Number(undefined) is NaN too, so "1+" fails here.
    if (Number.isNaN(value)) throw new Error(`unexpected ${token ?? 'end'}`);
    return value;
  }
}

function split(text: string): string[] {
  const tokens: string[] = [];
  // White space at the end has no token after it and would otherwise fail to match.
  const end = text.trimEnd().length;
  // TOKEN is shared and sticky, and a completed split leaves its position at the end of that text.
  TOKEN.lastIndex = 0;
  while (TOKEN.lastIndex < end) {
    const at = TOKEN.lastIndex;
    const token = TOKEN.exec(text)?.[1];
    if (token === undefined) throw new Error(`unexpected ${text[at]}`);
    tokens.push(token);
  }
  return tokens;
}
