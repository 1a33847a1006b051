import { SelGeneFuseViewLayout } from '#layouts/Scenes/Gene/SelGeneFuseView';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { Picker } from '../../Common/pages/Picker';
import { PopupView } from '../../Common/pages/PopupView';
import type { GeneItem } from '../GeneRecords';
import { drawStars, rowRecord } from './geneCells';

/** Genes of other kinds, of which the player gives some up for a star. */
export class SelGeneFuseUIView extends PopupView<SelGeneFuseViewLayout> {
  static readonly _name = 'SelGeneFuseUIView';
  static readonly layout = SelGeneFuseViewLayout;
  protected override readonly follows = [m.gene_m.changed];
  private picker: Picker<GeneItem> | undefined;
  private most = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { geneList, sure_btn } = this.ui;
    geneList.renderHandler = (cell) => drawStars(cell.getChildByName('gene'));
    geneList.pointerHandler = ({ kind }, index) => {
      const gene = this.picker?.things[index];
      if (kind === 'click' && gene) this.toggle(gene.id);
    };
    sure_btn.on('click', this.confirm, this);
  }

  override onUpdateUI([kind, star]: readonly [kind: number, star: number]): void {
    const [needed = 0, count = 0] = m.st.getGeneFuseItem(star)?.cost_other_gene ?? [];
    this.most = count;
    this.picker = new Picker({
      owned: () => m.gene_m.findExcludeGene(kind, needed),
      fits: () => true,
      room: count,
    });
    this.ui.geneList.scrollBar.value = 0;
    this.redraw();
  }

  protected override draw(): void {
    const { ui, picker } = this;
    if (!picker) return;
    const genes = picker.things;
    const chosen = new Set(picker.chosen);
    ui.geneList.fill(genes.map((gene) => ({ ...rowRecord(gene), tick: chosen.has(gene) })));
    ui.sel_num.text = `${chosen.size}/${this.most}`;
    ui.nothing.visible = genes.length === 0;
  }

  private toggle(id: number): void {
    if (this.picker?.toggle(id)) this.redraw();
    else refuse('数量已达到上限');
  }

  private confirm(): void {
    this.onHide();
    m.uiMgr.updateUI('GeneFuseUIView', this.picker?.chosen.map(({ id }) => id) ?? []);
  }
}
