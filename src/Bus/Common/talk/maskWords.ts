import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { bannedWords } from './bannedWords';

const words = (): string[] => bannedWords(m.st.getMaskWord());

/** The text with each banned word, in large or small letters, as "**". */
export function chatCheckMaskWord(text: string): string {
  const mask = (masked: string, word: string): string =>
    masked.replace(new RegExp(word.replace(/[\\^$.*+?()[\]{}|]/g, String.raw`\$&`), 'gi'), '**');
  return words().reduce(mask, text);
}

/** Whether a name may be used; otherwise the player is told. */
export function inputCheckMaskWord(text: string, isWarning = true): boolean {
  const isClean = !words().some((word) => text.includes(word));
  if (!isClean && isWarning) refuse('输入的文本有不和谐内容');
  return isClean;
}
