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
