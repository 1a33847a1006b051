/** What skills put on fighters: its row in `cfg_stateV2`, how long it lasts, and how strong it is in 1/10000. */
export const buffs = {
  stun: { id: 1001, seconds: 1.5 },
  burn: { id: 1002, seconds: 5, rate: 800 },
  shield: { id: 1003, seconds: 10, rate: 1000 },
  smoke: { id: 1004, seconds: 4, rate: 6000 },
  /** Less attack speed, in its own points. */
  slow: { id: 1005, seconds: 4, points: 40 },
  silence: { id: 1006, seconds: 3 },
  taunt: { id: 1007, seconds: 2 },
  poison: { id: 1008, seconds: 6, rate: 300, layers: 3 },
  frost: { id: 1009, seconds: 1.2 },
  regrowth: { id: 1010, seconds: 5, rate: 100 },
  alarm: { id: 1011, seconds: 6, rate: 1500 },
  hurry: { id: 1012, seconds: 10, points: 30 },
  crust: { id: 1013, seconds: 6, rate: 5000 },
} as const;
