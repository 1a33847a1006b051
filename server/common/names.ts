import { bannedWords } from '#src/Bus/Common/talk/bannedWords';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import { visible } from './visible';

/** A name as players bear it. Refuses one that is empty, too long or not fit to be read. */
export function checkName(st: Lookups, name: string, longest: number): string {
  const clean = visible(name);
  const isUnfit = bannedWords(st.getMaskWord()).some((word) => clean.includes(word));
  if (!clean || clean.length > longest || isUnfit) throw new Refusal(ErrorCode.BAD_NAME);
  return clean;
}
