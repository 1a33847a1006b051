import {
  box,
  caption,
  check,
  comboBox,
  emptyNote,
  geneCell,
  grid,
  image,
  label,
  plainButton,
  popupView,
  primaryButton,
  richText,
  scrollPanel,
  turnArrows,
} from '../../kit';

/** A gene, with its tick while it is to go. */
const gene = box('', { width: 92, height: 118 }, [
  geneCell('', { name: 'gene', size: 92 }),
  image('', 'uiRes/common1/tick.png', { name: 'tick', right: -6, top: -6 }),
  caption('', '', { name: 'level', centerX: 0, bottom: -2, fontSize: 20 }),
]);

/** Genes that can be broken down, on pages that a finger turns, and what those with a tick give. */
export default popupView({ title: '批量分解', width: 690, height: 1020 }, [
  caption('', '已选择：', { left: 46, top: 122, fontSize: 24 }),
  label('cur_num', '', { left: 142, top: 122, bold: true }),
  scrollPanel('list_panel', { left: 53, top: 190, width: 594, height: 570, scroll: 'horizontal' }, [
    grid('geneList', gene, {
      y: 12,
      width: 584,
      height: 546,
      repeatX: 5,
      repeatY: 4,
      gapX: 31,
      gapY: 22,
    }),
  ]),
  ...turnArrows(10, 440),
  emptyNote('nothing', '没有可以分解的基因', { centerY: -40 }),
  comboBox('sel_frame', { right: 46, top: 100, width: 300, rows: 6 }),
  richText('gain_num', '', { centerX: 0, bottom: 192, width: 598, style: { align: 'center' } }),
  check('btn_auto', '背包满时，自动分解没有星的基因', { left: 46, bottom: 148 }),
  plainButton('cancel_btn', '取 消', { left: 46, bottom: 36, height: 84 }),
  primaryButton('resolve_btn', '分 解', { right: 46, bottom: 36, width: 290, height: 84 }),
]);
