import type { Node } from '#engine';
import { inFrame, stack } from '../../kit/frame';
import { heads } from '../../kit/squad';
import { thing } from '../../kit/things';

const hole = (picture: string, level: number, more: object = {}) => ({
  stone_frame: false,
  stone_icon: { visible: true, skin: `uiRes/energyStone/${picture}.png` },
  stone_bg: true,
  stone_lv: { visible: true, text: `+${level}` },
  ...more,
});

/** A stone is about to reach its eleventh level. */
export default async function sample(): Promise<Node> {
  const lock = { stone_frame: { stone_islock: 'uiRes/common2/ty_icon_lock.png' } };
  const page = await inFrame(
    'Scenes/EnergyStone/EnergyStoneIntensifyView.scene',
    '能量石强化',
    [
      ['能量石吸收', 'jiyinzu'],
      ['能量石解锁', 'jiyinzujiesuo'],
      ['能量石强化', 'jiyinzuqianghua', true],
      ['能量石背包', 'beibao'],
    ],
    {
      box10: hole('fused_prism', 12),
      box1: hole('fire_fuse', 9),
      box2: hole('fire_wick', 9),
      box3: hole('fire_furnace', 10, { img_select: true, red_dot: true }),
      box4: hole('ice_pendulum', 8, { red_dot: true }),
      box5: hole('ice_compass', 8),
      box6: lock,
      box7: hole('fused_fork', 6),
      box8: lock,
      box9: lock,
      wave1: true,
      wave2: true,
      wave3: true,
      wave4: true,
      now_lv: '10',
      next_lv: '11',
      list_attr: [{ attr1: '攻击：+428', attr2: '450' }],
      list: [{ ...thing('shard', 3), num: { text: '640/180', color: '#62E643' } }],
      btn_dot: true,
    },
    { open: 2 },
  );
  return stack(page, await heads(0, [1]));
}
