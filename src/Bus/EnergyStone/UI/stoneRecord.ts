import type { vorlane_pt } from '#messages';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { closing } from '../../Common/goods/detailTips';
import type { TipAction } from '../../tip/view/DetailsView';

export const stonePictures = 'res/atlas/uiRes/energyStone.atlas';

/** A stone in the bag. */
export type Stone = vorlane_pt.Pt_energy_stone;

/** How the kit's `stoneCell` shows a stone, or a place without one. */
export function stoneRecord(stone: Stone | undefined) {
  const row = stone && m.energystone_m.getESInfoById(stone.item_id);
  if (!row) return {};
  const [[attribute = 0, value = 0] = []] = row.energystone_attribute;
  const { name, val = '' } = returnAttrValItem(attribute, value);
  return {
    frame: { visible: true, skin: rareFrameSrc[row.rare] ?? '' },
    icon: { visible: true, skin: m.st.GetItemHeadIcon(row.id) },
    gain: `${name}+${val}`,
  };
}

/** These stones, and free places up to so many. */
export const padded = (stones: readonly Stone[], places: number): (Stone | undefined)[] =>
  Array.from({ length: Math.max(places, stones.length) }, (_, i) => stones[i]);

/** Tells about a stone, with what can be done with it; in a hole it has a level, and others of its set beside it. */
export async function openStoneTip(
  item: number,
  actions: readonly TipAction[],
  level?: number,
  worn?: number,
): Promise<void> {
  const detail = await m.tip_m.showDetail();
  const tip = await detail?.energy(item, level, worn);
  tip?.comp_BtnArray(closing(actions));
}
