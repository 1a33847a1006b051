import { speakerOf } from './speakerOf';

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
  const [hero, other] = [speakerOf(-1), speakerOf(npc)];
  return {
    meBodyPic: hero.picture,
    npcBodyPic: other.picture,
    dialogueStrs: lines ? lines.split(';') : [],
    playerName: hero.name,
    npcName: other.name,
    taskId,
    endCb,
  };
}
