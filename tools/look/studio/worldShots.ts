import {
  Camera3D,
  emptySprite,
  instantiate,
  planeSprite,
  Scene3D,
  type Sprite3D,
  UnlitMaterial,
  Vector3,
} from '#d3';
import { stage } from '#engine';
import { paints, sharesOf } from '../../../content/kit/paint';
import { letAge } from './aging';
import { cutOut } from './Wall';

/** Ages in ms at which an effect is shown. */
const ages = [20, 70, 130, 210, 320, 480, 800];
const floors = ['dustLight', 'asphalt'] as const;
/** Side of a cell in stage units, and in units of the world. */
const cell = 107;
const span = 2.9;
/** How far below the middle of its cell the ground point lies, as a share of the cell. */
const rise = 0.3;
/** As maps are seen: degrees around the fighter, and downwards. */
const yaw = 228;
const lift = (39.4 * Math.PI) / 180;
/** Side of a cell in the small version, in pixels. */
const small = 60;

export interface Manner {
  /** Someone who stands there to tell the size. */
  readonly figure: Sprite3D;
  /** Height at which the effect begins. */
  readonly height: number;
  /** Moves on as a shot does. */
  readonly flies: boolean;
}

/** An effect at several ages, on a light and on a dark floor, then the same so small that a cell has 60 pixels. */
export function photographInWorld(original: Sprite3D, { figure, height, flies }: Manner): OffscreenCanvas {
  const scene = new Scene3D();
  const runs = floors.flatMap((paint, row) =>
    ages.map((age, column) => {
      const ground = addCell(scene, column, row, paint);
      instantiate(figure, ground).localPosition = new Vector3(0, 0, -0.45);
      const effect = instantiate(original);
      effect.active = false;
      ground.addChild(effect);
      return { age, effect, at: [0, height, flies ? -1.4 : 0] as const };
    }),
  );
  letAge(scene, runs, flies ? 9 : 0);
  const camera = scene.world.addChild(new Camera3D());
  camera.orthographic = true;
  camera.verticalSize = (stage.height / cell) * span;
  camera.far = 200;
  const middle = new Vector3(0, span * rise * Math.cos(lift), -span * rise * Math.sin(lift));
  camera.position = middle.clone().add(new Vector3(0, Math.sin(lift), Math.cos(lift)).multiplyScalar(60));
  camera.lookAt(middle);
  stage.removeChildren();
  stage.addChild(scene);
  const large = cutOut(ages.length * cell, floors.length * cell);
  scene.destroy();
  return withSmall(large);
}

/** A piece of floor where the camera sees that cell; answers what stands on it as fighters do. */
function addCell(scene: Scene3D, column: number, row: number, paint: keyof typeof paints): Sprite3D {
  const right = (column + 0.5 - ages.length / 2) * span;
  const up = (floors.length / 2 - row - 0.5) * span;
  const root = scene.world.addChild(emptySprite());
  root.localPosition = new Vector3(right, up * Math.cos(lift), -up * Math.sin(lift));
  const floor = root.addChild(planeSprite(span, span / Math.sin(lift)));
  floor.localPosition = new Vector3(0, 0, -(span * rise) / Math.sin(lift));
  const material = floor.renderer?.material;
  if (material instanceof UnlitMaterial) material._Color = [...sharesOf(paints[paint]), 1];
  const ground = root.addChild(emptySprite());
  ground.localRotation = new Vector3(0, -yaw, 0);
  return ground;
}

function withSmall(large: OffscreenCanvas): OffscreenCanvas {
  const { width, height } = large;
  const picture = new OffscreenCanvas(width, height + small);
  const context = picture.getContext('2d');
  if (!context) return large;
  context.drawImage(large, 0, 0);
  context.imageSmoothingQuality = 'high';
  const [tall, wide] = [height / floors.length, small * ages.length];
  for (const row of floors.keys()) {
    context.drawImage(large, 0, row * tall, width, tall, row * (wide + 20), height, wide, small);
  }
  return picture;
}
