import { GeneStrongViewLayout } from '#layouts/Scenes/Gene/GeneStrongView';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { format } from '#src/Torv/TorvCore/utils/format';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { inPanel } from '../../Common/growth/inPanel';
import { showGains } from '../../Common/growth/showGains';
import { tierId } from '../../Common/growth/tierId';
import { showRules } from '../../Common/pages/showRules';
import { owned } from '../../Common/prices/purse';
import { showPrice } from '../../Common/prices/showPrice';
import { busy } from '../../Common/touch/busy';
import { HoldRepeat } from '../../Common/touch/HoldRepeat';
import { climb, fastLevels, Lack } from '../climb';
import type { GeneItem, GeneSlot } from '../GeneRecords';
import { levelAttributes } from '../levelAttributes';
import { damageText } from './damageText';
import { GeneSlotPage } from './GeneSlotPage';
import { drawStars, geneRecord } from './geneCells';
import { openGeneTip } from './geneTips';
import { lacksLevel } from './lacksLevel';

const waits = [400, 400, 400, 200];

/** Raises the level of a gene, by one at a press or by up to ten, and on and on while the button is held. */
export class GeneStrongUIView extends GeneSlotPage<GeneStrongViewLayout> {
  static readonly _name = 'GeneStrongUIView';
  static readonly layout = GeneStrongViewLayout;
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [
    m.gene_m.changed,
    m.bag_m.item_num_change,
    m.YMain.coinItemChange,
    m.role_m.roleDataChange,
  ];
  private gene: GeneItem | undefined;
  private hold: HoldRepeat | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_evolution: button, btn_fast, rule_tips, gene_item } = this.ui;
    this.hold = new HoldRepeat(this, button, { waits, from: 'reply' }, () =>
      busy(button, () => this.evolve()),
    );
    // a button that has nothing left to pay for stays under the finger until that leaves
    for (const kind of ['up', 'out'] as const) button.on(kind, this.redraw, this);
    btn_fast.on('change', this.redraw, this);
    rule_tips.on('click', () => showRules(Language.GENE_RULE, Language.GENE_RULE_DES_3), this);
    gene_item.on('click', () => void (this.gene && openGeneTip(this.gene, [])), this);
  }

  override afterShow(): void {
    super.afterShow();
    this.ui.btn_fast.selected = false;
  }

  protected override heroDot(hid: number): boolean {
    return m.gene_m.redot_gene_strong(hid);
  }

  protected override slotDot({ gene_item }: GeneSlot): boolean {
    return gene_item !== null && m.gene_m.redot_slot_strong(this.hid, gene_item.strg_rank);
  }

  protected override draw(): void {
    const { ui } = this;
    const gene = this.drawSlots()?.gene_item ?? undefined;
    this.gene = gene;
    ui.all_ui.visible = ui.btn_evolution.visible = gene !== undefined;
    ui.none_tips.visible = !gene;
    if (gene) this.drawGene(gene);
    else {
      showGains(ui.list_attrs, []);
      ui.in_panel.text = '';
      showPrice(ui.materials, []);
    }
  }

  private drawGene(gene: GeneItem): void {
    const { ui, hid } = this;
    const { strg_rank } = gene;
    const { levels, price, lacks } = this.reach(gene);
    const isHighest = price.length === 0;
    const gained = Math.max(1, levels);
    const text = m.st.getLanguage(Language.COM_GRADE);
    const nameAt = (level: number): string =>
      `${format(text, level)} ${m.st.GetGeneItemData(gene.base_id)?.name ?? ''}`;

    ui.gene_item.data = geneRecord(gene);
    drawStars(ui.gene_item);
    ui.txt_geneName1.text = nameAt(strg_rank);
    ui.txt_geneName2.text = isHighest ? '已达到最高等级' : nameAt(strg_rank + gained);
    ui.txt_skillInfo.markup = damageText(gene, isHighest ? 0 : gained);

    const hero = m.gene_m.getRoleGene(hid);
    const bond = hero ? tierId(hero.hero_id, m.gene_m.bondLevel(hero, this.pos)) : 0;
    const gives = levelAttributes(m.st, strg_rank, bond);
    const gains = isHighest ? undefined : levelAttributes(m.st, strg_rank + gained, bond);
    showGains(ui.list_attrs, gives, gains);
    ui.in_panel.text = inPanel(hid, gives, gains);
    showPrice(ui.materials, price);

    const canRise = levels > 0;
    ui.btn_evolution.label = levels > 1 ? `进化${format(text, levels)}` : '进化';
    ui.btn_evolution.disabled = !canRise && !this.hold?.isHeld;
    ui.btn_evolution.data = { dot: canRise };
    ui.tip_evolution.visible = lacks === Lack.heroLevel;
    ui.tip_evolution.text = this.neededLevel(strg_rank);
  }

  /** What the next press does. */
  private reach({ strg_rank }: GeneItem) {
    const most = this.ui.btn_fast.selected ? fastLevels : 1;
    return climb(m.st, strg_rank, most, m.role_m.getRoleGrade(this.hid) ?? 0, owned);
  }

  private async evolve(): Promise<Answer<unknown> | undefined> {
    const { gene, hid, pos } = this;
    if (!gene) return undefined;
    const { levels, lacks } = this.reach(gene);
    if (levels > 0) {
      return m.gene_m.GeneStrengProto(hid, gene.id, pos, this.ui.btn_fast.selected ? 2 : 1);
    }
    const reasons = {
      [Lack.nothing]: '已达到最高等级',
      [Lack.material]: m.st.getLanguage(Language.COM_LACKMATERIAL),
      [Lack.heroLevel]: this.neededLevel(gene.strg_rank),
      [Lack.money]: m.st.getLanguage(Language.COM_LACKCOINS),
    };
    tell(reasons[lacks]);
    this.redraw();
    return undefined;
  }

  /** Tells which hero level the next level of a gene needs. */
  private neededLevel(level: number): string {
    return lacksLevel(m.st.getGeneLvItem(level + 1)?.hero_lv ?? 0);
  }
}
