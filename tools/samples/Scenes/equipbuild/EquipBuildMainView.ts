import type { Node } from '#engine';
import { inFrame, stack } from '../../kit/frame';
import { heads } from '../../kit/squad';
import { tabIcons } from '../../kit/tabIcons';
import { frames } from '../../kit/things';

const piece = (picture: string, level: number, dot = false) =>
  level === 0
    ? { img_grade: false, txt_grade: false, dot }
    : {
        bg: frames[level],
        init: false,
        icon: { visible: true, skin: `uiRes/equipbuild/${picture}_1.png` },
        txt_grade: `${level}阶`,
        dot,
      };

/** All armour is of one step; the rings and a weapon are still behind. */
export default async function sample(): Promise<Node> {
  const page = await inFrame(
    'Scenes/equipbuild/EquipBuildMainView.scene',
    '套装',
    [
      ['强化', 'qianghua'],
      ['套装', 'qianghua', true],
    ],
    {
      btn_equip: { skin: 'uiRes/equipbuild/kind_on.png' },
      dot2: true,
      job_name: '-铁壁-',
      general_view: {
        set_armour: { lit: true },
        equip_01: piece('earrings', 3, true),
        equip_00: piece('necklace', 4),
        equip_02: piece('ring', 3),
        equip_main: piece('blade', 4),
        equip_next: piece('pistol', 0, true),
        equip_10: piece('helmet', 4),
        equip_11: piece('vest', 4),
        equip_13: piece('gloves', 4),
        equip_12: piece('greaves', 4),
        equip_14: piece('boots', 4),
        box_score: { visible: true, score: '18640' },
      },
    },
    { open: 1 },
  );
  const icon = 'uiRes/common-tabs-icon/icon_sys_taozhuang.png';
  await tabIcons(page, 'uiRes/main-view/icon_sys_qianghua.png', icon);
  return stack(page, await heads(0, [2]));
}
