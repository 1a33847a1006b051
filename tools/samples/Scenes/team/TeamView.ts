import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import trial from '../TeamTrialCopy/TeamTrialEnterView';

const member = (hero: string, name: string, power: string, more: object = {}) => ({
  emptyBg: false,
  add: false,
  figure: `hero_pics/${hero}.png`,
  icon: `uiRes/headicon/head_${hero}.png`,
  name,
  power: `战力 ${power}`,
  capFlag: false,
  cmdBtn: { label: '请出队伍' },
  ...more,
});

const free = { bg: false, icon: false, name: false, power: false, capFlag: false, figure: false };

/** One's own party: the third has just come, the fourth place is free. */
export default async function sample(): Promise<Node> {
  const view = await show('Scenes/team/TeamView.scene', {
    teamPopView: true,
    memberList: [
      member('tanke', '铁壁', '12.8万', { capFlag: true, cmdBtn: { label: '退出' } }),
      member('nvqiangshou', '南风', '9.6万'),
      member('leiting', '豆豆', '11.2万', { word: { visible: true, text: '到了到了！我小声点。' } }),
      { ...free, cmdBtn: { label: '邀请入队' } },
    ],
    ECombox: { selectBox: { label: '异血九杀' }, list: false },
    noCmdTips: false,
    dot: true,
  });
  return stack(await trial(), view);
}
