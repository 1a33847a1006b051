import { type Node, set } from '#engine';
import { showModel } from '../../kit/model';
import { fill } from '../../kit/show';
import { thing } from '../../kit/things';
import bench from './ComposeView';

/** A key is about to be made, and shows the mount that it starts. */
export default async function sample(): Promise<Node> {
  const view = await bench(true, 2);
  const button = view.findDeep('composeBtn');
  if (button) set(button, { x: 250 });
  fill(view, {
    title: '道具合成',
    content: false,
    contentSpecial: true,
    autoSelectBtn: false,
    label_name: '沙行者',
    label_active: { text: '未激活', color: '#e63232' },
    list_attr: [
      { name: '所有角色生命', add: '+6420' },
      { name: '所有角色攻击', add: '+642' },
      { name: '所有角色防御', add: '+642' },
    ],
    list_skill: [{ icon: 'uiRes/skill/sleepless.png' }],
    specialCostList: [
      { ...thing('gears', 3), num: { text: '60/50', color: '#7bcc25' } },
      { ...thing('fuel', 2), num: { text: '18/30', color: '#cc3a1d' } },
      { ...thing('alloy', 2), num: { text: '900/400', color: '#7bcc25' } },
      { frame: 'uiRes/headicon/rare_00.png', lock: true },
    ],
    itemTitle: '沙行者钥匙',
    probabilityBox: false,
  });
  await showModel(view, 'model_texture', 'buggy', -38);
  return view;
}
