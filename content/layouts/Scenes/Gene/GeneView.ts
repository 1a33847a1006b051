import {
  box,
  caption,
  color,
  fill,
  geneCell,
  heading,
  image,
  label,
  middle,
  modelBox,
  page,
  plainButton,
  rulesButton,
  scrollPanel,
  ui,
} from '../../kit';

const size = 124;
/** From one slot to the next, which stands on the other side of the strand. */
const step = 166;
/** From a slot to the strand. */
const reach = 84;

/** A slot on its arm, which lights up with the gene; below it, what it holds. */
const slot = (place: number) => {
  const isLeft = place % 2 === 0;
  const arm = { left: isLeft ? size - 2 : 2 - reach, centerY: 0, width: reach };
  return geneCell(`item${place}`, { size, left: isLeft ? 104 : 750 - 104 - size, top: 24 + place * step }, [
    image('', 'uiRes/gene/arm.png', arm),
    image('', 'uiRes/gene/arm_lit.png', { name: 'widget', visible: false, ...arm }),
    label('', '', { name: 'level', centerX: 0, top: size + 4, fontSize: 20, color: '#BFE8FF' }),
    label('', '', { name: 'name', centerX: 0, top: size + 30, fontSize: 20, color: '#BFE8FF' }),
  ]);
};

/** A hero's genes, along the strand that turns behind them. */
export default page([
  modelBox('box_render', 'strand', { ...fill, hit: 'through' }, { size: 1334 }),
  scrollPanel('gene_boxs', { left: 0, right: 0, top: 186, bottom: 276 }, [
    ...Array.from({ length: 7 }, (_, place) => slot(place)),
    box('', { top: 24 + 7 * step, width: 1, height: 40 }),
  ]),
  image('', ui.pill, { centerX: 0, top: 110, width: 250, height: 56 }, [
    heading('role_name', '职业名称', middle),
  ]),
  plainButton('talent', '', { left: 24, top: 102, width: 196, height: 76 }, [
    label('', '基因天赋', { name: 'name', centerX: 0, top: 10, bold: true, color: color.value }),
    caption('', '1阶', { name: 'lv', centerX: 0, bottom: 9 }),
  ]),
  rulesButton('rule_tips', { right: 24, top: 104 }),
  box('main_box', { left: 24, right: 24, bottom: 136, height: 124 }),
]);
