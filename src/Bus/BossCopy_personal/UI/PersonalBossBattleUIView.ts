import { PersonalBossBattleLayout } from '#layouts/Scenes/BossCopy/PersonalBossBattle';
import { BOTTOM_Y } from '#src/Const/chatChannels';
import { LayerType } from '#src/Const/LayerType';
import { personalBossWaits } from '#src/Const/personalBossWaits';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

/** Over the fight against a personal boss. */
export class PersonalBossBattleUIView extends UIPanel<PersonalBossBattleLayout> {
  static readonly _name = 'PersonalBossBattleUIView';
  static readonly layout = PersonalBossBattleLayout;
  override layerType = LayerType.PageLayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.goBack.on('click', this.askToLeave, this);
    this.ui.rightList.setBtnList([
      { icon: 'uiRes/guild/icon_chat.png', title: '聊 天', cb: () => void m.main_m.openChatView(BOTTOM_Y) },
    ]);
  }

  private askToLeave(): void {
    void m.common_tips.showTipsDialog({
      content: `现在离开？首领会等你${personalBossWaits}分钟，回来接着打，不再收通行证。`,
      sureBtn: { btnName: '离开', cb: () => void m.percopy_m.leaveFight() },
      cancelBtn: {},
    });
  }
}
