import { WorldBossViewLayout } from '#layouts/Scenes/BossCopy/WorldBossView';
import { Colors } from '#src/Const/Colors';
import { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import type { IT_instanceBossWorld } from '#tables';
import { showRules } from '../../Common/pages/showRules';
import { EVipFunction } from '../../const/vip';
import { WorldBossPages } from './WorldBossPages';

/** The page of the world bosses. */
export class WorldBossUIView extends WorldBossPages<WorldBossViewLayout> {
  static readonly _name = 'WorldBossUIView';
  static readonly layout = WorldBossViewLayout;
  override layerType = LayerType.UseCommonTabViewLayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_vip, rule_tips } = this.ui;
    const { WORLD_BOSS_RULE, WORLD_BOSS_RULE_DES_1 } = Language;
    rule_tips.on('click', () => showRules(WORLD_BOSS_RULE, WORLD_BOSS_RULE_DES_1), this);
    btn_vip.on('click', this.openPrivileges, this);
  }

  override afterShow(): void {
    super.afterShow();
    void this.turnTo(0);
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
    if (!(await m.wboss_m.maincityEntrySafeZone())) return;
    this.close();
    m.wboss_m.gotoWorldBoss(row.id, this.bossOf(row));
  }

  protected override close(): void {
    m.common_tab.hideETabView();
  }

  private openPrivileges(): void {
    void m.vip.openVipFuntion(ECopy.WorldBoss, (_, setting) => {
      if (setting.type === EVipFunction.AUTON_INSPIRE) m.wboss_m.autoInspire = setting;
    });
  }
}
