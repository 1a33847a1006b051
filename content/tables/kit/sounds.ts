/** Sounds of fighters by the names of their recordings, "fight_…", with their rows. */
export const fightSounds = {
  steps: 301,
  fall: 302,
  shield: 303,
  maul: 304,
  quake: 305,
  blades: 306,
  thrust: 307,
  backstab: 308,
  sting: 309,
  saw: 310,
  repair: 311,
  spark: 312,
  thunder: 313,
  shot: 314,
  double_shot: 315,
  snipe: 316,

  claw: 321,
  moan: 322,
  snap: 323,
  howl: 324,
  squeal: 325,
  clack: 326,
  hiss: 327,
  stomp: 328,
  roar: 329,
  bolts: 330,
  alarm: 331,
  scrape: 332,
  breakdown: 333,
  shift_bell: 334,
} as const;
export type FightSound = keyof typeof fightSounds;

/** What is heard with the clips of a model. */
export const heard = (clips: Readonly<Record<string, FightSound>>): string =>
  Object.entries(clips)
    .map(([clip, sound]) => `${clip},${fightSounds[sound]}`)
    .join(';');
