import type { Node } from '#engine';
import { TacticsMainLayout } from '#layouts/Scenes/tactics/TacticsMain';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { Toast } from '#src/core/utils/Toast';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { openSkillTip } from '../../Common/goods/detailTips';
import { showGains } from '../../Common/growth/showGains';
import { LiveView, type PaidTask } from '../../Common/pages/LiveView';
import { showRules } from '../../Common/pages/showRules';
import { heroHead } from '../../Common/people/heroHead';
import { isShort } from '../../Common/prices/purse';
import { showPrice } from '../../Common/prices/showPrice';
import { FormationDrag } from './FormationDrag';
import { TacticsChangeView } from './TacticsChangeView';
import { TacticsTip } from './TacticsTip';

/** The tactics, and one of them with who stands where, what it gives and what its next step costs. */
export class TacticsMain extends LiveView<TacticsMainLayout> {
  static readonly _name = 'TacticsMain';
  static readonly layout = TacticsMainLayout;
  static readonly ress = ['res/atlas/uiRes/tactics.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [
    m.tacTics.info.changed,
    m.bag_m.item_num_change,
    m.role_m.roleDataChange,
  ];
  /** The tactic that is shown, by its type; 0 for the one in use. */
  private type = 0;
  private dragging: FormationDrag | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_tactics, btn_upgrade, info_btn, img_location, img_skill, box_posDrag } = this.ui;
    list_tactics.pointerHandler = ({ kind, node }, index) => {
      const id = m.tacTics.getAllTacTicsIds()[index];
      if (kind === 'click' && id) this.choose(id, node);
    };
    btn_upgrade.on('click', () => void this.climb(btn_upgrade, () => this.upgrade()), this);
    info_btn.on('click', () => showRules(Language.TACTICS, Language.TACTICS_LV_RULE), this);
    img_location.on('click', () => void openWith(TacticsChangeView, this.id), this);
    img_skill.on('click', this.showSkill, this);
    for (const [index, place] of this.places.entries()) {
      place.on('click', () => void openWith(TacticsChangeView, this.id, index + 1), this);
    }
    this.dragging = new FormationDrag(
      this.places,
      box_posDrag,
      (place) => {
        const hero = m.tacTics.heroAt(this.id, place);
        box_posDrag.data = { heroBox: hero ? heroHead(hero) : false };
        return hero !== undefined;
      },
      (from, to) => void this.press(box_posDrag, () => m.tacTics.sendChangePosHero(this.id, to, from), 0),
    );
  }

  override afterHide(): void {
    this.dragging?.end();
    this.type = 0;
    super.afterHide();
  }

  protected override load() {
    return m.tacTics.info.load();
  }

  protected override draw(): void {
    const { ui, id } = this;
    const { tacTics } = m;
    const isOwned = tacTics.isOwned(id);
    const row = m.st.getTacticsItem(id);
    const { next, gives, gains, price } = tacTics.rungOf(id);
    this.drawList();
    for (const [index, place] of this.places.entries()) {
      const hero = tacTics.heroAt(id, index + 1);
      place.data = {
        pos: tacTics.getPosName(index + 1),
        head: { heroBox: hero ? heroHead(hero) : false },
        txt_name: hero?.h_name ?? '',
      };
    }
    ui.txt_tactic.text = row?.name ?? '';
    ui.txt_lv.text = this.levelText(row?.lv ?? 0, isOwned, next?.lv);
    showGains(ui.list_attrs, gives, next && gains);
    showPrice(ui.list_cost, price);
    this.drawSkill();
    ui.btn_upgrade.label = m.st.getLanguage(this.stepText(isOwned, next?.break));
    ui.btn_upgrade.data = { dot: tacTics.getTacticsRedState(id) };
  }

  /** Row of the shown tactic. */
  private get id(): number {
    const { tacTics } = m;
    const ids = tacTics.getAllTacTicsIds();
    const shown = this.type && ids.find((id) => m.st.getTacticsItem(id)?.type === this.type);
    return shown || tacTics.getFightTacTicsId() || (ids[0] ?? 0);
  }

  private get places() {
    const { box_pos1, box_pos2, box_pos3, box_pos4, box_pos5 } = this.ui;
    return [box_pos1, box_pos2, box_pos3, box_pos4, box_pos5];
  }

  private drawList(): void {
    const { tacTics } = m;
    const records = tacTics.getAllTacTicsIds().map((id) => {
      const { icon = '', name = '', lv = 0 } = m.st.getTacticsItem(id) ?? {};
      const isOwned = tacTics.isOwned(id);
      return {
        icon: { skin: icon, alpha: isOwned ? 1 : 0.4 },
        name,
        note: isOwned ? `LV.${lv}` : m.st.getLanguage(Language.TACTICS_LOCK),
        selectImg: id === this.id,
        used: id === tacTics.getFightTacTicsId(),
        dot: tacTics.getTacticsRedState(id),
      };
    });
    this.ui.list_tactics.fill(records);
  }

  private drawSkill(): void {
    const { skill, isLocked } = this.skills;
    this.ui.img_skill.visible = skill !== undefined;
    this.ui.img_skill.data = {
      icon: { skin: m.st.getSkillSkin(skill) ?? '', grey: isLocked },
      lock: isLocked,
      name: m.st.getSkillItem(skill)?.name ?? '',
    };
  }

  /** What the squad has learned last by this tactic, or will learn first; and what comes after it. */
  private get skills() {
    const steps = m.tacTics.stepsOf(this.id, 'skill');
    const isReached = ({ row }: (typeof steps)[number]): boolean => row.id <= this.id;
    const reached = steps.findLast(isReached);
    const coming = steps.find((step) => !isReached(step));
    return {
      skill: (reached ?? coming)?.row.all_skill?.[0],
      isLocked: !reached,
      next: reached ? coming?.row.all_skill?.[0] : undefined,
    };
  }

  private levelText(level: number, isOwned: boolean, next: number | undefined): string {
    if (!isOwned) return m.st.getLanguage(Language.TACTICS_LOCK);
    return next ? `LV ${level}` : `LV ${level}${m.st.getLanguage(Language.TACTICS_FULL)}`;
  }

  private stepText(isOwned: boolean, isBreak: number | undefined): number {
    if (!isOwned) return Language.TACTICS_SKILL_NO_ACT;
    if (isBreak === undefined) return Language.TACTICS_LV_FULL;
    return isBreak ? Language.TACTICS_UPGRADE2 : Language.TACTICS_UPGRADE;
  }

  /** One that the player has is in use from then on. */
  private choose(id: number, cell: Node): void {
    this.type = m.st.getTacticsItem(id)?.type ?? 0;
    this.redraw();
    const { tacTics } = m;
    if (tacTics.isOwned(id) && id !== tacTics.getFightTacTicsId()) {
      void this.press(cell, () => tacTics.sendFightTacticsId(id), 0);
    }
  }

  private async upgrade(): ReturnType<PaidTask> {
    const { id } = this;
    const { next, price } = m.tacTics.rungOf(id);
    if (!next) Toast.Show(m.st.getLanguage(Language.TACTICS_LV_FULL));
    else if (next.break) void openWith(TacticsTip, id);
    else if (!isShort(price)) return m.tacTics.upgrade(id);
    return undefined;
  }

  private showSkill(): void {
    const { skill, isLocked, next = 0 } = this.skills;
    const args = { lockState: isLocked ? 0 : 1, nextSkillId: next };
    if (skill) void openSkillTip(skill, false, { ...args, nextSkillLockState: 0 });
  }
}
