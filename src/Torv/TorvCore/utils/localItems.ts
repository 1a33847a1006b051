import { storage } from '#engine';
import { isNullString, isObj } from './TypeUtil';

/** The text kept on the device under a key; nothing when there is none. */
export function getItem(key: string): string | undefined {
  if (isNullString(key)) {
    ELog.i('GetItem key is null ');
    return undefined;
  }
  const text = storage.get(key);
  if (!isNullString(text)) return text;
  ELog.i(`key:${key} value is null `);
  return undefined;
}

/** Keeps a text or number on the device. An empty text is refused: write "0" to reset a flag. */
export function setItem(key: string, value: string | number): void {
  if (isNullString(key)) ELog.i('SetItem key is null ');
  else if (isNullString(value)) ELog.i('SetItem value is null ');
  else storage.set(key, String(value));
}

export function setObj(key: string, value: object): void {
  if (isNullString(key)) ELog.i('SetObj key is null ');
  else if (!isObj(value)) ELog.i(`key:${key}---SetObj value is not a Obj `);
  else storage.set(key, JSON.stringify(value));
}

/** What `setObj` has kept, or null. Throws when the text is no JSON. */
export function getObj(key: string): unknown {
  if (isNullString(key)) {
    ELog.i('GetObj key is null ');
    return undefined;
  }
  const text = storage.get(key);
  if (!isNullString(text)) return JSON.parse(text);
  ELog.i(`key:${key} value is null `);
  return null;
}
