import { type PointerInfo, quadraticOut, realClock, stage, tween } from '#engine';
import { CameraFollowScript } from '#src/Torv/TorvEngine/CompScripts/CameraFollowScript';
import { MOUSE_STAGE } from '../EcsCtrl/Steering';

/** Radians for each unit that a finger goes sideways. */
const pace = 0.004;

/** Lets a finger swing the camera around whom it follows. */
export class CameraSwing {
  private script: CameraFollowScript | null = null;
  /** Radians to each side. */
  private most = 0;
  private backTime = 0;
  private finger: number | undefined;
  private lastX = 0;
  /** Radians from where the camera belongs: as it is to be, and as it is. */
  private readonly wanted = { angle: 0 };
  private angle = 0;

  open(degrees: number, backTime: number): void {
    const script = m.yd3Mgr.getCurShowScene()?.getCamera()?.getScript(CameraFollowScript);
    if (!script || script === this.script) return;
    this.close();
    this.script = script;
    this.most = (degrees * Math.PI) / 180;
    this.backTime = backTime;
    m.gEventMgr.on(MOUSE_STAGE, this.onTouch, this);
  }

  /** The camera is back at once. */
  close(): void {
    m.gEventMgr.off(MOUSE_STAGE, this.onTouch, this);
    this.letGo();
    tween.stop(this.wanted);
    if (this.angle !== 0) this.comeHome();
    this.script = null;
  }

  private onTouch({ kind, stageX, pointerId }: PointerInfo): void {
    if (kind === 'down' && this.finger === undefined) {
      tween.stop(this.wanted);
      this.finger = pointerId;
      this.lastX = stageX;
      stage.on('move', this.onMove, this);
    } else if (kind !== 'down' && this.finger === pointerId) {
      this.letGo();
      tween.to(this.wanted, { angle: 0 }, this.backTime, {
        clock: realClock,
        ease: quadraticOut,
        onUpdate: () => this.turn(),
        onEnd: () => this.comeHome(),
      });
    }
  }

  private onMove({ stageX, pointerId }: PointerInfo): void {
    if (pointerId !== this.finger) return;
    const angle = this.wanted.angle + (stageX - this.lastX) * pace;
    this.wanted.angle = Math.max(-this.most, Math.min(this.most, angle));
    this.lastX = stageX;
    this.turn();
  }

  private letGo(): void {
    this.finger = undefined;
    stage.off('move', this.onMove, this);
  }

  private turn(): void {
    this.script?.rotateAround(this.wanted.angle - this.angle);
    this.angle = this.wanted.angle;
  }

  /** To the very place, which many small turns miss. */
  private comeHome(): void {
    this.script?.resetAround();
    this.wanted.angle = 0;
    this.angle = 0;
  }
}
