import { GeneAffineViewLayout } from '#layouts/Scenes/Gene/GeneAffineView';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { openItemsTip } from '../../Common/goods/detailTips';
import { merged } from '../../Common/goods/merged';
import { inPanel } from '../../Common/growth/inPanel';
import type { Attributes } from '../../Common/growth/Ladder';
import { shineGains, showGains } from '../../Common/growth/showGains';
import { tierId } from '../../Common/growth/tierId';
import { showRules } from '../../Common/pages/showRules';
import { owned } from '../../Common/prices/purse';
import { HoldRepeat } from '../../Common/touch/HoldRepeat';
import type { GeneSlot } from '../GeneRecords';
import { geneBonds } from '../geneLadders';
import { levelAttributes } from '../levelAttributes';
import { GeneSlotPage } from './GeneSlotPage';

/** Height of a full gauge. */
const fullGauge = 182;
/** So many requests may be under way; on a slow line the finger doesn't run ahead of what the player sees. */
const mostUnderWay = 10;

/** Brings the slots of a hero closer to their genes, one item after the other while the button is held. */
export class GeneAffineUIView extends GeneSlotPage<GeneAffineViewLayout> {
  static readonly _name = 'GeneAffineUIView';
  static readonly layout = GeneAffineViewLayout;
  static readonly ress = ['res/atlas/uiRes/gene.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.gene_m.changed, m.bag_m.item_num_change];
  protected override readonly places = 7;
  /** The item that the player has chosen to feed; 0 leaves it to the page. */
  private chosen = 0;
  /** Items that were fed and not answered yet. */
  private readonly underWay: number[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_affine, btn_auto, rule_tips, consume } = this.ui;
    new HoldRepeat(this, btn_affine, { waits: [400, 400, 400, 100], from: 'press' }, () => this.feed());
    btn_auto.on('change', this.redraw, this);
    rule_tips.on('click', () => showRules(Language.GENE_RULE, Language.GENE_RULE_DES_5), this);
    consume.pointerHandler = ({ kind }, index) => {
      const item = this.materials[index]?.[0];
      if (kind !== 'click' || !item) return;
      if (item === this.material) void openItemsTip(item);
      this.chosen = item;
      this.redraw();
    };
  }

  override afterShow(): void {
    this.chosen = 0;
    this.ui.btn_auto.selected = false;
    super.afterShow();
  }

  protected override heroDot(hid: number): boolean {
    return m.gene_m.redot_gene_affinity(hid);
  }

  protected override slotDot({ pos_id, gene_item }: GeneSlot): boolean {
    return Boolean(gene_item) && m.gene_m.redot_slot_affine(this.hid, pos_id);
  }

  /** Every open slot has a bond, also while it is free. */
  protected override get slots(): readonly GeneSlot[] {
    return m.gene_m.getRoleGene(this.hid)?.hero_genes_info ?? [];
  }

  protected override noteOf({ pos_id }: GeneSlot) {
    const { lv, exp, now, next } = this.bondOf(pos_id);
    const share = next ? exp / Math.max(1, now?.affinity_need ?? 0) : 1;
    return { gauge: { height: Math.round(fullGauge * Math.min(1, share)) }, lv: `${lv}级` };
  }

  protected override draw(): void {
    const { ui } = this;
    if (ui.btn_auto.selected) this.pos = this.lowest;
    const slot = this.drawSlots();
    const { lv, exp, now, next } = this.bondOf(this.pos);
    ui.txt_title.text = `第${this.pos}注射槽    亲和等级：${lv}级`;
    ui.txt_affine_value.text = next ? `亲和值：${exp}/${now?.affinity_need ?? 0}` : '已达到最高等级';
    const bonus = { name: '等级属性', now: bonusOf(now), next: next && bonusOf(next) };
    const [gives, gains] = [this.givenAt(lv), next && this.givenAt(lv + 1)];
    showGains(ui.cur_attr, gives, gains, [bonus]);
    ui.in_panel.text = inPanel(this.hid, gives, gains);
    const materials = next ? this.materials : [];
    ui.consume.fill(materials.map(([item, points]) => this.materialRecord(item, points)));
    ui.btn_affine.visible = Boolean(slot?.gene_item) && next !== undefined;
    ui.btn_affine.data = { dot: slot ? this.slotDot(slot) : false };
    ui.none_tips.visible = !slot?.gene_item;
    ui.max_tips.visible = Boolean(slot?.gene_item) && !next;
  }

  private get materials() {
    return m.gene_m.affineMaterials(this.hid, this.pos) ?? [];
  }

  /** What the next press feeds: the player's choice while there is some, else the strongest that there is. */
  private get material(): number {
    const items = this.materials.map(([item]) => item);
    const left = items.filter((item) => this.left(item) > 0);
    return (left.includes(this.chosen) ? this.chosen : left.at(-1)) ?? items[0] ?? 0;
  }

  /** How many of an item the player has besides those that are on their way. */
  private left(item: number): number {
    return owned(item) - this.underWay.filter((one) => one === item).length;
  }

  /** The slot whose gene is the least close to it, the first of several. */
  private get lowest(): number {
    const slots = this.slots.filter(({ gene_item }) => gene_item);
    const [first] = slots.sort((a, b) => this.bondOf(a.pos_id).lv - this.bondOf(b.pos_id).lv);
    return first?.pos_id ?? this.pos;
  }

  private bondOf(pos: number) {
    const hero = m.gene_m.getRoleGene(this.hid);
    const { lv = 0, exp = 0 } = hero?.hero_genes_aff.find(({ pos_id }) => pos_id === pos) ?? {};
    return { lv, exp, ...geneBonds.at(m.st, tierId(hero?.hero_id ?? 0, lv)) };
  }

  /** What the chosen slot gives at a level of its bond, with the levels of its gene. */
  private givenAt(lv: number): Attributes {
    const { hero_id = 0 } = m.gene_m.getRoleGene(this.hid) ?? {};
    const level = m.gene_m.slotOf(this.hid, this.pos)?.gene_item?.strg_rank ?? 0;
    const bond = tierId(hero_id, lv);
    return merged([...levelAttributes(m.st, level, bond), ...geneBonds.at(m.st, bond).gives]);
  }

  private materialRecord(item: number, points: number) {
    const { rare = 0, src = '' } = m.st.GetItemData(item) ?? {};
    const has = owned(item);
    return {
      frame: rareFrameSrc[rare],
      skin: src,
      num: { text: `${numTranfer(has, 0)}/1`, color: has > 0 ? Colors.GAIN : Colors.LOSS },
      points: `+${points}`,
      selectFrame: item === this.material,
    };
  }

  private async feed(): Promise<Answer<unknown> | boolean> {
    const { hid, pos, material } = this;
    if (this.underWay.length >= mostUnderWay) return true;
    if (this.left(material) <= 0) {
      const isEmpty = owned(material) <= 0;
      if (isEmpty) refuse(m.st.getLanguage(Language.COM_LACKMATERIAL));
      return !isEmpty;
    }
    const { lv } = this.bondOf(pos);
    this.underWay.push(material);
    const answer = await m.gene_m.GeneAffineProto(hid, pos, material);
    this.underWay.splice(this.underWay.indexOf(material), 1);
    const hasRisen = hid === this.hid && this.bondOf(pos).lv > lv;
    if (hasRisen && this.isShow()) shineGains(this.ui.cur_attr);
    return answer;
  }
}

/** What a bond adds to the attributes that come from the level of the gene. */
const bonusOf = ({ skill = 0 }: { readonly skill?: number } = {}): string => `+${skill / 10000}%`;
