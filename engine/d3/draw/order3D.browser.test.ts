/*
 * Checks that a plain Sprite3DNode, without code of its own for placing, shows the sprite of a
 * private scene on the stage.
 */
import { beforeEach, expect, test } from 'vitest';
import { boxSprite, Camera3D, Scene3D, Sprite3DNode, stats3D, UnlitMaterial, Vector3 } from '#d3';
import { Box, Panel, Shape, stage } from '#engine';
import { frames, openStage, pixelAt } from '../../../test/stage';

beforeEach(openStage);

/** A private scene whose units are stage units, with the stage's centre at its origin. */
function flatScene(): Scene3D {
  const scene = new Scene3D();
  const camera = scene.world.addChild(new Camera3D());
  camera.orthographic = true;
  camera.verticalSize = 1334;
  camera.clear = 'none';
  camera.localPosition = new Vector3(0, 0, 500);
  return scene;
}

test('an effect', () => {
  const scene = flatScene();
  const node = new Sprite3DNode();
  node.scene = scene;
  node.instance = scene.world.addChild(boxSprite(100, 100, 1));
  stage.addChild(node);
  // The sprite stays at the scene's origin, which is the stage's centre, and spans x 325 to 425; x
  // 475 is outside it.
  expect(pixelAt(375, 667)).toBe('255,255,255');
  expect(pixelAt(475, 667)).toBe('0,0,0');
});
