/*
 * Checks the materials in a real browser, partly by the uniforms and defines that their setters
 * leave and partly by what is drawn. The shader files are loaded and the materials set up once;
 * then each test gets a new scene with one camera. Drawing tests compare a pixel, or the program
 * count before and after, to catch a shader that compiles late.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import {
  boxSprite,
  Camera3D,
  emptySprite,
  instantiate,
  planeSprite,
  RenderTexture,
  Scene3D,
  type Sprite3D,
  stats3D,
  Vector3,
} from '#d3';
import { loader, stage } from '#engine';
import { frames, openStage, pixelAt } from '../../../../test/stage';
import { Material_Additive_Mask } from './Material_Additive_Mask';
import { Material_AdditiveEffect } from './Material_AdditiveEffect';
import { Material_Alpha_Blended_TestOff } from './Material_Alpha_Blended_TestOff';
import { Material_AlphaBlend_Mask } from './Material_AlphaBlend_Mask';
import { Material_AlphaBlendEffect } from './Material_AlphaBlendEffect';
import { Material_MatCapPBR_UIEffectChange } from './Material_MatCapPBR_UIEffectChange';
import { Material_MotionBlur } from './Material_MotionBlur';
import { Material_PBRTransparent } from './Material_PBRTransparent';
import { setUpMaterials, shaderFiles } from './setUpMaterials';

let scene: Scene3D;

beforeAll(async () => {
  await openStage();
  // Must be done before setUpMaterials, which reads the shared shader text from the loader without
  // waiting for it.
  await loader.load([...shaderFiles]);
  setUpMaterials();
});

beforeEach(async () => {
  await openStage();
  scene = stage.addChild(new Scene3D());
  const camera = scene.world.addChild(new Camera3D());
  camera.localPosition = new Vector3(0, 0, 10);
  // A grey of 0.2 is 51 of 255 in each channel; the colours expected of the effects below are
  // reckoned from it.
  camera.clearColor.set(0.2, 0.2, 0.2);
});

// Each part setter copies the whole vector and replaces one number. The two masks differ in the
// second number because their tilings start from different values.
test('parts of a colour and of a tiling change alone', () => {
  const glow = new Material_AdditiveEffect();
  glow._ColorA = 0.5;
  expect(glow.getVector('u_Color')).toEqual([0, 0, 0, 0.5]);
  glow._ColorR = 1;
  expect(glow.getVector('u_Color')).toEqual([1, 0, 0, 0.5]);
  const masks = [new Material_Additive_Mask(), new Material_AlphaBlend_Mask()];
  for (const mask of masks) mask._MaskTex_STX = 2;
  expect(masks.map((mask) => mask.getVector('u_MaskTex_ST'))).toEqual([
    [2, 1, 0, 0],
    [2, 0, 0, 0],
  ]);
});

// The expected names stand in the order of the keys, since Object.assign runs the setters in that
// order. A flag set to false must make no call at all.
test.each([
  [Material_AdditiveEffect, { _FlowDir: [1, 0, 0, 0], _Use_VertexColor: false }, []],
  [
    Material_AlphaBlendEffect,
    { _FlowDir: [1, 0, 0, 0], _Use_VertexColor: true },
    ['_USETIME', '_VERTEXCOLOR'],
  ],
  [Material_Additive_Mask, { _FlowDir: [1, 0, 0, 0], _Use_TimeFlow: true }, ['_USETIME', '_USETIMEFLOW']],
  [Material_AlphaBlend_Mask, { _FlowDir: [1, 0, 0, 0], _Use_TimeFlow: false }, []],
])('%o switches on what its values need', (Type, values, names) => {
  const material = new Type();
  // Spied on only after construction, so that just the assignments below are counted.
  const define = vi.spyOn(material, 'define');
  Object.assign(material, values);
  expect(define.mock.calls).toEqual(names.map((name) => [name, true]));
});

// The region is kept as left, top, right and bottom shares of the stage: 75 / 750 = 0.1 and (75 +
// 375) / 750 = 0.6. Null only switches the define off; the vector keeps its last region.
test('an effect knows the region that is left of it', () => {
  const effect = new Material_AlphaBlendEffect();
  const define = vi.spyOn(effect, 'define');
  effect.uiMask({ x: 75, y: 133.4, width: 375, height: 667 });
  effect.uiMask(null);
  expect(effect.getVector('u_UIMask').map((share) => share.toFixed(3))).toEqual([
    '0.100',
    '0.100',
    '0.600',
    '0.600',
  ]);
  expect(define.mock.calls).toEqual([
    ['_UIMASK', true],
    ['_UIMASK', false],
  ]);
});

test('values that would spoil a figure are not taken', () => {
  const hologram = new Material_PBRTransparent();
  // The uniform is read below instead of the property, whose getter gives 0 whatever was set.
  hologram._Cutoff = 0.5;
  const changing = new Material_MatCapPBR_UIEffectChange();
  changing._EffectAnim = 0.4;
  changing._EffectAnim = Number.NaN;
  expect([hologram.getNumber('u_Cutoff'), changing._EffectAnim]).toEqual([0, 0.4]);
});

// With red at opacity 0.6, adding gives 0.6 × 255 + 51 = 204. Laying over gives 153 + 0.4 × 51 =
// 173 for red and 20 for the rest. Over the blue box, 0.4 × 255 = 102 of blue remains.
test.each([
  ['adds its glow', Material_AdditiveEffect, 1, '204,51,51'],
  ['lies over what is below', Material_AlphaBlendEffect, 1, '173,20,20'],
  ['hides behind what is nearer', Material_AlphaBlendEffect, -1, '0,0,255'],
  ['shows through what is nearer', Material_Alpha_Blended_TestOff, -1, '153,0,102'],
])('an effect %s', (_, Type, z, color) => {
  // A plane at z -1 lies behind this box, as the camera looks from z 10; the box is blue so that
  // it can be told from the background.
  if (z < 0) {
    const box = scene.world.addChild(boxSprite(1, 1, 1));
    if (box.renderer) Object.assign(box.renderer.material, { _Color: [0, 0, 1, 1] });
  }
  const plane = scene.world.addChild(planeSprite(4, 4));
  plane.position = new Vector3(0, 0, z);
  plane.rotation = new Vector3(90, 0, 0);
  const material = new Type();
  material._Color = [1, 0, 0, 0.6];
  if (plane.renderer) plane.renderer.material = material;
  expect(pixelAt(375, 667)).toBe(color);
});

test('the first motion blur compiles nothing: its shader came with the black screen', async () => {
  await loader.load(['d3Res/d3Effects/black_ground.lh']);
  scene.world.addChild(boxSprite(1, 1, 1));
  frames(2);
  // Counted after the box was drawn, so that its own program is not taken for one of the blur.
  const { programs } = stats3D;
  const plane = scene.world.addChild(planeSprite(4, 4));
  plane.rotation = new Vector3(90, 0, 0);
  const blur = new Material_MotionBlur();
  blur._MainTex = new RenderTexture(64, 64, true);
  if (plane.renderer) plane.renderer.material = blur;
  frames(2);
  // The plane must really have been drawn, or an unchanged count would prove nothing.
  expect([plane.renderer?.drawn, stats3D.programs]).toEqual([true, programs]);
});

test('every material draws, and compiles nothing after it was loaded', async () => {
  const complaints = ['error', 'warn'] as const;
  // Set before loading, so that complaints made while loading count too.
  const spies = complaints.map((kind) => vi.spyOn(console, kind));
  await loader.load(['Dev/materials.lh']);
  const original = loader.get<Sprite3D>('Dev/materials.lh');
  const { programs } = stats3D;
  const all = scene.world.addChild(emptySprite());
  if (original) instantiate(original, all);
  frames(2);
  // More than 30 renderers shows that the file was found and copied; with an empty group the other
  // checks would pass for nothing.
  expect([all.renderers().length > 30, stats3D.programs]).toEqual([true, programs]);
  expect(spies.flatMap((spy) => spy.mock.calls)).toEqual([]);
});
