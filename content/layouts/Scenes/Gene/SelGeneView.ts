import { emptyNote, geneRow, list, plainButton, popupView, redDot, ui } from '../../kit';

const width = 610;

const { skin, grid, states } = ui.tab;

/** One of the two kinds of genes. */
const kind = (ref: string, dot: string, text: string, left: number) =>
  plainButton(ref, text, { skin, grid, states, left, top: 96, width: 297, labelStyle: { fontSize: 26 } }, [
    redDot(dot),
  ]);

/** What the bag holds for a slot. */
export default popupView({ title: '选择基因', width: 674, height: 960 }, [
  kind('proper_gene', 'redot_profession', '专属基因', 32),
  kind('normal_gene', 'redot_general', '通用基因', 345),
  list('geneList', geneRow(width), { left: 32, top: 190, width, bottom: 32, gapY: 12 }),
  emptyNote('nothing', '首领身上有基因，打倒它们就能得到', { centerY: 40 }),
  emptyNote('elsewhere', '这一类还没有，看看另一类', { centerY: 40 }),
]);
