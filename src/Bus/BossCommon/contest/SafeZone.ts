import type { WorldBossSafeZoneLayout } from '#layouts/Scenes/BossCopy/WorldBossSafeZone';
import { LayerType } from '#src/Const/LayerType';
import { Toast } from '#src/core/utils/Toast';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import type { SideButton } from '../../Common/BattleRightListRunTime';
import { busy } from '../../Common/touch/busy';
import { BOTTOM_Y } from '../../const/chatChannels';

/** Over the place where bosses wait side by side: one goes up to one of them, or home. */
export abstract class SafeZone extends UIPanel<WorldBossSafeZoneLayout> {
  override layerType = LayerType.PageLayer;
  /** Buttons below the shared ones. */
  protected readonly buttons: readonly SideButton[] = [];

  /** Leads home, if the player may go. */
  protected abstract leave(): Promise<unknown>;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { goBack, rightList } = this.ui;
    goBack.on('click', this.close, this);
    rightList.setBtnList([
      { icon: 'uiRes/headicon/icon_shield_02.png', title: '屏 蔽', cb: () => Toast.Show('功能正在开发中') },
      {
        icon: 'uiRes/headicon/icon_chat.png',
        title: '聊 天',
        cb: () => void m.main_m.openChatView(BOTTOM_Y),
      },
      ...this.buttons,
    ]);
  }

  protected close(): void {
    void busy(this.ui.goBack, () => this.leave());
  }
}
