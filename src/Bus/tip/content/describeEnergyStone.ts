import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { QualityColor } from '#src/Const/QualityColor';
import type { IT_energystoneConbination, IT_item } from '#tables';
import { energy_type, getESCombinAllAttr } from '../../Common/goods/energyStones';
import type { DetailsView } from '../view/DetailsView';
import { describeAccess } from './describeItem';
import { itemHead } from './itemHead';

/** Colours of a tier that is reached, and of one that is not. */
const [reached, open] = [Colors.GAIN, '#b2adad'];

/** Tells what an energy stone gives, also with the others of its set. */
export function describeEnergyStone(tip: DetailsView, item: IT_item, level = 0, worn = 0): void {
  const { cfg_energystone, cfg_energystoneStrengthen, cfg_energystoneConbination } = m.st.table;
  const stone = cfg_energystone.rows.get(String(item.id));
  const group = (title: string, attributes = stone?.energystone_attribute): void => {
    const lines = tip.attributeParse(attributes);
    if (lines.length > 0) tip.clipQueue(tip.comp_TextBox(title, lines));
  };
  const note = (title: string, text: string): void => {
    tip.clipQueue(tip.comp_TextBox(title));
    tip.clipQueue(tip.comp_RichText(text));
  };

  tip.compsQueue(tip.comp_HeadBox({ ...itemHead(item), condition: energy_type[stone?.type ?? 0] ?? '' }));
  if (stone) group('能石属性');
  const strengthened = cfg_energystoneStrengthen.rows.get(String(level));
  if (strengthened) group('强化属性', strengthened.attribute);
  const set = cfg_energystoneConbination.rows.get(String(stone?.conbination_property));
  if (set) describeSet(tip, set, worn);
  note('能石简介', item.des1 || m.st.getLanguage(Language.COM_NODES));
  const [shards] = stone?.resolve_item ?? [];
  if (shards) {
    const [id, amount] = shards;
    const picture = `<img src='${m.st.GetItemHeadIcon(id)}' width='36' height='36'></img>`;
    note('分解获得', `能量石碎片：${picture}${amount}个`);
  }
  describeAccess(tip, item);
}

/** The tiers of a set; those that are reached stand out. */
function describeSet(tip: DetailsView, set: IT_energystoneConbination, worn: number): void {
  const { id, name, rare, energystone_id } = set;
  const tiers = getESCombinAllAttr(id).map(([needed, attributes]) => ({
    text: `${needed}个激活: ${tip
      .attributeParse(attributes)
      .map(({ text }) => text)
      .join('\u3000')}`,
    color: worn >= needed ? reached : open,
  }));
  const head = { text: `${name} (${worn}/${energystone_id.length})`, color: QualityColor[rare] ?? open };
  tip.clipQueue(tip.comp_TextBox('组合信息', [head, ...tiers]));
}
