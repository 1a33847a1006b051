import {
  box,
  caption,
  emptyNote,
  fill,
  goodsRow,
  grid,
  image,
  label,
  list,
  page,
  redDot,
  rulesButton,
  turnArrows,
  ui,
} from '../../kit';

/** A class, by the head of its heroes. */
const job = box('', { width: 100, height: 124 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', ui.selectedRow, { name: 'seclect', ...fill, visible: false }),
  image('', '', { name: 'icon', centerX: 0, top: 8, width: 76, height: 76 }),
  label('', '', { name: 'name', centerX: 0, bottom: 8, fontSize: 21 }),
  redDot('', { name: 'dot', right: 0, top: 2 }),
]);

/** Genes of one class at a time; below them the way to the money that they cost. */
export default page([
  ...turnArrows(24, 156, ['left_move', 'right_move']),
  grid('jobList', job, {
    centerX: 0,
    top: 108,
    width: 620,
    height: 124,
    repeatY: 1,
    gapX: 4,
    scroll: 'horizontal',
  }),
  list('geneList', goodsRow(), { left: 24, top: 248, width: 702, bottom: 220, gapY: 12 }),
  emptyNote('gene_ness_tips', '此职业基因进货中'),
  image('', ui.glass, { left: 24, right: 24, bottom: 132, height: 76 }, [
    caption('txt_iconHead', '', { left: 24, centerY: 0, fontSize: 22 }),
    label('clickEnter', '', {
      left: 288,
      centerY: 0,
      height: 76,
      valign: 'middle',
      fontSize: 24,
      underline: true,
    }),
    rulesButton('rule_tips', { right: 4, centerY: 0 }, ''),
  ]),
]);
