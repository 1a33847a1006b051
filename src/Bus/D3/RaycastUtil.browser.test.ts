/*
 * Checks what rays meet among boxes and balls in a scene that is new for each test. `add` puts a
 * sprite with a collider into the scene, where waking files it under its layer; `met` then sends a
 * ray from the origin along the x axis. Between equal distances, and for `rayCast`, the order of
 * that filing decides.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { emptySprite, PhysicsCollider, Ray, Scene3D, Vector3 } from '#d3';
import { set } from '#engine';
import { getHitResult } from '#src/Torv/TorvEngine/utils/HitResult';
import { raycastUtil } from './RaycastUtil';
import { type ColliderShapes, SimpleCollider } from './SimpleCollider';

/**
 * The size is a half-extent, so this cube is 2 wide: at x 4 it reaches from 3 to 5.
 */
const cube: ColliderShapes = { shapes: [{ type: 'BoxColliderShape', size: [1, 1, 1], center: [0, 0, 0] }] };
const ball: ColliderShapes = { shapes: [{ type: 'SphereColliderShape', radius: 1 }] };

let scene: Scene3D;
beforeEach(() => {
  scene = new Scene3D();
});

/** A sprite in the scene that rays can meet. */
function add(name: string, x: number, data: ColliderShapes = cube, layer = 0) {
  const sprite = emptySprite();
  // The layer must be set before the sprite joins the scene, as the collider is filed under the
  // layer its owner has on waking.
  set(sprite, { name, layer });
  sprite.localPosition = new Vector3(x, 0, 0);
  const collider = sprite.addScript(SimpleCollider, data);
  scene.world.addChild(sprite);
  return { sprite, collider };
}

/** What is met first on the x axis up to a place. */
function met(to: number, mask?: number): string | undefined {
  const hit = getHitResult();
  raycastUtil.raycastFromTo(scene, new Vector3(0, 0, 0), new Vector3(to, 0, 0), hit, mask);
  return hit.target?.name;
}

test('the nearest is met, of equal ones that of the lower layer', () => {
  add('far', 8);
  add('high', 4, cube, 3);
  add('near', 4);
  add('same', 4);
  // The front face at x 3 is just within a limit of 3, but not of 2.9. Layer 0 is walked before
  // layer 3, and an equal distance replaces nothing, so 'near' wins although 'high' was added
  // earlier.
  expect([met(10), met(3), met(2.9), met(10, 3), met(10, 5)]).toEqual([
    'near',
    'near',
    undefined,
    'high',
    undefined,
  ]);
  const first = getHitResult();
  // `rayCast` stops at the first collider in layer 0 that is met: 'far' woke first, and its face
  // lies at 8 − 1 = 7.
  expect(raycastUtil.rayCast(scene, new Ray(new Vector3(), new Vector3(1, 0, 0)), first)).toBe(true);
  expect([first.target?.name, first.point.x]).toEqual(['far', 7]);
});

test('what was destroyed or taken out is no longer met', () => {
  const near = add('near', 2).sprite;
  const next = add('next', 4).sprite;
  add('far', 8);
  near.destroy();
  next.remove();
  expect(met(10)).toBe('far');
});

test('volumes follow their sprites', () => {
  const { sprite, collider } = add('ball', 5, ball);
  sprite.localScale = new Vector3(1, 3, 2);
  expect(collider.boundingSphere?.radius).toBe(3);
  const box = add('box', 0).collider;
  box.owner.localRotation = new Vector3(0, 45, 0);
  expect(box.boundingBox?.max.x).toBeCloseTo(Math.SQRT2);
  const inside = new Vector3();
  // A ray that starts inside the box has distance 0, and its own origin is the place.
  expect(
    raycastUtil.intersectsRayAndCollider(new Ray(new Vector3(0, 0.5, 0), new Vector3(1, 0, 0)), box, inside),
  ).toBe(0);
  expect(inside.toArray()).toEqual([0, 0.5, 0]);
});

test('a click box that gets its shape late is met by direct rays alone', () => {
  const warnings = vi.spyOn(ELog, 'w').mockImplementation(() => {});
  const sprite = scene.world.addChild(emptySprite());
  const collider = sprite.addScript(PhysicsCollider);
  expect(collider).toBeInstanceOf(SimpleCollider);
  // The collider woke without a shape and so never entered `colliderMap`. The box reaches up to y
  // 4, which is 6 below the ray's start at 10.
  collider._parse?.({ shapes: [{ type: 'BoxColliderShape', size: [1, 4, 1], center: [0, 0, 0] }] });
  const down = (x: number): number =>
    raycastUtil.intersectsRayAndCollider(
      new Ray(new Vector3(x, 10, 0), new Vector3(0, -1, 0)),
      collider as SimpleCollider,
      new Vector3(),
    );
  expect([down(0.9), down(1.1), met(10)]).toEqual([6, -1, undefined]);
  expect(warnings).toHaveBeenCalledTimes(1);
});
