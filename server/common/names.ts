import { bannedWords } from '#src/Bus/Common/bannedWords';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { ErrorCode, Refusal } from '../game/ErrorCode';

/** Characters that don't show: controls, marks of direction, joiners and fillers. */
const unseen = /[\p{C}\p{Zl}\p{Zp}\p{Default_Ignorable_Code_Point}\u2800]/gu;

/** A name as players bear it, with nothing in it that others can't see; two names are the same when these are. */
export function cleanName(name: string): string {
  return name.replace(unseen, '').trim();
}

/** The same for a name that somebody has chosen. Refuses one that is empty, too long or not fit to be read. */
export function checkName(st: Lookups, name: string, longest: number): string {
  const clean = cleanName(name);
  const isUnfit = bannedWords(st.getMaskWord()).some((word) => clean.includes(word));
  if (!clean || clean.length > longest || isUnfit) throw new Refusal(ErrorCode.BAD_NAME);
  return clean;
}
