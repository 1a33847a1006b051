import type { TabSample } from './frame';

/** Tabs of the guild's window for a member. */
export const guildTabs: readonly TabSample[] = [
  ['兵团功能', 'guild1/icon_sys_zongmengongneng', true],
  ['兵团信息', 'guild1/icon_sys_zongmenxinxi'],
  ['兵团Boss', 'main-view/icon_sys_zongmengongxian'],
  ['兵团列表', 'guild1/icon_sys_zongmenliebiao'],
];
