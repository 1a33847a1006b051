import type { TeamViewLayout } from '#layouts/Scenes/team/TeamView';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { CheckBoxComp } from '../../Common/CheckBoxComp';
import { NumInputComp } from '../../Common/NumInputComp';

/** Whoever asks the captain to be taken in, and from which power on nobody has to ask. */
export class Applicants {
  /** In units of ten thousand; what the player has typed stays until he opens the list anew. */
  private power = 0;

  constructor(private readonly ui: TeamViewLayout) {
    const { box, input } = this;
    ui.applyList.pointerHandler = ({ kind, target }, index) => {
      const player = this.players[index];
      if (kind !== 'click' || !player || !['agreeBtn', 'refuseBtn'].includes(target.name)) return;
      void m.team_m.dealApply(target.name === 'agreeBtn', player.plyId);
    };
    if (box) box.checkCb = (isOn) => void m.team_m.changePowerLimit(isOn, this.power);
    if (!input) return;
    input.inputCb = (power) => {
      this.power = power;
    };
    input.okCb = () => box?.setCheck(true);
  }

  open(): void {
    this.power = m.team_m.party.limit.power;
    this.ui.dot.visible = false;
    this.draw();
  }

  draw(): void {
    this.ui.noApplicants.visible = this.players.length === 0;
    this.ui.applyList.fill(
      this.players.map(({ nickName, power }, i) => ({
        bg: i % 2 === 0,
        name: nickName,
        power: `战力 ${numTranfer(power)}`,
      })),
    );
    this.box?.setCheckShow(m.team_m.party.limit.isOn);
    this.input?.setNumLabelShow(this.power);
  }

  private get players() {
    return [...m.team_m.party.applicants.values()];
  }

  private get box(): CheckBoxComp | null {
    return this.ui.checkBox.getScript(CheckBoxComp);
  }

  private get input(): NumInputComp | null {
    return this.ui.numInputBox.getScript(NumInputComp);
  }
}
