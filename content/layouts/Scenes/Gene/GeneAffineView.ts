import {
  caption,
  check,
  chosenFrame,
  color,
  fill,
  geneCell,
  grid,
  growPage,
  heading,
  image,
  itemCell,
  label,
  number,
  panel,
  rulesButton,
  ui,
} from '../../kit';

const size = 84;
const tube = { left: 20, right: 20, bottom: size + 14 };

/** A slot under its gauge, which fills up to the next level. */
const slot = geneCell('', { size }, [
  image('', ui.input, { ...tube, height: 190 }),
  image('', ui.energy, { name: 'gauge', left: 24, right: 24, bottom: size + 18, height: 0 }),
  label('', '', { name: 'lv', centerX: 0, bottom: size + 214, fontSize: 22 }),
]);

/** A slot's bond with its genes, which grows as long as the button is held. */
export default growPage(
  {
    stage: [
      panel('', fill, [
        heading('txt_title', '', { left: 32, top: 30 }),
        rulesButton('rule_tips', { right: 24, top: 12 }),
        grid('gene_list', slot, {
          left: 28,
          top: 358,
          width: 646,
          height: size,
          repeatX: 7,
          repeatY: 1,
          gapX: 9,
        }),
        label('txt_affine_value', '', { centerX: 0, top: 458, color: color.value }),
        check('btn_auto', '自动选择等级最低槽位', { left: 170, bottom: 24 }),
      ]),
    ],
    gains: 'cur_attr',
    rows: 4,
    price: 'consume',
    priceCell: itemCell('', {}, [
      number('', '', { name: 'points', left: 6, top: 4, color: color.gain }),
      chosenFrame('', { name: 'selectFrame' }),
    ]),
    button: 'btn_affine',
    text: '注 入',
    heads: 'role_box',
    inPanel: 'in_panel',
  },
  [
    caption('none_tips', '尚未注基因组', { right: 84, bottom: 312, fontSize: 24, visible: false }),
    label('max_tips', '已满级', { centerX: 0, bottom: 308, color: color.gain, visible: false }),
  ],
);
