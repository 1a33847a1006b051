import type { ECopy } from '#src/Const/ECopy';

/** Kinds of fights, by their rows in `cfg_instance`. */
export enum CopyType {
  NONE = 0,
  EXP_COPY = 1,
  WORLD_BB = 2,
  PERSON_BB = 3,
  VIP_COPY = 4,
  RADJUNGLE_COPY = 7,
  MAIN_LINE_COPY = 8,
  MISSION_COPY = 9,
  ARENA_COPY = 101,
}

/** Any kind of fight with a row in `cfg_instance`. */
export type FightKind = CopyType | ECopy;
