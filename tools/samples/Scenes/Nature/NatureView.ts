import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { heads } from '../../kit/heroes';
import { fill, loadPictures, show } from '../../kit/show';

const frames = ['img_talent_05', 'img_talent_05', 'lab_genes_b1', 'img_talent_a1'].map(
  (name) => `uiRes/Nature/${name}.png`,
);

/** Column, row, name, picture, kind of frame, level, and the ways that end in its cell. */
type Talent = readonly [number, number, string, string, 1 | 2 | 3, number, string];

const tree: readonly Talent[] = [
  [2, 1, '强健体魄', 'body', 3, 10, ''],
  [1, 2, '火力专精', 'firepower', 2, 6, '_u'],
  [2, 2, '战地急救', 'blood', 1, 4, '_u'],
  [3, 2, '重甲训练', 'armor', 1, 3, '_u'],
  [1, 3, '弱点瞄准', 'aim', 1, 2, '_u'],
  [2, 3, '能量护盾', 'shield', 2, 0, '_u'],
  [3, 3, '负重奔袭', 'speed', 1, 0, '_u'],
  [1, 4, '致命一击', 'skull', 1, 0, '_u'],
  [2, 4, '极限过载', 'overload', 3, 0, '_u'],
  [3, 4, '战意怒涛', 'rage', 1, 0, '_u'],
];
/** Ways through cells that hold no talent. */
const bends = [
  [1, 1, '_rd'],
  [3, 1, '_ld'],
] as const;

export default async function sample(): Promise<Node> {
  await loadPictures([frames, tree.map(([, , , icon]) => `uiRes/nature/${icon}.png`)]);
  const view = await inFrame('Scenes/Nature/NatureView.scene', '天赋', [['天赋', 'tianfu']], {
    txt_point: '可用天赋点： 12',
    g3: { msg: '25/150' },
    role_list: await heads({ skin: 'img', lv: '_lv' }),
  });
  for (const name of ['g1', 'g2', 'g4', 'g5', 'g6'])
    fill(view, { [name]: { scaleX: 0.75, scaleY: 0.75, alpha: 0.75 } });
  const ground = view.findDeep('show');
  const put = async (
    path: 'lineItem' | 'natureItem',
    column: number,
    row: number,
    content: object,
  ): Promise<void> => {
    const part = await show(`Scenes/Nature/${path}.scene`, { ...content });
    part.x = (column - 1) * 222;
    part.y = (row - 1) * 212;
    ground?.addChild(part);
  };
  for (const [column, row, way] of bends) await put('lineItem', column, row, { [way]: true });
  for (const [column, row, , , , level, way] of tree) {
    if (way) await put('lineItem', column, row, { [way]: { visible: true, grey: level === 0 } });
  }
  for (const [column, row, name, icon, kind, level] of tree) {
    await put('natureItem', column, row, {
      img: { skin: frames[kind], grey: level === 0 },
      icon: { skin: `uiRes/nature/${icon}.png`, grey: level === 0, alpha: level === 0 ? 0.6 : 1 },
      _name: name,
      _lv: level ? { text: `Lv${level}`, color: '#ffc332' } : '未学习',
    });
  }
  return view;
}
