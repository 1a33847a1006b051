import type { Node } from '#engine';
import { show } from './show';

const squad = [
  ['tanke', 42, 3],
  ['cike', 41, 3],
  ['leiting', 41, 2],
  ['nvqiangshou', 40, 2],
  ['kongzhizhe', 40, 2],
] as const;

/** The heads of the squad as they stand above the tabs. */
export const heads = (chosen = 0, dots: readonly number[] = []): Promise<Node> =>
  show('Scenes/common/RoleHeadListView.scene', {
    role_list: squad.map(([name, lv, rank], index) => ({
      heroBox: {
        skin: `uiRes/headicon/head_${name}.png`,
        rank_bg: `uiRes/advanced/junjie_0${rank + 1}.png`,
        lv: String(lv),
        dot: dots.includes(index),
      },
      lock: false,
      selectFrame: index === chosen,
    })),
  });
