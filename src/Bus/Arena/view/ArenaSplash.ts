import { backIn, circularIn, type Node, set, tween } from '#engine';
import type { ArenaPopupLayout } from '#layouts/Scenes/Arena/ArenaPopup';
import { UE } from '#src/Const/UE';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import { opponent, ownContestant } from '../contestants';

/** ms that the curtains take either way, and for which they are closed at least. */
const [slideTime, closedTime] = [300, 1500];
/** ms in which the letters strike, stand, and fade. */
const [strikeTime, standTime, fadeTime] = [500, 200, 100];

/** How two players meet: curtains in their colours close over the page, and open on the fight. */
export class ArenaSplash {
  /** Over when the curtains may open. */
  private closed = Promise.resolve();

  constructor(private readonly popup: { readonly ui: ArenaPopupLayout }) {}

  /** Settles when nothing behind the curtains can be seen any more. */
  async close(): Promise<void> {
    const { ui } = this.popup;
    ui.box_self.data = ownContestant();
    ui.box_fighter.data = opponent();
    ui.img_vs.visible = false;
    ui.panel_vs.visible = true;
    this.closed = pause(slideTime + closedTime);
    await Promise.all(this.halves.map(({ node, open, closed }) => slide(node, open, closed)));
    void this.strike();
  }

  /** Settles when all is gone. */
  async open(): Promise<void> {
    await this.closed;
    await Promise.all(this.halves.map(({ node, open, closed }) => slide(node, closed, open)));
    this.end();
  }

  end(): void {
    this.popup.ui.panel_vs.visible = false;
  }

  /** What slides, and where it stands while the curtains are open and closed. */
  private get halves() {
    const { mask1, mask2, box_self, box_fighter, width } = this.popup.ui;
    return [
      { node: mask1, open: -mask1.width, closed: 0 },
      { node: box_self, open: -box_self.width, closed: 0 },
      { node: mask2, open: width, closed: 375 },
      { node: box_fighter, open: width, closed: 15 },
    ];
  }

  private async strike(): Promise<void> {
    const { img_vs, vs_lightning, vs_explore } = this.popup.ui;
    set(img_vs, { visible: true, alpha: 1, scaleX: 1, scaleY: 1 });
    await tween.from(img_vs, { alpha: 0.3, scaleX: 10, scaleY: 10 }, strikeTime, { ease: circularIn }).ended;
    m.ueMgr.show(UE.UE_ARENA_VS_LIGHTNING, vs_lightning);
    m.ueMgr.show(UE.UE_ARENA_VS_EXPLORE, vs_explore);
    await pause(standTime);
    await tween.to(img_vs, { alpha: 0 }, fadeTime, { ease: backIn }).ended;
  }
}

function slide(node: Node, from: number, to: number): Promise<void> {
  node.x = from;
  return tween.to(node, { x: to }, slideTime).ended;
}
