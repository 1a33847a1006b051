import { GeneUnlockViewLayout } from '#layouts/Scenes/Gene/GeneUnlockView';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { convertSkillDesByLv } from '#src/Torv/TorvEngine/EngineUI/richText/skillText';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { openItemsTip } from '../../Common/goods/detailTips';
import { tierId } from '../../Common/growth/tierId';
import { HeroPage } from '../../Common/pages/HeroPage';
import { showRules } from '../../Common/pages/showRules';
import { canPay } from '../../Common/prices/purse';
import { showPrice } from '../../Common/prices/showPrice';
import { geneTiers } from '../geneLadders';
import { drawStars, slotRecord } from './geneCells';
import { lacksLevel } from './lacksLevel';

const slots = 7;

/** Opens a hero's slots for genes, one after the other. */
export class GeneUnlockUIView extends HeroPage<GeneUnlockViewLayout> {
  static readonly _name = 'GeneUnlockUIView';
  static readonly layout = GeneUnlockViewLayout;
  static readonly ress = ['res/atlas/uiRes/skill.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.gene_m.changed, m.bag_m.item_num_change, m.role_m.roleDataChange];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { unlock_btn, jobMsg, rule_tips, gene_list } = this.ui;
    gene_list.renderHandler = drawStars;
    unlock_btn.on('click', () => void this.press(unlock_btn, () => this.unlock()), this);
    jobMsg.on('click', () => void m.gene_m.showGeneTalent(this.hid), this);
    rule_tips.on('click', () => showRules(Language.GENE_RULE, Language.GENE_RULE_DES_2), this);
  }

  override afterShow(): void {
    super.afterShow();
    void this.showHeads(this.ui.role_box, (hid) => m.gene_m.redot_gene_unlock(hid));
  }

  protected override draw(): void {
    const { hid, ui } = this;
    const hero = m.gene_m.getRoleGene(hid);
    if (!hero) return;
    const { hero_id, talent_lv } = hero;
    const { now, next, price } = this.tier;
    const places = Array.from({ length: slots }, (_, i) => i + 1);
    ui.gene_list.fill(
      places.map((pos) => ({ ...slotRecord(m.gene_m.slotOf(hid, pos)), light: pos === talent_lv + 1 })),
    );
    ui.role_name.text = m.role_m.getRoleById(hid)?.h_name ?? '';
    ui.gene_talent_name.text = `${m.st.getProfessionName(hero_id)} ${talent_lv}阶`;

    const isFull = !next;
    ui.lock_item_name.text = isFull ? '七个注射槽都已开放' : `第${talent_lv + 1}个注射槽`;
    ui.need_level.visible = !isFull;
    ui.need_level.text = lacksLevel(now?.need_lv ?? 0);
    ui.need_level.color = this.hasLevel ? Colors.GREEN : Colors.RED;
    this.drawTalent(hero_id, talent_lv);
    const change = isFull ? {} : { arrow: true, next: String(talent_lv + 1) };
    ui.gains.fill([{ name: '注射槽', now: String(talent_lv), ...change }]);
    showPrice(ui.use_items, price);
    ui.max_tips.visible = isFull;
    ui.unlock_btn.visible = !isFull;
    ui.unlock_btn.data = { dot: this.hasLevel && canPay(price) };
  }

  /** What the class learns next. */
  private drawTalent(classId: number, tier: number): void {
    const { skillBox } = this.ui;
    const { lv, skill } = m.st.getAllTalentSkills(classId).find((row) => row.lv > tier && row.skill) ?? {};
    const talent = m.st.getSkillItem(skill?.[0]);
    skillBox.visible = talent !== undefined;
    if (!talent) return;
    const { icon, name, desc } = talent;
    const descL = convertSkillDesByLv(desc, 1, 1);
    skillBox.data = { icon, name, descL, when: `随第${lv}个注射槽激活` };
  }

  /** The row of the slots that are open, and what the next one takes. */
  private get tier() {
    const { hero_id = 0, talent_lv = 0 } = m.gene_m.getRoleGene(this.hid) ?? {};
    return geneTiers.at(m.st, tierId(hero_id, talent_lv));
  }

  private get hasLevel(): boolean {
    return (m.role_m.getRoleGrade(this.hid) ?? 0) >= (this.tier.now?.need_lv ?? 0);
  }

  private async unlock(): Promise<Answer<unknown> | undefined> {
    const { hid } = this;
    const { now, price } = this.tier;
    const short = price.find((cost) => !canPay([cost]));
    if (short) {
      void openItemsTip(short[0]);
      return undefined;
    }
    if (!this.hasLevel) {
      tell(lacksLevel(now?.need_lv ?? 0));
      return undefined;
    }
    const answer = await m.gene_m.GeneUnlockPosProto(hid);
    if (answer.ok && now?.wear_unlock && this.isShow())
      void m.gene_m.showGeneUnlockPopup(answer.data.pos_id, hid);
    return answer;
  }
}
