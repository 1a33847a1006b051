import { Matrix4, Object3D, Quaternion, Vector3 } from 'three';
import type { Angles, Point } from '../../../content/kit/solids';
import type { Pose } from '../../../content/models/kit/moves/Clip';
import type { Limb, Rig } from '../../../content/models/kit/rigs/Rig';
import { quaternionOf } from '../mesh/facesOf';

/** A joint never stretches fully, or it would snap. */
const longest = 0.998;
/** Turns a fist that hangs down so that it points to the front. */
const forwards = quaternionOf([-90, 0, 0]);

interface Chain extends Omit<Limb, 'home'> {
  readonly lengths: readonly [upper: number, lower: number];
  readonly home: Vector3;
}

const isRight = (name: string): boolean => /_R(_|$)/.test(name);

/** Places count outwards from the figure's middle, on both sides. */
const sided = (name: string, [x, y, z]: Point): Vector3 => new Vector3(isRight(name) ? -x : x, y, z);
const sidedAngles = (name: string, [pitch, yaw, roll]: Angles): Angles =>
  isRight(name) ? [pitch, -yaw, -roll] : [pitch, yaw, roll];

/** The bones of a rig, which take the poses of its clips. */
export class Puppet {
  readonly bones = new Map<string, Object3D>();
  private readonly top = new Object3D();
  private readonly rest = new Map<Object3D, Vector3>();
  private readonly chains: readonly Chain[];

  constructor(rig: Rig) {
    const places = new Map(rig.bones.map(({ name, at }) => [name, new Vector3(...at)]));
    for (const { name, parent, at } of rig.bones) {
      const bone = new Object3D();
      bone.position.fromArray(at);
      const above = parent === null ? undefined : places.get(parent);
      if (above) bone.position.sub(above);
      this.rest.set(bone, bone.position.clone());
      this.bones.set(name, bone);
      (this.bones.get(parent ?? '') ?? this.top).add(bone);
    }
    this.chains = rig.limbs.map((limb) => {
      const [a, b, c] = [limb.upper, limb.lower, limb.end].map((name) => places.get(name) ?? new Vector3());
      if (!a || !b || !c) throw new Error(`${limb.end} lacks bones`);
      const home = limb.home ? new Vector3(...limb.home) : c;
      return { ...limb, lengths: [a.distanceTo(b), b.distanceTo(c)], home };
    });
  }

  bone(name: string): Object3D {
    const bone = this.bones.get(name);
    if (!bone) throw new Error(`there is no bone "${name}"`);
    return bone;
  }

  /** Where a bone is at rest, seen from its parent. */
  restOf(name: string): Vector3 {
    return this.rest.get(this.bone(name)) ?? new Vector3();
  }

  /** Takes a pose; what it leaves out is at rest. */
  take(pose: Pose): void {
    for (const [name, bone] of this.bones) {
      quaternionOf(sidedAngles(name, pose[name] ?? [0, 0, 0]), bone.quaternion);
      bone.position.copy(this.rest.get(bone) ?? bone.position);
      const shift = pose[`${name}.at`];
      if (shift && !this.chains.some(({ end }) => end === name)) bone.position.add(sided(name, shift));
    }
    this.top.updateMatrixWorld(true);
    for (const chain of this.chains) this.reach(chain, pose);
  }

  /** Puts the end of a limb where the pose wants it. */
  private reach(chain: Chain, pose: Pose): void {
    const { end, base, hold, lengths, home, rest = [0, 0, 0] } = chain;
    const upper = this.bone(chain.upper);
    const above = base === null ? this.top : this.bone(base);
    const frame = above.getWorldQuaternion(new Quaternion());
    const joint = upper.getWorldPosition(new Vector3());
    const unit = lengths[0] + lengths[1];
    const at = pose[`${end}.at`];
    const offset = sided(end, at ?? [0, 0, 0]).multiplyScalar(unit);
    const target = base === null ? offset.add(home) : offset.applyQuaternion(frame).add(joint);
    const angles = pose[`${end}.turn`];
    const turn = quaternionOf(sidedAngles(end, angles ?? rest));
    if (base !== null) turn.premultiply(frame).multiply(forwards);

    const [grip = 0] = pose[`${end}.grip`] ?? [];
    if (hold && grip > 0) {
      const held = this.bone(hold.bone);
      target.lerp(held.localToWorld(new Vector3(...hold.at)), grip);
      turn.slerp(held.getWorldQuaternion(new Quaternion()).multiply(quaternionOf(hold.turn)), grip);
    }
    const bends = sided(end, pose[`${end}.bends`] ?? [0, 0, 0]).add(new Vector3(...chain.bends));
    this.bend(chain, joint, target, bends.applyQuaternion(frame));
    if (base === null || angles || grip > 0) turnTo(this.bone(end), turn);
  }

  /** Two-bone kinematics: both bones keep their length, the joint between lies on the side of `bends`. */
  private bend(
    { upper, lower, lengths, bends: resting }: Chain,
    joint: Vector3,
    target: Vector3,
    bends: Vector3,
  ): void {
    const [a, b] = lengths;
    const way = target.clone().sub(joint);
    const far = Math.min(Math.max(way.length(), Math.abs(a - b) * 1.02 + 0.01), (a + b) * longest);
    way.normalize();
    const along = (a * a - b * b + far * far) / (2 * far);
    const aside = Math.sqrt(Math.max(0, a * a - along * along));
    const out = bends.clone().addScaledVector(way, -bends.dot(way)).normalize();
    const middle = joint.clone().addScaledVector(way, along).addScaledVector(out, aside);
    const down = new Vector3(0, -1, 0);
    const still = basis(down, new Vector3(...resting)).transpose();
    const pose = (bone: Object3D, from: Vector3, to: Vector3) =>
      turnTo(
        bone,
        new Quaternion().setFromRotationMatrix(basis(to.clone().sub(from).normalize(), out).multiply(still)),
      );
    pose(this.bone(upper), joint, middle);
    pose(this.bone(lower), middle, joint.clone().addScaledVector(way, far));
  }
}

/** Axes with the first along a limb and the second towards the side that it bends to. */
function basis(along: Vector3, towards: Vector3): Matrix4 {
  const side = towards.clone().addScaledVector(along, -towards.dot(along)).normalize();
  return new Matrix4().makeBasis(along, side, new Vector3().crossVectors(along, side));
}

/** Turns a bone as it is to be turned in the model. */
function turnTo(bone: Object3D, world: Quaternion): void {
  bone.quaternion.copy(world);
  if (bone.parent) bone.quaternion.premultiply(bone.parent.getWorldQuaternion(new Quaternion()).invert());
  bone.updateMatrixWorld(true);
}
