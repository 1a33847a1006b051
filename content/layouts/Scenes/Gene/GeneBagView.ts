import {
  box,
  caption,
  comboBox,
  divider,
  emptyNote,
  geneCell,
  grid,
  label,
  number,
  page,
  panel,
  plainButton,
  scrollPanel,
  turnArrows,
} from '../../kit';

/** A gene with its level, and the class that alone can carry it. */
const gene = box('', { width: 104, height: 136 }, [
  geneCell('', { name: 'gene', size: 104 }),
  number('', '', { name: 'role_limit', left: 8, top: 6, fontSize: 21 }),
  caption('', '', { name: 'level', centerX: 0, bottom: 0 }),
]);

/** Every gene that no hero carries, on pages that a finger turns. */
export default page([
  panel('main_box', { left: 24, right: 24, top: 108, bottom: 136 }, [
    caption('', '背包容量：', { left: 46, top: 44, fontSize: 24 }),
    label('cur_num', '', { left: 166, top: 44, bold: true }),
    scrollPanel('list_panel', { left: 46, top: 124, width: 610, height: 792, scroll: 'horizontal' }, [
      grid('geneList', gene, { width: 610, height: 792, repeatX: 5, repeatY: 5, gapX: 22, gapY: 24 }),
    ]),
    ...turnArrows(5, 500),
    emptyNote('none_tips', '暂未拥有基因组', { centerY: -30, way: '首领身上有基因，打倒它们就能得到' }),
    comboBox('sort_star', { right: 238, top: 24, width: 180, rows: 7 }),
    comboBox('sort_level', { right: 46, top: 24, width: 180, rows: 7 }),
    divider({ left: 46, right: 46, bottom: 136 }),
    plainButton('btn_decompose', '批量分解', { right: 46, bottom: 32, width: 240, height: 80 }),
  ]),
]);
