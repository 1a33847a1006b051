import { MatchResultViewLayout } from '#layouts/Scenes/battle/MatchResultView';
import { showRewards } from '#src/Bus/Common/goods/showRewards';
import { ResConfig } from '#src/Config/ResConfig';
import { ON_MAIN_BATTLE_END } from '#src/Const/fightEvents';
import { LayerType } from '#src/Const/LayerType';
import { WarRes } from '#src/Const/warResults';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { victory as atVictory, talkOf, talkRow } from '../../../Common/talk/talks';
import { pressItself } from '../../../Common/touch/pressItself';
import { VictoryPopWinComp } from '../../../Common/VictoryPopWinComp';
import { BattleDataStat } from './BattleDataStat';

const { atlas } = ResConfig.engineUIRes;
/** Seconds that the result shows before the next fight, where one follows the other by itself. */
const patience = 5;

/** How the fight for a stage has ended: what it brought, or how to grow stronger. */
export class MatchResultUIView extends UIPanel<MatchResultViewLayout> {
  static readonly _name = 'MatchResultUIView';
  static readonly layout = MatchResultViewLayout;
  static readonly ress = [atlas.headicon, atlas.common1, atlas.goods];
  override layerType = LayerType.PopUpUILayer;
  private turnBackCb: (() => unknown) | undefined;
  private stopCounting = (): void => {};

  override afterInit(): void {
    for (const window of this.windows) {
      window.submitCb = () => this.onHide();
      window.cancelCb = () => void this.showStatistics();
    }
  }

  override afterShow(): void {
    super.afterShow();
    const { ui } = this;
    const isWon = m.battle_m.warRes === WarRes.won;
    ui.visible = true;
    ui.vitory_mainLine.visible = isWon;
    ui.lose_mainLine.visible = !isWon;
    if (isWon) this.drawGains();
    else this.drawWays();
    this.windows[isWon ? 0 : 1]?.tweenScale(isWon ? WarRes.won : WarRes.lost);
    m.vip.isAutoBattle &&= isWon;
    if (m.vip.isAutoBattle) this.stopCounting = pressItself(ui.btn_sure, patience, () => this.onHide());
  }

  /** Whatever has closed it: from here the player goes back. */
  override afterHide(): void {
    super.afterHide();
    this.stopCounting();
    for (const window of this.windows) {
      window.remoreEff(WarRes.won);
      window.remoreEff(WarRes.lost);
    }
    const { turnBackCb } = this;
    this.turnBackCb = undefined;
    m.gEventMgr.event(ON_MAIN_BATTLE_END, m.battle_m.warRes === WarRes.won);
    turnBackCb?.();
  }

  /** `turnBackCb` runs once, when it closes. */
  override onUpdateUI({ turnBackCb }: { readonly turnBackCb: () => unknown }): void {
    this.turnBackCb = turnBackCb;
  }

  override onClickMask(): void {
    this.onHide();
  }

  private get windows(): VictoryPopWinComp[] {
    const { vitory_mainLine, lose_mainLine } = this.ui;
    return [vitory_mainLine, lose_mainLine].flatMap((node) => node.getScript(VictoryPopWinComp) ?? []);
  }

  /** What the fight brought, and what the boss said at last. */
  private drawGains(): void {
    const { battle_name, sel_list, last_words } = this.ui;
    const words = talkRow(talkOf.stage, m.battle_m.getCurBattleId(), atVictory);
    last_words.text = words ? `${m.st.getMosterName(words.npc_id)}：「${words.talk}」` : '';
    const { coins, goods } = m.battle_m.records.getCurGainGood();
    battle_name.text = m.battle_m.getCurBattleName();
    showRewards(sel_list, { items: [...coins, ...goods] });
  }

  /** What makes the squad stronger; a tap leads there. */
  private drawWays(): void {
    const { list_lose } = this.ui;
    const { power_up = [] } = m.st.getBattleItem(m.battle_m.getCurBattleId()) ?? {};
    const ways = power_up.flatMap((id) => m.st.getUIViewItem(id) ?? []);
    list_lose.fill(ways.map(({ name, btnpath = '' }) => ({ _num: name, _icon: btnpath })));
    list_lose.pointerHandler = ({ kind }, index) => {
      const way = ways[index];
      if (kind === 'click' && way) void m.main_m.openViewById(way.id, () => this.onHide());
    };
  }

  private async showStatistics(): Promise<void> {
    await BattleDataStat.show(() => this.onHide());
    this.ui.visible = !m.uiMgr.isShowing(BattleDataStat);
  }
}
