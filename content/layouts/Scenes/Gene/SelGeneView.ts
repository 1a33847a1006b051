import {
  caption,
  cover,
  emptyNote,
  geneCell,
  heading,
  label,
  list,
  listRow,
  plainButton,
  popWindow,
  redDot,
  ui,
  view,
} from '../../kit';

const width = 610;

/** A gene: what it does, for whom it is, and from which level on. */
const gene = listRow({ width, height: 132 }, [
  geneCell('', { name: 'gene', size: 104, left: 14, centerY: 0 }),
  heading('', '', { name: 'name', left: 136, top: 12, fontSize: 25 }),
  caption('', '', { name: 'strg_rank_s', right: 18, top: 16, fontSize: 20 }),
  label('', '', { name: 'dec', left: 136, top: 50, width: 456, fontSize: 21, overflow: 'ellipsis' }),
  caption('', '', { name: 'role_limit', left: 136, bottom: 14 }),
]);

const { skin, grid, states } = ui.tab;

/** One of the two kinds of genes. */
const kind = (ref: string, dot: string, text: string, left: number) =>
  plainButton(ref, text, { skin, grid, states, left, top: 96, width: 297, labelStyle: { fontSize: 26 } }, [
    redDot(dot),
  ]);

/** What the bag holds for a slot. */
export default view([
  cover('UImask'),
  popWindow('popView', { title: '选择基因', width: 674, height: 960 }, [
    kind('proper_gene', 'redot_profession', '专属基因', 32),
    kind('normal_gene', 'redot_general', '通用基因', 345),
    list('geneList', gene, { left: 32, top: 190, width, bottom: 32, gapY: 12 }),
    emptyNote('nothing', '首领身上有基因，打倒它们就能得到', { centerY: 40 }),
  ]),
]);
