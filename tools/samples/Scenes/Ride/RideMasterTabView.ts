import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { showModel } from '../../kit/model';
import { tabIcons } from '../../kit/tabIcons';
import { frames } from '../../kit/things';

/** Rank 12 with seven stars; the fuel for the next one is there. */
export default async function sample(): Promise<Node> {
  const view = await inFrame(
    'Scenes/Ride/RideMasterTabView.scene',
    '驾驶精通',
    [
      ['座驾', 'anqi'],
      ['驾驶精通', 'anqi', true],
      ['座驾改装', 'anqi'],
    ],
    {
      level2: 'uiRes/ride/img_carfont_lv1.png',
      level1: 'uiRes/ride/img_carfont_lv2.png',
      list_star: Array.from({ length: 10 }, (_, i) => ({ star: i < 7, icon: i >= 7 })),
      list_attr: [
        { curhp: '所有角色生命', nexthp: '+12860' },
        { curhp: '所有角色攻击', nexthp: '+1286' },
        { curhp: '所有角色防御', nexthp: '+1286' },
      ],
      list_add: [
        { curhp: '所有座驾生命加成', nexthp: '+3200' },
        { curhp: '所有座驾攻击加成', nexthp: '+320' },
      ],
      list_cost: [
        { rare: frames[3], icon: 'uiRes/goods/fuel.png', num: { text: '182/60', color: '#62e643' } },
        { rare: frames[1], icon: 'uiRes/goods/gold.png', num: { text: '12万', color: '#62e643' } },
      ],
      btn_dot: true,
    },
    { open: 1 },
  );
  const signs = ['zuojia', 'zuojiajingtong', 'zuojiagaizhuang'];
  await tabIcons(view, ...signs.map((name) => `uiRes/common-tabs-icon/icon_sys_${name}.png`));
  await showModel(view, 'hero_texture', 'steering_wheel');
  return view;
}
