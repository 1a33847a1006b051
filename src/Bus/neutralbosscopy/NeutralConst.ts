import type { vorlane_pt } from '#messages';

/** Rows of `cfg_texts`: what the first place brings, the second one, and all others. */
export const [FIRST_HURT_TEXT_ID, SCEOND_HURT_TEXT_ID, OTHER_HURT_TEXT_ID] = [21, 22, 23] as const;

/** Row of `cfg_inspire`. */
export const inspireRow = 5;

/** The item that lets the player in once more. */
export const ticket = 20064;

export type BossEntry = vorlane_pt.Pt_DpsBossMsg;

/** It has fallen, and isn't back yet. */
export const isDead = ({ cool_time, boss_now_hp }: BossEntry): boolean => cool_time > 0 && boss_now_hp === 0;
