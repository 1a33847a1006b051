import { set } from '#engine';
import { TacticsChangeViewLayout } from '#layouts/Scenes/tactics/TacticsChangeView';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { inPanel } from '../../Common/growth/inPanel';
import { PopupView } from '../../Common/pages/PopupView';
import { heroHead } from '../../Common/people/heroHead';
import { positionOf, type TacticStep } from '../tacticSteps';
import { positionText } from './textOf';

/** Height of the levels alone, and over the heroes to choose from. */
const heights = { all: 850, change: 640 };

/** What a tactic gives its positions, level by level; for one position also who could stand there. */
export class TacticsChangeView extends PopupView<TacticsChangeViewLayout> {
  static readonly _name = 'TacticsChangeView';
  static readonly layout = TacticsChangeViewLayout;
  protected override readonly follows = [m.tacTics.info.changed, m.role_m.roleDataChange];
  private id = 0;
  /** The position that changes; 0 shows all of them. */
  private position = 0;
  /** Position of the chosen hero. */
  private chosen = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_skillInfo, heads, btn_ok } = this.ui;
    list_skillInfo.pointerHandler = ({ kind }, index) => {
      const step = this.steps[index];
      if (kind === 'click' && step) this.change(positionOf(step) ?? 0);
    };
    heads.pointerHandler = ({ kind }, index) => {
      const place = this.heroes[index];
      if (kind !== 'click' || !place) return;
      this.chosen = place.pos_id;
      this.redraw();
    };
    btn_ok.on('click', this.confirm, this);
  }

  override onLanguage(): void {
    this.popup?.updateTitle(m.st.getLanguage(Language.TACTICS_POS_UPGRADE_HEAD));
    this.ui.btn_ok.label = m.st.getLanguage(Language.TACTICS_RECHANGE);
  }

  /** A tactic that is locked has nobody to change. */
  override onUpdateUI(id: number, position = 0): void {
    this.id = id;
    this.position = 0;
    this.change(position);
    this.redraw();
  }

  protected override draw(): void {
    const { ui, position, heroes } = this;
    const isChange = position > 0;
    ui.list_skillInfo.height = isChange ? heights.change : heights.all;
    ui.box_change.visible = isChange;
    ui.list_skillInfo.fill(
      this.steps.map((step, index) => ({ ...this.recordOf(step), selectImg: index === 0 })),
    );
    ui.heads.fill(
      heroes.map(({ hero_id, pos_id }) => {
        const hero = m.role_m.getRoleById(hero_id);
        return { heroBox: hero ? heroHead(hero) : false, selectFrame: pos_id === this.chosen };
      }),
    );
  }

  /** Levels that give to positions; the first for the position that changes comes before all others. */
  private get steps(): TacticStep[] {
    const steps = m.tacTics.stepsOf(this.id, 'position');
    const first = steps.find((step) => positionOf(step) === (this.position || 1));
    return first ? [first, ...steps.filter((step) => step !== first)] : steps;
  }

  private get heroes() {
    const places = m.tacTics.getTacticsPosInfoById(this.id);
    return places.filter(({ hero_id }) => m.role_m.getRoleById(hero_id));
  }

  private recordOf(step: TacticStep) {
    const position = positionOf(step) ?? 0;
    const hero = m.tacTics.heroAt(this.id, position);
    const isReached = m.tacTics.isOwned(this.id) && step.row.id <= this.id;
    const [before, after] = [Language.TACTICS_SKILL_CHANGE_LV1, Language.TACTICS_SKILL_CHANGE_LV2];
    return {
      head: { heroBox: hero ? heroHead(hero) : false },
      txt_name: m.tacTics.getPosName(position),
      txt_roleName: hero?.h_name ?? '',
      txt_info: { text: positionText(step), alpha: isReached ? 1 : 0.5 },
      txt_error: isReached
        ? { text: this.gainOf(step, position), color: Colors.YELLOW }
        : { text: `${m.st.getLanguage(before)}${step.row.lv}${m.st.getLanguage(after)}`, color: Colors.GRAY },
    };
  }

  /**
   * What a position makes by now of whoever stands there, or could take the place that changes. Each level replaces what
   * an earlier one gave, so this stands once, at the first.
   */
  private gainOf(step: TacticStep, position: number): string {
    const isOfPosition = (other: TacticStep): boolean => positionOf(other) === position;
    if (step !== m.tacTics.stepsOf(this.id, 'position').find(isOfPosition)) return '';
    const place = position === this.position ? this.chosen : position;
    const hid = m.tacTics.heroAt(this.id, place)?.h_id;
    const { attribute_add = [] } = m.st.getTacticsItem(this.id) ?? {};
    const gives = attribute_add.flatMap(([of, id, value]) => (of === position ? [[id, value] as const] : []));
    const gain = hid ? inPanel(hid, [], gives) : '';
    return gain && `现在${gain}`;
  }

  private change(position: number): void {
    const { heroes, position: before } = this;
    if (heroes.length === 0 || position === before) return;
    this.position = position;
    this.chosen = heroes[0]?.pos_id ?? 0;
    set(this.ui.list_skillInfo.scrollBar, { value: 0 });
    this.redraw();
  }

  private confirm(): void {
    const { id, position, chosen } = this;
    void this.press(this.ui.btn_ok, async () => {
      const answer = await m.tacTics.sendChangePosHero(id, position, chosen);
      if (answer?.ok ?? true) this.onHide();
      return answer;
    });
  }
}
