import { Animator, instantiate, planeSprite, Scene3D, type Sprite3D, UnlitMaterial, Vector3 } from '#d3';
import { loader, stage } from '#engine';
import { paints } from '../../../content/kit/paint';
import { StudioCamera } from './Camera';
import type { Shot } from './main';

const floors = ['dust', 'dustLight', 'concrete', 'asphalt', 'mud', 'grass'] as const;
const colorOf = (hex: string): [number, number, number] => [
  Number.parseInt(hex.slice(1, 3), 16) / 255,
  Number.parseInt(hex.slice(3, 5), 16) / 255,
  Number.parseInt(hex.slice(5, 7), 16) / 255,
];

/** Pictures of a model from all sides and on all floors. */
export async function modelShots(name: string, clip = 'idle', span = 2.5): Promise<Shot[]> {
  const path = `d3Res/d3Models/${name}.lh`;
  const { failed } = await loader.load([path]);
  const original = loader.get<Sprite3D>(path);
  if (failed.length > 0 || !original) throw new Error(`not loaded: ${path}`);
  const scene = new Scene3D();
  stage.removeChildren();
  stage.addChild(scene);
  const camera = new StudioCamera(scene);
  const model = instantiate(original, scene.world);
  model.find('d3Model')?.getScript(Animator)?.play(clip);
  const floor = scene.world.addChild(planeSprite(60, 60));
  const shots: Shot[] = [];

  const cell = { width: 620, height: 620 };
  const zoom = 0.6;
  const size = cell.width * zoom;
  const sides = new OffscreenCanvas(size * 4, size * 2);
  const context = sides.getContext('2d');
  if (!context) return [];
  context.imageSmoothingQuality = 'high';
  paintFloor(floor, '#59626b');
  for (let i = 0; i < 8; i++) {
    camera.look(new Vector3(0, span * 0.4, 0), i * 45, 14, span, cell);
    camera.shoot(0, cell, context, (i % 4) * size, Math.floor(i / 4) * size, zoom);
  }
  shots.push({ name: `${name}: ${clip}`, png: await pngOf(sides) });

  const small = { width: 250, height: 250 };
  const grounds = new OffscreenCanvas(small.width * floors.length, small.height);
  const view = grounds.getContext('2d');
  if (!view) return [];
  for (const [i, paint] of floors.entries()) {
    paintFloor(floor, paints[paint]);
    model.rotation = new Vector3(0, [200, 250, 20, 70, 110, 300][i] ?? 0, 0);
    // the distance and field of view that maps are seen with
    camera.look(new Vector3(0, 0.8, 0), 228, 39.4, (12 * small.height) / stage.height, small);
    camera.shoot(0, small, view, i * small.width, 0);
  }
  shots.push({ name: 'on maps', png: await pngOf(grounds) });
  return shots;
}

function paintFloor(floor: Sprite3D, color: string): void {
  const material = floor.renderer?.material;
  if (material instanceof UnlitMaterial) material._Color = [...colorOf(color), 1];
}

async function pngOf(canvas: OffscreenCanvas): Promise<string> {
  const bytes = new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer());
  let text = '';
  for (const byte of bytes) text += String.fromCharCode(byte);
  return `data:image/png;base64,${btoa(text)}`;
}
