import {
  box,
  color,
  emptyNote,
  fill,
  geneCell,
  geneStrip,
  growPage,
  heading,
  image,
  itemCell,
  label,
  panel,
  rulesButton,
  starRow,
  ui,
} from '../../kit';

/** The gene, on the left as it is and on the right with one more star; below it what its skill does then. */
const side = (gene: string, skill: string, place: { left: number } | { right: number }) => [
  box('', { top: 112, width: 300, height: 230, ...place }, [
    geneCell(gene, { size: 160, centerX: 0, top: 0 }, [
      heading('', '', { name: 'name', centerX: 0, top: 176, fontSize: 25 }),
    ]),
  ]),
  box(skill, { top: 396, width: 310, height: 92, hit: 'area', ...place }, [
    image('', ui.row, fill),
    image('', '', { name: 'skin', left: 14, centerY: 0, width: 64, height: 64 }),
    label('', '', { name: 'name', left: 92, centerY: 0, color: color.value }),
  ]),
];

const arrow = (top: number) =>
  image('', 'uiRes/common2/ty_btn_arrow_01.png', { centerX: 0, top, width: 24, height: 36 });

/** Which genes to give up for another star. */
export default growPage({
  strip: [geneStrip('gene_list')],
  stage: [
    panel('', fill, [
      rulesButton('rule_tips', { right: 24, top: 12 }),
      box('all_ui', { left: 28, right: 28, top: 0, bottom: 0 }, [
        ...side('gene_item', 'cur_skill', { left: 0 }),
        box('after', { ...fill, hit: 'through' }, [
          arrow(174),
          arrow(424),
          ...side('next_gene_item', 'next_skill', { right: 0 }),
        ]),
        label('highest', '已达到最高星级', { right: 90, top: 240, color: color.gain, visible: false }),
      ]),
      emptyNote('none_tips', '该角色未注射可融合基因组。', { way: '有星的基因才能融合，先注射一个' }),
    ]),
  ],
  gains: 'list_att_cur',
  price: 'list_materials',
  priceCell: itemCell('', {}, [starRow({ left: 18, top: 5, scaleX: 0.7, scaleY: 0.7 })]),
  button: 'btn_fuse',
  text: '进 阶',
  heads: 'role_box',
  inPanel: 'in_panel',
});
