import type { Node } from '#engine';
import { colorWords } from '../../kit/buttons';
import { inFrame } from '../../kit/frame';

const button = (kind: 'yellow' | 'blue', label: string) => ({
  skin: `uiRes/common2/ty_btn_${kind}_small.png`,
  label,
});

const rail = (number: number, title: string, content: object) => ({
  titleBg: { skin: `uiRes/assassin/tab_weapon_0${3 + number}.png`, title },
  ...content,
});

const free = {
  icon: false,
  name: '尚未装备',
  detail: '点击下方按钮，选择一架无人机',
  btn: button('yellow', '装 备'),
};

export const shut = { icon: false, lock: true, name: '尚未解锁', detail: '72级开放', btn: false };

/** Two drones wait for the next fight; the third rail is free. */
export default async function sample(last: object = free): Promise<Node> {
  const view = await inFrame(
    'Scenes/Assassin/AssassinEquipView.scene',
    '无人机装备',
    [
      ['无人机', 'anqi'],
      ['无人机改装', 'anqi', true],
      ['无人机装备', 'anqizhuangbei'],
    ],
    {
      slotList: [
        rail(1, '第一架', {
          icon: 'uiRes/assassin/swift.png',
          name: '雨燕-3',
          detail: '飞得最低，转弯比风快。先去看一眼，再回来叫你。',
          btn: button('blue', '更 换'),
        }),
        rail(2, '第二架', {
          icon: 'uiRes/assassin/shrike.png',
          name: '伯劳-1',
          detail: '把找到的东西挂在铁丝上。没人教过它。',
          btn: button('blue', '更 换'),
        }),
        rail(3, '第三架', last),
      ],
    },
    { open: 2 },
  );
  colorWords(view);
  return view;
}
