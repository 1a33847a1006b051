/*
 * Draws cubes with a two-pass test shader and compares the colour of single pixels, which shows
 * which pass won there. Shader and material class are registered once for the whole run, while
 * stage, scene and camera are made anew for each test. `cube` sends its values through a loaded
 * file, so the setters of `Figure` are reached by the class name in the material's record.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  Camera3D,
  instantiate,
  Material3D,
  Scene3D,
  type Sprite3D,
  shaders3D,
  stats3D,
  types3D,
  Vector3,
} from '#d3';
import { set, stage } from '#engine';
import { load3D } from '../../../test/files3D';
import { frames, openStage, pixelAt } from '../../../test/stage';

const vertex = `
void main() {
  gl_Position = u_MvpMatrix * skin(a_Position);
}`;

shaders3D.include('paint.glsl', 'vec4 opaque(vec3 color) { return vec4(color, 1.0); }');
// The glow passes the depth test only where something nearer has already written depth. Its place,
// 2400, therefore decides what it shines through: things drawn earlier, not the bodies at 2450.
shaders3D.register({
  name: 'Figure',
  attributes: { a_Position: 'position' },
  uniforms: { u_MvpMatrix: 'object', u_Color: 'material', u_Glow: 'material' },
  passes: [
    {
      vertex,
      fragment: 'uniform vec3 u_Glow;\nvoid main() { gl_FragColor = vec4(u_Glow, 1.0); }',
      blend: ['one', 'one'],
      depthTest: 'greater',
      depthWrite: false,
      queue: 2400,
      needs: 'u_Glow',
    },
    {
      vertex,
      fragment: `
#include "paint.glsl"
uniform vec3 u_Color;
void main() {
  gl_FragColor = opaque(u_Color);
#ifdef BRIGHT
  gl_FragColor.rgb += 0.2;
#endif
}`,
      queue: 2450,
    },
  ],
});

/** A character: its glow shows through scenery, but not through other characters. */
class Figure extends Material3D {
  /**
   * The default matters: `copy()` constructs the class without arguments.
   */
  constructor(shader = 'Figure') {
    super(shader);
  }
  set _Color(value: readonly number[]) {
    this.setVector('u_Color', value);
  }
  /**
   * The first write to `u_Glow` makes the glow pass visible; a figure without this value draws its
   * body alone.
   */
  set _Glow(value: readonly number[]) {
    this.setVector('u_Glow', value);
  }
}
types3D.set('d3.Figure', Figure);

let scene: Scene3D;

beforeEach(async () => {
  await openStage();
  scene = stage.addChild(new Scene3D());
  const camera = scene.world.addChild(new Camera3D());
  camera.localPosition = new Vector3(0, 0, 10);
});

/** A cube of this colour, so far from the camera's side of the origin. */
async function cube(
  name: string,
  values: Record<string, number[]>,
  z: number,
  queue?: number,
): Promise<Sprite3D> {
  // Without a queue the record has no such key, and the body stays at 2450. A given one moves the
  // last pass only.
  const material = { type: 'd3.Figure', values, ...(queue && { queue }) };
  const original = await load3D<Sprite3D>(`d3Res/${name}.lh`, { nodes: [{ name, cube: 2 }], material });
  return instantiate(original, scene.world, false, new Vector3(0, 0, z));
}

const middle = (): string => pixelAt(375, 667);

test('a figure glows through a house and not through a monster', async () => {
  const figure = await cube('figure', { _Color: [1, 0, 0], _Glow: [0, 1, 0] }, 0);
  expect(middle()).toBe('255,0,0');
  // Nearer to the camera, but also at 2450: its depth is not there yet when the glow is drawn, so
  // only blue remains.
  const monster = await cube('monster', { _Color: [0, 0, 1] }, 3);
  expect(middle()).toBe('0,0,255');
  monster.active = false;
  // At 2000 the house writes its depth before the glow, which adds green to its blue: 0,255,255.
  // The red body then fails its own depth test.
  const house = await cube('house', { _Color: [0, 0, 1] }, 3, 2000);
  expect(middle()).toBe('0,255,255');
  house.active = false;
  // Asking for `material` makes a copy for this renderer, so the shared one keeps 2450.
  if (figure.renderer) figure.renderer.material.renderQueue = 3001;
  expect([middle(), figure.renderer?.sharedMaterial.renderQueue]).toEqual(['255,0,0', 2450]);
});

test('one of two equal models changes alone', async () => {
  const first = await cube('twin', { _Color: [1, 0, 0] }, 0);
  const second = instantiate(first, scene.world, false, new Vector3(2.5, 0, 0));
  set(first.renderer?.material ?? {}, { _Color: [0, 1, 0] });
  expect([middle(), pixelAt(635, 667)]).toEqual(['0,255,0', '255,0,0']);
  expect(second.renderer?.sharedMaterial).toBe(first.renderer?.sharedMaterial);
});

test('only defines that a shader knows make another program', async () => {
  const model = await cube('bright', { _Color: [0.2, 0, 0] }, 0);
  // Drawn once first, so that the model's own programs are already in the count.
  frames();
  const { programs } = stats3D;
  model.renderer?.material.define('NOWHERE', true);
  frames();
  expect(stats3D.programs).toBe(programs);
  // Only the body's text contains this name, hence one more program. Red becomes 0.2 + 0.2 = 0.4,
  // or 102 of 255; green and blue become 51.
  model.renderer?.material.define('BRIGHT', true);
  expect([middle(), stats3D.programs]).toEqual(['102,51,51', programs + 1]);
});

test('a shader without its text draws the main texture', () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  shaders3D.register({ name: 'Lost', attributes: {}, uniforms: {}, passes: [{ vertex: '', fragment: '' }] });
  const material = new Figure('Lost');
  expect([material.passes.length, errors.mock.calls]).toEqual([1, [['Shader "Lost" has no text.']]]);
  expect([shaders3D.has('Figure', 1), shaders3D.has('Figure', 2), shaders3D.has('None', 0)]).toEqual([
    true,
    false,
    false,
  ]);
  errors.mockRestore();
});
