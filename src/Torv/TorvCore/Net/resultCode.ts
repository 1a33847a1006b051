import { isNumber, isObj } from '../utils/TypeUtil';
import { NetReturnCode } from './NetReturnCode';

/** The header of a reply that has one. */
function headerOf(reply: unknown): object | undefined {
  const header: unknown = isObj(reply) ? Reflect.get(reply, 'res') : undefined;
  return isObj(header) ? header : undefined;
}

/** The result that a reply reports. One without a header is a success, none at all has no code. */
export function resultCode(reply: unknown): number | undefined {
  if (!isObj(reply)) return undefined;
  const header = headerOf(reply);
  if (!header) return NetReturnCode.SUCCES;
  const result: unknown = Reflect.get(header, 'result');
  return isNumber(result) ? result : undefined;
}

/** The values that go with the text of a result, such as a name. */
export function resultParams(reply: unknown): string[] {
  const header = headerOf(reply);
  const params: unknown = header && Reflect.get(header, 'param');
  return Array.isArray(params) ? params.map(String) : [];
}
