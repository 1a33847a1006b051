/*
 * Fills the page layout either with the worn armour or with the empty place, and switches two
 * boxes so that just one of them shows. Drawing armour works out the refined percentage first,
 * since both the gauge and the attribute rows depend on it; skills and cost come from the worn
 * piece and its refining row. The name of the model on show is kept between draws, so that drawing
 * the same armour again leaves the preview alone until hide clears that name.
 */
import { set } from '#engine';
import type { OuterMechaViewLayout } from '#layouts/Scenes/mecha/OuterMechaView';
import type { vorlane_pt } from '#messages';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { QualityColor } from '#src/Const/QualityColor';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import type { IT_itemequip, IT_itemequiprefine } from '#tables';
import { showPrice } from '../../Common/prices/showPrice';
import { UID3ModelShowComp } from '../../Common/UID3ModelShowComp';
import { type Refined, refinedPercent } from '../refining';

/** Colours of the percentage, each with the last value that it stands for. */
const bands = [
  [15, Colors.GREEN],
  [30, Colors.BLUE],
  [60, Colors.PURPLE],
  [100, Colors.ORANGE],
] as const;
/** Percent for which a lamp stands. */
const lampStep = 4;

const colored = (text: string, color: string, size = 22) => RichTxt.HtmlDivFont(text, color, false, size);
const way = (text: string): string => `前往${colored(text, Colors.FRONT_GREEN)}`;

/** Armour in its gantry, with what it gives and what the next refining can add; or the free place for it. */
export class OuterMechaView {
  /** What hangs there. */
  private model = '';

  constructor(private readonly ui: OuterMechaViewLayout) {}

  /** The page leaves the screen. */
  hide(): void {
    // With the name cleared, the next hang shows even the same model again; if it stayed, hang
    // would return early and the preview would remain hidden.
    this.model = '';
    this.preview?.hide();
  }

  /** `hasSpare`: some armour lies in the bag. */
  drawEmpty(hasSpare: boolean): void {
    const { ui } = this;
    this.showBox(false);
    this.hide();
    set(ui.lab_name, { text: '尚未穿戴机甲', color: Colors.WHITE_BRIGHT });
    ui.red.visible = hasSpare;
    ui.desc.text = m.st.getLanguage(Language.PERSON_OUT_MECHA);
    ui.box_shop.data = { shop: way('道具商店') };
    ui.box_gather.data = { gather: way('合成') };
  }

  draw(worn: vorlane_pt.Pt_EquipList, gear: IT_itemequip, refining: IT_itemequiprefine): void {
    const { ui } = this;
    const percent = refinedPercent(refining, worn.refine_attr);
    this.showBox(true);
    this.hang(m.st.getModelRes(gear.mode) ?? '');
    set(ui.lab_name, { text: gear.name, color: QualityColor[gear.rare] ?? Colors.WHITE_BRIGHT });
    this.drawGauge(percent);
    // Only exactly 100 counts as perfect, and the rows then say so in place of a range.
    ui.list_desc.fill(attributesOf(gear, refining, worn.refine_attr, percent === 100));
    const { skill_list } = worn;
    // Skills of the worn piece win; if it has none, the second value of each activation entry is
    // shown instead.
    this.drawSkills(skill_list.length > 0 ? skill_list : refining.activation.map(([, skill]) => skill));
    showPrice(ui.list_cost, refining.item, { enough: Colors.GREEN });
  }

  private get preview(): UID3ModelShowComp | null {
    return this.ui.model.getScript(UID3ModelShowComp);
  }

  private showBox(isWorn: boolean): void {
    this.ui.box_normal.visible = isWorn;
    this.ui.box_null.visible = !isWorn;
  }

  private hang(model: string): void {
    if (model === this.model) return;
    this.model = model;
    this.preview?.show();
    this.preview?.showModel(model);
  }

  private drawGauge(percent: number): void {
    const { lamps, img_grade, progress } = this.ui;
    // Takes the first band whose last value isn't below the percentage: 15 gives band 0, 16 gives
    // band 1, 61 gives band 3. Above 100 nothing matches, the index is -1 and the text falls back
    // to orange.
    const band = bands.findIndex(([last]) => percent <= last);
    lamps.children.forEach((lamp, i) => {
      // Only full steps light a lamp: 10 percent gives floor(10 / 4) = 2, so the lamps 0 and 1 are
      // lit.
      lamp.visible = i < Math.floor(percent / lampStep);
    });
    img_grade.index = band;
    progress.markup = `精炼度:${colored(`${percent}%`, bands[band]?.[1] ?? Colors.ORANGE, 26)}`;
  }

  private drawSkills(skills: readonly number[]): void {
    const { lab_skill, list_skill } = this.ui;
    lab_skill.visible = skills.length > 0;
    list_skill.fill(
      skills.flatMap((id) => {
        // An id without a skill row yields no name, and the empty array drops it from the list.
        const { name, desc = '' } = m.st.getSkillItem(id) ?? {};
        return name ? { skill: colored(`【${name}】`, Colors.ORANGE) + colored(desc, Colors.WHITE) } : [];
      }),
    );
  }
}

/** What armour gives with its refining, and the range of what the next one adds. */
function attributesOf(
  { base_attribute }: IT_itemequip,
  { refine }: IT_itemequiprefine,
  refined: Refined,
  isPerfect: boolean,
) {
  return base_attribute.map(([id, value]) => {
    // Rows follow the base attributes, so a refined value for any other id isn't listed. A base of
    // 100 with 20 refined reads +120.
    const more = refined.find(({ attr_id }) => attr_id === id)?.attr_val ?? 0;
    const [, least, most] = refine.find(([attribute]) => attribute === id) ?? [];
    // Stays empty when refining has no entry for this attribute, or when its upper end is 0.
    const range = most ? `随机 ${colored(` +${least}~${most}`, Colors.GREEN)}` : '';
    return {
      attr: `${m.st.getRoleSumAttr(id)?.display_name ?? ''} +${value + more}`,
      range: isPerfect ? colored('已精炼至完美', Colors.GREEN) : range,
    };
  });
}
