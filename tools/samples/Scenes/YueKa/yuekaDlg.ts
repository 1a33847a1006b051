import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { frames } from '../../kit/things';

type Thing = readonly [icon: string, rare: number, count: number, vip?: boolean];

const reward = ([icon, rare, count, vip = false]: Thing) => ({
  btnDi: frames[rare],
  img: `uiRes/goods/${icon}.png`,
  num: count > 1 ? String(count) : '',
  vip,
});

const card = (picture: string, show: string, price: string, time: string, things: readonly Thing[]) => ({
  bg: `uiRes/yueka/lab_${picture}_advertisement.png`,
  show,
  price,
  time,
  ...Object.fromEntries(things.map((thing, i) => [`item${i}`, reward(thing)])),
});

export default (): Promise<Node> =>
  inFrame(
    'Scenes/YueKa/yuekaDlg.scene',
    '军备补给',
    [
      ['签到', 'common-tabs-icon/icon_sys_meiriqiandao'],
      ['等级奖励', 'main-view/level_rewards', true],
      ['军备补给', 'yueka/icon_sys_yueka'],
      ['摇钱树', 'main-view/money_tree'],
    ],
    {
      reward0: card('weekcard', '7天内每天可领取', '已购买', '剩余3天', [
        ['supply_box', 2, 1],
        ['diamond', 4, 60],
        ['alloy', 2, 40],
        ['sample', 3, 10],
        ['diamond', 4, 10],
      ]),
      reward1: card('monthcard', '30天内每天可领取', '30元购买', '', [
        ['elite_box', 4, 1],
        ['diamond', 5, 300],
        ['alloy', 2, 80],
        ['crystal', 4, 4, true],
        ['diamond', 4, 20],
      ]),
    },
    { open: 2 },
  );
