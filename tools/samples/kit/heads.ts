import { type Node, set } from '#engine';
import { show } from './show';

const squad = [
  ['tanke', 3],
  ['nvqiangshou', 2],
  ['leiting', 9],
  ['cike', 8],
] as const;

/** A squad's heads where a page has room for them; the first is chosen, and those of `dots` have something to do. */
export async function showHeads(view: Node, parent: string, dots: readonly number[] = []): Promise<void> {
  const heads = await show('Scenes/common/RoleHeadListView.scene', {
    role_list: [
      ...squad.map(([hero, level], i) => ({
        heroBox: {
          skin: `uiRes/headicon/head_${hero}.png`,
          lv: String(level),
          rank_bg: 'uiRes/common-tabs-icon/icon_sys_military_rank_6.png',
          dot: dots.includes(i),
        },
        selectFrame: i === 0,
      })),
      { heroBox: false, lock: true },
    ],
  });
  const list = heads.findDeep('role_list');
  if (list) view.findDeep(parent)?.addChild(set(list, { left: 0, bottom: null, top: 0 }));
}
