import { Box, Button, Image, Label, List, type Node, set } from '#engine';
import { color } from '../../../../content/art/palette';
import { stack } from '../../kit/frame';
import { heads } from '../../kit/heroes';
import { fill, loadPictures, show } from '../../kit/show';
import { frames, inRarity } from '../../kit/things';
import bag from '../Bag/BagView';

/** Everything between the edges of the column and what it holds. */
const [margin, gap] = [14, 20];

type Line = readonly [text: string, color?: string];

/** A group of the tip: its name on a strip, its lines below. */
function textBox(title: string, lines: readonly Line[]): Node {
  const group = new Box();
  const strip = new Image();
  set(strip, {
    skin: 'uiRes/common2/lab_prop_fontbg.png',
    grid: '0,40,0,12',
    width: 418,
    height: 36,
  });
  const name = new Label();
  set(name, { text: title, fontSize: 22, color: '#D6E6FD', x: 20, y: 5 });
  group.addChild(strip);
  group.addChild(name);
  for (const [i, [text, color = '#b2adad']] of lines.entries()) {
    const line = new Label();
    set(line, {
      text,
      color,
      fontSize: 22,
      x: 20,
      y: 50 + i * 34,
      width: 380,
      wordWrap: true,
      leading: 8,
    });
    group.addChild(line);
  }
  const last = group.children.at(-1);
  group.height = last ? last.y + last.height : 36;
  return group;
}

export default async function sample(): Promise<Node> {
  const blade = {
    bg: 'uiRes/headicon/ty_quality_orange_bg.png',
    img_bg: frames[4],
    img_fg: 'uiRes/goods/blade.png',
  };
  await loadPictures([blade, 'uiRes/common2/lab_prop_fontbg.png']);
  const view = await show('Scenes/Tip/DetailsView.scene');
  const column = view.findDeep('view_common');
  const head = view.findDeep('comp_head');
  const buttons = view.findDeep('comp_list_btn');
  const heroes = view.findDeep('comp_list_role');
  if (!column || !head || !(buttons instanceof List) || !(heroes instanceof List)) return view;

  fill(head, {
    ...blade,
    _name: inRarity('裂锋长刀', 4),
    _type: '主武器',
    _condition: { text: '需求等级：少尉3级', color: '#ffffff' },
  });
  const parts = [
    head,
    textBox('基础属性', [['攻击: 1842'], ['命中: 320'], ['暴击: 4.5%']]),
    textBox('极品属性', [
      ['攻击: +240', '#5e99db'],
      ['攻击速度: +8%', '#5e99db'],
    ]),
    textBox('描述', [['旧城兵工厂的最后一批军刀，刃口仍带着静电。']]),
    textBox('出售价格', [['800 金币', '#ffc332']]),
  ];
  let y = 3;
  for (const part of parts) {
    column.addChild(part);
    part.x = part === head ? 0 : margin;
    part.y = y;
    y += part.height + gap;
  }
  column.height = y + 4;
  column.x = (750 - column.width - 176) / 2;
  column.y = (1334 - column.height - 130) / 2;

  const rows = ['装备', '展示', '出售', '合成', '放入仓库'];
  column.addChild(buttons);
  buttons.renderHandler = (cell, index) => {
    const button = cell.findDeep('btn');
    if (index > 0 || !(button instanceof Button)) return;
    button.skin = 'uiRes/common2/ty_btn_yellow_small.png';
    button.labelStyle.color = color.onAmber;
  };
  buttons.fill(rows.map((label) => ({ btn: { label } })));
  buttons.x = column.width - 10;
  buttons.y = column.height - rows.length * 82;

  column.addChild(heroes);
  heroes.x = 0;
  heroes.y = column.height + 14;
  heroes.fill(await heads());
  return stack(await bag(), view);
}
