/*
 * Checks by pixels how a picture that a 3D camera draws into a texture behaves on a 2D image:
 * upright, with clean edges, greyed, covered, restored after a lost context, destroyed, and adding
 * light. The tests share a helper that puts a scene with such a camera on the stage and returns
 * the camera's target. They then show that target on an image of 400 by 400 and compare single
 * pixels.
 */
import { beforeEach, expect, test } from 'vitest';
import {
  boxSprite,
  Camera3D,
  Material3D,
  RenderTexture,
  Scene3D,
  shaders3D,
  UnlitMaterial,
  Vector3,
} from '#d3';
import { Box, Image, Shape, set, stage } from '#engine';
import { frames, loseMemory, openStage, pixelAt } from '../../../test/stage';

beforeEach(openStage);

const paint = (...color: readonly number[]): UnlitMaterial =>
  set(new UnlitMaterial(), { _Color: [...color, 1] });

/** A scene on the stage that draws a square of two halves into the middle of a picture. */
function preview(upper: Material3D, lower: Material3D): RenderTexture {
  const scene = stage.addChild(new Scene3D());
  const camera = scene.world.addChild(new Camera3D());
  camera.orthographic = true;
  // Four units fill the height, so on an image of 400 a unit takes 100: the square spans 100 to
  // 300 both ways, and its halves meet at y 200.
  camera.verticalSize = 4;
  camera.localPosition = new Vector3(0, 0, 10);
  // The third argument asks for opacity, so the ground around the square stays transparent.
  camera.target = new RenderTexture(256, 256, true);
  for (const [y, material] of [
    [0.5, upper],
    [-0.5, lower],
  ] as const) {
    const half = scene.world.addChild(boxSprite(2, 1, 1));
    half.localPosition = new Vector3(0, y, 0);
    if (half.renderer) half.renderer.material = material;
  }
  return camera.target;
}

test('a preview stands upright on its image, without a rim, and is grey and covered like any picture', () => {
  const page = stage.addChild(new Box());
  const ground = page.addChild(set(new Shape(), { width: 400, height: 400, color: '#ffffff' }));
  const image = page.addChild(set(new Image(), { width: 400, height: 400 }));
  const picture = preview(paint(1, 0, 0), paint(0.2, 0.4, 0.6));
  image.texture = picture.image;
  // In turn the upper half, the lower half, where 0.2, 0.4 and 0.6 of 255 are 51, 102 and 153, and
  // the white ground beside the square.
  expect([pixelAt(200, 150), pixelAt(200, 250), pixelAt(50, 200)]).toEqual([
    '255,0,0',
    '51,102,153',
    '255,255,255',
  ]);
  // from outside in, nothing is darker than the white ground and the red edge
  const rim = [98, 99, 100, 101].map((x) => pixelAt(x, 150).split(',')[0]);
  // The square's left edge is at x 100. White and red both have 255 in the first channel, so a
  // dark rim would show as a lower number.
  expect(rim).toEqual(rim.map(() => '255'));
  ground.color = '#336699';
  // #336699 is 51, 102, 153, the colour of the lower half.
  expect(pixelAt(50, 200)).toBe(pixelAt(200, 250));
  page.grey = true;
  expect(pixelAt(200, 150)).toBe('76,76,76');
  stage.addChild(set(new Shape(), { width: 400, height: 180, color: '#00ff00' }));
  // The green shape ends at y 180, so the grey picture still shows at y 190.
  expect([pixelAt(200, 150), pixelAt(200, 190)]).toEqual(['0,255,0', '76,76,76']);
  picture.destroy();
  // The image now shows nothing, which leaves the greyed ground at both points.
  expect(pixelAt(200, 190)).toBe(pixelAt(50, 200));
});

test('a preview comes back after the browser has taken the graphics memory, and can be given up', async () => {
  const image = stage.addChild(set(new Image(), { width: 400, height: 400 }));
  const picture = preview(paint(1, 0, 0), paint(0.2, 0.4, 0.6));
  image.texture = picture.image;
  expect(pixelAt(200, 150)).toBe('255,0,0');
  await (await loseMemory())();
  frames(2);
  expect(pixelAt(200, 150)).toBe('255,0,0');
  picture.destroy();
  expect(pixelAt(200, 150)).toBe('0,0,0');
});

test('what glows in a preview adds light to the picture below it', () => {
  // The blend adds the fragment's colour, times its opacity of 1, to what is already there.
  shaders3D.register({
    name: 'Glow',
    attributes: { a_Position: 'position' },
    uniforms: { u_MvpMatrix: 'object' },
    passes: [
      {
        vertex: 'void main() { gl_Position = u_MvpMatrix * a_Position; }',
        fragment: 'void main() { gl_FragColor = vec4(0.2, 0.0, 0.0, 1.0); }',
        blend: ['srcAlpha', 'one'],
      },
    ],
  });
  class Glow extends Material3D {
    constructor() {
      super('Glow');
    }
  }
  stage.addChild(set(new Shape(), { width: 400, height: 400, color: '#336699' }));
  const image = stage.addChild(set(new Image(), { width: 400, height: 400 }));
  image.texture = preview(new Glow(), paint(0, 0, 0)).image;
  // Red is 51 from the ground plus 51 from the glow, while green and blue stay as they were. The
  // lower half is opaque black and hides the ground.
  expect([pixelAt(200, 150), pixelAt(200, 250)]).toEqual(['102,102,153', '0,0,0']);
});
