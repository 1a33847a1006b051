import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { showModel } from '../../kit/model';
import { tabIcons } from '../../kit/tabIcons';

const mounts = [
  ['赤狐', 'red_fox', true],
  ['沙行者', 'sand_walker', true],
  ['铁犀', 'iron_rhino', true],
  ['盐行者', 'salt_walker', false],
  ['灰隼', 'grey_falcon', false],
  ['铜象', 'copper_elephant', false],
] as const;

/** Three mounts are there; the chosen one is not the one that is being driven. */
export default async function sample(): Promise<Node> {
  const view = await inFrame(
    'Scenes/Ride/RideMainView.scene',
    '座驾',
    [
      ['座驾', 'anqi'],
      ['驾驶精通', 'anqi', true],
      ['座驾改装', 'anqi'],
    ],
    {
      ride_icon_list: mounts.map(([name, picture, isMine], index) => ({
        bg: index === 1 ? 'uiRes/common2/ty_clip_select_01.png' : 'uiRes/common2/ty_lab_quality.png',
        icon: { skin: `uiRes/ride/${picture}.png`, grey: !isMine },
        name: { text: name, color: isMine ? '#ffffff' : '#8fa3b5' },
        tag: index === 0,
      })),
      label_ride_name: '沙行者',
      label_active: { text: '已激活', color: '#62e643' },
      list_attr: [
        { name: '所有角色生命', add: '+6420' },
        { name: '所有角色攻击', add: '+642' },
        { name: '所有角色防御', add: '+642' },
      ],
      list_skill: [{ icon: 'uiRes/skill/sleepless.png' }, { icon: 'uiRes/skill/headwind.png' }],
    },
  );
  const signs = ['zuojia', 'zuojiajingtong', 'zuojiagaizhuang'];
  await tabIcons(view, ...signs.map((name) => `uiRes/common-tabs-icon/icon_sys_${name}.png`));
  await showModel(view, 'ride_texture', 'buggy', -38);
  return view;
}
