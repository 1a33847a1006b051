import { type Object3D, Quaternion, Vector3 } from 'three';
import type { Clip } from '../../../content/models/kit/moves/Clip';
import type { Rig } from '../../../content/models/kit/rigs/Rig';
import type { Puppet } from './Puppet';

const gravity = 9.8;
/** Share of its speed that a loose end keeps after a second. */
const kept = 0.02;
/** Seconds that loose things move before a clip begins, so that a loop joins. */
const warmUp = 2;

interface End {
  readonly bone: Object3D;
  readonly rest: Vector3;
  readonly stiffness: number;
  readonly place: Vector3;
  readonly speed: Vector3;
}

/** Hair, tails and cloth: their ends have weight and lag behind the bones that carry them. */
export class Sway {
  private readonly ends: readonly End[];
  /** How fast the ground moves past below the model. */
  private wind = 0;
  /** Ends don't sink into the ground. */
  private floor = 0;

  constructor(
    rig: Rig,
    private readonly puppet: Puppet,
  ) {
    this.ends = rig.bones.flatMap(({ name, loose }) =>
      loose
        ? [
            {
              bone: puppet.bone(name),
              rest: new Vector3(...loose.end),
              stiffness: loose.stiffness,
              place: new Vector3(),
              speed: new Vector3(),
            },
          ]
        : [],
    );
  }

  begin({ pose, length, loop, speed = 0, offGround }: Clip): void {
    if (this.ends.length === 0) return;
    this.wind = speed;
    this.floor = offGround ? -Infinity : 0.04;
    this.puppet.take(pose(0));
    for (const { bone, rest, place, speed } of this.ends) {
      bone.localToWorld(place.copy(rest));
      speed.set(0, 0, 0);
    }
    const steps = Math.round(warmUp * 30);
    for (let i = 0; i < steps; i++) {
      const share = loop ? 1 - (((steps - i) / 30 / length) % 1) : 0;
      this.puppet.take(pose(share));
      this.step(1 / 30);
    }
  }

  /** Moves the ends on and turns their bones to them; the puppet has its pose already. */
  step(seconds: number): void {
    const parts = 4;
    for (let i = 0; i < parts; i++) {
      for (const end of this.ends) {
        this.move(end, seconds / parts);
        this.point(end);
      }
    }
  }

  /** Has a loop end as it began. */
  close(turns: ReadonlyMap<string, Quaternion[]>): void {
    for (const [name, bone] of this.puppet.bones) {
      if (!this.ends.some((end) => end.bone === bone)) continue;
      const list = turns.get(name) ?? [];
      const first = list[0]?.clone();
      const last = list.at(-1)?.clone();
      if (!first || !last) continue;
      const back = first.multiply(last.invert());
      const fade = Math.max(1, Math.floor(list.length / 3));
      for (let i = 0; i < fade; i++) {
        const turn = list[list.length - fade + i];
        turn?.premultiply(new Quaternion().slerp(back, (i + 1) / fade));
      }
    }
  }

  private move({ bone, rest, stiffness, place, speed }: End, seconds: number): void {
    const home = this.homeOf(bone, rest);
    const pull = stiffness * 420;
    speed.addScaledVector(home.sub(place), pull * seconds);
    speed.y -= gravity * (1 - stiffness) * seconds;
    speed.z -= this.wind * 9 * (1 - stiffness) * seconds;
    speed.multiplyScalar(kept ** seconds);
    place.addScaledVector(speed, seconds);
    // its length stays
    const root = bone.getWorldPosition(new Vector3());
    const way = place.clone().sub(root).setLength(rest.length());
    place.copy(root).add(way);
    place.y = Math.max(place.y, this.floor);
    speed.addScaledVector(way.normalize(), -speed.dot(way));
  }

  private point({ bone, rest, place }: End): void {
    const from = this.homeOf(bone, rest).sub(bone.getWorldPosition(new Vector3())).normalize();
    const to = place.clone().sub(bone.getWorldPosition(new Vector3())).normalize();
    const above = bone.parent?.getWorldQuaternion(new Quaternion()) ?? new Quaternion();
    const turn = new Quaternion().setFromUnitVectors(from, to);
    bone.quaternion.copy(above.clone().invert().multiply(turn).multiply(above));
    bone.updateMatrixWorld(true);
  }

  /** Where the end would be if the bone were at rest on its parent. */
  private homeOf(bone: Object3D, rest: Vector3): Vector3 {
    const above = bone.parent?.getWorldQuaternion(new Quaternion()) ?? new Quaternion();
    return rest.clone().applyQuaternion(above).add(bone.getWorldPosition(new Vector3()));
  }
}
