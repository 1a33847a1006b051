import { isNull } from './TypeUtil';

/** Zero filling, and small conversions of record lists. */
export class DataUtil {
  /** Puts zeros in front until the text has `length` characters. */
  static addZero(text: string | number, length = 5): string {
    return String(text).padStart(length, '0');
  }

  /** One field of every record. */
  static dataToNumberOnArray<T, K extends keyof T>(records: readonly T[], field: K): T[K][] {
    return records.map((record) => record[field]);
  }

  /** The list without its absent elements. */
  static fitListData<T>(list: readonly T[]): NonNullable<T>[] {
    return list.filter((element): element is NonNullable<T> => !isNull(element));
  }

  static changeToList<T>(record: Readonly<Record<string, T>>): T[] {
    return Object.values(record);
  }

  static sortAsc(a: { id: number }, b: { id: number }): -1 | 0 | 1 {
    if (a.id < b.id) return -1;
    return a.id > b.id ? 1 : 0;
  }

  static sortDes(a: { id: number }, b: { id: number }): -1 | 0 | 1 {
    return DataUtil.sortAsc(b, a);
  }
}
