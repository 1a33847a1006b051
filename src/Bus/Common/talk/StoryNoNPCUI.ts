import { gameClock } from '#engine';
import { StoryNoNPCLayout } from '#layouts/Scenes/Story/StoryNoNPC';
import { GAME_OVER_EVENT } from '#src/Const/playerEvents';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { beSeen, outlastTap } from '../touch/outlastTap';
import { DialogueTeller } from './DialogueTeller';
import type { DialogueData } from './dialogues';

/** A talk between the player's hero and somebody who need not be there. Each line passes by itself. */
export class StoryNoNPCUI extends UIPanel<StoryNoNPCLayout> {
  static readonly _name = 'storynonpcui';
  static readonly layout = StoryNoNPCLayout;
  static readonly ress = ['res/atlas/uiRes/story.atlas'];
  private teller: DialogueTeller | undefined;
  /** Begin the talks that come after this one. */
  private readonly waiting: (() => void)[] = [];
  private sayOneWaitTime = 5;
  private secondsLeft = 0;

  /** Nobody speaks once the game can't go on. */
  static async show(): Promise<StoryNoNPCUI | undefined> {
    const view = m.YMain.isReloadShown ? null : await m.uiMgr.showUI(StoryNoNPCUI);
    if (m.YMain.isReloadShown) StoryNoNPCUI.hide();
    return view ?? undefined;
  }

  static hide(): void {
    if (m.uiMgr.isShowing(StoryNoNPCUI)) m.uiMgr.hideUI(StoryNoNPCUI);
  }

  override afterInit(): void {
    this.ui.on('click', this.sayNext, this);
    m.gEventMgr.on(GAME_OVER_EVENT, StoryNoNPCUI.hide, StoryNoNPCUI);
  }

  /** A talk that was hidden goes on. */
  override afterShow(): void {
    super.afterShow();
    beSeen();
    if (this.teller) gameClock.loop(1000, this, this.count);
  }

  override afterHide(): void {
    gameClock.clear(this, this.count);
    this.teller?.finish();
    // whoever skips lines by fast taps presses nothing below the last one
    outlastTap();
  }

  /** `seconds` that each line stays; the talk itself says what comes of its end. One talk after the other. */
  showDialog(seconds: number, talk: DialogueData): void {
    const begin = (): void => {
      this.sayOneWaitTime = Math.max(1, seconds);
      const { _self_pic: me, _tar_pic: other, _sayerName: name, _sayContentLabel: words } = this.ui;
      this.teller = new DialogueTeller({ me, other, name, words }, talk);
      this.sayNext();
    };
    if (this.teller) this.waiting.push(begin);
    else begin();
  }

  /** Completes the line that is being written, or goes on to the next one. */
  private sayNext(): void {
    const { teller } = this;
    if (!teller || teller.finish()) return;
    if (!teller.next()) {
      this.end(teller.talk);
      return;
    }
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
    this.teller = undefined;
    const next = this.waiting.shift();
    if (next) next();
    else StoryNoNPCUI.hide();
    talk.endCb?.();
  }
}
