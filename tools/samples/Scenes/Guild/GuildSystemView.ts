import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { guildTabs } from '../../kit/guild';

export default (): Promise<Node> =>
  inFrame('Scenes/Guild/GuildSystemView.scene', '兵团功能', guildTabs, {
    yard: 'uiRes/guild/yard_3.jpg',
    guild_name: '荒原邮局',
    guild_lv: 'Lv.8',
    guild_rating: '普通',
    guild_funds: '86400',
    box_dot: true,
    task_dot: true,
  });
