import { type TipsDialogConfig, TipsDialogUIViewV2 } from '#src/GlobalUI/TipsDialogUIViewV2';
import { Module } from '#src/Torv/TorvCore/Module';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { PowerTips } from '../Common/PowerTips';

/** Questions and notices that every feature shows. */
export class CommonTipsModule extends Module {
  static readonly _name = 'common_tips';
  /** Kept from the first question on. */
  private _tipsDialog: TipsDialogUIViewV2 | null = null;

  /** Asks the player. There is one dialog: a new question takes the place of an open one. */
  async showTipsDialog(config: TipsDialogConfig): Promise<void> {
    if (this._tipsDialog) this._tipsDialog.onShow();
    else this._tipsDialog = (await m.uiMgr.showUI(TipsDialogUIViewV2)) ?? null;
    this._tipsDialog?.onUpdateUI(config);
  }

  /** Also takes back a question whose dialog still loads. */
  hideTipsDialog(): void {
    m.uiMgr.closeUI(TipsDialogUIViewV2);
  }

  /** Announces that the squad's fight power has risen. */
  showPowerAdd(addPower: number): Promise<void> {
    return openWith(PowerTips, addPower);
  }
}

declare global {
  interface Registry {
    common_tips: CommonTipsModule;
  }
}
