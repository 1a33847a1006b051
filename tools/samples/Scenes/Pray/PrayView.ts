import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { frames, inRarity } from '../../kit/things';

const prize = (icon: string, rare: number, count: number) => ({
  frame: frames[rare],
  icon: `uiRes/goods/${icon}.png`,
  num: `X${count}`,
});

const record = (name: string, thing: string, rare: number) => ({
  lab_pre: '恭喜',
  lab_name: name,
  lab_next: '获得',
  lab_item: inRarity(thing, rare),
  lab_last: '！',
});

export default (): Promise<Node> =>
  inFrame(
    'Scenes/Pray/PrayView.scene',
    '许愿机',
    [
      ['许愿机', 'main-view/act_pray'],
      ['许愿仓库', 'main-view/icon_sys_cangku', true],
    ],
    {
      countDownDate: { text: '1天02时03分04秒', color: '#62e643' },
      delaySignNum: '230',
      luckBtn: { getRedDot: true },
      curSignNum: '23',
      title: '旧世界的抽奖机还在运转，<span style="color:#FFC332">每次许愿都会累积幸运值</span>',
      list_item_special: [
        prize('blade_3', 6, 1),
        prize('mecha_3', 5, 1),
        prize('gene', 5, 3),
        prize('buggy_key', 4, 1),
        prize('crystal', 4, 20),
        prize('ring_3', 4, 1),
      ],
      list_item_normal: [
        prize('alloy', 2, 50),
        prize('sample', 3, 10),
        prize('gold', 2, 5),
        prize('exp_card', 3, 1),
        prize('gem_fire', 3, 1),
        prize('battery', 2, 8),
      ],
      list_record: [
        record('北纬四十', '坠星头盔·二型', 5),
        record('空弹壳', '稀有晶核', 4),
        record('豆豆', '沙行者钥匙', 4),
      ],
      one_consume: { icon: 'uiRes/common2/icon_diamond.png', num: '30' },
      ten_consume: { icon: 'uiRes/common2/icon_diamond.png', num: '270' },
    },
  );
