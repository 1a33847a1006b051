import { type Node, nextFrame } from '#engine';
import { CustomEventType } from '#src/Const/CustomEventType';
import { ServerTime } from '#src/Sys/ServerTime';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { busy, doubleTap } from '../touch/busy';
import { isSecondHalf } from '../touch/isSecondHalf';

/** Time in ms in which the price of the next step comes to the screen. On a slow line each ms more costs taps. */
const drawing = 30;

/** A press has failed: what the pages show may be older than what the server has. */
const failed = new Signal('failed');

type Asked = Promise<Answer<unknown>>;

/** Asks the server for something that costs; completes with nothing when there was no need to ask. */
export type PaidTask = () => Promise<Answer<unknown> | undefined>;

/**
 * A view that shows records as they are now. While it is on the screen it draws itself anew whenever one of the
 * signals in `follows` tells of a change, at most once a frame.
 */
export abstract class LiveView<L extends Node = Node> extends UIPanel<L> {
  /** Tell that something has changed which `draw` shows. */
  protected readonly follows: readonly Signal<unknown>[] = [];

  /** Writes everything from the records. What `openWith` passes is there by then, if `onUpdateUI` keeps it. */
  protected abstract draw(): void;

  /** Asks the server for the records: at each show, with a new day or VIP grade, after a press that failed. */
  protected load(): Asked | readonly Asked[] {
    return [];
  }

  /** Draws before the next picture, if the view is on the screen then. */
  protected redraw(): void {
    nextFrame(this, this.drawShown);
  }

  /** Runs what a button pays for, once at a time, and rests for `rest` ms: a double tap is one press. */
  protected async press(button: Node, task: PaidTask, rest = doubleTap): Promise<void> {
    const told = async (): Promise<void> => {
      const answer = await task();
      if (answer && !answer.ok) this.refused(answer);
    };
    await busy(button, told, rest);
  }

  /** The same for one of many steps: a double tap is one, but whoever goes on tapping means each tap. */
  protected async climb(button: Node, task: PaidTask): Promise<void> {
    if (!isSecondHalf(button)) await this.press(button, task, drawing);
  }

  /** Tells why a paid task failed. This view and those below it ask for their records: the server's may be newer. */
  refused(answer: Answer<unknown>): void {
    explain(answer);
    failed.dispatch();
  }

  override afterShow(): void {
    super.afterShow();
    for (const signal of this.follows) signal.add(this.redraw, this);
    ServerTime.newDay.add(this.reload, this);
    failed.add(this.reload, this);
    m.gEventMgr.on(CustomEventType.VIP_GRADE_CHANGE, this.reload, this);
    // comes to the screen drawn, also when something shows it in the middle of a frame
    this.ui.visible = false;
    this.redraw();
    void this.loadFirst();
  }

  override afterHide(): void {
    for (const signal of this.follows) signal.remove(this.redraw, this);
    ServerTime.newDay.remove(this.reload, this);
    failed.remove(this.reload, this);
    m.gEventMgr.off(CustomEventType.VIP_GRADE_CHANGE, this.reload, this);
    super.afterHide();
  }

  /** Without its records the page says nothing, so the player hears why. */
  private async loadFirst(): Promise<void> {
    const answers = await Promise.all([this.load()].flat());
    const refusal = answers.find(({ ok }) => !ok);
    if (refusal && this.isShow()) explain(refusal);
  }

  private reload(): void {
    if (this.isShow()) void this.load();
  }

  private drawShown(): void {
    if (!this.isShow()) return;
    this.ui.visible = true;
    this.draw();
  }
}
