import { set } from '#engine';
import { AssassinMainViewLayout } from '#layouts/Scenes/Assassin/AssassinMainView';
import { ColorGroup, Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { convertSkillDesByLv } from '#src/Torv/TorvEngine/EngineUI/richText/skillText';
import { showPrice } from '../../Common/prices/showPrice';
import { DroneState } from '../AssassinDefines';
import type { AssassinItem } from '../AssassinItem';
import { stepsOf } from '../droneSteps';
import { DronePage } from './DronePage';
import { droneGains } from './droneGains';

/** By the state of a drone: what it is called, and its colour. */
const states = [
  [Language.ASSASSIN_NOT_ACTIVE, ColorGroup.COLOR_RED],
  [Language.ASSASSIN_HAS_ACTIVE, ColorGroup.COLOR_GREEN],
  [Language.ASSASSIN_HAS_EQUIP, ColorGroup.COLOR_ORANGE],
] as const;

/** Distances of what a drone does from the lower edge: over what wakes it, and alone. */
const [overPrice, alone] = [268, 152];

/** What each drone does for the squad; those that sleep are woken here. */
export class AssassinMainUIView extends DronePage<AssassinMainViewLayout> {
  static readonly _name = 'AssassinMainUIView';
  static readonly layout = AssassinMainViewLayout;
  protected override readonly rules = Language.ASSASSIN_RULE_DES_1;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { activeBtn } = this.ui;
    activeBtn.on('click', () => void this.press(activeBtn, () => m.assassin_m.activeAssassin()), this);
  }

  protected override hasDot(drone: AssassinItem): boolean {
    return m.assassin_m.isCanActive(drone);
  }

  protected override drawDrone(drone: AssassinItem): void {
    const { ui } = this;
    const { row, state, step } = drone;
    const isAsleep = state.activaty_state === DroneState.asleep;
    const [word, color] = states[state.activaty_state] ?? states[0];
    set(ui.label_state, { text: m.st.getLanguage(word), color });
    // one that sleeps shows what it can come to
    const best = stepsOf(m.st, drone.id).at(-1)?.attributes ?? [];
    ui.at_best.visible = isAsleep;
    ui.list_attr.fill(droneGains(isAsleep ? best : step.gives));
    ui.label_skill.text = convertSkillDesByLv(
      m.st.getSkillItem(row.skill)?.desc,
      Math.max(1, state.skill_lv),
    );
    showPrice(ui.costList, row.activate.slice(0, 1), { enough: Colors.GREEN, short: Colors.RED });
    ui.costList.visible = isAsleep;
    ui.activeBtn.visible = isAsleep;
    ui.activeBtn.data = { dot: this.hasDot(drone) };
    ui.box_info.bottom = isAsleep ? overPrice : alone;
  }
}
