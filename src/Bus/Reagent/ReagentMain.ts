import { set } from '#engine';
import { StrengthenReagentLayout } from '#layouts/Scenes/equip/StrengthenReagent';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { format } from '#src/Torv/TorvCore/utils/format';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { showGains } from '../Common/growth/showGains';
import { LiveView, type PaidTask } from '../Common/pages/LiveView';
import { showRules } from '../Common/pages/showRules';
import { isShort } from '../Common/prices/purse';
import { showPrice } from '../Common/prices/showPrice';
import { Afterglow } from '../Common/touch/Afterglow';

const liquidOf = (id: number): string => `uiRes/reagent/liquid_${id}.png`;

/** The reagents, and of one of them how many were taken and what the next one adds. */
export class ReagentMain extends LiveView<StrengthenReagentLayout> {
  static readonly _name = 'reagentmain';
  static readonly layout = StrengthenReagentLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods, ...[20901, 20902, 20903].map(liquidOf)];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [
    m.reagent.used.changed,
    m.bag_m.item_num_change,
    m.role_m.onMilitaryChange,
  ];
  private id = 0;
  /** Of the last one of a kind, in whose place another kind has come. */
  private readonly usedUp = new Afterglow();

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { _items, btn_use, rule_tips } = this.ui;
    _items.pointerHandler = ({ kind }, index) => {
      if (kind !== 'click') return;
      this.id = m.reagent.rows[index]?.id ?? 0;
      this.redraw();
    };
    btn_use.on('click', () => void this.climb(btn_use, () => this.use()), this);
    rule_tips.on('click', () => showRules(Language.PERSON_RULE, Language.PERSON_RULE_DES_2), this);
  }

  override onLanguage(): void {
    this.ui.rule_tips.label = m.st.getLanguage(Language.REAGENT_TXT2);
  }

  override afterShow(): void {
    this.id = m.reagent.defaultId || this.first;
    super.afterShow();
  }

  override afterHide(): void {
    m.reagent.defaultId = 0;
    super.afterHide();
  }

  protected override load() {
    return m.reagent.used.load();
  }

  protected override draw(): void {
    const { ui, id } = this;
    const { reagent, st } = m;
    ui._items.fill(
      reagent.rows.map((row) => ({
        icon: st.GetItemHeadIcon(row.id),
        name: st.GetItemName(row.id) ?? '',
        note: String(m.bag_m.getBagNumByItemId(row.id)),
        selectImg: row.id === id,
        dot: reagent.oneRedDot(row.id),
      })),
    );
    const used = reagent.oneReagentUsedNum(id);
    const { most, next } = reagent.limitOf(id);
    ui._icon.skin = st.GetItemHeadIcon(id);
    ui._reagentName.text = st.GetItemName(id) ?? '';
    ui.says.text = m.st.GetItemData(id)?.des1 ?? '';
    // the syringe empties with each use
    const left = most ? 1 - used / most : 0;
    set(ui.liquid, { skin: liquidOf(id), height: left * ui.barrel.height });
    ui.plunger.bottom = left * ui.barrel.height;
    ui.used_bar.value = most ? used / most : 0;
    ui.used_num.text = next ? '' : `${used}/${most}`;
    const text = format(
      st.getLanguage(Language.REAGENT_DATA),
      used,
      most,
      rankName(next?.[0]),
      next?.[1] ?? 0,
    );
    ui._describe.markup = next ? RichTxt.convertColor(text) : '';
    const attribute = reagent.rows.find((row) => row.id === id)?.attribute ?? [];
    const after = (times: number) => attribute.map(([key, value]) => [key, value * times] as const);
    showGains(ui._attributes, after(used), used < most || next ? after(used + 1) : undefined);
    showPrice(ui.price, [[id, 1]]);
    ui.btn_use.data = { dot: reagent.oneRedDot(id) };
  }

  /** The last reagent that can be taken, else the first of all. */
  private get first(): number {
    const { reagent } = m;
    const { rows } = reagent;
    return (rows.findLast(({ id }) => reagent.oneRedDot(id)) ?? rows[0])?.id ?? 0;
  }

  private async use(): ReturnType<PaidTask> {
    if (this.usedUp.swallows()) return undefined;
    const { id } = this;
    const { most, next } = m.reagent.limitOf(id);
    if (m.reagent.oneReagentUsedNum(id) >= most) {
      const text = next
        ? format(m.st.getLanguage(Language.REAGENT_WARN), rankName(next[0]))
        : m.st.getLanguage(Language.TACTICS_LV_FULL);
      refuse(text);
    } else if (!isShort([[id, 1]])) return this.take(id);
    return undefined;
  }

  private async take(id: number): Promise<Answer<unknown>> {
    const answer = await m.reagent.useReagent(id);
    if (answer.ok && id === this.id && m.bag_m.getBagNumByItemId(id) === 0) {
      this.id = this.first;
      this.usedUp.begin();
      this.redraw();
    }
    return answer;
  }
}

const rankName = (rank: number | undefined): string => m.st.getArmyRankItem(rank)?.name ?? '';
