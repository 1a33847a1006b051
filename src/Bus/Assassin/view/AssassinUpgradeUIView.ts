/*
 * Shows what the chosen drone gives now and after its next step, and what that step costs. Nearly
 * all of it turns on `need`: boxes bring up the places, the chance and the button that fills them,
 * a new rank brings up the kit, and otherwise a line says why neither is wanted. The player fills
 * the places by hand in the popup or at once with autoSelect. Both change the shared picker, whose
 * signal redraws the page before the step is asked for.
 */
import { set } from '#engine';
import { AssassinUpgradeViewLayout } from '#layouts/Scenes/Assassin/AssassinUpgradeView';
import { ColorGroup, Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { format } from '#src/Torv/TorvCore/utils/format';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { shineGains } from '../../Common/growth/showGains';
import { showPrice } from '../../Common/prices/showPrice';
import { DroneState } from '../AssassinDefines';
import { type AssassinItem, needOf } from '../AssassinItem';
import { stepsOf } from '../droneSteps';
import { boxPlaces } from './boxPlaces';
import { DronePage } from './DronePage';
import { droneGains } from './droneGains';

/** Betters a drone step by step: with boxes that may fail, and with its kit where a rank begins. */
export class AssassinUpgradeUIView extends DronePage<AssassinUpgradeViewLayout> {
  static readonly _name = 'AssassinUpgradeUIView';
  static readonly layout = AssassinUpgradeViewLayout;
  protected override readonly rules = Language.ASSASSIN_RULE_DES_2;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { syntheticBtn, autoSelectBtn, costList } = this.ui;
    syntheticBtn.on('click', () => void this.press(syntheticBtn, () => this.Assassin()), this);
    autoSelectBtn.on('click', this.autoSelect, this);
    // Opens the popup only while boxes are wanted, as the places mean nothing for a rank or a
    // sleeping drone.
    costList.pointerHandler = ({ kind }) => {
      if (kind === 'click' && this.need === 'boxes') m.assassin_m.showSelectedUI();
    };
  }

  protected override hasDot(): boolean {
    return false;
  }

  protected override drawDrone(drone: AssassinItem): void {
    const { state } = drone;
    set(this.ui.label_active, {
      text: textOf(Language.ASSASSIN_UPGRADE, state.class) + textOf(Language.ASSASSIN_LEVEL, state.lv),
      color: state.activaty_state === DroneState.asleep ? ColorGroup.COLOR_RED : ColorGroup.COLOR_GREEN,
    });
    this.drawGains(drone);
    this.drawPrice(drone);
  }

  private drawGains(drone: AssassinItem): void {
    const { ui, need } = this;
    const { step, state } = drone;
    ui.list_attr.fill(droneGains(step.gives));
    // Passes on the increase alone, since the list beside it already names the attributes.
    ui.list_nextAttr.fill(droneGains(step.gains).map(({ add }) => ({ add })));
    ui.list_nextAttr.visible = need !== 'nothing';
    ui.nextArrow.visible = need !== 'nothing';
    const left = stepsToRank(drone);
    // Hidden at the last level of a rank, where `left` is 0, and in the last rank, where no other
    // follows.
    set(ui.subTitle, {
      visible: need === 'boxes' && left > 0,
      text: textOf(Language.ASSASSIN_NEXT_TIP, left, state.class + 1),
    });
  }

  /** Boxes or a kit, or why neither is wanted. */
  private drawPrice({ row }: AssassinItem): void {
    const { ui, need } = this;
    const [isBoxes, isRankUp] = [need === 'boxes', need === 'rankUp'];
    ui.costList.fill(boxPlaces(isBoxes));
    ui.upgradeCostList.visible = isRankUp;
    showPrice(ui.upgradeCostList, row.activate.slice(0, 1), { enough: Colors.GREEN, short: Colors.RED });
    set(ui.probabilityText, {
      visible: isBoxes,
      text: textOf(Language.ASSASSIN_PROBILITY, m.assassin_m.boxes.chance),
    });
    // What is left after boxes and rank is either a drone with no step to come or one that can't
    // take any yet.
    set(ui.maxLabel, {
      visible: !isBoxes && !isRankUp,
      text: textOf(need === 'nothing' ? Language.ASSASSIN_MAX : Language.ASSASSIN_NOT_ACTIVE),
    });
    ui.autoSelectBtn.visible = isBoxes;
    ui.syntheticBtn.visible = isBoxes || isRankUp;
    ui.btn_name.text = textOf(isRankUp ? Language.ASSASSIN_UPGRADE_LEVEL : Language.ASSASSIN_CONSTRUCT);
  }

  /**
   * Undefined while no drone is chosen. Read anew each time, so it follows the choice and the
   * state of the drone.
   */
  private get need() {
    const drone = m.assassin_m.getcurAssassinData();
    return drone && needOf(drone);
  }

  private autoSelect(): void {
    // Boxes put in before the bag ran short stay in: with one of 50 percent and one of 30, the
    // player gets both, a chance of 80 and the notice.
    if (!m.assassin_m.boxes.fillUp()) refuse('【材料不足】');
  }

  private async Assassin() {
    const { childBoxList, list_attr } = this.ui;
    // Remembered before the wait, because the player can choose another drone or leave the page
    // until the answer comes.
    const drone = m.assassin_m.getcurAssassinData()?.id;
    childBoxList.scrollBar.value = 0;
    const answer = await m.assassin_m.wingAssassin(this.need === 'rankUp');
    // The gains shine only if the page is still shown with the same drone; otherwise they would
    // light up the attributes of another one.
    const isThere = this.isShow() && drone === m.assassin_m.getcurAssassinData()?.id;
    if (answer?.ok && isThere) shineGains(list_attr, 'add');
    // Goes back to `press`, which was given this call as its action.
    return answer;
  }
}

const textOf = (id: number, ...values: number[]): string => format(m.st.getLanguage(id), ...values);

/** Steps until the next rank opens; 0 in the last one. */
function stepsToRank({ id, state }: AssassinItem): number {
  // The table's `lv` is compared with the drone's class and its `rank` with the drone's level.
  // With rows for class 1 at levels 1 and 2 and for class 2 at level 1, a drone at class 1, level
  // 1 has one step left. At class 2 it gets 0, as no higher class exists.
  const steps = stepsOf(m.st, id);
  const hasNext = steps.some(({ lv }) => lv > state.class);
  return hasNext ? steps.filter(({ lv, rank }) => lv === state.class && rank > state.lv).length : 0;
}
