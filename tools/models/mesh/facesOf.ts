/*
 * Flattens a tree of solids into faces in the space of the whole model. Groups pass their matrix
 * and bone down; at each solid that isn't a group, the pieces are placed relative to the bone and
 * then moved to where the bone rests. A group marked `twice` is walked a second time as its mirror
 * image.
 */
import { Euler, MathUtils, Matrix4, Quaternion, Vector3 } from 'three';
import type { Angles, Point, Solid } from '../../../content/kit/solids';
import type { Face } from './Face';
import { loft, type Piece, sheet, slab, tube } from './shapes';

/** Smaller faces are left out. */
const smallest = 1e-6;

/** All faces of some solids. `placeOf` answers where a bone is at rest. */
export function facesOf(solids: readonly Solid[], placeOf: (bone: string) => Point): Face[] {
  const faces: Face[] = [];
  for (const solid of solids) add(solid, new Matrix4(), '', false);
  return faces;

  function add(solid: Solid, place: Matrix4, bone: string, mirrored: boolean): void {
    if (solid.kind !== 'group') {
      const [x, y, z] = bone ? placeOf(bone) : [0, 0, 0];
      const whole = new Matrix4().makeTranslation(x, y, z).multiply(place);
      for (const piece of piecesOf(solid)) {
        // Corners that fall together are dropped, so a ring of width 0 turns its four-sided pieces
        // into triangles and its end into nothing.
        const corners = distinct(piece.corners.map((corner) => corner.clone().applyMatrix4(whole)));
        // Mirroring turns the order of corners round; without this the face would look inwards.
        if (mirrored) corners.reverse();
        if (corners.length > 2 && areaOf(corners) > smallest)
          faces.push({ corners, paint: piece.paint, bone });
      }
      return;
    }
    // An inherited bone has already changed sides on the way down, so only one named here is
    // swapped.
    const own = solid.bone === undefined ? bone : mirrored ? otherSide(solid.bone) : solid.bone;
    const inner = place.clone().multiply(matrixOf(solid.at, solid.turn, solid.size));
    for (const part of solid.solids) add(part, inner, own, mirrored);
    if (!solid.twice) return;
    // Multiplied from the left, it mirrors the finished placement across x = 0 of the bone, not
    // across the middle of the group.
    const flip = new Matrix4().makeScale(-1, 1, 1).multiply(inner);
    // A mirror image inside a mirror image is the right way round again, hence the negation.
    for (const part of solid.solids) add(part, flip, own && otherSide(own), !mirrored);
  }
}

/**
 * "arm_L" becomes "arm_R" and "hand_R_tip" becomes "hand_L_tip"; a name without such a part stays
 * as it is.
 */
const otherSide = (name: string): string =>
  name.replace(/_(L|R)(?=$|_)/, (_, side) => (side === 'L' ? '_R' : '_L'));

/**
 * Angles are in degrees. Roll is applied first, then pitch, then yaw.
 */
export const quaternionOf = ([pitch, yaw, roll]: Angles, out = new Quaternion()): Quaternion =>
  out.setFromEuler(
    new Euler(MathUtils.degToRad(pitch), MathUtils.degToRad(yaw), MathUtils.degToRad(roll), 'YXZ'),
  );

/** Its length is twice the area. */
export function normalOf(corners: readonly Vector3[], out = new Vector3()): Vector3 {
  out.set(0, 0, 0);
  // Summing over all edges works for any number of corners, even if they aren't quite flat. A
  // square of side 1 gives length 2, and corners against the clock give a normal towards the
  // viewer.
  for (const [i, a] of corners.entries()) {
    const b = corners[(i + 1) % corners.length] ?? a;
    out.x += (a.y - b.y) * (a.z + b.z);
    out.y += (a.z - b.z) * (a.x + b.x);
    out.z += (a.x - b.x) * (a.y + b.y);
  }
  return out;
}

const areaOf = (corners: readonly Vector3[]): number => normalOf(corners).length() / 2;

function matrixOf(at: Point = [0, 0, 0], turn: Angles = [0, 0, 0], size: Point = [1, 1, 1]): Matrix4 {
  return new Matrix4().compose(new Vector3(...at), quaternionOf(turn), new Vector3(...size));
}

function piecesOf(solid: Exclude<Solid, { kind: 'group' }>): Piece[] {
  switch (solid.kind) {
    case 'loft':
      return loft(solid);
    case 'slab':
      return slab(solid);
    case 'sheet':
      return sheet(solid);
    case 'tube':
      return tube(solid);
  }
}

/** Without corners that lie on the one before. */
const distinct = (corners: readonly Vector3[]): Vector3[] =>
  corners.filter(
    (corner, i) => corner.distanceToSquared(corners.at(i - 1) ?? corner) > 1e-10 || corners.length === 1,
  );
