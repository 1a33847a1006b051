/** Clips that models share. */
export const AnimType = {
  walk: 'walk',
  skill: 'skill',
  skill1: 'skill1',
  dead: 'dead',
  attack: 'attack',
  run: 'run',
  /** Idle in a fight. */
  idle: 'idle',
  /** Idle anywhere else. */
  freeidle: 'freeidle',
  rideidle: 'rideidle',
  riderun: 'riderun',
  jump: 'jump',
  down: 'down',
  hardHit: 'hardHit',
  sprint: 'sprint',
} as const;

/** Points of a body to which effects and signs are bound. */
export const HeroBodyHelpPointType = {
  head: 'head',
  top: 'top',
  mid: 'mid',
  front: 'front',
  gun: 'gun',
  arrow: 'arrow',
} as const;
