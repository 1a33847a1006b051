import type { Field, Type } from 'protobufjs';

/** The types as the text that the client's catalogue is made from. */
export function description(types: readonly Type[]): string {
  return types.map((type) => [type.name, ...type.fieldsArray.map(describeField)].join(' ')).join('\n');
}

function describeField(field: Field): string {
  const mark = field.repeated ? '*' : field.required ? '!' : '';
  return `${field.name}:${mark}${field.type}`;
}
