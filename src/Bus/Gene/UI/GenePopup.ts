import { backOut, type Node, realClock, set, tween } from '#engine';
import { GenePopupLayout } from '#layouts/Scenes/Gene/GenePopup';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { convertSkillDesByLv } from '#src/Torv/TorvEngine/EngineUI/richText/skillText';
import { convertAll } from '#src/Torv/TorvEngine/EngineUI/richText/tags';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { beSeen } from '../../Common/touch/outlastTap';
import type { GeneItem } from '../GeneRecords';
import { drawStars, geneRecord } from './geneCells';

const entrance = 300;
/** Where the light stands on the gene. */
const place = { x: 70, y: 70 };
const light = { scale: [1.3] } as const;

/** Presents a gene that has just come, and leads to whoever could use it. */
export class GenePopup extends UIPanel<GenePopupLayout> {
  static readonly _name = 'GenePopup';
  static readonly layout = GenePopupLayout;
  override layerType = LayerType.PopUpUILayer;
  private glow = 0;
  /** Who could use it. */
  private hid: number | undefined;

  override afterInit(): void {
    this.ui.btn_sure.on('click', this.leave, this);
  }

  override onClickMask(): void {
    this.onHide();
  }

  override afterHide(): void {
    tween.stop(this.ui.anthor_c);
    this.dim();
  }

  override onUpdateUI(gene: GeneItem): void {
    const { ui } = this;
    const { name = '', skill_id } = m.st.GetGeneItemData(gene.base_id) ?? {};
    const skill = m.st.getSkillItem(skill_id);
    const level = m.st.getGeneLvItem(Math.max(1, gene.strg_rank));
    this.dim();
    this.glow = UE.GENE_RARE_1 - 1 + (level?.quality ?? 1);
    this.hid = m.gene_m.heroFor(gene);
    ui.geneItem.data = geneRecord(gene);
    drawStars(ui.geneItem);
    ui.txt_title.text = name;
    const effect = skill?.desc ? convertSkillDesByLv(skill.desc, 1, 1) : m.st.getLanguage(Language.COM_NODES);
    ui.txt_des.markup = convertAll(effect);
    const kinds = m.st.getLanguage(Language.GENE_SKILL_TYPE).split(',');
    ui.txt_skill.text = (skill && kinds[skill.skill_type + 1]) ?? '';
    const gains = level?.attribute?.filter(([, gain]) => gain > 0) ?? [];
    ui.list_att.fill(m.gene_m.attribute(gains));
    ui.btn_sure.label = this.hid ? '去注射' : '确 定';
    this.enter();
  }

  private enter(): void {
    beSeen();
    const { anthor_c } = this.ui;
    tween.stop(anthor_c);
    set(anthor_c, { alpha: 0, scaleY: 0 });
    const shine = (): void => {
      for (const effect of [this.glow, UE.UE_LIGHTNING]) m.ueMgr.show(effect, this.frame, place, null, light);
    };
    tween.to(anthor_c, { alpha: 1, scaleY: 1 }, entrance, { ease: backOut, clock: realClock, onEnd: shine });
  }

  /** The light stands under the picture. */
  private get frame(): Node | null {
    return this.ui.geneItem.getChildByName('frame');
  }

  private dim(): void {
    if (this.glow) m.ueMgr.hide(this.glow, this.frame);
  }

  private leave(): void {
    this.onHide();
    if (this.hid) void m.gene_m.showGeneAndShowUnlockAnim([], this.hid);
  }
}
