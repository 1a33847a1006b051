import { set } from '#engine';
import { BloodLineViewLayout } from '#layouts/Scenes/BloodLine/BloodLineView';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { QualityColor } from '#src/Const/QualityColor';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { UE } from '#src/Const/UE';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { convertSkillDesByLv } from '#src/Torv/TorvEngine/EngineUI/richText/skillText';
import { showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_blood, IT_bloodstrengthen } from '#tables';
import { shineGains, showGains } from '../Common/growth/showGains';
import { LiveView } from '../Common/pages/LiveView';
import { showRules } from '../Common/pages/showRules';
import { showPrice } from '../Common/prices/showPrice';
import { bloodLadder } from './bloodLadder';

/** Steps of a rank. */
const stretch = 10;
const steps = { taken: 'uiRes/common2/ty_btn_work_bule.png', open: 'uiRes/common2/ty_btn_work_gary.png' };

/** The bloodlines, and one of them with its rank, what it gives and what its next step costs. */
export class BloodLineUIView extends LiveView<BloodLineViewLayout> {
  static readonly _name = 'BloodLineUIView';
  static readonly layout = BloodLineViewLayout;
  static readonly ress = ['res/atlas/uiRes/bloodLine.atlas', 'res/atlas/uiRes/skill.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.blood_m.levels.changed, m.bag_m.item_num_change];
  /** Row of `cfg_blood`; 0 before the records are there. */
  private chosen = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { bloodItemList, upBtn, helpBtn } = this.ui;
    bloodItemList.pointerHandler = ({ kind }, index) => {
      if (kind !== 'click') return;
      this.chosen = rowOf(this.ids[index])?.blood_id ?? 0;
      this.redraw();
    };
    upBtn.on('click', () => void this.climb(upBtn, () => this.raise()), this);
    helpBtn.on('click', () => showRules(Language.BLOOD_RULE, Language.BLOOD_RULE_DES_1), this);
  }

  override onLanguage(): void {
    this.ui.helpBtn.label = m.st.getLanguage(Language.BLOOD_UP_RULE_HEAD);
    this.ui.maxLvShow.text = m.st.getLanguage(Language.BLOOD_UP_LEVEL_FULL_1);
  }

  override afterShow(): void {
    this.chosen = 0;
    super.afterShow();
  }

  override afterHide(): void {
    m.ueMgr.hide(UE.UE_FORGE_MAIN_LEVEL_UP, this.ui.selectBloodItem);
    super.afterHide();
  }

  protected override load() {
    return m.blood_m.levels.load();
  }

  protected override draw(): void {
    const { ui, ids } = this;
    this.chosen ||= rowOf(ids.find((id) => m.blood_m.isCanUp(id)) ?? ids[0])?.blood_id ?? 0;
    ui.bloodItemList.fill(ids.map((id) => this.cellOf(id)));
    const { now, next, gives, gains, price } = bloodLadder.at(m.st, this.id);
    const blood = bloodOf(now);
    if (!now || !blood) return;
    this.drawBlood(blood, now);
    showGains(ui.attList, gives, next && gains);
    showPrice(ui.costList, price);
    const isRankUp = (next?.rank ?? 0) > now.rank;
    const word = isRankUp ? Language.BLOOD_UP_LABEL_TEXT_1 : Language.BLOOD_UP_LABEL_TEXT_2;
    ui.upBtn.label = m.st.getLanguage(word);
    ui.upBtn.visible = next !== undefined;
    const canRise = m.blood_m.isCanUp(this.id);
    ui.upBtn.disabled = !canRise;
    ui.upBtn.data = { dot: canRise };
    ui.maxLvShow.visible = !next;
  }

  private get ids(): readonly number[] {
    return m.blood_m.levels.value?.blood_list ?? [];
  }

  /** The row on which the chosen bloodline stands. */
  private get id(): number {
    return this.ids.find((id) => rowOf(id)?.blood_id === this.chosen) ?? 0;
  }

  private cellOf(id: number) {
    const row = rowOf(id);
    const { blood_icon = '', blood_name = '' } = bloodOf(row) ?? {};
    return {
      icon: { skin: blood_icon, grey: !row?.rank },
      name: blood_name,
      note: levelText(row),
      selectImg: row?.blood_id === this.chosen,
      dot: m.blood_m.isCanUp(id),
    };
  }

  private drawBlood(
    { blood_name, blood_icon, blood_detail, skill_id }: IT_blood,
    row: IT_bloodstrengthen,
  ): void {
    const { ui } = this;
    const { rank, rare, lv = 0, skill_lv } = row;
    const color = QualityColor[rare] ?? '';
    set(ui.bloodName, { text: blood_name, color });
    set(ui.bloodLv, { text: levelText(row), color });
    ui.bloodDesc.text = blood_detail;
    ui.selectBloodItem.data = {
      frame: rareFrameSrc[rare] ?? '',
      icon: { skin: blood_icon, grey: !rank },
    };
    ui.steps.fill(Array.from({ length: stretch }, (_, i) => ({ skin: i < lv ? steps.taken : steps.open })));
    const { name = '', icon = '', desc } = m.st.getSkillItem(skill_id) ?? {};
    // one that still sleeps says what it will do first
    const descL = convertSkillDesByLv(desc, Math.max(1, skill_lv));
    ui.skillBox.data = { icon: { skin: icon, grey: !skill_lv }, name, lv: `LV.${skill_lv}`, descL };
  }

  private async raise(): Promise<Answer<unknown> | undefined> {
    const { id } = this;
    if (!m.blood_m.isCanUp(id)) return undefined;
    const answer = await m.blood_m.upBloodRankAndLv(id);
    if (answer.ok && this.isShow()) {
      showTipsDownToUp('升级成功', 30);
      shineGains(this.ui.attList);
      m.ueMgr.show(UE.UE_FORGE_MAIN_LEVEL_UP, this.ui.selectBloodItem);
    }
    return answer;
  }
}

const rowOf = (id: number | undefined) => m.st.table.cfg_bloodstrengthen.rows.get(String(id));
const bloodOf = (row: IT_bloodstrengthen | undefined) => m.st.table.cfg_blood.rows.get(String(row?.blood_id));

function levelText(row: IT_bloodstrengthen | undefined): string {
  const level = row?.lv ? `${row.lv}${m.st.getLanguage(Language.BLOOD_UP_LEVEL)}` : '';
  return `${row?.rank ?? 0}${m.st.getLanguage(Language.BLOOD_UP_LEVEL_RANK)}${level}`;
}
