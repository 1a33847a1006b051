import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { frames } from '../../kit/things';

type Thing = readonly [icon: string, rare: number, count: number];

const tier = (level: number, things: readonly Thing[], state: object) => ({
  title: `${level > 50 ? 3 : 1}个角色达到${level}级`,
  list_item: things.map(([icon, rare, count]) => ({
    frame: frames[rare],
    icon: `uiRes/goods/${icon}.png`,
    num: `x${count}`,
  })),
  ...state,
});

const locked = (state: string) => ({
  btn_lock: { visible: true, label_lock: '条件未达成' },
  state: { text: state, visible: true, color: '#62e643' },
});

export default (): Promise<Node> =>
  inFrame(
    'Scenes/LevelAward/LevelAwardUIView.scene',
    '等级奖励',
    [
      ['签到', 'common-tabs-icon/icon_sys_meiriqiandao'],
      ['等级奖励', 'main-view/level_rewards', true],
      ['军备补给', 'yueka/icon_sys_yueka'],
      ['摇钱树', 'main-view/money_tree'],
    ],
    {
      helpTxt: '角色达到指定等级即可领取，限量奖励先到先得',
      countDownDate: { text: '9天04时21分33秒', color: '#62e643' },
      achieveList: [
        tier(
          50,
          [
            ['crystal', 4, 12],
            ['gene', 5, 1],
            ['alloy', 2, 240],
            ['diamond', 5, 60],
          ],
          { btn_get: true },
        ),
        tier(
          60,
          [
            ['crystal', 4, 20],
            ['serum', 3, 15],
            ['sample', 3, 80],
            ['diamond', 5, 60],
          ],
          locked('不限份数'),
        ),
        tier(
          70,
          [
            ['mecha_3', 6, 1],
            ['gene', 5, 2],
            ['crystal', 4, 30],
            ['diamond', 5, 80],
          ],
          locked('剩余12份'),
        ),
        tier(
          30,
          [
            ['alloy', 2, 120],
            ['sample', 3, 40],
            ['gears', 2, 60],
            ['diamond', 5, 40],
          ],
          { stamp: true },
        ),
        tier(
          40,
          [
            ['exp_card', 3, 2],
            ['alloy', 2, 160],
            ['sample', 3, 50],
            ['diamond', 5, 40],
          ],
          { stamp: true },
        ),
      ],
    },
    { open: 1 },
  );
