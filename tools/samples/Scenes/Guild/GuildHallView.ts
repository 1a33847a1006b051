import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import hub from './GuildSystemView';

const left = (count: number) => `剩余次数:&nbsp;${count}`;

/** The free gift of the day still waits; somebody has just given his. */
export default async function sample(): Promise<Node> {
  const window = await show('Scenes/Guild/GuildHallView.scene', {
    title: '8级兵团大厅',
    yard: 'uiRes/guild/yard_3.jpg',
    gift_note: {
      visible: true,
      head: 'uiRes/headicon/head_cike.png',
      who: '赤刃',
      word: '一箱钻石，换盏大灯',
    },
    hall_lv: '8',
    guild_dedication: '4260',
    hall_exp_label: '86400/320000',
    hall_exp_bar: { scaleX: 0.27 },
    gold_times: left(5),
    gold_icon: false,
    free_dot: true,
    daimond_times: left(2),
    daimond_num: '20',
    get_dedication: '+100',
    get_funds: '+200',
  });
  return stack(await hub(), window);
}
