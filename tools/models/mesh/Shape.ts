/*
 * Holds the faces of a model at rest, without the hidden ones, and bends copies of them into a
 * pose through a puppet of its rig.
 */
import { Matrix4 } from 'three';
import type { Model } from '../../../content/models/kit/Model';
import type { Pose } from '../../../content/models/kit/moves/Clip';
import { Puppet } from '../motion/Puppet';
import type { Face } from './Face';
import { facesOf } from './facesOf';
import { seen } from './seen';

/** The faces of a model, which can take its poses. */
export class Shape {
  readonly puppet: Puppet;
  /** As they are at rest. */
  readonly faces: readonly Face[];

  constructor(private readonly model: Model) {
    const { rig, solids } = model;
    const places = new Map(rig.bones.map(({ name, at }) => [name, at]));
    this.puppet = new Puppet(rig);
    // Solids on a bone that the rig lacks are built around the origin.
    this.faces = seen(facesOf(solids, (bone) => places.get(bone) ?? [0, 0, 0]));
  }

  inPose(pose: Pose): Face[] {
    // The puppet is shared and keeps the pose, so it has to take the new one before the matrices
    // are read.
    this.puppet.take(pose);
    // Each matrix first takes the bone's rest place back to the origin, then applies its place in
    // the pose.
    const moves = new Map(
      this.model.rig.bones.map(({ name, at: [x, y, z] }) => [
        name,
        this.puppet
          .bone(name)
          .matrixWorld.clone()
          .multiply(new Matrix4().makeTranslation(-x, -y, -z)),
      ]),
    );
    const still = new Matrix4();
    return this.faces.map((face) => {
      const move = moves.get(face.bone) ?? still;
      return { ...face, corners: face.corners.map((corner) => corner.clone().applyMatrix4(move)) };
    });
  }
}
