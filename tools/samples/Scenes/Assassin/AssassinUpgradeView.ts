import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { showModel } from '../../kit/model';
import { frames } from '../../kit/things';

const drone = (name: string, rare: number, slot: number, isMine = true) => ({
  itemQuality: { skin: frames[rare], grey: !isMine },
  itemIcon: { skin: `uiRes/assassin/${name}.png`, grey: !isMine },
  slotSort: slot ? { skin: `uiRes/assassin/tab_weapon_0${slot}.png`, slotNum: String(slot) } : false,
});

const box = (size: number, rare: number, luck: number) => ({
  frame: frames[rare],
  skin: `uiRes/goods/refit_box_${size}.png`,
  num: '',
  add_img: false,
  luck: { visible: true, text: `${luck}%` },
});

/** Three boxes are in; two more would make it sure. */
export default async function sample(): Promise<Node> {
  const view = await inFrame(
    'Scenes/Assassin/AssassinUpgradeView.scene',
    '无人机改装',
    [
      ['无人机', 'anqi'],
      ['无人机改装', 'anqi', true],
      ['无人机装备', 'anqizhuangbei'],
    ],
    {
      childBoxList: [
        { ...drone('swift', 5, 1), selectFrame: true },
        drone('hummingbird', 4, 2),
        drone('shrike', 4, 0),
        drone('heron', 3, 0, false),
        drone('kingfisher', 3, 0, false),
      ],
      label_name: '雨燕-3',
      label_active: { text: '2阶改装 6级', color: '#62e643' },
      costList: [box(3, 4, 50), box(2, 3, 20), box(1, 2, 5), { frame: frames[0] }, { frame: frames[0] }],
      subTitle: '再改装5级可突破至3阶',
      list_attr: [
        { name: '所有角色生命', add: '+3840' },
        { name: '所有角色攻击', add: '+384' },
        { name: '所有角色防御', add: '+384' },
      ],
      list_nextAttr: [{ add: '+4120' }, { add: '+412' }, { add: '+412' }],
      probabilityText: '当前改装成功率75%',
    },
    { open: 1 },
  );
  await showModel(view, 'model_texture', 'UAV_prefab', -16);
  return view;
}
