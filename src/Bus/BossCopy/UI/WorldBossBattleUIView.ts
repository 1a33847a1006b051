import { WorldBossBattleLayout } from '#layouts/Scenes/BossCopy/WorldBossBattle';
import { BossField } from '../../BossCommon/contest/BossField';

/** Over the fight for a world boss. */
export class WorldBossBattleUIView extends BossField {
  static readonly _name = 'WorldBossBattleUIView';
  static readonly layout = WorldBossBattleLayout;
  protected override readonly stay = m.wboss_m.stay;
  protected override readonly follows = [this.stay.contest.changed];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.rad_box.visible = false;
  }

  override afterShow(): void {
    super.afterShow();
    void m.wboss_m.inspireByItself();
  }

  protected override inspire(): unknown {
    return m.wboss_m.WBInspireInfo();
  }
}
