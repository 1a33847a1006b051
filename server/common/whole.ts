import { ErrorCode, Refusal } from '../game/ErrorCode';
import { amount } from '../game/given';

/** Refuses anything but a whole number from 1 up. */
export function whole(value: number): number {
  if (!amount(value)) throw new Refusal(ErrorCode.BAD_REQUEST);
  return value;
}
