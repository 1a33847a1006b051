import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { guildTabs } from '../../kit/guild';

const posts = ['团长', '副团长', '长老', '成员'];

const member = (name: string, post: number, power: string, given: number, away?: string) => ({
  member_name: name,
  post_icon: `uiRes/guild1/office_${post}.png`,
  member_post: { text: posts[post - 1], color: post < 4 ? '#ffc332' : '#8fa3b5' },
  member_power: power,
  member_contribution: String(given),
  member_status: away ? { text: away, color: '#506E8D' } : { text: '在线', color: '#2CE402' },
});

export default (): Promise<Node> =>
  inFrame(
    'Scenes/Guild/GuildInfoView.scene',
    '兵团信息',
    guildTabs,
    {
      guild_name: '荒原邮局',
      guild_lv: '8',
      guild_bulletin: '八点半打首领，打完有汤。信送不到的，先放我这儿。',
      guild_leader: '老周',
      guild_mount: '14',
      guild_percent: '16%',
      apply_dot: true,
      member_list: [
        member('老周', 1, '16.2万', 9840),
        member('铁壁', 2, '12.8万', 7260),
        member('豆豆', 3, '11.2万', 5120),
        member('南风', 4, '9.6万', 2380),
        member('空弹壳', 3, '8.8万', 4410, '12分钟前'),
        member('赤刃', 4, '10.4万', 1950, '3小时前'),
        member('小石头', 4, '6.1万', 320, '1天前'),
      ],
    },
    { open: 1 },
  );
