import { gameClock } from '#engine';
import { BattleViewLayout } from '#layouts/Scenes/battle/BattleView';
import { LayerType } from '#src/Const/LayerType';
import { getMSShowBySecond } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { AllBtnControl } from '#src/Torv/TorvEngine/utils/tweenEffects/presses';

/** Over a fight that runs by itself: how long it may take, and the way out. */
export class BattleUIView extends UIPanel<BattleViewLayout> {
  static readonly _name = 'BattleUIView';
  static readonly layout = BattleViewLayout;
  override layerType = LayerType.PageLayer;
  private seconds = 0;
  private onTimeEnd: (() => void) | undefined;
  private onExit: (() => void) | undefined;

  override afterInit(): void {
    const { skipFightBtn } = this.ui;
    skipFightBtn.visible = false;
    AllBtnControl([skipFightBtn]);
    skipFightBtn.on('click', this.askToLeave, this);
  }

  override afterShow(): void {
    super.afterShow();
    this.ui.timer.visible = false;
  }

  /** The player may leave, or no longer. */
  override onUpdateUI({ enableSkipBtn }: { readonly enableSkipBtn?: boolean } = {}): void {
    this.ui.skipFightBtn.visible = enableSkipBtn ?? false;
  }

  override onHide(): void {
    this.ui.skipFightBtn.visible = false;
    m.common_tips.hideTipsDialog();
    super.onHide();
  }

  /** Runs once, when the time is up. */
  setOnTimeEnd(action: () => void): void {
    this.onTimeEnd = action;
  }

  /** Runs when the player has confirmed that he leaves. */
  setOnExit(action: () => void): void {
    this.onExit = action;
  }

  /** Counts down from so many ms. */
  startTimer(ms: number): void {
    this.stopTimer();
    this.seconds = ms / 1000 - 1;
    this.ui.timer.visible = true;
    this.draw();
    gameClock.loop(1000, this, this.tick);
  }

  stopTimer(): void {
    gameClock.clearAll(this);
  }

  private tick(): void {
    this.draw();
    if (this.seconds-- > 0) return;
    this.stopTimer();
    const { onTimeEnd } = this;
    this.onTimeEnd = undefined;
    onTimeEnd?.();
  }

  private draw(): void {
    this.ui.timerLabel.text = getMSShowBySecond(Math.max(0, this.seconds));
  }

  private askToLeave(): void {
    const leave = (): void => {
      this.stopTimer();
      this.onExit?.();
    };
    void m.common_tips.showTipsDialog({
      content: '确定要离开副本吗？将失去收益哦',
      sureBtn: { btnName: '退出', cb: leave },
      cancelBtn: {},
    });
  }
}
