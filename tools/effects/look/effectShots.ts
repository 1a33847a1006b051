import {
  Camera3D,
  type EmitterSpec,
  emptySprite,
  instantiate,
  planeSprite,
  Scene3D,
  type Sprite3D,
  UnlitMaterial,
  Vector3,
} from '#d3';
import { loader, stage } from '#engine';
import { paints } from '../../../content/kit/paint';
import type { Shot } from '../../models/studio/main';
import { pngOf } from '../../models/studio/pngOf';

/** Ages in ms at which an effect is shown. */
const ages = [20, 70, 130, 210, 320, 480, 800];
const floors = ['dustLight', 'asphalt'] as const;
/** Who stands there to tell the size. */
const figure = 'd3Res/d3Models/nvqiangshou.lh';
/** Side of a cell in stage units, and in units of the world. */
const cell = 107;
const span = 2.9;
/** As maps are seen: degrees around the fighter, and downwards. */
const yaw = 228;
const lift = (39.4 * Math.PI) / 180;
/** Units a second of what flies. */
const speed = 9;
const frame = 1 / 60;

/** An effect at several ages, on a light and on a dark floor, and the same so small that a cell has 60 pixels. */
export async function effectShots(name: string): Promise<Shot[]> {
  const path = `d3Res/d3Effects/${name}.lh`;
  await loader.load([path, figure]);
  const original = loader.get<Sprite3D>(path);
  if (!original) throw new Error(`not loaded: ${path}`);
  const specs = await emittersIn(path);
  const flies = specs.some(({ face }) => face === 'trail');
  const height = specs.some(({ face }) => face === 'ground') ? 0 : 1;
  const scene = new Scene3D();
  const runs = floors.flatMap((paint, row) =>
    ages.map((age, column) => {
      const root = addCell(scene, column, row, paint);
      const effect = instantiate(original);
      effect.active = false;
      root.addChild(effect);
      return { age: age / 1000, effect };
    }),
  );
  let left = Math.max(...ages) / 1000;
  for (; left > 0; left -= frame) {
    for (const { age, effect } of runs) {
      if (age < left) continue;
      effect.localPosition = new Vector3(0, height, flies ? (age - left) * speed - 1.4 : 0);
      effect.active = true;
    }
    scene.update(Math.min(frame, left));
  }
  return [{ name, png: await pngOf(photograph(scene)) }];
}

/** A piece of floor with someone on it, where the camera sees that cell. */
function addCell(scene: Scene3D, column: number, row: number, paint: keyof typeof paints): Sprite3D {
  const right = (column + 0.5 - ages.length / 2) * span;
  const up = (floors.length / 2 - row - 0.5) * span;
  const root = scene.world.addChild(emptySprite());
  root.localPosition = new Vector3(right, up * Math.cos(lift), -up * Math.sin(lift));
  const floor = root.addChild(planeSprite(span, span / Math.sin(lift)));
  floor.localPosition = new Vector3(0, 0, -(span * 0.3) / Math.sin(lift));
  const material = floor.renderer?.material;
  if (material instanceof UnlitMaterial) material._Color = [...colorOf(paints[paint]), 1];
  const inside = root.addChild(emptySprite());
  inside.localRotation = new Vector3(0, -yaw, 0);
  const body = loader.get<Sprite3D>(figure);
  if (body) instantiate(body, inside).localPosition = new Vector3(0, 0, -0.45);
  return inside;
}

function photograph(scene: Scene3D): OffscreenCanvas {
  const camera = scene.world.addChild(new Camera3D());
  camera.orthographic = true;
  camera.verticalSize = (stage.height / cell) * span;
  camera.far = 200;
  const middle = new Vector3(0, span * 0.3 * Math.cos(lift), -span * 0.3 * Math.sin(lift));
  camera.position = middle.clone().add(new Vector3(0, Math.sin(lift), Math.cos(lift)).multiplyScalar(60));
  camera.lookAt(middle);
  stage.removeChildren();
  stage.addChild(scene);
  const scale = stage.pixelScale;
  const [width, height] = [ages.length * cell * scale, floors.length * cell * scale];
  const picture = new OffscreenCanvas(width, height + 60);
  stage.once(
    'afterDraw',
    () => {
      const canvas = stage.host.querySelector('canvas');
      const context = picture.getContext('2d');
      if (!canvas || !context) return;
      const [x, y] = [(canvas.width - width) / 2, (canvas.height - height) / 2];
      context.drawImage(canvas, -x, -y);
      context.imageSmoothingQuality = 'high';
      const small = 60 / (cell * scale);
      for (const row of floors.keys()) {
        const [top, tall] = [y + row * cell * scale, cell * scale];
        context.drawImage(canvas, x, top, width, tall, row * (width * small + 20), height, width * small, 60);
      }
    },
    scene,
  );
  stage.runFrame(0.01);
  scene.destroy();
  return picture;
}

/** Reads them from the file: the client keeps them to itself. */
async function emittersIn(path: string): Promise<EmitterSpec[]> {
  const bytes = await (await fetch(`/${path}`)).arrayBuffer();
  const length = new DataView(bytes).getUint32(12, true);
  const json = JSON.parse(new TextDecoder().decode(new Uint8Array(bytes, 20, length)));
  const nodes: { extras?: { emitter?: EmitterSpec } }[] = json.nodes;
  return nodes.flatMap(({ extras }) => extras?.emitter ?? []);
}

const colorOf = (hex: string): number[] =>
  [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255);
