import { addEleToArr, removeEleFromArr } from '../utils/lists';

type Keys = readonly (number | string)[];

/** What an entity must have to be of a kind. */
interface Kind {
  readonly all: readonly string[];
  /** One of these, unless the list is empty. */
  readonly any: readonly string[];
  readonly none: readonly string[];
}

/** Kinds of entities are told by a text: "5,15;8,6;2" has 5 and 15, 8 or 6, and not 2. */
export class ECSUtil {
  static readonly addEleToArr = addEleToArr;
  static readonly removeEleFromArr = removeEleFromArr;
  private static readonly kinds = new Map<string, Kind>();

  static makeKindType(all?: Keys, any?: Keys, none?: Keys): string {
    return [all, any, none].map((keys) => keys?.join() ?? '').join(';');
  }

  /** Whether the component keys of an entity make it one of a kind. */
  static matchTypeV3(types: readonly string[] | undefined, key: string | undefined): boolean {
    if (!types || key === undefined) {
      ELog.w('matchTypeV3', types, key);
      return false;
    }
    const { all, any, none } = ECSUtil.read(key);
    const has = (type: string): boolean => types.includes(type);
    return !none.some(has) && all.every(has) && (any.length === 0 || any.some(has));
  }

  /** Keys that a kind asks for in any way. */
  static keysOf(key: string): string[] {
    const { all, any, none } = ECSUtil.read(key);
    return [...new Set([...all, ...any, ...none])];
  }

  private static read(key: string): Kind {
    let kind = ECSUtil.kinds.get(key);
    if (!kind) {
      const [all = [], any = [], none = []] = key.split(';').map((part) => (part ? part.split(',') : []));
      kind = { all, any, none };
      ECSUtil.kinds.set(key, kind);
    }
    return kind;
  }
}
