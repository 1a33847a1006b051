import type { Journal } from './Journal';

/** Where each object that features have in hand comes from. */
const sources = new WeakMap<object, { readonly entry: object; readonly content: object }>();

/** The plain data of a record, only to be read: that is faster where it is much. */
export const dataOf = (record: object): object => sources.get(record)?.content ?? record;

/**
 * One record: plain data that tells when it is written to. What is put in is copied, so that no two records share
 * anything; the original is frozen, since a later change to it would be lost.
 */
export class Entry<Content extends object> {
  /** What features read and write. */
  readonly record: Content;
  /** By the object that each stands for. */
  private readonly shown = new WeakMap<object, object>();

  /** `onChange` comes before each write. */
  constructor(
    readonly content: Content,
    private readonly journal: Journal,
    private readonly onChange: () => void,
  ) {
    this.record = this.show(content);
  }

  private show<Value extends object>(content: Value): Value {
    const shown = new Proxy<Value>(content, this.handler);
    this.shown.set(content, shown);
    sources.set(shown, { entry: this, content });
    return shown;
  }

  private readonly handler: ProxyHandler<object> = {
    get: (content, name) => {
      const value: unknown = Reflect.get(content, name);
      if (typeof value !== 'object' || value === null) return value;
      return this.shown.get(value) ?? this.show(value);
    },
    set: (content, name, value: unknown) => {
      const own = this.own(value);
      if (Object.hasOwn(content, name) && Reflect.get(content, name) === own) return true;
      this.prepare(content);
      return Reflect.set(content, name, own);
    },
    deleteProperty: (content, name) => {
      this.prepare(content);
      return Reflect.deleteProperty(content, name);
    },
    defineProperty: () => false,
  };

  private prepare(content: object): void {
    this.journal.keep(content);
    this.onChange();
  }

  /** The value as this record may hold it. */
  private own(value: unknown): unknown {
    if (typeof value !== 'object' || value === null) return checked(value);
    const source = sources.get(value);
    if (source) return source.entry === this ? source.content : structuredClone(source.content);
    const own = copy(value, (part) => this.own(part));
    Object.freeze(value);
    return own;
  }
}

/** Copies a list or object whose parts `part` copies. */
function copy(value: object, part: (value: unknown) => unknown): object {
  if (Array.isArray(value)) return value.map(part);
  if (Object.getPrototypeOf(value) !== Object.prototype) {
    throw new TypeError(`A record holds plain data, no ${value.constructor.name}.`);
  }
  return Object.fromEntries(Object.entries(value).map(([name, held]) => [name, part(held)]));
}

function checked(value: unknown): unknown {
  const isPlain = typeof value === 'number' ? Number.isFinite(value) : typeof value !== 'function';
  if (!isPlain) throw new TypeError(`A record can't hold ${String(value)}.`);
  return value;
}
