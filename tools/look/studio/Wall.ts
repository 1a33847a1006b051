import {
  Animator,
  Camera3D,
  instantiate,
  planeSprite,
  Scene3D,
  type Sprite3D,
  UnlitMaterial,
  Vector3,
} from '#d3';
import { stage } from '#engine';

/** A model in one cell of the wall. */
export interface Figure {
  readonly clip: string;
  /** How far the clip has got, 0 to 1. */
  readonly share: number;
  readonly yaw: number;
  /** Red, green and blue of the floor below it. */
  readonly floor?: readonly [number, number, number];
  /** Changes the model once it has taken its pose. */
  readonly dress?: (model: Sprite3D) => void;
}

export interface View {
  readonly columns: number;
  /** Side of a cell in stage units, and in units of the scene. */
  readonly cell: number;
  readonly span: number;
  /** Degrees that the camera looks down. */
  readonly pitch: number;
  readonly ground: readonly [number, number, number];
}

/** Has a model stay in one moment of a clip. */
export function hold(model: Sprite3D, clip: string, share = 0): void {
  const animator = model.find('d3Model')?.getScript(Animator);
  if (animator?.play(clip, share)) animator.enabled = false;
}

/** Figures side by side, all in one picture: one drawing shows many poses. */
export function photograph(original: Sprite3D, figures: readonly Figure[], view: View): OffscreenCanvas {
  const { columns, cell, span, pitch, ground } = view;
  const rows = Math.ceil(figures.length / columns);
  const lift = (pitch * Math.PI) / 180;
  // figures stand in the lower part of their cells
  const rise = 0.39 * Math.cos(lift);
  const scene = new Scene3D();
  stage.removeChildren();
  stage.addChild(scene);
  for (const [i, { clip, share, yaw, floor, dress }] of figures.entries()) {
    const right = ((i % columns) + 0.5 - columns / 2) * span;
    const up = (rows / 2 - Math.floor(i / columns) - 0.5) * span;
    const place = new Vector3(right, up * Math.cos(lift), -up * Math.sin(lift));
    const model = instantiate(original, scene.world);
    model.position = place;
    model.rotation = new Vector3(0, yaw, 0);
    hold(model, clip, share);
    dress?.(model);
    if (!floor) continue;
    const tile = scene.world.addChild(planeSprite(span, span / Math.sin(lift)));
    tile.position = place.add(new Vector3(0, 0, -(span * rise) / Math.sin(lift)));
    const material = tile.renderer?.material;
    if (material instanceof UnlitMaterial) material._Color = [...floor, 1];
  }
  const camera = scene.world.addChild(new Camera3D());
  camera.orthographic = true;
  camera.verticalSize = (stage.height / cell) * span;
  camera.far = 200;
  camera.clearColor = new Vector3(...ground);
  const middle = new Vector3(0, span * rise * Math.cos(lift), -span * rise * Math.sin(lift));
  camera.position = middle.clone().add(new Vector3(0, Math.sin(lift), Math.cos(lift)).multiplyScalar(60));
  camera.lookAt(middle);
  const picture = cutOut(columns * cell, rows * cell);
  scene.destroy();
  return picture;
}

/** Draws the stage and copies its middle. */
export function cutOut(width: number, height: number): OffscreenCanvas {
  const scale = stage.pixelScale;
  const picture = new OffscreenCanvas(width * scale, height * scale);
  const draw = (): void => {
    const canvas = stage.host.querySelector('canvas');
    const [x, y] = [((stage.width - width) / 2) * scale, ((stage.height - height) / 2) * scale];
    if (canvas) picture.getContext('2d')?.drawImage(canvas, -x, -y);
  };
  stage.once('afterDraw', draw, draw);
  stage.runFrame(10);
  return picture;
}
