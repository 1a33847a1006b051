import {
  BORN_P_ID,
  BORN_P_ID2,
  CAMERA_LOOK_AT,
  JUMP_P_PREID,
  M_BORN_P_ID,
  SELF_TEAM_LOOK_AT,
  SPRINT_P_PREID,
  STAND_P_ID1,
  STAND_P_ID2,
} from '#src/Bus/MapModule/pointIds';
import type { Rows } from '#src/Its/tables';

/** Rows for so many points that follow each other. */
const points = (first: number, count: number, monstertype: number, monstername: string) =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [first + i, { monstername, monstertype }]));

export default {
  /** What the points of maps are for. */
  cfg_monster: {
    ...points(CAMERA_LOOK_AT, 4, 11, '镜头注视点'),
    ...points(SELF_TEAM_LOOK_AT, 1, 11, '我方注视点'),
    ...points(JUMP_P_PREID, 6, 5, '跳跃点'),
    ...points(BORN_P_ID, 6, 6, '我方出生点'),
    ...points(M_BORN_P_ID, 6, 7, '怪物出生点'),
    ...points(STAND_P_ID1, 5, 9, '我方站位点'),
    ...points(BORN_P_ID2, 4, 13, '敌方出生点'),
    ...points(STAND_P_ID2, 5, 14, '敌方站位点'),
    ...points(SPRINT_P_PREID, 6, 10, '冲刺点'),
  },
} satisfies Rows;
