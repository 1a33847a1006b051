import { TipsDialogLayout } from '#layouts/Scenes/common/TipsDialog';
import { BBCodeComp } from '#src/Bus/Common/BBCodeComp';
import { PopUpWindowComp } from '#src/Bus/Common/PopUpWindowComp';
import { outlastTap } from '#src/Bus/Common/touch/outlastTap';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { EngineUtil } from '#src/Torv/TorvEngine/utils/EngineUtil';

interface DialogButton {
  /** "确认" or "取消" when absent. */
  readonly btnName?: string;
  readonly cb?: () => void;
}

/** A question to the player. A button shows when it is there, even an empty one. */
export interface TipsDialogConfig {
  /** "提示" when absent. */
  readonly title?: string;
  /** With colour tags and names of currencies: "[color='#62E643']30[-][钻石]". Names of players come in escaped. */
  readonly content?: string;
  readonly leading?: number;
  readonly letterSpacing?: number;
  readonly sureBtn?: DialogButton;
  /** Without it the dialog can be left only by its other button. */
  readonly cancelBtn?: DialogButton;
  /** A button doesn't close the dialog. */
  readonly unableAutoClose?: boolean;
  /** No cross. */
  readonly unableClose?: boolean;
  /** A tap beside the dialog doesn't close it. */
  readonly unableClickMaskClose?: boolean;
  /** The game can't go on after it: nothing covers it, takes its place or closes it. */
  readonly isFinal?: boolean;
  /** Runs after every hide. */
  readonly onClose?: () => void;
}

/** Room that title and buttons take, and the least height of the window. */
const frameHeight = 262;
const minHeight = 360;

/** The one question box of the game; see `showTipsDialog` of `common_tips`. */
export class TipsDialogUIViewV2 extends UIPanel<TipsDialogLayout> {
  static readonly typeKey = 'TipsDialogUIViewV2';
  static readonly layout = TipsDialogLayout;
  override layerType = LayerType.MaskUILayer;
  private _curViewConfig: TipsDialogConfig | null = null;

  override onInit(): void {
    const { popView, btn_confirm, btn_cancel } = this.ui;
    const popWindow = popView.getScript(PopUpWindowComp);
    if (popWindow) {
      popWindow.closeCb = () => {
        outlastTap();
        this.onHide();
      };
    }
    // Clicks, not releases: a question may come up under a finger that is down already.
    EngineUtil.bindClickEvent(btn_confirm, this.press, this, false, ['sureBtn']);
    EngineUtil.bindClickEvent(btn_cancel, this.press, this, false, ['cancelBtn']);
  }

  /** Takes the place of the question that is open. */
  override onUpdateUI(config: TipsDialogConfig | null | undefined): void {
    if (!config || this._curViewConfig?.isFinal) return;
    // A record of its own for each question: the answer to one may be to ask the same again.
    this._curViewConfig = { ...config };
    const { title, sureBtn, cancelBtn, unableClose, unableClickMaskClose } = config;
    const { ui } = this;
    // also above the sign that one waits, which is above the loading view
    ui.zOrder = config.isFinal ? 2 : 0;
    ui.title.text = title || '提示';
    ui.sureL.text = sureBtn?.btnName || m.st.getLanguage(Language.COM_CONFIRM);
    ui.cancelL.text = cancelBtn?.btnName || m.st.getLanguage(Language.COM_CANCEL);
    ui.btn_confirm.visible = Boolean(sureBtn);
    ui.btn_cancel.visible = Boolean(cancelBtn);
    ui.close.visible = Boolean(cancelBtn) && !unableClose;
    ui.closeTips.visible = Boolean(cancelBtn) && !unableClickMaskClose;

    const half = Math.floor(ui.contentBg.width / 2);
    const both = Boolean(sureBtn && cancelBtn);
    ui.btn_confirm.x = both ? half * 1.5 : half;
    ui.btn_cancel.x = both ? half * 0.5 : half;
    this.write(config);
  }

  override onHide(): void {
    if (this._curViewConfig?.isFinal) return;
    super.onHide();
    this._curViewConfig?.onClose?.();
  }

  private write({ content = '', leading, letterSpacing }: TipsDialogConfig): void {
    const { bbcodeBox, contentBg } = this.ui;
    const text = bbcodeBox.getScript(BBCodeComp);
    text?.setBBCode(content);
    text?.setLeading(leading);
    text?.setLetterSpacing(letterSpacing);
    contentBg.height = Math.max(minHeight, bbcodeBox.height + frameHeight);
  }

  private press(button: 'sureBtn' | 'cancelBtn'): void {
    const config = this._curViewConfig;
    const pressed = config?.[button];
    if (!pressed) return;
    pressed.cb?.();
    if (config.unableAutoClose) return;
    // the second half of a double tap answers neither the next question nor presses what lies below
    outlastTap();
    if (config === this._curViewConfig) this.onHide();
  }
}
