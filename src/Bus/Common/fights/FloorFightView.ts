import { circularOut, type Image, type Node, tween } from '#engine';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { digitPicture, showDigits } from './showDigits';

/** What stands over all floors. */
interface FloorLayout extends Node {
  readonly _ready: Node;
  readonly _second: Image;
  readonly _countdown: Node;
  readonly _min: Node;
  readonly _sec: Node;
}

const minute = 60;
/** How far the digit before a fight swells, and a text among others. */
const [digitSize, textSize] = [1.5, 1.15];

/** Over the fight for a floor: the count before it, and the clock that it runs against. */
export abstract class FloorFightView<L extends FloorLayout> extends UIPanel<L> {
  override layerType = LayerType.OverPageUILayer;
  /** Seconds in which the squad gets ready. */
  protected readonly readyTime: number = 5;

  override afterShow(): void {
    super.afterShow();
    this.ui._ready.visible = this.ui._countdown.visible = false;
  }

  override afterHide(): void {
    super.afterHide();
    this.stopClock();
  }

  /** Counts down to the fight; `onStep` hears how many seconds are left. Settles when it begins. */
  getReady(onStep?: (left: number) => void): Promise<void> {
    const { _ready, _second, _countdown } = this.ui;
    _countdown.visible = false;
    _ready.visible = true;
    return this.count(this.readyTime, (left) => {
      _second.skin = digitPicture(left);
      void swell(_second, 300, digitSize);
      onStep?.(left);
      if (left === 0) _ready.visible = false;
    });
  }

  /** Shows how long the fight may take; `onStep` runs each second. Settles when the time is up. */
  startClock(seconds: number, onStep?: () => void): Promise<void> {
    const { _countdown, _min, _sec } = this.ui;
    _countdown.visible = true;
    return this.count(seconds, (left) => {
      showDigits(_min, twoDigits(Math.floor(left / minute)));
      showDigits(_sec, twoDigits(left % minute));
      onStep?.();
    });
  }

  /** Ends both counts; neither of them settles then. */
  stopClock(): void {
    DateUtil.countdownClearAll(this);
    this.ui._ready.visible = this.ui._countdown.visible = false;
  }

  /** Asks before the player gives the fight up. */
  protected askToLeave(content: string, leave: () => unknown): void {
    void m.common_tips.showTipsDialog({
      content,
      sureBtn: { btnName: m.st.getLanguage(Language.COM_EXIT), cb: () => void leave() },
      cancelBtn: {},
    });
  }

  private count(seconds: number, onStep: (left: number) => void): Promise<void> {
    return new Promise((settle) => {
      DateUtil.countdown(this, seconds, (left) => {
        onStep(left);
        if (left === 0) settle();
      });
    });
  }
}

const twoDigits = (value: number): string => String(value).padStart(2, '0');

/** Lets something grow for a moment. */
export async function swell(node: Node, ms: number, size = textSize): Promise<void> {
  await tween.to(node, { scaleX: size, scaleY: size }, ms, { ease: circularOut }).ended;
  node.scaleX = node.scaleY = 1;
}
