import { PassMaterial } from '../materials/PassMaterial';

/** The part of a three.js render item that the order goes by. */
interface Item {
  readonly id: number;
  readonly material: object;
  /** Distance from the camera. */
  readonly z: number;
}

const queueOf = ({ material }: Item): number => (material instanceof PassMaterial ? material.queue : 0);

export const nearToFar = (a: Item, b: Item): number => queueOf(a) - queueOf(b) || a.z - b.z || a.id - b.id;
export const farToNear = (a: Item, b: Item): number => queueOf(a) - queueOf(b) || b.z - a.z || a.id - b.id;
