import type { vorlane_pt } from '#messages';
import { TopCoinSkin } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import type { Pairs } from '#src/Its/Goods';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import type { DetailsView } from '../view/DetailsView';
import { type FollowUp, masterwork } from './describeItem';
import { entryOf } from './text';

/** What sets one piece apart from others of its kind. */
interface Piece {
  /** Its own id. */
  readonly id: number;
  readonly itemId: number;
  readonly refined: readonly vorlane_pt.Pt_bag_refine_attr[];
  /** Masterwork attributes that it was made with. */
  readonly rolled: Pairs;
  /** Row of the strengthening of the slot in which it is worn. */
  readonly strengthening?: number;
}

export function pieceInBag(itemUid: number): Piece | undefined {
  const item = m.bag_m.getItemById(itemUid);
  if (!item) return undefined;
  const rolled: Pairs = item.high_arr.map(({ attr_id, attr_val }) => [attr_id, attr_val]);
  return { id: itemUid, itemId: item.base_id, refined: item.refine_attr, rolled };
}

/** What a hero wears where the item belongs. */
export function wornPiece(itemId: number, roleId: number): Piece | undefined {
  const worn = m.role_m.getRoleEquipBySlot(roleId, m.st.getEquipItem(itemId)?.parts ?? 0);
  if (!worn) return undefined;
  const rolled: Pairs = worn.att_list.map(({ att_id, att_value }) => [att_id, att_value]);
  return { id: worn.id, itemId, refined: worn.refine_attr, rolled, strengthening: worn.strg_num };
}

/** Tells about an item what is true for one piece alone. */
export const describePiece =
  (piece: Piece | undefined): FollowUp =>
  ({ base, best }, tip) => {
    const row = m.st.getEquipItem(piece?.itemId);
    if (!row || !piece) return;
    const { id, itemId, refined, rolled, strengthening } = piece;
    const more = new Map(refined.map(({ attr_id, attr_val }) => [attr_id, attr_val]));
    const values: Pairs = row.base_attribute.map(([id, value]) => [id, value + (more.get(id) ?? 0)]);
    if (base) base.lines = tip.attributeParse(values);
    if (best && rolled.length > 0) best.lines = tip.attributeParse(rolled, masterwork);
    const strong = m.st.table.cfg_itemequipstrengthen.rows.get(String(strengthening));
    if (strong) {
      const name = m.st.getLanguage(Language.EQU_ATT_STRONG);
      tip.clipQueue(tip.comp_TextBox(name, tip.attributeParse(strong.attribute)), base);
    }
    // the last line may come later
    void sellOrSurTime(itemId, id, tip);
  };

/** What a piece sells for, and how long it still can be used. */
async function sellOrSurTime(itemId: number, itemUid: number, tip: DetailsView): Promise<void> {
  const { price, activation_time } = m.st.GetItemData(itemId) ?? {};
  if (price) {
    const [currency, amount] = price;
    tip.compsQueue(tip.comp_RichText(`${entryOf(Language.COM_SELL, 1)}${coin(currency)} ${amount}`));
  }
  if (!activation_time) return;
  const { stands } = tip;
  const answer = await ask(10060011, { id: itemUid });
  explain(answer);
  if (!answer.ok || !stands()) return;
  const { is_activity, time } = answer.data;
  const state = is_activity ? (time > 0 ? 2 : 3) : 0;
  const text = entryOf(Language.EPITHET_DEADLINE, state);
  const line = tip.compsQueue(tip.comp_RichText(text));
  if (state === 2) tip.countTimer(time, line, text);
}

/** Picture of a currency within a text. */
export const coin = (currency: number): string =>
  `<img src='${TopCoinSkin[currency]}' width='32' height='32'></img>`;
