/** Characters that don't show: controls, marks of direction, joiners and fillers. */
const unseen = /[\p{C}\p{Zl}\p{Zp}\p{Default_Ignorable_Code_Point}\u2800]/gu;

/** What others can see of a text. */
export const visible = (text: string): string => text.replace(unseen, '').trim();
