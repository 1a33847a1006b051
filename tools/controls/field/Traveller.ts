import type { Scene3D } from '#d3';
import type { Point } from '#engine';
import type { AnimModelCtrl } from '#src/Bus/D3/AnimModelCtrl';
import { AnimType, type Role3DSprite } from '#src/Bus/D3/Role3DSprite';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { getYAngle } from '#src/Torv/TorvEngine/utils/D3Util';

/** Units a second. */
const paceOnFoot = 4;
const paceOnMount = 7;
/** Share of a turn that is done in a second, were it always as far. */
const turnRate = 12;

/** A figure that finds its way over a map. */
export class Traveller {
  /** Corners of the way, the next one last. */
  private route: Point[] = [];
  private yaw = 0;
  private isCasting = false;

  constructor(
    readonly role: Role3DSprite,
    private readonly mapId: number,
    private readonly scene: Scene3D,
  ) {}

  /** Puts the figure down. */
  place({ x, y }: Point): void {
    this.route = [];
    this.role.setPos(x, MapUtitl.ins.getHeight(this.mapId, this.scene, { x, y }) ?? 0, y);
  }

  goTo(goal: Point): void {
    const { x, z } = this.role.Pos;
    this.route = MapUtitl.ins.findPath(this.mapId, { x, y: z }, goal);
  }

  /** Plays a clip on the spot, then idles. */
  act(clip: string): void {
    this.route = [];
    this.isCasting = this.role.playAnim(clip, (how) => {
      if (how === 'ended') this.isCasting = false;
    });
  }

  step(ms: number): void {
    let way = ((this.role.isRide ? paceOnMount : paceOnFoot) * ms) / 1000;
    for (let next = this.route.at(-1); next && way > 0; next = this.route.at(-1)) {
      way -= this.walk(next, way);
      this.face(next, ms / 1000);
    }
    this.animate();
    this.role.updatePetFollow(ms / 1000);
  }

  /** Goes towards a corner, at most so far; answers how far it went. */
  private walk(next: Point, most: number): number {
    const { x, y, z } = this.role.Pos;
    const way = Math.hypot(next.x - x, next.y - z);
    const share = way > most ? most / way : 1;
    if (share === 1) this.route.pop();
    const place = { x: x + (next.x - x) * share, y: z + (next.y - z) * share };
    const height = MapUtitl.ins.getHeight(this.mapId, this.scene, place);
    this.role.setPos(place.x, height ?? y, place.y);
    return way * share;
  }

  private face(next: Point, seconds: number): void {
    const { x, z } = this.role.Pos;
    const yaw = getYAngle({ x, y: z }, next) ?? this.yaw;
    const turn = ((yaw - this.yaw + 540) % 360) - 180;
    this.yaw += turn * Math.min(1, seconds * turnRate);
    this.role.LRotationEuler = this.role.LRotationEuler.set(0, this.yaw, 0);
  }

  private animate(): void {
    const { containerModel: mount } = this.role;
    if (this.isCasting && !mount && this.route.length === 0) return;
    this.isCasting = false;
    const isRunning = this.route.length > 0;
    const [clip, onMount, ofMount] = isRunning
      ? [AnimType.run, AnimType.riderun, AnimType.run]
      : [AnimType.freeidle, AnimType.rideidle, AnimType.idle];
    keepPlaying(this.role, mount ? onMount : clip);
    if (mount) keepPlaying(mount, ofMount);
  }
}

function keepPlaying(model: AnimModelCtrl, clip: string): void {
  if (!model.isAnimPlaying(clip)) model.playAnim(clip);
}
