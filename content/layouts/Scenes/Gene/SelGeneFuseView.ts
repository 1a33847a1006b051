import { caption, emptyNote, geneRow, image, label, list, popupView, primaryButton } from '../../kit';

const width = 610;

/** Genes of other kinds to choose from: those with a tick go. */
export default popupView({ title: '选择要消耗的基因', width: 674, height: 960 }, [
  list(
    'geneList',
    geneRow(width, [image('', 'uiRes/common1/tick.png', { name: 'tick', right: 20, bottom: 14 })]),
    {
      left: 32,
      top: 100,
      width,
      bottom: 144,
      gapY: 12,
    },
  ),
  emptyNote('nothing', '没有合适的基因，打倒首领就能得到', { centerY: -20 }),
  caption('', '已选择：', { left: 40, bottom: 62, fontSize: 24 }),
  label('sel_num', '', { left: 136, bottom: 62, bold: true }),
  primaryButton('sure_btn', '确 定', { right: 32, bottom: 32, width: 290, height: 84 }),
]);
