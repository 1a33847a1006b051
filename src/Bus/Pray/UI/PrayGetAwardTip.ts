import { set } from '#engine';
import { PrayGetAwardTipLayout } from '#layouts/Scenes/Pray/PrayGetAwardTip';
import { ResConfig } from '#src/Config/ResConfig';
import { UE } from '#src/Const/UE';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';
import { PopupView } from '../../Common/pages/PopupView';
import { showPrizes } from './showPrizes';

/** Where the list lies with several things, and with one alone in the middle. */
const [several, alone] = [
  { x: 51, y: 151 },
  { x: 310, y: 215 },
];

/** An item and how many of it, as stacks and other records of the server have it. */
interface Award {
  readonly base_id: number;
  readonly num: number;
}

/** Shows what somebody has just got. */
export class PrayGetAwardTip extends PopupView<PrayGetAwardTipLayout> {
  static readonly _name = 'PrayGetAwardTip';
  static readonly layout = PrayGetAwardTipLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods, ResConfig.engineUIRes.atlas.headicon];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.btn_ok.on('click', this.onHide, this);
  }

  override afterShow(): void {
    super.afterShow();
    const { ue_title, lab_more } = this.ui;
    m.ueMgr.show(UE.UE_VIP_LV_UP, ue_title, { x: 140, y: 40 });
    m.ueMgr.show(UE.UE_VIP_LV_UP_LIZI, lab_more, { x: 100, y: 30 });
    AudioManager.ins.answerTap(AudioEffectType.GET_AWARD);
  }

  override afterHide(): void {
    m.ueMgr.hide(UE.UE_VIP_LV_UP_LIZI, this.ui.lab_more);
    super.afterHide();
  }

  override onUpdateUI(awards: readonly Award[]): void {
    const { list_item } = this.ui;
    set(list_item, awards.length > 1 ? several : alone);
    showPrizes(
      list_item,
      awards.map(({ base_id, num }) => [base_id, num]),
    );
  }
}

declare global {
  interface Views {
    PrayGetAwardTip: PrayGetAwardTip;
  }
}
