import { backOut, type Point, realClock, set, tween } from '#engine';
import { CashewUIViewLayout } from '#layouts/Scenes/Cashew/CashewUIView';
import { ColorGroup } from '#src/Const/Colors';
import { TopCoinSkin, TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { topVipGrade } from '#src/Const/vip';
import { Tools } from '#src/core/utils/Tools';
import { ServerTime } from '#src/Sys/ServerTime';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { format } from '#src/Torv/TorvCore/utils/format';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';
import { showHMS2 } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { fly, middleOf } from '../../Common/goods/fly';
import { LiveView } from '../../Common/pages/LiveView';
import { offerDiamonds } from '../../Common/prices/offerDiamonds';
import { owned } from '../../Common/prices/purse';
import { TabViewType } from '../../const/TabViewType';
import { sway } from './sway';

const crown: Point = { x: 0, y: 235 };
/** Multiples that have a picture. */
const pictured = [2, 3, 5, 10];
/** How long a multiple grows, and how long it can be read then, in ms. */
const [growing, reading] = [500, 700];

/** A machine in the shape of a tree: a shake of it brings gold, sometimes several times over. */
export class CashewUIView extends LiveView<CashewUIViewLayout> {
  static readonly _name = 'CashewUIView';
  static readonly layout = CashewUIViewLayout;
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.cashew_m.tree.changed, m.YMain.coinItemChange];
  /** The question that waits for its answer: one is enough, whoever asks. */
  private asked: Promise<Answer<unknown>> | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_challenge, lab_num_click } = this.ui;
    btn_challenge.on('click', () => void this.press(btn_challenge, () => this.shake()), this);
    lab_num_click.on('click', goToVip, this);
  }

  override onLanguage(): void {
    const { ui } = this;
    const text = (id: number): string => m.st.getLanguage(id);
    ui.countDownDes.text = text(Language.CASHEW_DATE_DES);
    ui._txt.text = text(Language.CASHEW_WIGGLE);
    ui._lab_left_des.text = text(Language.CASHEW_PRAY_TIME);
    ui.lab_num_tip.text = text(Language.CASHEW_LIMIT);
    ui.lab_num_click.text = text(Language.CASHEW_JUMP_LINK);
  }

  override afterShow(): void {
    super.afterShow();
    m.ueMgr.show(UE.UE_CASHEW_TREE, this.ui.box_ue_tree, crown);
    ServerTime.on(this.countDown, this);
  }

  override afterHide(): void {
    ServerTime.off(this.countDown, this);
    m.ueMgr.hide(UE.UE_CASHEW_TREE, this.ui.box_ue_tree);
    super.afterHide();
  }

  protected override load(): Promise<Answer<unknown>> {
    this.asked ??= this.askForTree().finally(() => {
      this.asked = undefined;
    });
    return this.asked;
  }

  /** While the server is asked, the page stays as it is. */
  protected override draw(): void {
    const { ui } = this;
    const { state } = m.cashew_m.tree;
    if (!state) return;
    const { surplus_innum: left, consume, least_gold, vip_ratio } = state;
    this.countDown();
    // what is free now isn't waited for
    ui.countDownBox.visible = consume > 0;
    ui.lab_vip_level.text = `V${m.vip.vipGrade}`;
    ui.lab_vip_profit.text = `+${Math.floor(vip_ratio / 100)}%`;
    ui.lab_money_less.text = Tools.formatGreaterNumber(least_gold);
    ui.lab_left_num.text = format(m.st.getLanguage(Language.CASHEW_REST_TIME), left);
    ui.btn_challenge.visible = ui.box_hide_group.visible = left > 0;
    ui.lab_num_tip.visible = left <= 0;
    ui.lab_num_click.visible = left <= 0 && m.vip.vipGrade < topVipGrade;
    const isPaid = consume <= owned(TopCoinType.diamond);
    set(ui._txt2, {
      text: String(Math.max(0, consume)),
      color: isPaid ? ColorGroup.COLOR_WHITE : ColorGroup.COLOR_RED,
    });
  }

  private async askForTree(): Promise<Answer<unknown>> {
    const { tree } = m.cashew_m;
    tree.endWait();
    const answer = await tree.load();
    if (answer.ok && this.isShow()) {
      const { ui } = this;
      m.ueMgr.show(UE.UE_CASHEW_TREE, ui.box_ue_tree, crown, null, { clip: { name: 'shake' } });
      void sway(ui);
      this.showMultiple();
    }
    return answer;
  }

  /** Each second; at its end the server is asked, once. */
  private countDown(): void {
    const { wait } = m.cashew_m.tree;
    if (wait === undefined) return;
    if (wait > 0) this.ui.countDownDate.text = showHMS2(wait);
    else void this.load();
  }

  private async shake(): Promise<Answer<unknown> | undefined> {
    const { cashew_m } = m;
    const { state } = cashew_m.tree;
    if (!state) return this.load();
    if (state.consume > owned(TopCoinType.diamond)) {
      offerDiamonds(Language.CASHEW_LACK_DIAMOND, state.consume);
      return undefined;
    }
    // the machine moves before it gives, and the purse tells at once what has come
    await sway(this.ui);
    const answer = await cashew_m.sendCashewAction();
    if (answer.ok && this.isShow()) this.pour();
    return answer;
  }

  /** Shows the gold on its way to the purse. */
  private pour(): void {
    AudioManager.ins.playEffect(AudioEffectType.GET_AWARD);
    const purse = m.common_tab.etabView?.ui.currencyList.getCell(1);
    const { multiple } = m.cashew_m;
    const skin = TopCoinSkin[TopCoinType.gold_coin] ?? '';
    if (purse) void fly(middleOf(this.ui.main_box), middleOf(purse), { skin, count: 6 + 2 * multiple });
    this.showMultiple();
  }

  private showMultiple(): void {
    const { tween_group, multiple_num } = this.ui;
    const { multiple } = m.cashew_m;
    m.cashew_m.multiple = 1;
    tween.stop(tween_group);
    tween_group.visible = pictured.includes(multiple);
    if (!tween_group.visible) return;
    multiple_num.skin = `uiRes/cashew/fclip_award_crit_${multiple}.png`;
    set(tween_group, { alpha: 1, scaleX: 0.7, scaleY: 0.7 });
    const clock = realClock;
    tween.to(tween_group, { scaleX: 1, scaleY: 1 }, growing, { clock, ease: backOut });
    const onEnd = (): void => {
      tween_group.visible = false;
    };
    tween.to(tween_group, { alpha: 0 }, 200, { clock, delay: growing + reading, onEnd });
  }
}

function goToVip(): void {
  if (!m.vip.isOpen || !m.common_tab.tabViewConfigMap.has(TabViewType.Vip)) {
    refuse('功能未开启');
    return;
  }
  m.common_tab.hideETabView();
  void m.vip.openVipView();
}
