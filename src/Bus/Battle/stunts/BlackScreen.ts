import { realClock } from '#engine';
import { Effect3DSprite } from '#src/Bus/D3/Effect3DSprite';

/** Hangs a dark pane before the camera. */
export class BlackScreen {
  private pane: Effect3DSprite | undefined;

  play(duration: number): void {
    if (!this.pane || this.pane.sp.destroyed) {
      this.pane = m.yd3Mgr.inst3DSprite(m.yd3Mgr.getEffectUrl('black_ground'), Effect3DSprite);
    }
    const camera = m.yd3Mgr.getCurShowScene()?.getCamera();
    if (!camera || !this.pane) return;
    camera.addChild(this.pane.sp);
    this.pane.setLocalPos(0, 0, -2);
    realClock.once(duration, this, this.end);
  }

  private end(): void {
    this.pane?.sp.remove();
  }
}
