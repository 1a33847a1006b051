import { isArr, isObj, isString } from '../utils/TypeUtil';

/**
 * A message as it may stand in the log: its fields, numbers and list lengths. Texts are masked, since they may
 * be secrets or what players write to each other.
 */
export function describe(message: unknown): string {
  if (!isObj(message)) return 'nothing';
  return Object.entries(message)
    .map(([name, value]) => `${name} ${name === 'account_id' ? '***' : describeValue(value)}`)
    .join(', ');
}

function describeValue(value: unknown): string {
  if (isString(value)) return '***';
  if (isArr(value)) return `[${value.length}]`;
  return isObj(value) ? `{${describe(value)}}` : String(value);
}
