import type { PointerInfo } from '#engine';
import { MechaMainViewLayout } from '#layouts/Scenes/mecha/MechaMainView';
import type { vorlane_pt } from '#messages';
import { ComposeType } from '#src/Const/craftTabs';
import { equipItemType } from '#src/Const/equipItemType';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { Toast } from '#src/core/utils/Toast';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { shineGains } from '../../Common/growth/showGains';
import { HeroPage } from '../../Common/pages/HeroPage';
import { showRules } from '../../Common/pages/showRules';
import { canPay } from '../../Common/prices/purse';
import { Afterglow } from '../../Common/touch/Afterglow';
import { dressButton } from '../../Common/touch/smallButton';
import { nextArmour } from '../nextArmour';
import { refinedPercent } from '../refining';
import { OuterMechaView } from './OuterMechaView';

const { armor } = equipItemType;

/** The armour of one hero, which each refining betters until only a higher tier can. */
export class MechaMainView extends HeroPage<MechaMainViewLayout> {
  static readonly _name = 'MechaMainView';
  static readonly layout = MechaMainViewLayout;
  /** With the stage of the models. */
  static readonly ress = ['d3Res/d3Scenes/character_gene.ls', 'res/atlas/uiRes/goods.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.role_m.roleDataChange, m.bag_m.item_num_change];
  private gantry: OuterMechaView | undefined;
  /** The last refining has just turned the button into a way out. */
  private readonly perfected = new Afterglow();
  /** The finger has turned the armour: its tap is none. */
  private isTurned = false;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { outerMechaView: outer, btn_purify, box_part, rule_tips } = this.ui;
    this.gantry = new OuterMechaView(outer);
    btn_purify.on('click', () => void this.climb(btn_purify, () => this.purify()), this);
    box_part.on('click', () => Toast.Show('功能正在开发中！'), this);
    rule_tips.on('click', () => showRules(Language.PERSON_RULE, Language.PERSON_RULE_DES_1), this);
    outer.add.on('click', () => void m.equip_m.ShowSelEquip(armor), this);
    for (const kind of ['down', 'dragStart', 'click'] as const) outer.gantry.on(kind, this.touchModel, this);
    outer.box_shop.on('click', () => void m.shop.showPropShopView(), this);
    outer.box_gather.on('click', () => void m.compose_m.showComposeUIView(0, 0, ComposeType.WING), this);
  }

  override afterShow(): void {
    super.afterShow();
    const dot = (hid: number): boolean => hid === this.hid && m.mecha.showMechaDot();
    void this.showHeads(this.ui.heads, dot, m.role_m.getCurHid());
  }

  override afterHide(): void {
    this.gantry?.hide();
    super.afterHide();
  }

  protected override draw(): void {
    const { worn } = this;
    const gear = m.st.getEquipItem(worn?.item_id);
    const refining = m.st.getItemEquipRefineData(worn?.item_id);
    const { btn_purify, btn_dot } = this.ui;
    const isWorn = worn && gear && refining;
    if (isWorn) this.gantry?.draw(worn, gear, refining);
    else this.gantry?.drawEmpty(m.mecha.showMechaDot());
    dressButton(btn_purify, isWorn ? 'yellow' : 'gray', this.isPerfect ? '前往进阶' : '精 炼');
    btn_dot.visible = Boolean(isWorn) && !this.isPerfect && canPay(refining?.item);
  }

  private get worn(): vorlane_pt.Pt_EquipList | undefined {
    return m.role_m.getRoleEquipBySlot(this.hid, armor);
  }

  /** Only a higher tier can take more. */
  private get isPerfect(): boolean {
    const { worn } = this;
    const refining = m.st.getItemEquipRefineData(worn?.item_id);
    return refining !== undefined && refinedPercent(refining, worn?.refine_attr ?? []) === 100;
  }

  private async purify(): Promise<Answer<unknown> | undefined> {
    const { hid, worn } = this;
    if (!worn) Toast.Show('请穿戴翅膀进行精炼!');
    else if (this.isPerfect) {
      if (!this.perfected.swallows()) await this.goOn(worn.item_id);
    } else {
      const answer = await m.mecha.requestRefine(hid, worn.id);
      if (this.isPerfect) this.perfected.begin();
      if (answer.ok && hid === this.hid && this.isShow())
        shineGains(this.ui.outerMechaView.list_desc, 'attr');
      return answer;
    }
    return undefined;
  }

  /** Leads to what the hero can craft of his armour. */
  private async goOn(item: number): Promise<void> {
    const { grade = 0 } = m.role_m.getRoleById(this.hid) ?? {};
    const next = nextArmour(m.st, item, grade);
    if (next) await m.compose_m.showComposeUIViewByBagBtn({ compose_ui: next.item_id });
    else await m.compose_m.showComposeUIView(0, 0, ComposeType.WING);
  }

  /** A tap on the armour tells about it; a finger that moves turns it. */
  private touchModel({ kind }: PointerInfo): void {
    if (kind === 'click' && !this.isTurned) void m.equip_m.showSlot(armor, this.hid);
    this.isTurned = kind === 'dragStart';
  }
}

declare global {
  interface Views {
    MechaMainView: MechaMainView;
  }
}
