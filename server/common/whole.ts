import { ErrorCode, Refusal } from '../game/ErrorCode';

/** Refuses anything but a whole number from 1 up. */
export function whole(value: number): number {
  if (!Number.isSafeInteger(value) || value < 1) throw new Refusal(ErrorCode.BAD_REQUEST);
  return value;
}
