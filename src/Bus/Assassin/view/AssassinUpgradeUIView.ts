import { set } from '#engine';
import { AssassinUpgradeViewLayout } from '#layouts/Scenes/Assassin/AssassinUpgradeView';
import { ColorGroup, Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { format } from '#src/Torv/TorvCore/utils/format';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { showPrice } from '../../Common/prices/showPrice';
import { doubleTap } from '../../Common/touch/busy';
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
    syntheticBtn.on('click', () => void this.press(syntheticBtn, () => this.Assassin(), doubleTap), this);
    autoSelectBtn.on('click', this.autoSelect, this);
    costList.pointerHandler = ({ kind }) => {
      if (kind === 'click' && this.need === 'boxes') void m.assassin_m.showSelectedUI();
    };
  }

  protected override hasDot(): boolean {
    return false;
  }

  protected override drawDrone(drone: AssassinItem): void {
    const { ui, need } = this;
    const { row, state, step } = drone;
    const textOf = (id: number, ...values: number[]): string => format(m.st.getLanguage(id), ...values);
    const isOver = need === 'nothing';
    const isAwake = state.activaty_state !== DroneState.asleep;

    set(ui.label_active, {
      text: textOf(Language.ASSASSIN_UPGRADE, state.class) + textOf(Language.ASSASSIN_LEVEL, state.lv),
      color: isAwake ? ColorGroup.COLOR_GREEN : ColorGroup.COLOR_RED,
    });
    ui.list_attr.fill(droneGains(step.gives));
    ui.list_nextAttr.fill(droneGains(step.gains).map(({ add }) => ({ add })));
    ui.list_nextAttr.visible = !isOver;
    ui.nextArrow.visible = !isOver;
    const left = stepsToRank(drone);
    set(ui.subTitle, {
      visible: need === 'boxes' && left > 0,
      text: textOf(Language.ASSASSIN_NEXT_TIP, left, state.class + 1),
    });

    ui.costList.fill(boxPlaces(need === 'boxes'));
    ui.upgradeCostList.visible = need === 'rankUp';
    showPrice(ui.upgradeCostList, row.activate.slice(0, 1), { enough: Colors.GREEN, short: Colors.RED });
    set(ui.probabilityText, {
      visible: need === 'boxes',
      text: textOf(Language.ASSASSIN_PROBILITY, m.assassin_m.boxes.chance),
    });
    set(ui.maxLabel, {
      visible: isOver || !isAwake,
      text: textOf(isOver ? Language.ASSASSIN_MAX : Language.ASSASSIN_NOT_ACTIVE),
    });
    ui.autoSelectBtn.visible = need === 'boxes';
    ui.syntheticBtn.visible = need === 'boxes' || need === 'rankUp';
    ui.btn_name.text = textOf(
      need === 'rankUp' ? Language.ASSASSIN_UPGRADE_LEVEL : Language.ASSASSIN_CONSTRUCT,
    );
  }

  private get need() {
    const drone = m.assassin_m.getcurAssassinData();
    return drone && needOf(drone);
  }

  private autoSelect(): void {
    if (!m.assassin_m.boxes.fillUp()) refuse('【材料不足】');
  }

  private Assassin() {
    this.ui.childBoxList.scrollBar.value = 0;
    return m.assassin_m.wingAssassin(this.need === 'rankUp');
  }
}

/** Steps until the next rank opens; 0 in the last one. */
function stepsToRank({ id, state }: AssassinItem): number {
  const steps = stepsOf(m.st, id);
  const hasNext = steps.some(({ lv }) => lv > state.class);
  return hasNext ? steps.filter(({ lv, rank }) => lv === state.class && rank > state.lv).length : 0;
}

declare global {
  interface Views {
    AssassinUpgradeUIView: AssassinUpgradeUIView;
  }
}
