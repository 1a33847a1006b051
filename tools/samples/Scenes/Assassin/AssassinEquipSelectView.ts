import type { Node } from '#engine';
import { colorWords } from '../../kit/buttons';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import { frames, inRarity } from '../../kit/things';
import deck from './AssassinEquipView';

const drone = (
  name: string,
  picture: string,
  rare: number,
  detail: string,
  [skin, label]: readonly string[],
) => ({
  frame: { skin: frames[rare], grey: skin === 'gray' },
  skin: { skin: `uiRes/assassin/${picture}.png`, grey: skin === 'gray' },
  name: inRarity(name, rare),
  state: detail,
  note: false,
  selected: { skin: `uiRes/common2/ty_btn_${skin}_small.png`, label },
});

/** A drone for the third rail. */
export default async function sample(): Promise<Node> {
  const picker = await show('Scenes/Assassin/AssassinEquipSelectView.scene', {
    title: '装备第三架无人机',
    selectedList: [
      drone('雨燕-3（第一架）', 'swift', 5, '飞得最低，转弯比风快', ['yellow', '更换']),
      drone('伯劳-1（第二架）', 'shrike', 4, '把东西挂在铁丝上', ['yellow', '更换']),
      drone('蜂鸟-2', 'hummingbird', 4, '停在半空，等你跟上', ['yellow', '装备']),
      drone('夜鹭-4', 'heron', 3, '只在天黑以后出门', ['gray', '未激活']),
      drone('翠鸟-6', 'kingfisher', 3, '修过六次，还是怕水', ['gray', '未激活']),
    ],
  });
  colorWords(picker);
  return stack(await deck(), picker);
}
