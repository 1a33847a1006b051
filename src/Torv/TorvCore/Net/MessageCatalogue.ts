// biome-ignore-all lint/complexity/noThisInStatic: every type inherits the operations and runs them on itself.
import { Reader, Writer } from 'protobufjs/minimal.js';

/** How the values of one kind are checked, read and written. */
interface Kind {
  /** Protocol Buffers wire type. */
  readonly wire: number;
  /** What a field reads as when the body did not carry it. */
  readonly absent: unknown;
  /** What is wrong with the value, null when it fits. */
  verify(value: unknown): string | null;
  read(reader: Reader): unknown;
  write(writer: Writer, value: unknown): void;
}

/** The number of a field is its place in the type, counted from 1. */
interface Field {
  readonly name: string;
  /** Number and wire type, as they stand before each value. */
  readonly tag: number;
  readonly kind: Kind;
  readonly list: boolean;
  readonly required: boolean;
}

const scalars: Readonly<Record<string, Kind>> = {
  double: {
    wire: 1,
    absent: 0,
    verify: (value) => (Number.isFinite(value) ? null : 'number expected'),
    read: (reader) => reader.double(),
    write: (writer, value) => writer.double(Number(value)),
  },
  int32: {
    wire: 0,
    absent: 0,
    verify: (value) => (value === (Number(value) | 0) ? null : 'integer of 32 bits expected'),
    read: (reader) => reader.int32(),
    write: (writer, value) => writer.int32(Number(value)),
  },
  bool: {
    wire: 0,
    absent: false,
    verify: (value) => (typeof value === 'boolean' ? null : 'boolean expected'),
    read: (reader) => reader.bool(),
    write: (writer, value) => writer.bool(value === true),
  },
  string: {
    wire: 2,
    absent: '',
    verify: (value) => (typeof value === 'string' ? null : 'text expected'),
    read: (reader) => reader.string(),
    write: (writer, value) => writer.string(String(value)),
  },
};

const lengthDelimited = 2;

/** Holds every body in turn: take the bytes of one before the next is encoded. */
const buffer = Writer.create();

/** The buffer without what it held, also after a body that failed half-way. */
function emptied(): Writer {
  do buffer.reset();
  while (buffer.pos > 0);
  return buffer;
}

/**
 * Base of every message and record type.
 * Fields that a body carried are the record's own; absent ones read their default through the prototype.
 */
class Message {
  [field: string]: unknown;

  static fields: readonly Field[] = [];
  /** Names of the fields that are lists, and of those that every body carries. */
  static lists: readonly string[] = [];
  static required: readonly string[] = [];
  static readonly wire = lengthDelimited;
  static readonly absent = null;

  constructor() {
    for (const name of new.target.lists) this[name] = [];
  }

  static create(values?: object): Message {
    return Object.assign(new this(), values);
  }

  static encode(payload: unknown, writer = emptied()): Writer {
    const values = Object(payload);
    for (const { name, tag, kind, list, required } of this.fields) {
      const value: unknown = values[name];
      if (list) {
        if (Array.isArray(value)) for (const item of value) kind.write(writer.uint32(tag), item);
      } else if (
        value !== null &&
        value !== undefined &&
        (value !== kind.absent || Object.hasOwn(values, name))
      ) {
        // a default that is read through the prototype is not written
        kind.write(writer.uint32(tag), value);
      } else if (required) {
        throw new Error(`${this.name}.${name} is missing`);
      }
    }
    return writer;
  }

  /** Throws on bytes that are no whole body of this type. */
  static decode(bytes: Uint8Array): Message {
    return this.readBody(Reader.create(bytes), bytes.length);
  }

  static verify(payload: unknown): string | null {
    if (typeof payload !== 'object' || payload === null) return 'record expected';
    const values = Object(payload);
    for (const { name, kind, list, required } of this.fields) {
      const value: unknown = values[name];
      if (value === null || value === undefined) {
        if (required) return `${name}: missing`;
      } else if (list !== Array.isArray(value)) {
        return `${name}: ${list ? 'list' : 'single value'} expected`;
      } else {
        for (const item of Array.isArray(value) ? value : [value]) {
          const fault = kind.verify(item);
          if (fault) return `${name}: ${fault}`;
        }
      }
    }
    return null;
  }

  static read(reader: Reader): Message {
    return this.readBody(reader, reader.uint32());
  }

  static write(writer: Writer, value: unknown): void {
    this.encode(value, writer.fork()).ldelim();
  }

  private static readBody(reader: Reader, size: number): Message {
    const { fields } = this;
    const end = reader.pos + size;
    const record = new this();
    while (reader.pos < end) {
      const tag = reader.uint32();
      const field = fields[(tag >>> 3) - 1];
      if (field?.tag === tag) {
        const value = field.kind.read(reader);
        const list = field.list && record[field.name];
        if (Array.isArray(list)) list.push(value);
        else record[field.name] = value;
      } else {
        reader.skipType(tag & 7);
      }
    }
    if (reader.pos !== end) throw new RangeError(`${this.name} ends inside a field`);
    for (const name of this.required) {
      if (record[name] === null) throw new Error(`${this.name}.${name} is missing`);
    }
    return record;
  }
}

/**
 * The message types of a description: a line for each type, its name and then its fields in the order of their
 * numbers, as `name:kind`, where `*` before the kind marks a list and `!` a required field. Hundreds of types
 * cost nothing at the start: each is made when it is first asked for.
 */
export function readCatalogue(description: string): Record<string, typeof Message> {
  const types: Record<string, typeof Message> = {};
  for (const line of description.split('\n')) {
    const [name = ''] = line.split(' ', 1);
    const get = (): typeof Message => makeType(line, types);
    Object.defineProperty(types, name, { get, enumerable: true, configurable: true });
  }
  return types;
}

/** Puts the type into its place before it reads the fields, which may be of the same type. */
function makeType(line: string, types: Record<string, typeof Message>): typeof Message {
  const [name = '', ...fields] = line.split(' ');
  const type = class extends Message {};
  Object.defineProperty(type, 'name', { value: name });
  Object.defineProperty(types, name, { value: type });
  type.fields = fields.map((field, index) => readField(field, index + 1, types));
  type.lists = type.fields.filter(({ list }) => list).map(({ name }) => name);
  type.required = type.fields.filter(({ required }) => required).map(({ name }) => name);
  for (const { name, kind, list } of type.fields) if (!list) type.prototype[name] = kind.absent;
  return type;
}

function readField(text: string, number: number, types: Record<string, Kind>): Field {
  const [, name = '', mark, kindName = ''] = /^(\w+):([*!]?)(\w+)$/.exec(text) ?? [];
  const kind = scalars[kindName] ?? types[kindName];
  if (!kind) throw new Error(`Unknown kind of field: ${text}`);
  return { name, tag: (number << 3) | kind.wire, kind, list: mark === '*', required: mark === '!' };
}
