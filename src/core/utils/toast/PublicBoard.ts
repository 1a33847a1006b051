/*
 * Runs announcements across a board on the guide layer and queues those that come while one is up.
 * With no board, show starts the text at once; otherwise a loop on gameClock looks once a second
 * whether the board is gone and starts the first in the queue. When a run is over, end clears the
 * board away, takes the text out of the queue and stops the loop once nothing waits.
 */
import { Box, backOut, gameClock, Image, RichText, set, stage, Timeline } from '#engine';
import { LayerType } from '#src/Const/LayerType';

const width = 735;
/** The part of the board that the text runs through. */
const opening = { x: 50, width: 670, height: 40 };
const fontSize = 24;

/** The strip near the top on which announcements run by, one at a time. */
export class PublicBoard {
  private publicBg: Image | null = null;
  /** What waits, and the one of these that runs. */
  private readonly arrMsg: string[] = [];

  show(text: string): void {
    if (this.publicBg) {
      this.arrMsg.push(text);
      gameClock.loop(1000, this, this.showOnePublicMsg);
    } else {
      this.singleShowPublic(text);
    }
    ELog.d('... arrMsg ...', this.arrMsg);
  }

  private showOnePublicMsg(): void {
    const [next] = this.arrMsg;
    // The text is read but not taken out here; that is left to end, so the loop goes on while the
    // last one runs.
    if (!this.publicBg && next !== undefined) this.singleShowPublic(next);
  }

  private singleShowPublic(text: string): void {
    const board = new Image();
    set(board, { skin: 'uiRes/common2/lab_maintcity_01.png', grid: '14,14,14,50', width });
    set(board, { x: (stage.width - width) / 2, y: 170, alpha: 0, touchable: false });
    const content = new RichText();
    set(content.style, { fontSize, color: '#FFFFFF', wordWrap: false });
    content.markup = text;
    set(content, { x: 720, centerY: 0, alpha: 0.8 });
    board.addChild(createOpening(content));
    this.publicBg = board;
    m.gLayerMgr.addToLayerByType(board, LayerType.GuideUILayer);
    // The text starts at 720, beyond the 670 of the opening, and ends at minus its own width, or
    // at -720 if it is shorter, so even a long one runs out completely.
    new Timeline()
      .to(board, { alpha: 1 }, 1000, { ease: backOut })
      .to(content, { x: -Math.max(720, content.width), alpha: 1 }, scrollTime(text))
      .to(board, { alpha: 0 }, 800, { ease: backOut })
      .play(() => this.end(text));
  }

  private end(text: string): void {
    this.publicBg?.destroy();
    this.publicBg = null;
    const place = this.arrMsg.indexOf(text);
    if (place >= 0) this.arrMsg.splice(place, 1);
    if (this.arrMsg.length === 0) gameClock.clear(this, this.showOnePublicMsg);
  }
}

/** ms */
function scrollTime({ length }: string): number {
  // The length includes any markup. 9 characters take 5000 ms, 10 to 20 take 6000, and 21 take 21
  // * 400 = 8400.
  if (length < 10) return 5000;
  return length > 20 ? length * 400 : 6000;
}

/** Cuts the text off at both ends, where it fades. */
function createOpening(text: RichText): Box {
  // The box is placed within the board, but the clip counts from the box itself, so its x and y go
  // back to 0.
  const box = new Box();
  set(box, { ...opening, centerY: 0, clip: { ...opening, x: 0, y: 0 } });
  box.addChild(text);
  for (const [x, scaleX] of [
    [0, 1],
    [opening.width, -1],
  ]) {
    const shade = box.addChild(new Image());
    set(shade, { skin: 'uiRes/common2/lab_growup_moneybg.png', x, scaleX });
  }
  return box;
}
