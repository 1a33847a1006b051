import { BOTTOM_Y } from '#src/Const/chatChannels';
import { Toast } from '#src/core/utils/Toast';
import type { SideButton } from '../../Common/BattleRightListRunTime';

/** Will hide other players. */
export const shield: SideButton = {
  icon: 'uiRes/headicon/icon_shield_02.png',
  title: '屏 蔽',
  cb: () => Toast.Show('功能正在开发中'),
};

export const chat: SideButton = {
  icon: 'uiRes/headicon/icon_chat.png',
  title: '聊 天',
  cb: () => void m.main_m.openChatView(BOTTOM_Y),
};
