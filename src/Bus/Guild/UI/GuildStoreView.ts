import { set } from '#engine';
import { GuildStoreViewLayout } from '#layouts/Scenes/Guild/GuildStoreView';
import type { vorlane_pt } from '#messages';
import { Language } from '#src/Const/Language';
import { QualityColor } from '#src/Const/QualityColor';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { closing } from '../../Common/goods/detailTips';
import { PopupView } from '../../Common/pages/PopupView';
import { showRules } from '../../Common/pages/showRules';
import { isShort } from '../../Common/prices/purse';
import { tapRows } from '../../Common/touch/tapRows';
import { comradeNote } from '../comradeNote';
import { canRaiseShop } from '../dots';
import { GuildTip } from '../GuildConst';
import { guildPictures } from '../guildPictures';
import { showGuildTip } from './GuildTipDialog';

type Goods = vorlane_pt.Pt_commodity_bug_info;

/** The guild's shop, where contribution buys what the level of the shop has brought. */
export class GuildStoreView extends PopupView<GuildStoreViewLayout> {
  static readonly _name = 'GuildStoreView';
  static readonly layout = GuildStoreViewLayout;
  static readonly ress = guildPictures;
  protected override readonly follows = [
    m.guild_m.model.shop.changed,
    m.guild_m.model.system.changed,
    m.YMain.coinItemChange,
  ];
  private shown: readonly Goods[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_up, list, rule_tips } = this.ui;
    rule_tips.on('click', () => showRules(Language.GUILD_RULE, Language.CORPS_DES_3), this);
    btn_up.on('click', () => m.guild_m.model.shop.value && showGuildTip(GuildTip.shopUp), this);
    tapRows(
      list,
      () => this.shown,
      (goods) => void this.offer(goods),
    );
  }

  protected override load() {
    return m.guild_m.model.shop.load();
  }

  protected override draw(): void {
    const { ui } = this;
    const { model } = m.guild_m;
    const { shop_list = [], shop_lv = 1, latest } = model.shop.value ?? {};
    set(
      ui.store_note,
      comradeNote(latest, (item) => `换走了${m.st.GetItemData(item)?.name ?? ''}`),
    );
    ui.shop_lv.text = `Lv.${shop_lv}`;
    ui.my_contribute.text = numTranfer(model.contribution) ?? '';
    ui.up_dot.visible = canRaiseShop(model);
    this.shown = shop_list;
    ui.list.fill(
      shop_list.map(({ shop_id, bug_sum }) => {
        const { rare = 0, src = '', name = '' } = m.st.GetItemData(shop_id) ?? {};
        const row = m.st.getGuildShopItemById(shop_id);
        const isLocked = shop_lv < (row?.sect_shop_lvl ?? 0);
        return {
          item: { frame: rareFrameSrc[rare], skin: src, num: `x${row?.pieces ?? 1}` },
          item_name: { text: name, color: QualityColor[rare] ?? '' },
          item_count: {
            text: `${bug_sum}/${row?.limit_num ?? bug_sum}`,
            color: bug_sum > 0 ? '#E5E5E5' : '#FD3F3F',
          },
          price: !isLocked && { visible: true, cost: String(row?.contribution_cost[0]?.[1] ?? 0) },
          lock: isLocked && { visible: true, lock_note: `商店${row?.sect_shop_lvl}级解锁` },
        };
      }),
    );
  }

  /** Shows what it is, with the button that buys it. */
  private async offer({ shop_id }: Goods): Promise<void> {
    const { model } = m.guild_m;
    const row = m.st.getGuildShopItemById(shop_id);
    if (!row || (model.shop.value?.shop_lv ?? 0) < row.sect_shop_lvl) return;
    const [price = [0, 0]] = row.contribution_cost;
    const tip = await (await m.tip_m.showDetail())?.ware(shop_id, price, row.pieces);
    const buy = async (): Promise<void> => {
      if (!isShort(row.contribution_cost)) await this.press(this.ui.list, () => model.buy(shop_id));
    };
    tip?.comp_BtnArray(closing([['购买', buy]]));
  }
}
