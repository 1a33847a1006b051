/** What a stone was part of once, by subclass from 1 on: its name, its picture, and the kind of hole that takes it. */
export const stoneParts: readonly (readonly [name: string, icon: string, part: 1 | 2 | 3, says: string])[] = [
  ['引信', 'fuse', 1, '拆下来的时候，还差三秒。'],
  ['灯芯', 'wick', 1, '灯早就碎了，它还亮着。'],
  ['炉心', 'furnace', 1, '三十年没添过煤，还是烫手。'],
  ['棱镜', 'prism', 3, '对着光看，里面有人招手。'],
  ['磁针', 'needle', 1, '不指北，指着最近的信标。'],
  ['钟摆', 'pendulum', 1, '停不下来，也走不准。'],
  ['音叉', 'fork', 2, '敲一下，远处有东西应声。'],
  ['弹簧', 'spring', 2, '按下去，它会推回来一点。'],
  ['琴弦', 'string', 2, '没人碰，自己响半个音。'],
  ['罗盘', 'compass', 1, '转了三圈，又指回你身上。'],
  ['电极', 'electrode', 3, '别舔，白芷试过了。'],
];

/** Elements by `type` from 1 on, as pictures are named. */
export const elements = ['fire', 'ice', 'fused'] as const;
/** The qualities that there are. */
export const qualities = [3, 4, 5] as const;

/** Item of a stone, by its subclass and element from 1 on. */
export const stoneItem = (subclass: number, element: number, rare: number) =>
  270000 + 100 * subclass + 10 * element + rare;
