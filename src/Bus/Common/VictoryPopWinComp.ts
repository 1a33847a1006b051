import { type Button, Image, set } from '#engine';
import { Language } from '#src/Const/Language';
import { EffectUtil } from '#src/Torv/TorvCore/utils/EffectUtil';
import { enterResult } from './fights/enterResult';
import { ClosableWindow } from './pages/ClosableWindow';

const picture = (name: string): string => `uiRes/battleWin/${name}.png`;

/** The word on each banner; all others are those of a defeat. */
const words: ReadonlyMap<string, string> = new Map([
  [picture('ty_flat_win'), picture('img_win_01')],
  [picture('ty_flat_draw'), picture('img_draw_01')],
]);

/** How a fight has ended: a banner, and under it a window with up to two buttons. Types are 1 for a victory, else 2. */
export class VictoryPopWinComp extends ClosableWindow {
  submitBtn: Button | null = null;
  cancelBtn: Button | null = null;
  title: Image | null = null;
  /** The banner, with the word "_title" on it. */
  bg: Image | null = null;
  submitCb: (() => void) | null = null;
  cancelCb: (() => void) | null = null;

  override onEnable(): void {
    super.onEnable();
    this.submitBtn?.on('click', this.submit, this);
    this.cancelBtn?.on('click', this.cancel, this);
    this.autoFixXPosition();
  }

  setSubmitText(text = m.st.getLanguage(Language.COM_CONFIRM)): void {
    if (this.submitBtn) this.submitBtn.label = text;
  }

  setCancelText(text = m.st.getLanguage(Language.COM_CANCEL)): void {
    if (this.cancelBtn) this.cancelBtn.label = text;
  }

  updateTitle(path: string): void {
    if (this.title) this.title.skin = path;
  }

  /** Changes the banner, and its word with it. */
  updateBg(path: string): void {
    if (!this.bg) return;
    this.bg.skin = path;
    const word = this.bg.getChildByName('_title');
    if (word instanceof Image) word.skin = words.get(path) ?? picture('img_lose_01');
  }

  /** Puts a button that stands alone into the middle; call it when one is shown or hidden. */
  autoFixXPosition(): void {
    const { submitBtn, cancelBtn } = this;
    for (const [button, other] of [
      [submitBtn, cancelBtn],
      [cancelBtn, submitBtn],
    ]) {
      if (!button) continue;
      const place = other?.visible
        ? { left: button.fromLayout('left'), right: button.fromLayout('right'), centerX: null }
        : { left: null, right: null, centerX: 0 };
      set(button, place);
    }
  }

  playEff(type = 1): void {
    EffectUtil.playEff(this.owner.parent, type);
  }

  remoreEff(type = 1): void {
    EffectUtil.remoreEff(this.owner, type);
  }

  /** Lets the window come in, with the effect and the sound of how it ended. */
  tweenScale(type = 1): void {
    enterResult(this.owner, this.bg, type);
  }

  private submit(): void {
    this.submitCb?.();
  }

  private cancel(): void {
    this.cancelCb?.();
  }
}
