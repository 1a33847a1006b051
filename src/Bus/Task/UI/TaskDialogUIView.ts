import { type PointerInfo, realClock } from '#engine';
import { TaskDialogViewLayout } from '#layouts/Scenes/Task/TaskDialogView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { type DialogueData, showSpeaker } from '../../Common/dialogues';
import { Typewriter } from '../../Common/Typewriter';

/** ms after which a line passes by itself. */
const longestLine = 15_000;

/** The talk to which a task has led the player. */
export class TaskDialogUIView extends UIPanel<TaskDialogViewLayout> {
  static readonly _name = 'TaskDialogUIView';
  static readonly layout = TaskDialogViewLayout;
  override layerType = LayerType.PopUpUILayer;
  private writer!: Typewriter;
  private talk: DialogueData | undefined;
  private curSayIndex = 0;

  override afterInit(): void {
    this.writer = new Typewriter(this.ui.sayContentLabel);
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

  /** A talk of the same task goes on where it is. */
  override onUpdateUI(talk: DialogueData): void {
    if (this.talk?.taskId === talk.taskId) return;
    this.talk = talk;
    this.curSayIndex = 0;
    this.sayOne();
  }

  override afterHide(): void {
    realClock.clear(this, this.sayOne);
    this.writer.finish();
    this.talk = undefined;
  }

  /** Completes the line that is being written, or goes on to the next one. */
  private sayOne(): void {
    const { talk, ui } = this;
    if (!talk) return;
    if (this.writer.isWriting) {
      this.writer.finish();
      return;
    }
    const line = talk.dialogueStrs[this.curSayIndex++];
    if (line === undefined) {
      this.stopDialogue();
      return;
    }
    const { self_pic: me, tar_pic: other, sayerName: name } = ui;
    this.writer.write(showSpeaker({ me, other, name }, talk, line));
    realClock.once(longestLine, this, this.sayOne);
  }

  private stopDialogue(): void {
    const { talk } = this;
    m.uiMgr.hideUI(TaskDialogUIView);
    talk?.endCb?.();
  }
}
