import type { Node } from '#engine';
import { startModules } from '../../../controls/startModules';
import { type Fighter, field } from '../../kit/field';
import { stack } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';

const runner = (
  model: string,
  at: Fighter['at'],
  turn: number,
  time: number,
  name: string,
  life: number,
): Fighter => ({ model, at, turn, time, clip: 'run', hud: { name, life } });

/** Each of the party is on the way to another target. */
const fighters: readonly Fighter[] = [
  runner('tanke', [-0.2, -2.6], 8, 0.3, '铁壁', 0.92),
  runner('nvqiangshou', [1.9, -1], 48, 0.6, '南风', 1),
  runner('leiting', [-2.2, -0.2], -42, 0.1, '豆豆', 0.74),
  { model: 'trooper', at: [-3, 5.2], turn: 170, clip: 'stand', time: 0.2 },
  {
    model: 'walker',
    at: [0.2, 5],
    turn: 186,
    clip: 'stand',
    time: 0.3,
    hud: { name: '游尸', life: 0.65, foe: true },
  },
  { model: 'walker', at: [1.2, 5.9], turn: 192, clip: 'stand', time: 0.6 },
  { model: 'walker', at: [-0.6, 6.2], turn: 178, clip: 'stand', time: 0.8 },
];

const target = (name: string, now: number, total: number, more: object = {}) => ({
  passName: name,
  progBar: { value: now / total },
  progL: `${now}/${total}`,
  passDetailBtn: false,
  ...more,
});

const buttons = [
  { title: '自动托管', icon: 'uiRes/headicon/btn_automatic_2.png', cb: () => undefined },
  { title: '聊 天', icon: 'uiRes/main-view/chat.png', cb: () => undefined },
];

const at = (x: number, y: number, more: object = {}) => ({ visible: true, x, y, ...more });

/** The yard with everybody in it. */
export const trainingYard = (): Promise<Node> => field({ map: 401007, at: [20, 12], angle: 34, fighters });

export default async function sample(): Promise<Node> {
  await startModules();
  const view = await show('Scenes/TeamTrialCopy/TeamTrialInfoView.scene', {
    scoreLvlImg: 'uiRes/teamTrial/img_trial_b.png',
    copyTitleL: '第五考·排雷',
    countDownL: '倒计时:07:46',
    countDownShowL: '46秒后降为A级评价',
    passScoreShowL: 'S评分完成可进入下一试炼',
    goal1: at(168, 48),
    goal2: at(176, 126),
    goal3: at(34, 96),
    goal4: at(118, 86, { skin: 'uiRes/teamTrial/goal_done.png' }),
    mate1: at(66, 112),
    mate2: at(140, 84),
    mate3: at(48, 134),
    passProgList: [
      target('守住补给车', 20, 20, { gotoBtn: { grey: true, label: '完 成' } }),
      target('清掉路口的游尸', 5, 12, { fightingIcon: true }),
      target('拆掉哨戒机', 0, 6),
      target('首领·门卫', 1, 1, {
        progBar: { skin: 'uiRes/teamTrial/progress_team_b.png', value: 1 },
        progL: '100%',
        passDetailBtn: true,
      }),
    ],
  });
  await loadPictures(buttons);
  const list = view.findDeep('rightList');
  if (list && 'setBtnList' in list && typeof list.setBtnList === 'function') list.setBtnList(buttons);
  return stack(await trainingYard(), view);
}
