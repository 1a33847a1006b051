/*
 * Checks that the camera's ways between scene and stage agree, on a stage of the usual 750 by 1334
 * and on a higher one. The camera works with the settled size of the stage, so each change of
 * height is followed by a frame before anything is measured.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Camera3D, Ray, Scene3D, Vector3 } from '#d3';
import { stage } from '#engine';
import { frames, openStage } from '../../../test/stage';

let camera: Camera3D;

beforeEach(async () => {
  await openStage();
  const scene = stage.addChild(new Scene3D());
  camera = scene.world.addChild(new Camera3D());
  camera.fieldOfView = 30;
  camera.position = new Vector3(-12.9, 14.25, -11.6);
  // Aimed at the origin, which therefore has to appear in the middle of the stage.
  camera.lookAt(new Vector3());
});

afterEach(() => {
  // The stage is shared, so a changed height would reach the next test.
  stage.height = 1334;
});

test.each([1334, 1667])('points of the scene and of a stage %s high lead to each other', (height) => {
  stage.height = height;
  frames();
  const ray = new Ray();
  const place = new Vector3();
  for (let i = 0; i < 20; i++) {
    // A grid on the ground, x from −2 to 2 and z from −2 to 1; i = 7 gives x 0, z −1.
    const point = new Vector3((i % 5) - 2, 0, Math.floor(i / 5) - 2);
    camera.toStage(point, place);
    expect(camera.toRay(place.x, place.y, ray).distanceToPoint(point)).toBeLessThan(0.01);
  }
  camera.toStage(new Vector3(), place);
  // Doubled before rounding, because half of 1667 is 833.5.
  expect([Math.round(place.x), Math.round(place.y * 2)]).toEqual([375, height]);
  // This point lies behind the camera, which `toStage` tells by a z above 1.
  expect(camera.toStage(new Vector3(-30, 30, -30), place).z).toBeGreaterThan(1);
});

test('a higher stage shows more above and below, and nothing is stretched', () => {
  const place = new Vector3();
  const points = [new Vector3(1, 0, 1), new Vector3(1, 2, 0)];
  const offsets = (): number[] =>
    points.flatMap((point) => {
      const { x, y } = camera.toStage(point, place);
      // Measured from the middle of the stage, as that moves with the height. At 1667 the view
      // grows by 1667 / 1334 just as the stage does, so a scene unit keeps its size.
      return [x - stage.width / 2, y - stage.height / 2].map((one) => Math.round(one * 100) / 100);
    });
  const usual = offsets();
  stage.height = 1667;
  frames();
  expect(offsets()).toEqual(usual);
});

test.each([1334, 1667])('a plane by the angle that the camera tells just fills a stage %s high', (height) => {
  stage.height = height;
  frames();
  camera.position = new Vector3();
  camera.rotation = new Vector3();
  // Dividing by 360 in place of 180 takes half the angle, in radians. On the stage 1667 high the
  // 30° become about 37°, and the tangent of half of that is about 0.335.
  const top = Math.tan((camera.viewAngle / 360) * Math.PI);
  // One unit ahead, at the upper right corner of the view, hence 750, 0 on the stage.
  const { x, y } = camera.toStage(new Vector3(top * camera.viewAspect, top, -1), new Vector3());
  expect([Math.round(x), Math.round(y)]).toEqual([750, 0]);
});
