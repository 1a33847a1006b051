import { isNumber, isObj } from '../utils/TypeUtil';
import { NetReturnCode } from './NetReturnCode';

/** The result that a reply reports. One without a header is a success, none at all has no code. */
export function resultCode(reply: unknown): number | undefined {
  if (!isObj(reply)) return undefined;
  const header: unknown = Reflect.get(reply, 'res');
  if (!isObj(header)) return NetReturnCode.SUCCES;
  const result: unknown = Reflect.get(header, 'result');
  return isNumber(result) ? result : undefined;
}
