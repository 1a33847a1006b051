import { type LayoutPath, List, type Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { fill } from '../../kit/show';
import { frames, inRarity, thing } from '../../kit/things';

const piece = (name: string, rare: number) => ({
  frame: frames[rare],
  skin: `uiRes/goods/${name}.png`,
  num: '',
});

const wanted = (rare: number, quality: string, kind: string) => ({
  frame: frames[0],
  skin: false,
  num: '',
  add_color: { visible: true, ...inRarity(quality, rare) },
  add: { visible: true, text: kind },
});

const shut = { frame: frames[0], skin: false, num: '', lock: true };

export interface ForgeSample {
  readonly path: LayoutPath;
  readonly open: number;
  readonly kinds: readonly string[];
  /** Picture and quality of what can be made. */
  readonly recipes: readonly (readonly [picture: string, rare: number])[];
  readonly chosen: number;
  readonly name: string;
  readonly costs: readonly object[];
  readonly chance: string;
}

/** A piece is about to be made on one of the two pages of the forge. */
export async function forge({ path, open, kinds, recipes, chosen, ...piece }: ForgeSample): Promise<Node> {
  const [picture = '', rare = 0] = recipes[chosen] ?? [];
  const view = await inFrame(
    path,
    '打造',
    [
      ['武器打造', 'wuqidazao', true],
      ['首饰打造', 'shipindazao', true],
    ],
    {
      parentList: kinds.map((title, index) => ({
        titleBox: { titleBg: `uiRes/common2/ty_btn_paging${index ? '2' : ''}.png`, title },
        smallRedDot: index < 2,
      })),
      childBoxList: recipes.map(([name, quality], index) => ({
        itemQuality: frames[quality],
        itemIcon: `uiRes/goods/${name}.png`,
        itemRedDot: index === chosen || index === 3,
        hasForgeImg: index === recipes.length - 1,
      })),
      iconBg: frames[rare],
      icon: `uiRes/goods/${picture}.png`,
      selectNameLabel: inRarity(piece.name, rare),
      costList: piece.costs,
      probabilityText: piece.chance,
      gold_coin: { icon: 'uiRes/common2/coin.png', num: '18万' },
    },
    { open },
  );
  const list = view.findDeep('childBoxList');
  const frame = view.findDeep('selectFrame');
  const cell = list instanceof List ? list.getCell(chosen) : null;
  if (frame && cell) cell.addChild(frame);
  if (frame) fill(frame, { visible: true });
  return view;
}

/** The last blade goes into the next one. */
export default (): Promise<Node> =>
  forge({
    path: 'Scenes/ComposeForge/ComposeForgeEquipView.scene',
    open: 0,
    kinds: ['主武器', '副武器'],
    recipes: [
      ['blade_3', 6],
      ['blade_3', 5],
      ['blade_2', 5],
      ['blade_2', 4],
      ['blade', 4],
      ['blade', 3],
    ],
    chosen: 1,
    name: '敲门长刀·六型',
    costs: [
      piece('blade_3', 4),
      { ...thing('alloy', 2), num: { text: '1860/800', color: '#7bcc25' } },
      { ...thing('gears', 3), num: { text: '240/60', color: '#7bcc25' } },
      shut,
    ],
    chance: '100%',
  });

export { piece, shut, wanted };
