import { backOut, Clip, realClock, set, Timeline } from '#engine';
import { PowerTipsLayout } from '#layouts/Scenes/common/PowerTips';
import { LayerType } from '#src/Const/LayerType';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

const highest = 99_999_999;
/** ms from one picture of a digit to the next. */
const stepTime = 50;
/** ms in which the tap is heard first, and what it has done. */
const soundAfter = 220;

/** Announces a rise of the fight power; its digits roll in one after the other, the last one first. */
export class PowerTips extends UIPanel<PowerTipsLayout> {
  static readonly _name = 'PowerTips';
  static readonly layout = PowerTipsLayout;
  override layerType = LayerType.GuideUILayer;
  /** From the last to the first. */
  private digits: readonly number[] = [];
  private timeline = new Timeline();
  private steps = 0;

  /** Plays also when a story that had cleared the screen shows the notice again; it would stay for ever otherwise. */
  override onShow(): void {
    super.onShow();
    this.play();
  }

  override onHide(): void {
    super.onHide();
    this.timeline.stop();
  }

  override onUpdateUI(amount: number): void {
    this.digits = [...String(Math.min(amount, highest))].map(Number).reverse();
    const { list_num } = this.ui;
    list_num.repeatX = this.digits.length;
    list_num.fill(this.digits);
    this.play();
    realClock.once(soundAfter, {}, () => AudioManager.ins.playEffect(AudioEffectType.POWER_UP));
  }

  /** Keeps its size: the player goes on walking under it, while the joystick rests under what fills the screen. */
  override scale(): void {}

  private play(): void {
    const { box_tip } = this.ui;
    this.rolled = 0;
    set(box_tip, { alpha: 0, y: 667 });
    const steps = this.digits.reduce((sum, digit) => sum + digit, 0);
    this.timeline.stop();
    this.timeline = new Timeline()
      .to(box_tip, { y: 612, alpha: 1 }, 500, { ease: backOut })
      .to<PowerTips>(this, { rolled: steps }, steps * stepTime)
      .wait(1000)
      .to(box_tip, { alpha: 0 }, 300);
    this.timeline.play(() => m.uiMgr.hideUI(PowerTips));
  }

  /** Steps that all digits together have rolled. */
  get rolled(): number {
    return this.steps;
  }
  set rolled(steps: number) {
    this.steps = steps;
    let left = Math.floor(steps);
    this.digits.forEach((digit, place) => {
      const cell = this.ui.list_num.getCell(this.digits.length - 1 - place);
      const shown = Math.min(left, digit);
      const clip = cell?.children[0];
      if (clip instanceof Clip) clip.index = shown;
      left -= shown;
    });
  }
}
