import { type Node, Script } from '#engine';
import { EngineUtil } from '#src/Torv/TorvEngine/utils/EngineUtil';
import { Afterglow } from '../touch/Afterglow';
import { paidTap, reaction } from '../touch/busy';
import { outlastTap } from '../touch/outlastTap';

/** A window that the player closes by its button, or by a tap beside it while the hint under it shows. */
export abstract class ClosableWindow extends Script {
  closeBtn: Node | null = null;
  /** Lies behind the window. */
  closeMask: Node | null = null;
  /** The hint; without one a tap beside the window always closes. */
  closeTips: Node | null = null;
  /** What closing does; the view sets it. */
  closeCb: (() => void) | null = null;
  /** Time in ms without taps under the finger: it may sell something there, or take apart all that has a tick. */
  shieldTime = paidTap;
  /** A double tap on what has opened the window leaves it open. */
  private readonly opening = new Afterglow(reaction);

  override onEnable(): void {
    this.opening.begin();
    outlastTap(this.shieldTime);
    // not by a release: the window may come up under a finger that holds a button or steers a fight
    if (this.closeBtn) EngineUtil.bindClickEvent(this.closeBtn, this.close, this);
    if (this.closeMask) EngineUtil.bindClickEvent(this.closeMask, this.closeByMask, this);
  }

  enableClickMaskClose(enable: boolean): void {
    if (this.closeTips) this.closeTips.visible = enable;
  }

  enableClickClose(enable: boolean): void {
    if (this.closeBtn) this.closeBtn.visible = enable;
  }

  private close(): void {
    this.closeCb?.();
  }

  private closeByMask(): void {
    if (this.closeTips?.visible !== false && this.opening.isOver) this.close();
  }
}
