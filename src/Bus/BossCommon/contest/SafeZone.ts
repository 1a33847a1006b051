import type { WorldBossSafeZoneLayout } from '#layouts/Scenes/BossCopy/WorldBossSafeZone';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import type { SideButton } from '../../Common/BattleRightListRunTime';
import { busy } from '../../Common/touch/busy';

/** Over the place where bosses wait side by side: one goes up to one of them, or home. */
export abstract class SafeZone extends UIPanel<WorldBossSafeZoneLayout> {
  override layerType = LayerType.PageLayer;
  protected abstract readonly buttons: readonly SideButton[];

  /** Leads home, if the player may go. */
  protected abstract leave(): Promise<unknown>;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { goBack, rightList } = this.ui;
    goBack.on('click', this.close, this);
    rightList.setBtnList([...this.buttons]);
  }

  protected close(): void {
    void busy(this.ui.goBack, () => this.leave());
  }
}
