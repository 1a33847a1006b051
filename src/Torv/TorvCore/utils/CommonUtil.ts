import * as lists from './lists';
import * as items from './localItems';
import * as random from './random';
import { isObj, isString } from './TypeUtil';
import * as timing from './timing';
import { tween } from './tween';

export { addEleToArr, concatAndDistinct, distinct, distinctBySet, removeEleFromArr } from './lists';
export { bindToGlobal, setFunctionAlias } from './markers';
export { GetUUID, getArrayRandomIndex } from './random';
export { isNull, isNullString } from './TypeUtil';
export { debounce, delay, throttle } from './timing';
export { getUrlVarValue, objToForm } from './web';

/** Turns a callback into something to await: the first of `resolve` and `reject` settles it. */
export function gPromise<T = void>(
  executor: (resolve: (value: T) => void, reject: (reason?: unknown) => void) => void,
): Promise<T> {
  return new Promise(executor);
}

/** True unless the value is a list with an element. */
export function isArrayNull(value: unknown): boolean {
  return !Array.isArray(value) || value.length === 0;
}

/** The text after the last dot; the whole name when it has none. */
export function getFlieExt(name: string): string {
  return name.slice(name.lastIndexOf('.') + 1);
}

/** Utilities that every part of the client uses. */
export class CommonUtil {
  static readonly getItem = items.getItem;
  static readonly setItem = items.setItem;
  static readonly getObj = items.getObj;
  static readonly setObj = items.setObj;

  static readonly getArrayRandomIndex = random.getArrayRandomIndex;
  static readonly getSomeRandomInt = random.getSomeRandomInt;
  static readonly getRandomArrayElements = random.getRandomArrayElements;
  static readonly GetUUID = random.GetUUID;

  static readonly setTimeOut = timing.setTimeOut;
  static readonly clearTimeOut = timing.clearTimeOut;
  static readonly setInterval = timing.setInterval;
  static readonly clearInterval = timing.clearInterval;
  static readonly tween = tween;

  static readonly swapArrayElements = lists.swapArrayElements;
  static readonly createMaxLengthArray = lists.createMaxLengthArray;
  static readonly uniq = lists.uniq;
  static readonly removeEleFromArr = lists.removeEleFromArr;
  static readonly addEleToArr = lists.addEleToArr;

  static readonly getFlieExt = getFlieExt;

  /** The parsed object or list of a JSON text; null for any other text, nothing for what is no text. */
  static isJSON(value: unknown): object | null | undefined {
    if (!isString(value)) {
      ELog.i('It is not a string!');
      return undefined;
    }
    try {
      const parsed: unknown = JSON.parse(value);
      return isObj(parsed) ? parsed : null;
    } catch (error) {
      ELog.i(`error：${value}!!!${error}`);
      return null;
    }
  }

  /** Rounds to so many decimals, halves upwards. */
  static roundWithDecimal(value: number, digits: number): number {
    return Math.round(value * 10 ** digits) / 10 ** digits;
  }

  static insertToStr(index: number, text: string, insert: string): string {
    return text.slice(0, index) + insert + text.slice(index);
  }

  /** A deep copy of what JSON can hold; nothing for a value that is no object. */
  static cloneObj<T>(value: T): T | undefined {
    return isObj(value) ? JSON.parse(JSON.stringify(value)) : undefined;
  }
}
