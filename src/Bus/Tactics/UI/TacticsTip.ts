import { TacticsTipLayout } from '#layouts/Scenes/tactics/TacticsTip';
import { Language } from '#src/Const/Language';
import { PopupView } from '../../Common/pages/PopupView';
import { heroHead } from '../../Common/people/heroHead';
import { isShort } from '../../Common/prices/purse';
import { showPrice } from '../../Common/prices/showPrice';
import { manyTaps } from '../../Common/touch/busy';
import { positionOf } from '../tacticSteps';
import { textOf } from './textOf';

/** Asks before a tactic breaks through: what it unlocks, for whom, and what it costs. */
export class TacticsTip extends PopupView<TacticsTipLayout> {
  static readonly _name = 'TacticsTip';
  static readonly layout = TacticsTipLayout;
  protected override readonly follows = [m.bag_m.item_num_change, m.tacTics.info.changed];
  /** The tactic at its present level. */
  private id = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_ok, btn_no } = this.ui;
    btn_no.on('click', this.onHide, this);
    btn_ok.on('click', this.confirm, this);
    // it comes up under a finger that has paid step by step
    if (this.popup) this.popup.shieldTime = manyTaps;
  }

  override onLanguage(): void {
    const { ui } = this;
    this.popup?.updateTitle(m.st.getLanguage(Language.TACTICS_TIPS_TITLE_INFO));
    ui.txt_unlockHead.text = m.st.getLanguage(Language.TACTICS_TIPS_UNLOCK_TITLE);
    ui.txt_costHead.text = m.st.getLanguage(Language.TACTICS_TIPS_COST_TITLE);
    ui.btn_no.label = m.st.getLanguage(Language.TACTICS_TIPS_CANCLE);
    ui.btn_ok.label = m.st.getLanguage(Language.TACTICS_TIPS_COMFIRM);
  }

  override onUpdateUI(id: number): void {
    this.id = id;
    this.redraw();
  }

  protected override draw(): void {
    const { next, price } = m.tacTics.rungOf(this.id);
    const steps = [...m.tacTics.stepsOf(this.id, 'skill'), ...m.tacTics.stepsOf(this.id, 'position')];
    const step = steps.find(({ row }) => row.id === next?.id);
    if (!step) return;
    const { ui } = this;
    const position = step.all_skill.length > 0 ? undefined : positionOf(step);
    const hero = position && m.tacTics.heroAt(this.id, position);
    ui.txt_name.text = position ? m.tacTics.getPosName(position) : step.row.name;
    ui.head.visible = Boolean(hero);
    ui.head.data = { heroBox: hero ? heroHead(hero) : false };
    ui.img_skillIcon.visible = !hero;
    ui.img_skillIcon.skin = m.st.getSkillSkin(step.all_skill[0]) ?? step.row.icon;
    ui.html_info.text = textOf(step);
    showPrice(ui.list_item, price);
  }

  private confirm(): void {
    const { id, ui } = this;
    void this.press(ui.btn_ok, async () => {
      if (isShort(m.tacTics.rungOf(id).price)) return undefined;
      const answer = await m.tacTics.upgrade(id);
      if (answer.ok) this.onHide();
      return answer;
    });
  }
}
