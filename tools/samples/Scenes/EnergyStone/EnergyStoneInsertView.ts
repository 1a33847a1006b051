import type { Node } from '#engine';
import { inFrame, stack } from '../../kit/frame';
import { heads } from '../../kit/squad';

const hole = (picture: string, level: number) => ({
  stone_frame: false,
  stone_icon: { visible: true, skin: `uiRes/energyStone/${picture}.png` },
  stone_bg: true,
  stone_lv: { visible: true, text: `+${level}` },
});

/** Seven stones are in; one hole is free, two are shut. */
export default async function sample(): Promise<Node> {
  const lock = { stone_frame: { stone_islock: 'uiRes/common2/ty_icon_lock.png' } };
  const page = await inFrame(
    'Scenes/EnergyStone/EnergyStoneInsertView.scene',
    '能量石吸收',
    [
      ['能量石吸收', 'jiyinzu', true],
      ['能量石解锁', 'jiyinzujiesuo'],
      ['能量石强化', 'jiyinzuqianghua', true],
      ['能量石背包', 'beibao'],
    ],
    {
      box10: hole('fused_prism', 12),
      box1: hole('fire_fuse', 9),
      box2: hole('fire_wick', 9),
      box3: hole('fire_furnace', 10),
      box4: hole('ice_pendulum', 8),
      box5: hole('ice_compass', 8),
      box6: { red_dot: true, img_select: true },
      box7: hole('fused_fork', 6),
      box8: lock,
      box9: lock,
      wave1: true,
      wave2: true,
      wave3: true,
      wave4: true,
      list: [
        { attr_name: '攻击：', attr_num: '1284' },
        { attr_name: '生命：', attr_num: '12860' },
        { attr_name: '防御：', attr_num: '1196' },
        { attr_name: '命中：', attr_num: '240' },
        { attr_name: '暴击：', attr_num: '320' },
      ],
      rating: '15900',
    },
  );
  return stack(page, await heads(0, [1]));
}
