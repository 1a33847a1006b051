import { type Node, type PointerInfo, stage } from '#engine';
import type { RoleCtrlViewLayout } from '#layouts/Scenes/common/RoleCtrlView';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';

/** From so far off its middle on the stick leads, in stage units; shorter ways are taps. */
const deadZone = 14;
/** How far the knob goes. */
const reach = 74;

/** Where the stick points: 0 is up, clockwise, to 360. */
export interface JoystickMove {
  readonly degree: number;
}

/** A joystick that comes up under the finger, wherever that is put on the ground. */
export class RockerView {
  readonly onJoystickMoving = new Signal<JoystickMove>('onJoystickMoving');
  readonly onJoystickUp = new Signal('onJoystickUp');
  private isActive = false;
  private permit: (() => boolean) | undefined;
  /** The finger that holds the stick; nothing while none does. */
  private finger: number | undefined;
  private isMoving = false;
  private degree = 0;

  /** `ground` is what the finger is put on. */
  constructor(
    ground: Node,
    private readonly ui: RoleCtrlViewLayout,
  ) {
    ui.visible = false;
    ground.on('down', this.onPress, this);
  }

  get active(): boolean {
    return this.isActive;
  }

  /** Off, it lets go at once. */
  set active(isActive: boolean) {
    this.isActive = isActive;
    if (!isActive) this.release();
  }

  /** `permit` is asked before each touch. */
  onEvents(permit: () => boolean): void {
    this.permit = permit;
  }

  offEvents(): void {
    this.release();
    this.permit = undefined;
  }

  offAll(): void {
    this.onJoystickMoving.removeAll();
    this.onJoystickUp.removeAll();
  }

  private onPress({ stageX, stageY, pointerId }: PointerInfo): void {
    if (this.finger !== undefined || !this.permit?.()) return;
    this.finger = pointerId;
    this.ui.x = stageX;
    this.ui.y = stageY;
    stage.on('move', this.onMove, this);
    stage.on('up', this.onRelease, this);
  }

  private onMove({ stageX, stageY, pointerId }: PointerInfo): void {
    if (pointerId !== this.finger) return;
    const { ui } = this;
    const dx = stageX - ui.x;
    const dy = stageY - ui.y;
    const distance = Math.hypot(dx, dy);
    if (distance < deadZone && !this.isMoving) return;
    const share = distance > reach ? reach / distance : 1;
    ui.barBtn.x = dx * share;
    ui.barBtn.y = dy * share;
    ui.visible = true;
    this.isMoving = true;
    // close to its middle the stick would point anywhere
    if (distance >= deadZone) this.degree = (Math.atan2(dx, -dy) * 180) / Math.PI;
    this.onJoystickMoving.dispatch({ degree: (this.degree + 360) % 360 });
  }

  private onRelease({ pointerId }: PointerInfo): void {
    if (pointerId === this.finger) this.release();
  }

  private release(): void {
    if (this.finger === undefined) return;
    this.finger = undefined;
    stage.off('move', this.onMove, this);
    stage.off('up', this.onRelease, this);
    this.ui.visible = false;
    if (!this.isMoving) return;
    this.isMoving = false;
    this.onJoystickUp.dispatch();
  }
}
