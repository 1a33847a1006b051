import { ExpPoolBabyViewLayout } from '#layouts/Scenes/exppool/ExpPoolBabyView';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { General } from '#src/Const/General';
import type { PaidTask } from '../../Common/pages/LiveView';
import { PopupView } from '../../Common/pages/PopupView';
import { heroHead } from '../../Common/people/heroHead';
import { buyGoods } from '../../Common/prices/buyGoods';
import { isShort, owned } from '../../Common/prices/purse';
import { showPrice } from '../../Common/prices/showPrice';
import { paidTap } from '../../Common/touch/busy';
import type { RoleItem } from '../../Role/RoleItem';

const viewId = 390604;
const petPart = 1;
/** The attribute by which a pet brings in more experience, in 1/10000. */
const learning = 13002;
const { headicon, advanced } = ResConfig.engineUIRes.atlas;

/** Gives heroes without a pet one that brings in more experience; the player buys what he doesn't have. */
export class ExpPoolExpBabyView extends PopupView<ExpPoolBabyViewLayout> {
  static readonly _name = 'ExpPoolExpBabyView';
  static readonly layout = ExpPoolBabyViewLayout;
  static readonly ress = [headicon, advanced];
  protected override readonly follows = [
    m.role_m.roleDataChange,
    m.bag_m.item_num_change,
    m.YMain.coinItemChange,
  ];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.popup?.updateTitle(m.st.getUIViewItem(viewId)?.name ?? '');
  }

  protected override draw(): void {
    const heroes = (m.role_m.getRolesArr() ?? []).filter(
      ({ h_id }) => !m.role_m.getRoleEquipBySlot(h_id, petPart),
    );
    const { pet, price } = offer();
    const hasPet = owned(pet) > 0;
    const more = m.st.getEquipItem(pet)?.base_attribute.find(([id]) => id === learning)?.[1] ?? 0;
    // the squad's experience rises by the mean of its heroes
    const share = Math.round(more / 10 / (m.role_m.getRolesArr()?.length || 1)) / 10;
    const { list_hero, txt_empty } = this.ui;
    txt_empty.visible = heroes.length === 0;
    list_hero.fill(
      heroes.map((hero) => ({
        head: { heroBox: heroHead(hero) },
        name: `使用${m.st.GetItemName(pet)}`,
        gain: `经验效率增加${share}%`,
        btn: { label: hasPet ? '穿  戴' : '购买并穿戴' },
      })),
    );
    list_hero.cells.forEach((cell, index) => {
      showPrice(cell.getChildByName('price'), hasPet ? [] : price, { enough: Colors.WHITE });
      const button = cell.getChildByName('btn');
      const hero = heroes[index];
      // whoever has got his pet leaves the list, and the next one comes under the finger
      if (hero) button.on('click', this.press, this, [list_hero, this.wearing(hero), paidTap]);
    });
  }

  /** Puts a pet on a hero, after buying it if need be. */
  private wearing({ h_id }: RoleItem): PaidTask {
    return async () => {
      const { id, pet, price } = offer();
      if (owned(pet) === 0) {
        if (isShort(price)) return undefined;
        const answer = await buyGoods(id);
        if (!answer.ok) return answer;
      }
      const stack = m.bag_m.getBagItemByItemId(pet);
      if (stack) await m.equip_m.wear(stack.id, h_id);
      return undefined;
    };
  }
}

/** The pet, and what the shop takes for it. */
function offer() {
  const id = m.st.generalCfg(General.poolHelper) ?? 0;
  const { item, discount = [] } = m.st.getMakertGenensData(id) ?? {};
  return { id, pet: item?.[0]?.[0] ?? 0, price: discount };
}
