import { type Node, stage } from '#engine';
import { Colors } from '#src/Const/Colors';
import { type TipsDialogConfig, TipsDialogUIViewV2 } from '#src/GlobalUI/TipsDialogUIViewV2';
import { Module } from '#src/Torv/TorvCore/Module';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { createMessage, showTipsBoxDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { HelpPopUpView } from './HelpPopUpView';
import { LateViews } from './LateViews';
import { PowerTips } from './PowerTips';

/** Questions and notices that every feature shows. */
export class CommonTipsModule extends Module {
  static readonly _name = 'common_tips';
  /** Kept from the first question on. */
  private _tipsDialog: TipsDialogUIViewV2 | null = null;
  private readonly lateViews = new LateViews();

  override afterStart(): void {
    this.lateViews.start();
  }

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

  /** Explains a feature: its title, and its rules in the markup of tables. */
  async showHelp(texts?: readonly string[]): Promise<void> {
    if (texts?.length) await openWith(HelpPopUpView, texts);
    else await m.uiMgr.showUI(HelpPopUpView);
  }

  /** Lets a short message rise from the middle of a node by `space`, and fade. */
  showBlackBgTips(
    text: string,
    parent: Node = stage,
    space = 50,
    fontSize = 20,
    color: string = Colors.GAIN,
    fadeInTime = 800,
    fadeOutTime = 500,
  ): void {
    const tip = parent.addChild(createMessage(text, { fontSize, color }, parent.width));
    tip.y = (parent.height - tip.height) / 2;
    showTipsBoxDownToUp(tip, () => tip.destroy(), fadeInTime, fadeOutTime, space);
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
