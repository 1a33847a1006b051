import { gameClock } from '#engine';
import { StoryNoNPCLayout } from '#layouts/Scenes/Story/StoryNoNPC';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { type DialogueData, showSpeaker } from './dialogues';
import { Typewriter } from './Typewriter';

/** A talk between the player's hero and somebody who need not be there. Each line passes by itself. */
export class StoryNoNPCUI extends UIPanel<StoryNoNPCLayout> {
  static readonly _name = 'storynonpcui';
  static readonly layout = StoryNoNPCLayout;
  static readonly ress = ['res/atlas/uiRes/story.atlas'];
  private writer!: Typewriter;
  private talk: DialogueData | undefined;
  /** Begin the talks that come after this one. */
  private readonly waiting: (() => void)[] = [];
  /** The next line. */
  private curSayIndex = 0;
  private sayOneWaitTime = 5;
  private secondsLeft = 0;

  static async show(): Promise<StoryNoNPCUI | undefined> {
    return (await m.uiMgr.showUI(StoryNoNPCUI)) ?? undefined;
  }

  static hide(): void {
    if (m.uiMgr.isShowing(StoryNoNPCUI)) m.uiMgr.hideUI(StoryNoNPCUI);
  }

  override afterInit(): void {
    this.writer = new Typewriter(this.ui._sayContentLabel);
    this.ui.on('click', this.sayNext, this);
  }

  /** A talk that was hidden goes on. */
  override afterShow(): void {
    super.afterShow();
    if (this.talk) gameClock.loop(1000, this, this.count);
  }

  override afterHide(): void {
    gameClock.clear(this, this.count);
    this.writer.finish();
  }

  /** `seconds` that each line stays; the talk itself says what comes of its end. One talk after the other. */
  showDialog(seconds: number, talk: DialogueData): void {
    const begin = (): void => {
      this.sayOneWaitTime = Math.max(1, seconds);
      this.talk = talk;
      this.curSayIndex = 0;
      this.sayNext();
    };
    if (this.talk) this.waiting.push(begin);
    else begin();
  }

  /** Completes the line that is being written, or goes on to the next one. */
  private sayNext(): void {
    const { talk, ui } = this;
    if (!talk) return;
    if (this.writer.isWriting) {
      this.writer.finish();
      return;
    }
    const line = talk.dialogueStrs[this.curSayIndex++];
    if (line === undefined) {
      this.end(talk);
      return;
    }
    const { _self_pic: me, _tar_pic: other, _sayerName: name } = ui;
    this.writer.write(showSpeaker({ me, other, name }, talk, line));
    this.secondsLeft = this.sayOneWaitTime;
    this.showSeconds();
    gameClock.loop(1000, this, this.count);
  }

  private count(): void {
    this.secondsLeft--;
    this.showSeconds();
    if (this.secondsLeft > 0) return;
    gameClock.clear(this, this.count);
    this.sayNext();
  }

  /** Nothing for a line that was still being written when its time was over: that one waits for a tap. */
  private showSeconds(): void {
    const { _sayWaitLabel, _sayWaitUnit } = this.ui;
    _sayWaitLabel.text = String(this.secondsLeft);
    _sayWaitLabel.visible = _sayWaitUnit.visible = this.secondsLeft > 0;
  }

  private end(talk: DialogueData): void {
    this.talk = undefined;
    const next = this.waiting.shift();
    if (next) next();
    else StoryNoNPCUI.hide();
    talk.endCb?.();
  }
}
