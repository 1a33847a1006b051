import type { Field, ReflectionObject, Type } from 'protobufjs';

const head = `import type { Writer } from 'protobufjs/minimal.js';

/**
 * Base of every type. A decoded record has all fields: lists always exist, an absent scalar reads 0, "" or
 * false, an absent record null. \`Object.hasOwn(record, 'field')\` tells whether the body carried a scalar.
 */
declare class Message {
  static create<T extends Message>(this: new () => T, values?: Partial<T>): T;
  static encode<T extends Message>(this: new () => T, payload: Payload<T>): Writer;
  /** Throws on bytes that are no whole body of this type. */
  static decode<T extends Message>(this: new () => T, bytes: Uint8Array): T;
  /** What is wrong with a payload or record, null when it fits. */
  static verify(payload: unknown): string | null;
}
export type { Message };

/** Any type of the catalogue, for code that does not know which one it has. */
export interface MessageType {
  create(): Message;
  encode(payload: object): Writer;
  decode(bytes: Uint8Array): Message;
  verify(payload: unknown): string | null;
}

type PayloadValue<V> = V extends (infer Item)[] ? readonly PayloadValue<Item>[] : V extends object ? Payload<V> : V;
/** Keeps a message without fields from taking any object. */
declare const nothingElse: unique symbol;

/** What may be sent as a T: a plain object with any of its fields. */
export type Payload<T> = { [K in keyof T]?: PayloadValue<T[K]> } & { [nothingElse]?: never };
`;

/** The types as the client and the server see them. */
export function declarations(types: readonly Type[]): string {
  return [
    head,
    `export namespace vorlane_pt {\n${types.map(declareType).join('')}}\n`,
    `/** What the client sends, by protocol id. */\n${declareMap('Requests', 'Cs_', types)}`,
    `/** What the client receives, as a reply or a push, by protocol id. */\n${declareMap('Replies', 'Sc_', types)}`,
  ].join('\n');
}

function declareType(type: Type): string {
  const fields = type.fieldsArray.map(
    (field) => `${comment(field, '    ')}    ${field.name}: ${valueType(field)};\n`,
  );
  return `${comment(type, '  ')}  class ${type.name} extends Message {${fields.length > 0 ? `\n${fields.join('')}  ` : ''}}\n`;
}

function comment(object: ReflectionObject, indent: string): string {
  return object.comment ? `${indent}/** ${object.comment.replaceAll('\n', ' ')} */\n` : '';
}

const scalars: Readonly<Record<string, string>> = { double: 'number', int32: 'number', bool: 'boolean' };

function valueType(field: Field): string {
  const single = scalars[field.type] ?? field.type;
  if (field.repeated) return `${single}[]`;
  return field.resolvedType && !field.required ? `${single} | null` : single;
}

function declareMap(name: string, prefix: string, types: readonly Type[]): string {
  const named = new Map(types.map((type) => [type.name, type]));
  const entries = types.flatMap((type) => {
    if (!type.name.startsWith(prefix)) return [];
    const id = type.name.slice(prefix.length);
    // a reply without words of its own answers what its request says
    const told = type.comment ? type : (named.get(`Cs_${id}`) ?? type);
    return `${comment(told, '  ')}  ${id}: vorlane_pt.${type.name};\n`;
  });
  return `export interface ${name} {\n${entries.join('')}}\n`;
}
