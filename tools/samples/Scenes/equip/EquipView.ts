import { List, type Node, set } from '#engine';
import { inFrame } from '../../kit/frame';
import { heads } from '../../kit/heroes';
import { showModel } from '../../kit/model';
import { loadPictures, show } from '../../kit/show';
import { frames } from '../../kit/things';

const worn = (picture: string, rare: number, strength = 0, dot = false) => ({
  frame: frames[rare],
  skin: `uiRes/goods/${picture}.png`,
  add: '',
  num: '',
  strg_num: strength ? `+${strength}` : '',
  dot,
});
const free = {
  frame: 'uiRes/common2/ui_cell_empty.png',
  skin: '',
  add: 'uiRes/common1/icon_add.png',
  num: '',
  strg_num: '',
  dot: false,
};

export default async function sample(): Promise<Node> {
  const view = await inFrame(
    'Scenes/equip/EquipView.scene',
    '战备',
    [
      ['战备', 'zhanbei'],
      ['药剂', 'yaoji', true],
      ['称号', 'chenghao'],
      ['装甲', 'zhuangjia'],
    ],
    {
      r_name: '铁壁',
      r_power: '128400',
      r_attack: '18420',
      r_defense: '9630',
      r_akspeed: '12.5%',
      r_life: '246800',
      equips_l: [
        worn('hound', 3),
        worn('helmet', 3, 6),
        worn('vest', 4, 6, true),
        worn('greaves', 2, 4),
        worn('boots', 3, 5),
        worn('blade', 4, 12),
      ],
      equips_r: [
        worn('mecha', 5, 3),
        worn('gloves', 3, 5),
        worn('necklace', 4, 2),
        worn('ring', 3, 0, true),
        free,
        worn('shield', 4, 10),
      ],
    },
  );
  const row = await show('Scenes/Nature/headView.scene', {
    role_list: await heads({ skin: 'img', lv: '_lv' }, [2]),
  });
  view.findDeep('role_box')?.addChild(row);
  for (const list of ['equips_l', 'equips_r']) {
    const side = view.findDeep(list);
    if (!(side instanceof List)) continue;
    side.renderHandler = (cell, index) => {
      if (index === 5) set(cell, { width: 110, height: 110, x: -9, y: 545 });
    };
  }
  await loadPictures('uiRes/common1/icon_add.png');
  await showModel(view, 'hero_texture', 'tanke', 48);
  return view;
}
