import { realClock } from '#engine';
import { WorldBossSafeZoneLayout } from '#layouts/Scenes/BossCopy/WorldBossSafeZone';
import { SafeZone } from '../../BossCommon/contest/SafeZone';
import { chat, shield } from '../../BossCommon/contest/sideButtons';

/** ms after which somebody who only stands there is led home. */
const patience = 120_000;

/** Over the world bosses of a series. */
export class WorldBossSafeZoneUIView extends SafeZone {
  static readonly _name = 'WorldBossSafeZoneUIView';
  static readonly layout = WorldBossSafeZoneLayout;
  protected override readonly buttons = [
    shield,
    chat,
    {
      icon: 'uiRes/headicon/icon_yaoshui.png',
      title: 'Boss列表',
      cb: () => void m.wboss_m.WorldBossListPop(),
    },
  ];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.rad_box.visible = false;
    this.ui.small_map.visible = false;
  }

  override afterShow(): void {
    super.afterShow();
    m.wboss_m.lookout.add(this);
    realClock.once(patience, this, this.close);
  }

  override afterHide(): void {
    realClock.clear(this, this.close);
    m.wboss_m.lookout.remove(this);
    super.afterHide();
  }

  protected override leave(): Promise<unknown> {
    return m.wboss_m.WBExitSafeZone();
  }
}
