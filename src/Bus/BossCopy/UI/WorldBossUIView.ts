import { WorldBossViewLayout } from '#layouts/Scenes/BossCopy/WorldBossView';
import { Colors } from '#src/Const/Colors';
import { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { EVipFunction } from '#src/Const/vip';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import type { IT_instanceBossWorld } from '#tables';
import { SeriesButtons } from '../../BossCommon/UI/SeriesButtons';
import { showRules } from '../../Common/pages/showRules';
import { WorldBossPages } from './WorldBossPages';

/** The page of the world bosses, series by series. */
export class WorldBossUIView extends WorldBossPages<WorldBossViewLayout> {
  static readonly _name = 'WorldBossUIView';
  static readonly layout = WorldBossViewLayout;
  override layerType = LayerType.UseCommonTabViewLayer;
  private series!: SeriesButtons;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_vip, rule_tips } = this.ui;
    const { WORLD_BOSS_RULE, WORLD_BOSS_RULE_DES_1 } = Language;
    rule_tips.on('click', () => showRules(WORLD_BOSS_RULE, WORLD_BOSS_RULE_DES_1), this);
    btn_vip.on('click', this.openPrivileges, this);
    this.series = new SeriesButtons(this.ui, (page) => {
      if (page !== this.bosses.wbPageIndex) void this.turnTo(page);
    });
  }

  override afterShow(): void {
    super.afterShow();
    void this.turnTo(0);
  }

  /** Opens a series with a boss chosen: the last one that the player can fight, unless it is said. */
  async turnTo(page: number, place = this.bosses.findFirstOpenInd(page) ?? 0): Promise<void> {
    const { bosses } = this;
    bosses.wbPageIndex = page;
    this.series.light(page);
    this.open(place);
    const answer = await bosses.getWbInfo();
    if (answer.ok || answer.timedOut || page !== bosses.wbPageIndex) return;
    explain(answer);
    this.close();
  }

  protected override draw(): void {
    super.draw();
    const { ui, bosses } = this;
    const { wbPlVal, wbMaxPlVal, isPLfull } = bosses;
    ui.btn_vip.visible = m.vip.hasVipFunc(ECopy.WorldBoss);
    ui.plVal.text = `${Math.min(wbPlVal, wbMaxPlVal)}/${wbMaxPlVal}`;
    ui.plVal.color = isPLfull ? Colors.RED : Colors.WHITE;
    ui.pl_bar.value = Math.min(1, wbPlVal / wbMaxPlVal || 0);
  }

  protected override async go(row: IT_instanceBossWorld): Promise<void> {
    if (await m.wboss_m.maincityEntrySafeZone()) m.wboss_m.gotoWorldBoss(row.id, this.bossOf(row));
  }

  private close(): void {
    m.common_tab.hideETabView();
  }

  private openPrivileges(): void {
    void m.vip.openVipFuntion(ECopy.WorldBoss, (_, setting) => {
      if (setting.type === EVipFunction.AUTON_INSPIRE) m.wboss_m.autoInspire = setting;
    });
  }
}
