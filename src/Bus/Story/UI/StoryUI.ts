import { Box, Image, Label, type Node, realClock, set, tween } from '#engine';
import { StoryLayout } from '#layouts/Scenes/Story/Story';
import { GAME_OVER_EVENT } from '#src/Const/playerEvents';
import type { NodeID, NodeProps } from '#src/Its/StoryFile';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { speakerOf } from '../../Common/talk/speakerOf';
import { Typewriter } from '../../Common/talk/Typewriter';
import { outlastTap } from '../../Common/touch/outlastTap';

interface Place {
  readonly x: number;
  readonly y: number;
  /** 0 keeps the size of the picture. */
  readonly width?: number;
  readonly height?: number;
}

/** What a story shows before its scene: lines, things to tap, subtitles, darkness. */
export class StoryUI extends UIPanel<StoryLayout> {
  static readonly _name = 'storyui';
  static readonly layout = StoryLayout;
  static readonly ress = ['res/atlas/uiRes/story.atlas'];
  private writer!: Typewriter;
  /** Runs when the line is read. */
  private onRead: (() => void) | undefined;
  private readonly prompts = new Box();
  private readonly words = new Box();

  /** Nothing of the scene can be seen. */
  static get isDark(): boolean {
    return m.uiMgr.isShowing(StoryUI) && m.uiMgr.getUI(StoryUI)?.ui.black.alpha === 1;
  }

  static hide(): void {
    if (m.uiMgr.isShowing(StoryUI)) m.uiMgr.hideUI(StoryUI);
  }

  override afterInit(): void {
    const { ui } = this;
    this.writer = new Typewriter(ui.txt_content, realClock);
    ui.dialog.on('click', this.onTap, this);
    for (const layer of [this.words, this.prompts]) ui.addChild(set(layer, { hit: 'through' }));
    m.gEventMgr.on(GAME_OVER_EVENT, StoryUI.hide, StoryUI);
  }

  /** Nobody waits for the player any more; subtitles and fades go on unseen. */
  override afterHide(): void {
    this.ui.dialog.visible = false;
    this.onRead = undefined;
    for (const prompt of [...this.prompts.children]) prompt.destroy();
    // whoever skips lines by fast taps presses nothing below the last one
    outlastTap();
  }

  /** Ends subtitles and fades where they are; nothing follows on them. */
  breakOff(): void {
    const { black } = this.ui;
    for (const word of [...this.words.children]) word.destroy();
    tween.stop(black);
    black.alpha = 0;
  }

  /**
   * Somebody speaks, the player's hero by an id below 0; his picture shows unless he is there himself. The answer is
   * the box; a tap on it reads on.
   */
  showDialog(speaker: number, text = '', onRead?: () => void, showsPicture = true): Node {
    const { dialog, role, txt_name } = this.ui;
    const { name, picture } = speakerOf(speaker);
    dialog.visible = true;
    set(role, { skin: picture, visible: showsPicture });
    txt_name.text = name;
    this.onRead = onRead;
    this.writer.write(text);
    return dialog;
  }

  /** A picture of the story's to be tapped, once. */
  showBtn(skin: string, { x, y, width, height }: Place, onTap: () => void): Node {
    const image = set(new Image(), { name: skin, skin: skin && `uiRes/story/${skin}`, x, y, hit: 'area' });
    if (width) image.width = width;
    if (height) image.height = height;
    image.once('click', onTap, this);
    return this.prompts.addChild(image);
  }

  /** Takes one of the pictures as tapped, by the order in which they came. */
  tapPrompt(index: number): void {
    this.prompts.children[index]?.emit('click');
  }

  /** Times are seconds. Settles when the screen is bright again. */
  async transition_ui({
    fadeInTime,
    waitTime,
    fadeOutTime,
  }: NodeProps[typeof NodeID.TRANSITION]): Promise<void> {
    await fade(this.ui.black, 1, fadeInTime);
    await fade(this.ui.black, 0, fadeOutTime, waitTime);
  }

  /** A subtitle; settles when it has gone, whether the view shows or not. */
  async showWord(word: NodeProps[typeof NodeID.WORD]): Promise<void> {
    const { fadeInTime, fadeOutTime, duration } = word;
    const box = this.words.addChild(subtitle(word));
    const stay = duration - fadeInTime - fadeOutTime;
    if (fadeOutTime > 0) {
      box.alpha = 0;
      await fade(box, 1, fadeInTime);
      await fade(box, 0, fadeOutTime, stay);
    } else {
      await fade(box, 1, 0, stay);
    }
    box.destroy();
  }

  private onTap(): void {
    if (this.writer.isWriting) {
      this.writer.finish();
      return;
    }
    const { onRead } = this;
    this.ui.dialog.visible = false;
    this.onRead = undefined;
    onRead?.();
  }
}

const fade = (node: Node, alpha: number, seconds: number, delay = 0): Promise<void> =>
  gPromise<void>((done) => {
    tween.to(node, { alpha }, seconds * 1000, { delay: delay * 1000, onEnd: () => done() });
  });

function subtitle({ text, texName, fontSize, fontColor, offset }: NodeProps[typeof NodeID.WORD]): Box {
  const [x, y] = offset;
  const box = set(new Box(), { x, y, width: 1, height: 1, touchable: false });
  box.addChild(set(new Image(), { skin: texName, centerX: 0, centerY: 0 }));
  const font = { color: `#${fontColor}`, fontSize, align: 'center', centerX: 0, centerY: 0 } as const;
  box.addChild(set(new Label(), { text, ...font, stroke: 4, strokeColor: '#0d131b' }));
  return box;
}
