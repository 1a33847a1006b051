/*
 * Checks how local and world transforms of a sprite follow from each other, using plain sprites
 * with no scene or drawing. Each test starts from a fresh child under a parent that is moved,
 * turned and doubled in size. Expected values can be worked out by hand from those three settings.
 */
import { Vector3 } from 'three';
import { beforeEach, expect, test } from 'vitest';
import { Sprite3D } from './Sprite3D';

/**
 * Adding 0 turns −0 into 0, which toEqual would otherwise tell apart.
 */
const rounded = ({ x, y, z }: Vector3): number[] => [x, y, z].map((one) => Math.round(one * 100) / 100 + 0);

let parent: Sprite3D;
let child: Sprite3D;

beforeEach(() => {
  parent = new Sprite3D();
  parent.position = new Vector3(10, 0, 0);
  parent.rotation = new Vector3(0, 90, 0);
  parent.scale = new Vector3(2, 2, 2);
  child = parent.addChild(new Sprite3D());
});

test('a child goes with its parent, and can be put anywhere in the world', () => {
  // Doubled, this is (0, 2, 6); the quarter turn about y carries z onto x, giving (6, 2, 0), and
  // the parent's place makes it (16, 2, 0).
  child.localPosition = new Vector3(0, 1, 3);
  expect([rounded(child.position), rounded(child.forward)]).toEqual([
    [16, 2, 0],
    [1, 0, 0],
  ]);
  child.position = new Vector3(1, 2, 3);
  child.rotation = new Vector3(10, 20, 30);
  child.scale = new Vector3(1, 1, 1);
  expect([rounded(child.position), rounded(child.rotation), rounded(child.scale)]).toEqual([
    [1, 2, 3],
    [10, 20, 30],
    [1, 1, 1],
  ]);
  // The parent's turn and size are taken out again: 20 − 90 = −70 about y, and 1 / 2 = 0.5.
  expect([rounded(child.localRotation), rounded(child.localScale)]).toEqual([
    [10, -70, 30],
    [0.5, 0.5, 0.5],
  ]);
});

test('a vector that was read counts only when it is assigned', () => {
  const place = child.localPosition;
  place.set(0, 5, 0);
  expect(rounded(child.position)).toEqual([10, 0, 0]);
  child.localPosition = place;
  expect(rounded(child.position)).toEqual([10, 10, 0]);
});

test('a new parent keeps the local place; what is looked at lies ahead', () => {
  child.localPosition = new Vector3(1, 0, 0);
  new Sprite3D().addChild(child);
  expect(rounded(child.position)).toEqual([1, 0, 0]);
  child.lookAt(new Vector3(1, 0, -5));
  expect([rounded(child.forward), rounded(child.rotation)]).toEqual([
    [0, 0, -1],
    [0, 180, 0],
  ]);
});

test('reading one place leaves the others to be drawn where they are', () => {
  const sibling = parent.addChild(new Sprite3D());
  parent.object.updateMatrixWorld();
  parent.position = new Vector3(0, 3, 0);
  // This read refreshes the parent's world matrix but leaves its update flag set, so the next pass
  // still reaches the sibling.
  expect(rounded(child.position)).toEqual([0, 3, 0]);
  parent.object.updateMatrixWorld();
  expect(sibling.object.matrixWorld.elements[13]).toBe(3);
});
