import { WorldBossBattleLayout } from '#layouts/Scenes/BossCopy/WorldBossBattle';
import { BossField } from '../../BossCommon/contest/BossField';
import { chat, shield } from '../../BossCommon/contest/sideButtons';
import { showRadiation } from './showRadiation';

/** Over the fight for a boss of the jungle. */
export class RadJungleBattleUIView extends BossField {
  static readonly _name = 'RadJungleBattleUIView';
  static readonly layout = WorldBossBattleLayout;
  protected override readonly stay = m.RadJungle_m.stay;
  protected override readonly buttons = [shield, chat];
  protected override readonly follows = [this.stay.contest.changed];

  protected override draw(): void {
    super.draw();
    showRadiation(this.ui);
  }

  protected override inspire(): unknown {
    return m.RadJungle_m.RBInspireInfo();
  }
}
