import { List, type Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { frames, inRarity, thing } from '../../kit/things';

const recipe = (name: string, picture: string, rare: number, isReady = false) => ({
  frame: frames[rare],
  skin: `uiRes/goods/${picture}.png`,
  itemname: inRarity(name, rare),
  itemRedDot: isReady,
});

const categories = [
  {
    title: '六型',
    recipes: [
      recipe('坠星头盔·六型', 'helmet_3', 5, true),
      recipe('黎明作战服·六型', 'vest_3', 4, true),
      recipe('黎明护腿·六型', 'greaves_3', 4),
      recipe('黎明军靴·六型', 'boots_3', 4),
      recipe('哨兵护腕·六型', 'gloves_3', 3),
    ],
  },
  {
    title: '五型',
    recipes: [
      recipe('坠星头盔·五型', 'helmet_2', 5),
      recipe('坠星作战服·五型', 'vest_2', 5),
      recipe('黎明护腿·五型', 'greaves_2', 4, true),
      recipe('黎明军靴·五型', 'boots_2', 4),
      recipe('黎明护腕·五型', 'gloves_2', 4),
    ],
  },
  {
    title: '四型',
    recipes: [recipe('坠星头盔·四型', 'helmet_2', 5), recipe('坠星作战服·四型', 'vest_2', 5, true)],
  },
  { title: '三型', recipes: [] },
  { title: '二型', recipes: [] },
];

const piece = (name: string, rare: number) => ({
  frame: frames[rare],
  skin: `uiRes/goods/${name}.png`,
  num: '',
});

/** A piece is about to be made of three alike. */
export default async function sample(isOpen = true, open = 0): Promise<Node> {
  const view = await inFrame(
    'Scenes/Compose/ComposeView.scene',
    '合成',
    [
      ['装备合成', 'zhuangbeihecheng', true],
      ['装甲合成', 'chibanghecheng'],
      ['道具合成', 'daojuhecheng', true],
    ],
    {
      parentList: categories.map(({ title, recipes }) => ({
        titleBox: {
          title,
          smallRedDot: recipes.some(({ itemRedDot }) => itemRedDot),
          toggleBtn: { rotation: recipes.length > 0 ? 180 : 0 },
        },
        childBoxList: { height: 65 * recipes.length },
      })),
      selectFrame: false,
      equipView: isOpen,
      iconBg: frames[5],
      icon: 'uiRes/goods/helmet_3.png',
      itemTitle: inRarity('坠星头盔·六型', 5),
      costList: [
        piece('helmet_3', 4),
        piece('helmet_3', 4),
        {
          frame: frames[0],
          skin: false,
          num: '',
          add_color: { visible: true, ...inRarity('橙色', 4) },
          add: { visible: true, text: '头盔' },
        },
        thing('alloy', 2, 1),
      ],
      probabilityText: '100%',
      gold_coin: { icon: 'uiRes/common2/coin.png', num: '12万' },
    },
    { open },
  );
  const list = view.findDeep('parentList');
  if (!(list instanceof List)) return view;
  let y = 0;
  for (const [i, { recipes }] of categories.entries()) {
    const cell = list.getCell(i);
    const rows = cell?.findDeep('childBoxList');
    if (!cell || !(rows instanceof List)) continue;
    rows.fill(recipes);
    cell.y = y;
    cell.height = 61 + 65 * recipes.length;
    y += cell.height;
  }
  return view;
}
