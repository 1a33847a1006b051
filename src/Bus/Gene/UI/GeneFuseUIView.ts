import type { Node } from '#engine';
import { GeneFuseViewLayout } from '#layouts/Scenes/Gene/GeneFuseView';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { format } from '#src/Torv/TorvCore/utils/format';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { openGenesTip, openSkillTip } from '../../Common/goods/detailTips';
import { inPanel } from '../../Common/growth/inPanel';
import { setStars } from '../../Common/growth/setStars';
import { shineGains, showGains } from '../../Common/growth/showGains';
import { showRules } from '../../Common/pages/showRules';
import { isShort } from '../../Common/prices/purse';
import { showPrice } from '../../Common/prices/showPrice';
import type { GeneItem, GeneSlot } from '../GeneRecords';
import { geneStars } from '../geneLadders';
import { GeneSlotPage } from './GeneSlotPage';
import { drawStars, geneRecord } from './geneCells';
import { starCosts } from './starCosts';

/** Gives a gene another star, for one of its kind and for others that the player gives up. */
export class GeneFuseUIView extends GeneSlotPage<GeneFuseViewLayout> {
  static readonly _name = 'GeneFuseUIView';
  static readonly layout = GeneFuseViewLayout;
  static readonly ress = ['res/atlas/uiRes/gene.atlas', 'res/atlas/uiRes/skill.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.gene_m.changed, m.bag_m.item_num_change];
  /** Ids of the genes of other kinds that the player gives up. */
  private given: readonly number[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_fuse, rule_tips, gene_item, next_gene_item, cur_skill, next_skill, list_materials } = this.ui;
    btn_fuse.on('click', () => void this.press(btn_fuse, () => this.fuse()), this);
    rule_tips.on('click', () => showRules(Language.GENE_RULE, Language.GENE_RULE_DES_4), this);
    gene_item.on('click', () => this.tellGene(0), this);
    next_gene_item.on('click', () => this.tellGene(1), this);
    cur_skill.on('click', () => this.tellSkill(0), this);
    next_skill.on('click', () => this.tellSkill(1), this);
    list_materials.renderHandler = (cell, index) => {
      setStars(cell.getChildByName('stars'), this.costs[index]?.stars);
    };
  }

  /** Takes what the player has chosen to give up. */
  override onUpdateUI(given: readonly number[]): void {
    this.given = given;
    this.redraw();
  }

  override afterShow(): void {
    this.given = [];
    super.afterShow();
  }

  override afterHide(): void {
    m.ueMgr.hide(UE.UE_FORGE_MAIN_LEVEL_UP, this.ui.gene_item);
    super.afterHide();
  }

  protected override heroDot(hid: number): boolean {
    return m.gene_m.redot_gene_merge(hid);
  }

  protected override slotDot({ gene_item }: GeneSlot): boolean {
    return gene_item ? m.gene_m.redot_slot_merge(gene_item) : false;
  }

  protected override choose(hid: number): void {
    if (hid !== this.hid) this.given = [];
    super.choose(hid);
  }

  protected override select(pos: number): void {
    if (pos !== this.pos) this.given = [];
    super.select(pos);
  }

  protected override draw(): void {
    const { ui } = this;
    const slot = this.drawSlots();
    const gene = slot?.gene_item;
    ui.all_ui.visible = Boolean(gene);
    ui.none_tips.visible = !gene;
    const { next, gives, gains, price } = geneStars.at(m.st, gene?.star_rank ?? Number.NaN);
    showGains(ui.list_att_cur, gives, next && gains);
    ui.in_panel.text = inPanel(this.hid, gives, next && gains);
    showPrice(ui.list_materials, price, { others: next ? this.costs : [] });
    ui.btn_fuse.visible = next !== undefined;
    ui.btn_fuse.data = { dot: slot ? this.slotDot(slot) : false };
    ui.after.visible = next !== undefined;
    ui.highest.visible = !next;
    if (!gene) return;
    this.drawGene(ui.gene_item, ui.cur_skill, gene);
    if (next) this.drawGene(ui.next_gene_item, ui.next_skill, { ...gene, star_rank: gene.star_rank + 1 });
  }

  private get gene(): GeneItem | undefined {
    return m.gene_m.slotOf(this.hid, this.pos)?.gene_item ?? undefined;
  }

  /** The genes that the next star costs. */
  private get costs() {
    const { gene, chosen } = this;
    return gene ? starCosts(gene, chosen, () => this.chooseOthers()) : [];
  }

  /** What the player gives up, as far as it is still there. */
  private get chosen(): GeneItem[] {
    return this.given.flatMap((id) => m.gene_m.oneGeneByUid(id) ?? []);
  }

  private drawGene(cell: Node, skillBox: Node, gene: GeneItem): void {
    const { name = '', skill_id } = m.st.GetGeneItemData(gene.base_id) ?? {};
    const level = format(m.st.getLanguage(Language.COM_GRADE), gene.strg_rank);
    cell.data = { ...geneRecord(gene), name: `${level} ${name}` };
    drawStars(cell);
    const skill = m.st.getSkillItem(skill_id);
    skillBox.data = { skin: skill?.icon ?? '', name: `${skill?.name ?? ''} LV.${skillLevel(gene)}` };
  }

  private chooseOthers(): void {
    const { gene } = this;
    if (gene) void m.gene_m.showGeneSelectMerge(gene.base_id, gene.star_rank);
  }

  private async fuse(): Promise<Answer<unknown> | undefined> {
    const { hid, pos, gene, chosen } = this;
    if (!gene) return undefined;
    const missing = this.costs.find(({ need, has }) => has < need);
    if (missing) {
      tell(m.st.getLanguage(Language.COM_LACKMATERIAL));
      missing.tip();
      return undefined;
    }
    if (isShort(geneStars.at(m.st, gene.star_rank).price)) return undefined;
    const ids = chosen.map(({ id }) => id);
    const answer = await m.gene_m.GeneFuseProto(hid, gene.id, pos, ids);
    if (answer.ok && this.isShow() && gene.id === this.gene?.id) {
      shineGains(this.ui.list_att_cur);
      m.ueMgr.show(UE.UE_FORGE_MAIN_LEVEL_UP, this.ui.gene_item);
    }
    return answer;
  }

  /** About the gene as it is, or with more stars. */
  private tellGene(more: number): void {
    const { gene } = this;
    if (gene) void openGenesTip([gene.base_id, gene.star_rank + more, gene.strg_rank, gene.limit_id]);
  }

  private tellSkill(more: number): void {
    const { gene } = this;
    const skill = m.st.getSkillItem(m.st.GetGeneItemData(gene?.base_id)?.skill_id);
    if (!gene || !skill) return;
    const star_rank = gene.star_rank + more;
    const [heading = '', ...types] = m.st.getLanguage(Language.GENE_SKILL_TYPE).split(',');
    void openSkillTip(skill.id, true, {
      skill_lv: ` LV.${skillLevel({ star_rank })}`,
      _type: `${heading}:${types[skill.skill_type] ?? ''}`,
      descParams: [gene.strg_rank, star_rank],
      imgBgSkin: m.gene_m.geneQulity(gene.strg_rank),
    });
  }
}

const skillLevel = ({ star_rank }: Pick<GeneItem, 'star_rank'>): number =>
  m.st.getGeneFuseItem(star_rank)?.skill_lv ?? 1;

declare global {
  interface Views {
    GeneFuseUIView: GeneFuseUIView;
  }
}
