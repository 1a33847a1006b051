import { beforeEach, expect, test, vi } from 'vitest';
import { Camera3D, emptySprite, Scene3D, Vector3 } from '#d3';
import { Base3DSprite } from '#src/Bus/D3/Base3DSprite';
import { figure, load3D } from '../../../../test/files3D';
import { open3D } from '../../../../test/open3D';
import { addCompTo } from '../utils/D3Util';
import { CameraFollowScript } from './CameraFollowScript';

let scene: Scene3D;
let camera: Camera3D;
let follow: CameraFollowScript;

beforeEach(async () => {
  await open3D();
  await load3D('d3Res/d3Models/shadow.lh', figure('shadow'));
  scene = new Scene3D();
  camera = scene.world.addChild(new Camera3D());
  follow = addCompTo(camera, CameraFollowScript);
});

const rounded = (vector: Vector3): number[] => vector.toArray().map((value) => Math.round(value * 100) / 100);

/** How far from the middle of the view the camera sees a place. */
const aside = (place: Vector3): number => {
  const way = place.clone().sub(camera.position).normalize();
  return way.distanceTo(camera.forward);
};

test('follows a model, goes around it and comes back to its offset', () => {
  const target = scene.world.addChild(emptySprite());
  follow.setFollowLerp([-12.9, 14.25, -11.6]);
  follow.follow_bind(target);
  target.position = new Vector3(3, 0, 0);
  follow.update();
  expect(rounded(camera.position)).toEqual([-9.9, 14.25, -11.6]);
  follow.rotateAround(Math.PI / 2);
  expect(rounded(camera.position)).toEqual([-8.6, 14.25, 12.9]);
  expect(aside(new Vector3(3, 1.6, 0))).toBeLessThan(0.001);
  follow.resetAround();
  expect(rounded(camera.position)).toEqual([-9.9, 14.25, -11.6]);
});

test('glides after whoever flashes away, and not after whoever runs while frames are slow', () => {
  const target = scene.world.addChild(emptySprite());
  follow.setFollowLerp([0, 10, 0]);
  follow.follow_bind(target);
  const goTo = (x: number, seconds: number): number => {
    target.position = new Vector3(x, 0, 0);
    follow.update(seconds);
    return camera.position.x;
  };
  expect([goTo(2.5, 0.25), goTo(5, 0.25), goTo(8, 0.03)]).toEqual([2.5, 5, 5]);
  const next = goTo(8, 0.03);
  expect([next > 5 && next < 7, Math.round(goTo(8, 1))]).toEqual([true, 8]);
  // too far away to be seen from here
  expect(goTo(40, 0.03)).toBeCloseTo(40, 1);
});

test('goes around a place while it is parked', () => {
  const place = new Vector3(5, 1, 5);
  follow.unfollowLookAt(follow.calulateCameraLerp(place), place);
  follow.rotateAround(0.3);
  expect(aside(place)).toBeLessThan(0.001);
  expect(camera.position.distanceTo(place)).toBeCloseTo(follow.followLerp.length());
});

test('one shadow lies under whoever is followed, also after its scene has ended', async () => {
  const [first, second] = [1, 2].map((x) => {
    const { sp } = new Base3DSprite(scene.world.addChild(emptySprite()));
    sp.position = new Vector3(x, 0, 0);
    return sp;
  });
  if (!first || !second) return;
  follow.follow_bind(first);
  await vi.waitFor(() => expect(CameraFollowScript.Shadow?.position.x).toBe(1));
  follow.follow_bind(second);
  expect([CameraFollowScript.Shadow?.position.x, scene.world.children.length]).toEqual([2, 4]);
  CameraFollowScript.Shadow?.destroy();
  follow.follow_bind(first);
  await vi.waitFor(() => expect(CameraFollowScript.Shadow?.destroyed).toBe(false));
});
