/** Kinds of sounds in the sound table. */
export enum AudioType {
  BG = 1,
  SKILL = 2,
  EFFECT = 3,
  OTHER = 4,
}

/** Rows of the sound table that features play by name. */
export enum AudioEffectType {
  BATTLE_VIC = 201,
  BATTLE_FAIL = 202,
  CLICK = 203,
  GET_AWARD = 204,
  CHECK_BAG = 205,
  FORGE_EQUIP = 206,
  OPEN_GIFT = 207,
  OPEN_FUNC = 208,
  POWER_UP = 209,
}

/** What the signals of the players carry: the kind of sound and its name. */
export type AudioEvent = readonly [type: AudioType, name: string];
