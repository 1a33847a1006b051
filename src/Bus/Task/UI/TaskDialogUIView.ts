import { type PointerInfo, realClock } from '#engine';
import { TaskDialogViewLayout } from '#layouts/Scenes/Task/TaskDialogView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { DialogueTeller } from '../../Common/talk/DialogueTeller';
import type { DialogueData } from '../../Common/talk/dialogues';
import { beSeen, outlastTap } from '../../Common/touch/outlastTap';

/** ms after which a line passes by itself. */
const longestLine = 15_000;

/** The talk to which a task has led the player. */
export class TaskDialogUIView extends UIPanel<TaskDialogViewLayout> {
  static readonly _name = 'TaskDialogUIView';
  static readonly layout = TaskDialogViewLayout;
  override layerType = LayerType.PopUpUILayer;
  private teller: DialogueTeller | undefined;

  override afterInit(): void {
    this.ui.on('click', this.sayOne, this);
    this.ui.leaveBtn.on(
      'click',
      (event: PointerInfo) => {
        event.stop();
        this.stopDialogue();
      },
      this,
    );
  }

  override afterShow(): void {
    super.afterShow();
    beSeen();
  }

  /** A talk of the same task goes on where it is. */
  override onUpdateUI(talk: DialogueData): void {
    if (this.teller?.talk.taskId === talk.taskId) return;
    this.teller?.finish();
    const { self_pic: me, tar_pic: other, sayerName: name, sayContentLabel: words } = this.ui;
    this.teller = new DialogueTeller({ me, other, name, words }, talk);
    this.sayOne();
  }

  override afterHide(): void {
    realClock.clear(this, this.sayOne);
    this.teller?.finish();
    this.teller = undefined;
    // whoever skips lines by fast taps presses nothing below the last one
    outlastTap();
  }

  /** Completes the line that is being written, or goes on to the next one. */
  private sayOne(): void {
    if (!this.teller || this.teller.finish()) return;
    if (this.teller.next()) realClock.once(longestLine, this, this.sayOne);
    else this.stopDialogue();
  }

  private stopDialogue(): void {
    const { talk } = this.teller ?? {};
    m.uiMgr.hideUI(TaskDialogUIView);
    talk?.endCb?.();
  }
}
