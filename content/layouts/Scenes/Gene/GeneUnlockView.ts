import {
  color,
  fill,
  geneStrip,
  growPage,
  heading,
  image,
  label,
  panel,
  plainButton,
  rulesButton,
  skillRow,
} from '../../kit';

/** The next slot of a hero: what it takes to open it, and what the class learns with it. */
export default growPage(
  {
    strip: [geneStrip('gene_list')],
    stage: [
      panel('', fill, [
        heading('role_name', '', { left: 28, top: 24 }),
        label('gene_talent_name', '', { left: 28, top: 64, color: color.caption }),
        plainButton('jobMsg', '职业特性', { right: 220, top: 16, width: 180 }),
        rulesButton('rule_tips', { right: 24, top: 12 }),
        image('ampoule', 'uiRes/gene/ampoule.png', { centerX: 0, top: 140, width: 220, height: 220 }),
        heading('lock_item_name', '', { centerX: 0, top: 388, fontSize: 34, color: color.value }),
        label('need_level', '', { centerX: 0, top: 440 }),
        skillRow('skillBox', { name: 'when', right: 22 }),
      ]),
    ],
    price: 'use_items',
    button: 'unlock_btn',
    text: '解 锁',
    rows: 1,
    heads: 'role_box',
  },
  [label('max_tips', '已满级', { centerX: 0, bottom: 308, color: color.gain, visible: false })],
);
