import { type Image, type Label, set } from '#engine';
import type { DialogueData } from './dialogues';
import { Typewriter } from './Typewriter';

/** Where a talk is shown. */
interface Parts {
  readonly me: Image;
  readonly other: Image;
  readonly name: Label;
  readonly words: Label;
}

/** Tells one talk line by line, with a picture of whoever speaks. */
export class DialogueTeller {
  private readonly writer: Typewriter;
  private begun = 0;

  constructor(
    private readonly parts: Parts,
    readonly talk: DialogueData,
  ) {
    this.writer = new Typewriter(parts.words);
  }

  /** Begins the next line; false when all is said. */
  next(): boolean {
    const line = this.talk.dialogueStrs[this.begun++];
    if (line === undefined) return false;
    const { isOwn, text } = lineOf(line);
    const { meBodyPic, npcBodyPic, playerName, npcName } = this.talk;
    const { me, other, name } = this.parts;
    set(me, { skin: meBodyPic, visible: isOwn });
    set(other, { skin: npcBodyPic, visible: !isOwn });
    name.text = isOwn ? playerName : npcName;
    this.writer.write(text);
    return true;
  }

  /** Shows the rest of the line at once; false when it stands there already. */
  finish(): boolean {
    const { isWriting } = this.writer;
    if (isWriting) this.writer.finish();
    return isWriting;
  }
}

/** Whose line it is, by the mark "[P]" of the player's, and what is said. */
function lineOf(line: string): { readonly isOwn: boolean; readonly text: string } {
  const isOwn = /\[p\]/i.test(line);
  return { isOwn, text: isOwn ? (line.split(']')[1] ?? '') : line };
}
