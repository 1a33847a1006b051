import type { Node } from '#engine';
import { GeneLotResolveViewLayout } from '#layouts/Scenes/Gene/GeneLotResolveView';
import { EComboxComp } from '../../Common/EComboxComp';
import { merged } from '../../Common/goods/merged';
import { PagedGrid } from '../../Common/pages/PagedGrid';
import { Picker } from '../../Common/pages/Picker';
import { PopupView } from '../../Common/pages/PopupView';
import type { GeneItem } from '../GeneRecords';
import { filter_rule_decompose } from '../geneFilters';
import { remainsOf } from '../geneRemains';
import { drawStars, geneRecord } from './geneCells';

const rules = [
  { label: '全部' },
  ...filter_rule_decompose.map(({ strg_rank = 0, base_id }) => {
    if (base_id) return { label: `相同基因保留${base_id}个` };
    return { label: strg_rank > 0 ? `低于${strg_rank}级` : '等级低于已注射' };
  }),
];

/** Breaks many genes down at once. All that a rule finds have a tick until the player keeps some. */
export class GeneLotResolveUIView extends PopupView<GeneLotResolveViewLayout> {
  static readonly _name = 'GeneLotResolveUIView';
  static readonly layout = GeneLotResolveViewLayout;
  static readonly ress = ['res/atlas/uiRes/gene.atlas'];
  protected override readonly follows = [m.gene_m.changed];
  private grid: PagedGrid<Node, object> | undefined;
  private rule = -1;
  private readonly picker = new Picker<GeneItem>({
    owned: () => m.gene_m.decompose_filter(this.rule),
    fits: ({ id }) => this.offered.has(id),
    room: Number.POSITIVE_INFINITY,
  });
  /** What the rule found when it was chosen: what comes later stays out of it. */
  private offered: ReadonlySet<number> = new Set();

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_panel, geneList, l_arrow, r_arrow, cancel_btn, resolve_btn, btn_auto } = this.ui;
    this.grid = new PagedGrid<Node, object>(list_panel, geneList, [l_arrow, r_arrow]);
    this.grid.renderHandler = (cell) => drawStars(cell.getChildByName('gene'));
    this.grid.clickHandler = (index) => {
      const gene = this.picker.things[index];
      if (gene) this.picker.toggle(gene.id);
      this.redraw();
    };
    const { combo } = this;
    if (combo) {
      combo.datas = rules;
      combo.isRepeatable = true;
      combo.init((_, index) => this.choose(index - 1));
    }
    cancel_btn.on('click', this.onHide, this);
    resolve_btn.on('click', () => this.press(resolve_btn, () => this.resolve()), this);
    btn_auto.on('change', this.switchAuto, this);
  }

  override afterShow(): void {
    super.afterShow();
    if (this.combo) this.combo.selectIndex = 0;
    this.ui.btn_auto.selected = m.gene_m.breaksDown;
  }

  protected override draw(): void {
    const { ui, picker } = this;
    const genes = picker.things;
    const chosen = new Set(picker.chosen);
    this.grid?.show(
      genes.map((gene) => ({
        gene: geneRecord(gene),
        level: `${gene.strg_rank}级`,
        tick: chosen.has(gene),
      })),
    );
    ui.cur_num.text = `${chosen.size}/${genes.length}`;
    ui.nothing.visible = genes.length === 0;
    const gains = merged([...chosen].flatMap((gene) => remainsOf(m.st, gene))).map(
      ([item, amount]) => `<img src='${m.st.GetItemHeadIcon(item)}' width='48' height='48'></img>${amount}`,
    );
    ui.gain_num.markup = gains.length > 0 ? `本次分解获得:${gains.join(' ')}` : '';
  }

  private get combo(): EComboxComp | null {
    return this.ui.sel_frame.getScript(EComboxComp);
  }

  private choose(rule: number): void {
    this.rule = rule;
    this.offered = new Set(m.gene_m.decompose_filter(rule).map(({ id }) => id));
    this.picker.clear();
    this.picker.fill();
    this.grid?.turnTo(0);
    this.redraw();
  }

  private resolve() {
    return m.gene_m.reqResolveGene(this.picker.chosen.map(({ id }) => id));
  }

  /** The tick falls back when the server doesn't take it. */
  private async switchAuto(): Promise<void> {
    const { btn_auto } = this.ui;
    const isOn = btn_auto.selected;
    btn_auto.touchable = false;
    await this.press(btn_auto, async () => {
      const answer = await m.gene_m.setAutoDecompose(isOn ? 1 : 0);
      btn_auto.selected = m.gene_m.breaksDown;
      return answer;
    });
    btn_auto.touchable = true;
  }
}
