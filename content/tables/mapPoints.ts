import type { Rows } from '#src/Its/tables';

/** Rows for points that follow each other. */
const points = (from: number, to: number, monstertype: number, monstername: string) =>
  Object.fromEntries(
    Array.from({ length: to - from + 1 }, (_, i) => [from + i, { monstername, monstertype }]),
  );

export default {
  /** What the points of maps are for. */
  cfg_monster: {
    ...points(40001, 40004, 11, '镜头注视点'),
    40011: { monstername: '我方注视点', monstertype: 11 },
    ...points(45101, 45106, 5, '跳跃点'),
    ...points(45150, 45155, 6, '我方出生点'),
    ...points(47001, 47006, 7, '怪物出生点'),
    ...points(49001, 49005, 9, '我方站位点'),
    ...points(49011, 49014, 13, '敌方出生点'),
    ...points(49031, 49035, 14, '敌方站位点'),
    ...points(50001, 50006, 10, '冲刺点'),
  },
} satisfies Rows;
