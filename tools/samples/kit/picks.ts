import type { LayoutPath, Node } from '#engine';
import { show } from './show';
import { frames, inRarity } from './things';

/** A piece in a list to choose from: its name, its picture, its rarity, how good it is, and whether it is worn. */
export type Pick = readonly [name: string, picture: string, rare: number, score: number, isWorn?: boolean];

/** The window in which a piece is chosen. */
export const picker = (path: LayoutPath, picks: readonly Pick[], title = '选择材料'): Promise<Node> =>
  show(path, {
    title,
    selectedList: picks.map(([name, picture, rare, score, isWorn = false]) => ({
      frame: frames[rare],
      skin: `uiRes/goods/${picture}.png`,
      name: inRarity(name, rare),
      state: { text: isWorn ? '穿戴中' : '背包中', color: isWorn ? '#62e643' : '#8fa3b5' },
      note: `评分 ${score}`,
    })),
  });
