import { Language } from '#src/Const/Language';
import type { IT_item } from '#tables';
import { geneThing, itemThing } from '../../Common/goods/things';
import type { DetailsView } from '../view/DetailsView';
import type { TextBox } from '../view/TextBox';
import { describeEnergyStone } from './describeEnergyStone';
import { describeTitle } from './describeTitle';
import { itemHead } from './itemHead';
import { partsOf } from './text';

/** Values of `type` and `activation` that change what a tip tells. */
const [box, equipment, energyStone] = [1, 2, 9];
const unlocksTitle = 2;

/** Colour of masterwork attributes. */
export const masterwork = '#5E99dB';

/** The attributes of a piece of equipment, for whoever knows more of this one. */
export interface AttributeBoxes {
  readonly base?: TextBox;
  readonly best?: TextBox;
}

/** Adds to what has been told about an item. */
export type FollowUp = (boxes: AttributeBoxes, tip: DetailsView) => unknown;

/** Tells what an item is: a box, a piece of equipment, an energy stone, what unlocks a title, or anything else. */
export function describeItem(
  tip: DetailsView,
  item: IT_item,
  followUp?: FollowUp,
  showAccess = true,
): unknown {
  if (item.type === energyStone) return describeEnergyStone(tip, item);
  tip.compsQueue(tip.comp_HeadBox(itemHead(item)));
  const title = item.show_appearance && item.activation === unlocksTitle ? item.activation_id?.[0] : null;
  const titleRow = m.st.table.cfg_title.rows.get(String(title));
  if (titleRow) return describeTitle(tip, titleRow);

  const boxes = item.type === equipment ? describeAttributes(tip, item.id) : {};
  describeText(tip, item);
  if (showAccess) describeAccess(tip, item);
  return followUp?.(boxes, tip);
}

/** The description. That of a box shows between its first two parts what is in there. */
function describeText(tip: DetailsView, { type, des1, dropid }: IT_item): void {
  const [before = '', after] = type === box && des1 ? des1.split('#') : [des1];
  tip.clipQueue(tip.comp_RichText(before || m.st.getLanguage(Language.COM_NODES)));
  if (after === undefined) return;
  const { items = [], genes = [] } = m.st.getGiftAllItemsAndGenes(dropid);
  const things = [...items.flatMap(itemThing), ...genes.flatMap(geneThing)];
  if (things.length > 0) tip.clipQueue(tip.comp_Things(things));
  if (after) tip.clipQueue(tip.comp_RichText(after));
}

function describeAttributes(tip: DetailsView, id: number): AttributeBoxes {
  const row = m.st.getEquipItem(id);
  if (!row) return {};
  const { base_attribute, high_attribute = [], high_num = high_attribute.length } = row;
  const best =
    high_num < high_attribute.length
      ? Array(high_num).fill({ text: m.st.getLanguage(Language.COM_RANDOM_ATT), color: masterwork })
      : tip.attributeParse(high_attribute, masterwork);
  return {
    ...(base_attribute.length > 0 && {
      base: tip.clipQueue(
        tip.comp_TextBox(m.st.getLanguage(Language.EQU_ATT_BASE), tip.attributeParse(base_attribute)),
      ),
    }),
    ...(best.length > 0 && {
      best: tip.clipQueue(tip.comp_TextBox(m.st.getLanguage(Language.EQU_ATT_PROFECT), best)),
    }),
  };
}

/** Where an item comes from, and a button that leads there. */
export function describeAccess(
  tip: DetailsView,
  { access, acquire }: Pick<IT_item, 'access' | 'acquire'>,
): void {
  if (!access) return;
  const name = m.st.getLanguage(Language.EQU_ACESS);
  tip.clipQueue(tip.comp_TextBox(name, partsOf(access)));
  if (acquire?.length) tip.comp_BtnArray([[name, () => tip.comp_Access(acquire)]]);
}
