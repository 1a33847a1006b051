/** Ids of the points that fights and walks go by. Those of a fight spot k are k higher. */
export const CAMERA_LOOK_AT = 40001;
export const SELF_TEAM_LOOK_AT = 40011;
export const BORN_P_ID = 45150;
export const BORN_P_ID2 = 49011;
export const STAND_P_ID1 = 49001;
export const STAND_P_ID2 = 49031;
export const M_BORN_P_ID = 47001;
export const MAIN_SELF_BORN_P_ID = 45150;
export const MAIN_ENEMY_BORN_P_ID = 49011;
export const MAIN_SELF_STAND_P_ID = 49001;
export const MAIN_ENEMY_STAND_P_ID = 49031;
/** Those of the monster point i, counted from 0 by id, are i higher. */
export const JUMP_P_PREID = 45101;
export const SPRINT_P_PREID = 50001;
