/** Absent: null or undefined. 0, "" and false are values. */
export function isNull(value: unknown): value is null | undefined {
  return value === null || value === undefined;
}

export function isNullString(value: unknown): value is null | undefined | '' {
  return isNull(value) || value === '';
}

export function isArr(value: unknown): value is unknown[] {
  return Array.isArray(value);
}

export function isString(value: unknown): value is string {
  return typeof value === 'string';
}

/** A present object; lists are objects too. */
export function isObj(value: unknown): value is object {
  return typeof value === 'object' && value !== null;
}

export function isNumber(value: unknown): value is number {
  return typeof value === 'number';
}

export class TypeUtil {
  static readonly isNullString = isNullString;
}
