import { SoulEquipViewLayout } from '#layouts/Scenes/SoulEquip/SoulEquipView';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_soulmachine } from '#tables';
import { openItemsTip, openSkillTip } from '../Common/goods/detailTips';
import { shineGains } from '../Common/growth/showGains';
import { LiveView } from '../Common/pages/LiveView';
import { HoldRepeat } from '../Common/touch/HoldRepeat';
import { soulLadder, soulSkills } from './soulLadder';

/** What a skill's text begins with: its line of the recording. */
const spoken = /^「.*?」/;

/** The soul machines. One of them plays as much of its recording as it has been fed for. */
export class SoulEquipView extends LiveView<SoulEquipViewLayout> {
  static readonly _name = 'SoulEquipView';
  static readonly layout = SoulEquipViewLayout;
  static readonly ress = [
    'res/atlas/uiRes/skill.atlas',
    'res/atlas/uiRes/goods.atlas',
    'uiRes/SoulEquip/echo.png',
    'uiRes/SoulEquip/heartbeat.png',
  ];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.soulEquip.machines.changed, m.bag_m.item_num_change];
  /** Places of the chosen machine and material. */
  private machine = 0;
  private material = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_sure, list_soulEquip, list_mat } = this.ui;
    new HoldRepeat(this, btn_sure, { waits: [400, 400, 400, 200], from: 'reply' }, () => this.feed());
    list_soulEquip.pointerHandler = ({ kind }, index) => {
      if (kind !== 'click') return;
      this.machine = index;
      this.redraw();
    };
    list_mat.pointerHandler = ({ kind }, index) => {
      if (kind !== 'click') return;
      if (index === this.material) void openItemsTip(this.materials[index] ?? 0);
      this.material = index;
      this.redraw();
    };
    this.slots.forEach((slot, i) => {
      slot.on('click', () => this.showSkill(this.row?.skill[i] ?? 0), this);
    });
  }

  override afterShow(): void {
    this.machine = 0;
    this.material = 0;
    super.afterShow();
  }

  protected override load() {
    return m.soulEquip.machines.load();
  }

  protected override draw(): void {
    const { ui, row, materials } = this;
    const { soulEquip, st } = m;
    ui.list_soulEquip.fill(st.getSoulMachines().map((one) => machineCell(one, one === row)));
    if (!row) return;
    ui.txt_soulEquipName.text = row.name;
    ui.img_soulEquip.skin = row.path;
    this.drawSkills(row);
    this.drawLevel(row);
    ui.list_mat.fill(
      materials.map((item, i) => ({
        img_icon: st.GetItemHeadIcon(item),
        txt_num: `x${m.bag_m.getBagNumByItemId(item)}`,
        img_focusBox: i === this.material,
        img_dot: soulEquip.getSoulEquipMatRedById(row.id, item),
      })),
    );
    ui.img_dot.visible = soulEquip.getSoulEquipMatRedById(row.id, materials[this.material] ?? 0);
  }

  private get row(): IT_soulmachine | undefined {
    return m.st.getSoulMachines()[this.machine];
  }

  private get materials(): number[] {
    return m.st.getSoulMachineItemMatsById(this.row?.id);
  }

  private get slots() {
    const { view_skillItem1, view_skillItem2, view_skillItem3, view_skillItem4 } = this.ui;
    return [view_skillItem1, view_skillItem2, view_skillItem3, view_skillItem4];
  }

  /** What a skill does at the level that it has reached, or would do at its first. */
  private showSkill(skill: number): void {
    const reached = soulSkills(m.st, m.soulEquip.getSoulEquipDataById(this.row?.id ?? 0)?.id ?? 0);
    void openSkillTip(skill, true, { descParams: [reached.get(skill) ?? 1] });
  }

  /** The skills, the line of the last one that has woken, and when the next one does. */
  private drawSkills({ id, skill: skills }: IT_soulmachine): void {
    const { ui } = this;
    const { soulEquip, st } = m;
    const row = soulEquip.getSoulEquipDataById(id)?.id ?? 0;
    const reached = soulSkills(st, row);
    this.slots.forEach((slot, i) => {
      const level = reached.get(skills[i] ?? 0) ?? 0;
      const grey = level === 0;
      slot.visible = i < skills.length;
      slot.data = {
        img_bg: { grey },
        img_icon: { skin: st.getSkillSkin(skills[i]), grey },
        txt_lv: `LV.${level}`,
      };
    });
    const last = skills.findLast((skill) => reached.has(skill));
    ui.txt_record.text = spoken.exec(st.getSkillItem(last)?.desc ?? '')?.[0] ?? '……';
    const next = row ? soulEquip.getNextSkillItem(row) : undefined;
    const [[skill, level] = []] = next?.skill_lv ?? [];
    const { name } = st.getSkillItem(skill) ?? {};
    ui.txt_nextSkillInfo.text = next && name ? `+${next.level}可激活${name}LV.${level}` : '';
  }

  private drawLevel({ id }: IT_soulmachine): void {
    const { ui } = this;
    const { now, next, gives, gains } = soulLadder.at(m.st, m.soulEquip.getSoulEquipDataById(id)?.id ?? 0);
    const exp = m.soulEquip.getSoulEquipCurExpById(id);
    const full = now?.exp ?? 0;
    ui.pro_sign.value = full ? exp / full : 0;
    ui.txt_progressBar.text = now && !next ? '已满级' : `${exp}/${full}`;
    const after = new Map(gains);
    ui.list_attr.fill(
      gives.map(([key, value]) => {
        const { name, val = '' } = returnAttrValItem(key, value);
        const then = returnAttrValItem(key, after.get(key) ?? 0).val ?? '';
        return { txt_head: name, txt_current: val, txt_next: next ? then : 'Max' };
      }),
    );
  }

  /** Feeds one piece of the chosen material. */
  private async feed(): Promise<Answer<unknown> | undefined> {
    const { row, materials } = this;
    const item = materials[this.material];
    const level = m.soulEquip.getSoulEquipDataById(row?.id ?? 0);
    if (!item || !level) return undefined;
    if (m.bag_m.getBagNumByItemId(item) < 1) {
      refuse(m.st.getLanguage(Language.COM_LACKMATERIAL));
      return undefined;
    }
    const answer = await m.soulEquip.soulEquipUpgrade(level.id, [item]);
    const hasRisen = row && m.soulEquip.getSoulEquipLvById(row.id) > level.level;
    if (hasRisen && row === this.row && this.isShow()) this.celebrate(row);
    return answer;
  }

  /** The values that have grown shine, and so does a skill that has woken or risen. */
  private celebrate({ id, skill: skills }: IT_soulmachine): void {
    shineGains(this.ui.list_attr, 'txt_current');
    const [[skill = 0] = []] = m.soulEquip.getSoulEquipDataById(id)?.skill_lv ?? [];
    const slot = this.slots[skills.indexOf(skill)];
    if (slot) m.ueMgr.show(UE.UE_FORGE_MAIN_LEVEL_UP, slot);
  }
}

/** A machine to choose, in the looks that its row has for it. */
function machineCell(
  { id, name, img_bg, img_bg2, img_title, img_title2 }: IT_soulmachine,
  isChosen: boolean,
) {
  return {
    txt_name: name,
    txt_lv: `+${m.soulEquip.getSoulEquipLvById(id)}`,
    image_bg: { skin: img_bg ?? '', visible: !isChosen },
    image_bg2: { skin: img_bg2 ?? '', visible: isChosen },
    image_title: { skin: img_title ?? '', visible: !isChosen },
    image_title2: { skin: img_title2 ?? '', visible: isChosen },
    img_dot: m.soulEquip.getSoulEquipRedById(id),
  };
}
