/** Characters that don't show: controls, marks of direction, joiners and fillers. */
const unseen = /[\p{C}\p{Zl}\p{Zp}\p{Default_Ignorable_Code_Point}\u2800]/gu;

/** Texts show a typed "\n" as a line feed. */
const lineFeeds = /\\+(?=n)/g;

/** What others can see of a text. */
export const visible = (text: string): string => text.replace(unseen, '').replace(lineFeeds, '').trim();
