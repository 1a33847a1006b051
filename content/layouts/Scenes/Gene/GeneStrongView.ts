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
  label,
  panel,
  richText,
  rulesButton,
  toggle,
  ui,
} from '../../kit';

/** The chosen gene at its level and at the next one, what its skill hits for, and how many levels a press raises. */
export default growPage({
  strip: [geneStrip('gene_list')],
  stage: [
    panel('', fill, [
      rulesButton('rule_tips', { right: 24, top: 12 }),
      box('all_ui', { left: 28, right: 28, top: 0, bottom: 0, hit: 'through' }, [
        geneCell('gene_item', { size: 176, centerX: 0, top: 70 }),
        heading('txt_geneName1', '', { left: 0, width: 280, top: 262, align: 'right' }),
        image('arrow', 'uiRes/common2/ty_btn_arrow_01.png', { centerX: 0, top: 260, width: 20, height: 30 }),
        heading('txt_geneName2', '', { right: 0, width: 280, top: 262, color: color.gain }),
        box('', { left: 0, right: 0, bottom: 96, height: 104 }, [
          image('', ui.row, fill),
          richText('txt_skillInfo', '', { left: 22, right: 22, top: 16 }),
        ]),
        toggle('btn_fast', '开启快速强化', { left: 0, bottom: 26 }),
        label('tip_evolution', '', { right: 0, bottom: 32, color: color.loss, visible: false }),
      ]),
      emptyNote('none_tips', '该角色未注射可强化基因组。', { way: '有星的基因才能进化，先注射一个' }),
    ]),
  ],
  gains: 'list_attrs',
  price: 'materials',
  button: 'btn_evolution',
  text: '进 化',
  heads: 'role_box',
  inPanel: 'in_panel',
});
