/** Weight of a line, and the threshold below which lines are dropped. */
export enum LOG_LEVEL {
  NONE = 0,
  INFO = 1,
  WARN = 2,
  ERROR = 3,
  NOLOG = 4,
}

type Output = (...values: unknown[]) => void;

/** The console operations that the logger writes to and takes over. */
export type LogConsole = Record<'log' | 'trace' | 'warn' | 'error' | 'info' | 'debug', Output>;

/**
 * Writes levelled, coloured lines to the console. It takes the console over, so that lines of the platform
 * and of libraries pass the same threshold.
 */
export class Log {
  readonly #print: Output;
  readonly #trace: Output;
  readonly #warn: Output;
  readonly #error: Output;
  #threshold = LOG_LEVEL.NONE;

  constructor(console: LogConsole = globalThis.console) {
    this.#print = console.log.bind(console);
    this.#trace = console.trace?.bind(console) ?? this.#print;
    this.#warn = console.warn.bind(console);
    this.#error = console.error.bind(console);
    const plain =
      (level: LOG_LEVEL, stack = false): Output =>
      (...values) =>
        this.log('', '', stack, null, level, ...values);
    console.log = console.info = console.debug = plain(LOG_LEVEL.INFO);
    console.trace = plain(LOG_LEVEL.INFO, true);
    console.warn = plain(LOG_LEVEL.WARN);
    console.error = plain(LOG_LEVEL.ERROR);
  }

  /** Lines below this level are dropped; `NOLOG` silences everything. */
  set logLv(level: LOG_LEVEL) {
    this.#threshold = level;
  }

  get enable(): boolean {
    return this.#threshold < LOG_LEVEL.NOLOG;
  }

  /** An error. */
  e(message?: unknown, ...values: unknown[]): void {
    this.log('E', message, false, 'red', LOG_LEVEL.ERROR, ...values);
  }

  /** A warning. */
  w(message?: unknown, ...values: unknown[]): void {
    this.log('W', message, false, '#FFA500', LOG_LEVEL.WARN, ...values);
  }

  /** Information. */
  i(message?: unknown, ...values: unknown[]): void {
    this.log('I', message, false, 'green', LOG_LEVEL.INFO, ...values);
  }

  /** Information with the call stack. */
  it(message?: unknown, ...values: unknown[]): void {
    this.log('I', message, true, 'green', LOG_LEVEL.INFO, ...values);
  }

  /** For debugging; of the same level as information. */
  d(message?: unknown, ...values: unknown[]): void {
    this.log('D', message, false, '#000000', LOG_LEVEL.INFO, ...values);
  }

  /** For debugging, with the call stack. */
  dt(message?: unknown, ...values: unknown[]): void {
    this.log('D', message, true, '#000000', LOG_LEVEL.INFO, ...values);
  }

  /** Any line: an empty tag or colour is left out, the stack shows on lines of level `INFO` only. */
  log(
    tag: string,
    message?: unknown,
    stack = false,
    color: string | null = '#000000',
    level = LOG_LEVEL.INFO,
    ...values: unknown[]
  ): void {
    if (!this.enable || level < this.#threshold) return;
    const head = `${color ? '%c' : ''} ${tag ? `【--TAG:${tag}--】:` : ''} ${message ? textOf(message) : ''}`;
    const line = color ? [head, `color:${color}`, ...values] : [head, ...values];
    if (level === LOG_LEVEL.INFO) (stack ? this.#trace : this.#print)(...line);
    else if (level === LOG_LEVEL.WARN) this.#warn(...line);
    else if (level === LOG_LEVEL.ERROR) this.#error(...line);
  }
}

/** The value as text; objects without one show their kind, so that logging never fails. */
function textOf(value: unknown): string {
  try {
    return String(value);
  } catch {
    return Object.prototype.toString.call(value);
  }
}
