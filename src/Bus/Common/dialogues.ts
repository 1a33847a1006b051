import { type Image, type Label, set } from '#engine';

/** A talk between the player's first hero and somebody else. */
export interface DialogueData {
  readonly meBodyPic: string;
  readonly npcBodyPic: string;
  readonly dialogueStrs: readonly string[];
  readonly playerName: string;
  readonly npcName: string;
  /** The task or stage that it belongs to. */
  readonly taskId: number;
  /** Runs when all is said. */
  readonly endCb?: () => void;
}

/** A talk with a monster's row; lines are separated by ";". */
export function dialogueWith(
  npc: number,
  lines: string | undefined,
  taskId: number,
  endCb: () => void,
): DialogueData {
  const hero = m.role_m.getRoleByIndex(0);
  return {
    meBodyPic: m.st.getHeroBodyPic(hero?.role_id) ?? '',
    npcBodyPic: m.st.getMonsterBodyPic(npc) ?? '',
    dialogueStrs: lines ? lines.split(';') : [],
    playerName: hero?.h_name ?? '',
    npcName: m.st.getMosterName(npc) ?? '',
    taskId,
    endCb,
  };
}

/** Shows who says a line of the talk; the result is what he says. */
export function showSpeaker(
  { me, other, name }: { readonly me: Image; readonly other: Image; readonly name: Label },
  talk: DialogueData,
  line: string,
): string {
  const { isOwn, text } = lineOf(line);
  set(me, { skin: talk.meBodyPic, visible: isOwn });
  set(other, { skin: talk.npcBodyPic, visible: !isOwn });
  name.text = isOwn ? talk.playerName : talk.npcName;
  return text;
}

/** Whose line it is, by the mark "[P]" of the player's, and what is said. */
function lineOf(line: string): { readonly isOwn: boolean; readonly text: string } {
  const isOwn = /\[p\]/i.test(line);
  return { isOwn, text: isOwn ? (line.split(']')[1] ?? '') : line };
}
