import type { vorlane_pt } from '#messages';
import { Language } from '#src/Const/Language';
import { Toast } from '#src/core/utils/Toast';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import type { IT_soulmachinestrengthen } from '#tables';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { SoulEquipView } from './SoulEquipView';
import { soulLadder } from './soulLadder';

export const SoulEquipViewId = 400901;
const mainButton = 502;

/** Where the line that explains the machines stands: on the wall beside the first one's name. */
const helpPlace = { x: 19, y: 206 };

/** Soul machines, which play an old recording and make the whole squad stronger. */
export class SoulEquipControl implements AppModule {
  static readonly _name = 'soulEquip';
  readonly machines = new Held(10580001, {});

  start(): void {}

  afterStart(): void {
    onceOpen(SoulEquipViewId, this.onFuncOpen, this);
  }

  showSoulEquipView(): Promise<void> {
    return m.common_tab.showETabViewByType(SoulEquipView._name, SoulEquipView._name);
  }

  /** Whether some machine can be fed. */
  showSoulEquipViewRed(): boolean {
    return m.st.getSoulMachines().some(({ id }) => this.getSoulEquipRedById(id));
  }

  getSoulEquipRedById(machine: number): boolean {
    return m.st
      .getSoulMachineItemMatsById(machine)
      .some((item) => this.getSoulEquipMatRedById(machine, item));
  }

  /** Whether there is some of a material, and the machine can still grow. */
  getSoulEquipMatRedById(machine: number, item: number): boolean {
    const { next } = soulLadder.at(m.st, this.rowOf(machine));
    return next !== undefined && m.bag_m.getBagNumByItemId(item) > 0;
  }

  /** Points that a machine has towards its next level. */
  getSoulEquipCurExpById(machine: number): number {
    return this.recordOf(machine)?.current_exp ?? 0;
  }

  /** The level on which a machine stands; nothing before its record is there. */
  getSoulEquipDataById(machine: number): IT_soulmachinestrengthen | undefined {
    return m.st.getSoulMachineStrengItem(this.rowOf(machine));
  }

  getSoulEquipLvById(machine: number): number {
    return this.getSoulEquipDataById(machine)?.level ?? 0;
  }

  /** The next level after a row that grants a skill. */
  getNextSkillItem(strengthenId: number): IT_soulmachinestrengthen | undefined {
    let { next } = soulLadder.at(m.st, strengthenId);
    while (next && !next.skill_lv) ({ next } = soulLadder.at(m.st, next.id));
    return next;
  }

  /** Feeds the machine that stands on a row. */
  async soulEquipUpgrade(
    strengthen_id: number,
    item_id: number[],
    num = 1,
  ): Promise<Answer<vorlane_pt.Sc_10580002>> {
    const answer = await ask(10580002, { strengthen_id, item_id, num });
    const { value } = this.machines;
    const info = answer.ok && answer.data.soul_machine_info;
    if (!info || !value) return answer;
    const machine = machineOf(info);
    const place = value.soul_machine_info.findIndex((one) => machineOf(one) === machine);
    if (place >= 0) value.soul_machine_info[place] = info;
    this.machines.set();
    if (info.strengthen_id !== strengthen_id) {
      Toast.Show(m.st.getLanguage(Language.SOUL_EQUIP_UPGRADE_SUCCESS));
    }
    return answer;
  }

  private rowOf(machine: number): number {
    return this.recordOf(machine)?.strengthen_id ?? 0;
  }

  private recordOf(machine: number): vorlane_pt.Pt_SoulMachineInfo | undefined {
    return this.machines.known()?.soul_machine_info.find((one) => machineOf(one) === machine);
  }

  private onFuncOpen(): void {
    const text = (id: number): string => m.st.getLanguage(id);
    const help = [
      text(Language.SOUL_EQUIP_UPGRADE_DESC_TITLE),
      text(Language.SOUL_EQUIP_UPGRADE_DESC_INFO),
    ] as const;
    addTab(SoulEquipView._name, SoulEquipView, text(Language.SOUL_EQUIP), 'uiRes/main-view/souls.png', {
      isShowDot: () => this.showSoulEquipViewRed(),
      viewDesText: text(Language.SOUL_EQUIP_UPGRADE_DESC),
      viewDesTextConfig: { ...helpPlace, params: [help] },
    });
    watchDot(mainButton, this.machines.changed, m.bag_m.item_num_change);
    void this.machines.load();
  }
}

const machineOf = ({ strengthen_id }: vorlane_pt.Pt_SoulMachineInfo): number | undefined =>
  m.st.getSoulMachineStrengItem(strengthen_id)?.soulmachine_id;

declare global {
  interface Registry {
    soulEquip: SoulEquipControl;
  }
}
