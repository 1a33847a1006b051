import { SelGeneViewLayout } from '#layouts/Scenes/Gene/SelGeneView';
import { Colors } from '#src/Const/Colors';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { PopupView } from '../../Common/pages/PopupView';
import type { GeneItem } from '../GeneRecords';
import { drawStars, rowRecord } from './geneCells';
import { openGeneTip } from './geneTips';

/** What the bag holds for one slot of a hero: genes of his class, and those for everybody. */
export class SelGeneUIView extends PopupView<SelGeneViewLayout> {
  static readonly _name = 'SelGeneUIView';
  static readonly layout = SelGeneViewLayout;
  protected override readonly follows = [m.gene_m.changed];
  private pos = 0;
  private hid = 0;
  /** Shows the genes of the hero's class. */
  private isExclusive = true;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { proper_gene, normal_gene, geneList } = this.ui;
    proper_gene.on('click', () => this.onHandle_Profession(true), this);
    normal_gene.on('click', () => this.onHandle_Profession(false), this);
    geneList.renderHandler = (cell) => drawStars(cell.getChildByName('gene'));
    geneList.pointerHandler = ({ kind }, index) => {
      const gene = this.genes(this.isExclusive)[index];
      if (kind === 'click' && gene) this.choose(gene);
    };
  }

  override onUpdateUI([pos, hid]: readonly [pos: number, hid: number]): void {
    this.pos = pos;
    this.hid = hid;
    this.onHandle_Profession(this.hasDot(true) || !this.hasDot(false));
  }

  protected override draw(): void {
    if (!this.hid) return;
    const { proper_gene, normal_gene, redot_profession, redot_general, geneList, nothing, elsewhere } =
      this.ui;
    proper_gene.selected = this.isExclusive;
    normal_gene.selected = !this.isExclusive;
    redot_profession.visible = this.hasDot(true);
    redot_general.visible = this.hasDot(false);
    const genes = this.genes(this.isExclusive);
    geneList.fill(genes.map((gene) => this.recordOf(gene)));
    const hasOthers = this.genes(!this.isExclusive).length > 0;
    nothing.visible = genes.length === 0 && !hasOthers;
    elsewhere.visible = genes.length === 0 && hasOthers;
  }

  /** Without the kinds that the hero carries in other slots. */
  private genes(isExclusive: boolean): GeneItem[] {
    const { hero_id = 0, hero_genes_info = [] } = m.gene_m.getRoleGene(this.hid) ?? {};
    const others = hero_genes_info.filter(({ pos_id }) => pos_id !== this.pos);
    const kinds = others.flatMap(({ gene_item }) => gene_item?.base_id ?? []);
    return m.gene_m.allGeneByProfession(isExclusive ? hero_id : 0, undefined, kinds);
  }

  private hasDot(isExclusive: boolean): boolean {
    return this.genes(isExclusive).some(m.gene_m.wanted(this.hid, this.pos));
  }

  private recordOf(gene: GeneItem) {
    const row = rowRecord(gene);
    return {
      ...row,
      gene: { ...row.gene, dot: m.gene_m.wanted(this.hid, this.pos)(gene) },
      strg_rank_s: {
        text: `注射等级: ${m.st.getGeneWearGrade(gene.strg_rank) ?? 0}`,
        color: m.gene_m.canCarry(this.hid, gene) ? Colors.GAIN : Colors.LOSS,
      },
    };
  }

  private onHandle_Profession(isExclusive: boolean): void {
    this.isExclusive = isExclusive;
    this.ui.geneList.scrollBar.value = 0;
    this.redraw();
  }

  private choose(gene: GeneItem): void {
    const { hid, pos } = this;
    this.onHide();
    const inject = async (): Promise<void> => explain(await m.gene_m.GeneWearProto(hid, gene.id, pos));
    void openGeneTip(gene, [['注射', inject]]);
  }
}
