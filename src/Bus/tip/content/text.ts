import type { Language } from '#src/Const/Language';

/** Entry of a text that is a list. */
export const entryOf = (text: (typeof Language)[keyof typeof Language], index: number): string =>
  m.st.getLanguage(text).split(',')[index] ?? '';

/** The parts of a list that players read; either comma parts them. */
export const partsOf = (text: string): string[] => text.split(/[,，]/);
