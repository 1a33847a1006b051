import type { MainViewLayout } from '#layouts/Scenes/MainView';
import { Colors } from '#src/Const/Colors';
import { General } from '#src/Const/General';
import { UE } from '#src/Const/UE';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { idleTime } from '../../../Common/idleTime';
import { busy } from '../../../Common/touch/busy';

const place = { x: -165, y: 145 };

/** The box that fills while the squad fights by itself. */
export class IdleBox {
  /** How full the box looks, from 1; 0 before it was drawn. */
  private stage = 0;

  constructor(private readonly ui: MainViewLayout) {
    ui.hand_award.on('click', () => void busy(ui.hand_award, openReward), this);
  }

  async load(): Promise<void> {
    await m.battle_m.loadIdleTime();
    this.draw();
  }

  /** Shows how long the box has filled, once the server has told. */
  draw(): void {
    const { hand_cd, hand_time, isKnown } = idleTime;
    this.ui.hand_cd.visible = isKnown;
    this.ui.hand_cd.text = hand_cd > 0 ? `冷却：${DateUtil.format_3(hand_cd * 1000)}` : '可领取';
    this.ui.hand_cd.color = hand_cd > 0 ? Colors.LOSS : Colors.GAIN;
    const steps = m.st.generalCfgItem(General.idleStages)?.value2 ?? [];
    this.showStage(1 + steps.filter(([from]) => hand_time > Number(from)).length);
  }

  private showStage(stage: number): void {
    if (stage === this.stage) return;
    this.stage = stage;
    const { hand_award, map } = this.ui;
    hand_award.skin = `uiRes/battle/icon_box_0${stage}.png`;
    m.ueMgr.hide(UE.UE_HAND_BOX2, map);
    if (stage === 2) m.ueMgr.show(UE.UE_HAND_BOX2, map, place);
    if (stage === 3) m.ueMgr.show(UE.UE_HAND_BOX3, map, place);
  }
}

const openReward = async (): Promise<void> => m.battle_m.showFieldAward();
