import type { Node } from '#engine';
import { GeneBagViewLayout } from '#layouts/Scenes/Gene/GeneBagView';
import { LayerType } from '#src/Const/LayerType';
import { EComboxComp } from '../../Common/EComboxComp';
import { LiveView } from '../../Common/pages/LiveView';
import { PagedGrid } from '../../Common/pages/PagedGrid';
import type { GeneItem } from '../GeneRecords';
import { filter_rule_level, filter_rule_star } from '../geneFilters';
import { drawStars, geneRecord } from './geneCells';
import { openGeneTip } from './geneTips';

const stars = [
  { label: '全部星级' },
  ...filter_rule_star.map((star) => ({ label: `${star}星` })),
  { label: `${filter_rule_star.at(-1)}星以上` },
];
const levels = [
  { label: '全部等级' },
  ...filter_rule_level.slice(1).map((to, i) => ({ label: `${(filter_rule_level[i] ?? 0) + 1}-${to}级` })),
  { label: `${filter_rule_level.at(-1)}级以上` },
];

/** The genes that no hero carries, by their stars and levels. */
export class GeneBagUIView extends LiveView<GeneBagViewLayout> {
  static readonly _name = 'GeneBagUIView';
  static readonly layout = GeneBagViewLayout;
  static readonly ress = ['res/atlas/uiRes/gene.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.gene_m.changed];
  private grid: PagedGrid<Node, object> | undefined;
  private genes: readonly GeneItem[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_panel, geneList, l_arrow, r_arrow, btn_decompose } = this.ui;
    this.grid = new PagedGrid<Node, object>(list_panel, geneList, [l_arrow, r_arrow]);
    this.grid.renderHandler = (cell) => drawStars(cell.getChildByName('gene'));
    this.grid.clickHandler = (index) => {
      const gene = this.genes[index];
      if (gene) this.showTip(gene);
    };
    for (const [combo, choices] of [
      [this.star, stars],
      [this.level, levels],
    ] as const) {
      if (!combo) continue;
      combo.datas = choices;
      combo.selectIndex = 0;
      combo.init(() => this.redraw());
    }
    btn_decompose.on('click', () => m.gene_m.showGeneDecompose(), this);
  }

  override afterShow(): void {
    super.afterShow();
    this.grid?.open();
  }

  protected override draw(): void {
    const { ui, star, level } = this;
    ui.cur_num.text = `${m.gene_m.gene_bag_num}/${m.gene_m.bagRoom}`;
    this.genes = m.gene_m.gene_bag((star?.selectIndex ?? 0) - 1, (level?.selectIndex ?? 0) - 1);
    this.grid?.show(
      this.genes.map((gene) => ({
        gene: geneRecord(gene),
        level: `${gene.strg_rank}级`,
        role_limit: gene.limit_id ? (m.st.getProfessionName(gene.limit_id) ?? '') : '',
      })),
    );
    ui.none_tips.visible = this.genes.length === 0;
  }

  private get star(): EComboxComp | null {
    return this.ui.sort_star.getScript(EComboxComp);
  }

  private get level(): EComboxComp | null {
    return this.ui.sort_level.getScript(EComboxComp);
  }

  /** What the gene is, and what can be done with it. */
  private showTip(gene: GeneItem): void {
    const hero = m.gene_m.heroFor(gene);
    const inject = () => (hero ? m.gene_m.showGeneAndShowUnlockAnim([], hero) : m.gene_m.showGeneInjection());
    const canGo = gene.star_rank <= (m.st.GetGeneResolveNeed(gene.base_id) ?? -1);
    void openGeneTip(gene, [
      ['注射', inject],
      ...(canGo ? [['分解', () => m.gene_m.oneDecomposeDialog(gene.id)] as const] : []),
    ]);
  }
}
