/** Characters that don't show: controls, marks of direction, joiners and fillers. */
const unseen = /[\p{C}\p{Zl}\p{Zp}\p{Default_Ignorable_Code_Point}\u2800]/gu;

/** A name as players bear it, with nothing in it that others can't see; two names are the same when these are. */
export function cleanName(name: string): string {
  return name.replace(unseen, '').trim();
}
