import type { Node } from '#engine';
import { colorWords } from '../../kit/buttons';
import { inFrame, stack } from '../../kit/frame';
import { showModel } from '../../kit/model';
import { heads } from '../../kit/squad';
import { inRarity, thing } from '../../kit/things';

const green = (text: string) => `<span style="color:#62e643">${text}</span>`;
const range = (from: number, to: number) => `随机${green(` +${from}~${to}`)}`;

const worn = {
  lab_name: inRarity('坠星装甲·六型', 5),
  img_grade: { index: 3 },
  progress: '精炼度:<span style="color:#f08a28">76%</span>',
  list_desc: [
    { attr: '生命 +18640', range: range(60, 240) },
    { attr: '攻击 +1864', range: range(6, 24) },
    { attr: '防御 +1864', range: range(6, 24) },
  ],
  list_skill: [{ skill: '<span style="color:#f08a28">【顶住】</span>身后每有一名队友，受到的伤害降低2%' }],
  list_cost: [
    { ...thing('alloy', 2), num: { text: '860/120', color: '#62e643' } },
    { ...thing('processor', 3), num: { text: '34/5', color: '#62e643' } },
  ],
};

/** Three quarters are done: the gauge has reached its last colour. */
export default async function sample(content: object = worn, model = 'wings_red'): Promise<Node> {
  const view = await inFrame(
    'Scenes/mecha/MechaMainView.scene',
    '装甲',
    [
      ['战备', 'zhanbei'],
      ['药剂', 'yaoji', true],
      ['称号', 'chenghao'],
      ['装甲', 'zhuangjia', true],
    ],
    { ...content },
    { open: 3 },
  );
  const lamps = view.findDeep('lamps')?.children ?? [];
  for (const [i, lamp] of lamps.entries()) lamp.visible = i < 19;
  colorWords(view);
  if (model) await showModel(view, 'model_texture', model, 196);
  return stack(view, await heads(0, [2]));
}
