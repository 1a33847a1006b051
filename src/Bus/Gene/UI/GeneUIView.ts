import { type Sprite3D, Vector3 } from '#d3';
import { GeneViewLayout } from '#layouts/Scenes/Gene/GeneView';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { format } from '#src/Torv/TorvCore/utils/format';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { HeroPage } from '../../Common/pages/HeroPage';
import { showRules } from '../../Common/pages/showRules';
import { UID3ModelShowComp } from '../../Common/UID3ModelShowComp';
import { drawStars, slotRecord } from './geneCells';
import { openSlotTip } from './geneTips';

/** Height of the strand for each stage unit that the slots are scrolled. */
const rise = 0.01;
/** Room above a slot that is scrolled to. */
const headroom = 200;
/** Middle of a slot, and the size of the light around it. */
const middle = { x: 62, y: 62 };
const light = { scale: [1.18] } as const;

/** What the page is told. */
interface Told {
  /** Slots that have just opened, and whose they are. */
  readonly unlockPos: readonly number[];
  readonly unlockRole: number;
}

/** A hero's genes, along a strand that moves with them; here genes are put into free slots. */
export class GeneUIView extends HeroPage<GeneViewLayout> {
  static readonly _name = 'GeneUIView';
  static readonly layout = GeneViewLayout;
  /** The strand with its stage and its ground. */
  static readonly ress = [
    'd3Res/d3Scenes/character_gene.ls',
    'd3Res/d3Effects/jiyinzu_dna_bg.lh',
    'd3Res/d3Effects/jiyinzu_dna.lh',
  ];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.gene_m.changed, m.role_m.roleDataChange];
  private strand: Sprite3D | null = null;
  /** The light that each slot shows; 0 for none. */
  private lights: number[] = [];
  /** Whose slots are scrolled to where something waits. */
  private placed = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { gene_boxs, rule_tips, talent } = this.ui;
    talent.on('click', () => void m.gene_m.showGeneTalent(this.hid), this);
    rule_tips.on('click', () => showRules(Language.GENE_RULE, Language.GENE_RULE_DES_1), this);
    for (const [i, cell] of this.cells.entries()) cell.on('click', () => this.tap(i + 1), this);
    gene_boxs.scrollBar.on('change', this.moveStrand, this);
  }

  override afterShow(): void {
    super.afterShow();
    this.placed = 0;
    this.showStrand();
    void this.showHeads(this.ui.main_box, (hid) => m.gene_m.redot_gene_injection(hid));
  }

  override afterHide(): void {
    this.strand = null;
    for (const place of this.cells.keys()) this.shine(place, 0);
    super.afterHide();
  }

  override onUpdateUI({ unlockPos, unlockRole }: Told): void {
    // the heads may still load
    this.choose(unlockRole);
    m.common_tab.selectRoleByHid(unlockRole);
    for (const pos of unlockPos) m.ueMgr.show(UE.UE_ANI_GENE_UNLOCK_BOOM, this.cells[pos - 1], middle);
  }

  private showStrand(): void {
    this.preview?.show();
    this.preview?.showEffect(m.yd3Mgr.getEffectUrl('jiyinzu_dna_bg'));
    this.preview?.showEffect(m.yd3Mgr.getEffectUrl('jiyinzu_dna'), (strand) => {
      this.strand = strand;
      this.moveStrand();
    });
  }

  protected override draw(): void {
    const { hid, ui } = this;
    const genes = m.gene_m.getRoleGene(hid);
    if (!genes) return;
    ui.talent.data = { name: m.st.getProfessionName(genes.hero_id), lv: `${genes.talent_lv}阶` };
    ui.role_name.text = m.role_m.getRoleById(hid)?.h_name ?? '';
    const waiting = m.gene_m.slotToInject(hid);
    for (const [i, cell] of this.cells.entries()) {
      const slot = m.gene_m.slotOf(hid, i + 1);
      cell.data = {
        ...slotRecord(slot),
        ...textsOf(hid, i + 1),
        dot: slot?.pos_id === waiting,
      };
      drawStars(cell);
      const level = slot?.gene_item?.strg_rank;
      this.shine(i, level === undefined ? 0 : UE.GENE_RARE_1 - 1 + (m.st.getGeneLvItem(level)?.quality ?? 1));
    }
    if (this.placed !== hid) this.scrollTo(waiting);
    this.placed = hid;
  }

  private get cells() {
    const { item0, item1, item2, item3, item4, item5, item6 } = this.ui;
    return [item0, item1, item2, item3, item4, item5, item6];
  }

  private get preview(): UID3ModelShowComp | null {
    return this.ui.box_render.getScript(UID3ModelShowComp);
  }

  private tap(pos: number): void {
    const slot = m.gene_m.slotOf(this.hid, pos);
    if (!slot) refuse('未解锁');
    else if (slot.gene_item) void openSlotTip(this.hid, pos, slot.gene_item);
    else void m.gene_m.showGeneReplace(pos, this.hid);
  }

  private shine(place: number, effect: number): void {
    const before = this.lights[place] ?? 0;
    if (before === effect) return;
    // under the picture and the stars
    const frame = this.cells[place]?.getChildByName('frame');
    if (before) m.ueMgr.hide(before, frame);
    if (effect) m.ueMgr.show(effect, frame, middle, null, light);
    this.lights[place] = effect;
  }

  private scrollTo(pos: number): void {
    this.ui.gene_boxs.scrollBar.value = (this.cells[pos - 1]?.y ?? 0) - headroom;
  }

  private moveStrand(): void {
    const height = this.ui.gene_boxs.scrollBar.value * rise;
    if (this.strand && !this.strand.destroyed) this.strand.localPosition = new Vector3(0, height, 0);
  }
}

/** What stands below a hero's slot: its gene, or when it can open. */
function textsOf(hid: number, pos: number) {
  const levelOf = (level: number): string => format(m.st.getLanguage(Language.COM_GRADE), level);
  const slot = m.gene_m.slotOf(hid, pos);
  if (!slot) {
    const needed = m.st.getGeneUnlockItem(m.gene_m.getRoleGene(hid)?.hero_id, pos - 1)?.need_lv ?? 0;
    return { level: needed > (m.role_m.getRoleGrade(hid) ?? 0) ? `${levelOf(needed)}开放` : '待解锁' };
  }
  if (!slot.gene_item) return {};
  const { strg_rank, base_id } = slot.gene_item;
  return { widget: true, level: levelOf(strg_rank), name: m.st.GetGeneItemData(base_id)?.name ?? '' };
}
