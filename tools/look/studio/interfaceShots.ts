import { Camera3D, instantiate, Scene3D, type Sprite3D, Vector3 } from '#d3';
import { stage } from '#engine';
import { letAge } from './aging';
import { cutOut } from './Wall';

const ages = [20, 120, 260, 420, 600, 800, 1100, 1600];
const columns = 4;
/** Side of a cell in stage units. */
const cell = 187;

/** An effect of the interface at several ages, as large as on the stage. */
export function photographInterface(original: Sprite3D): OffscreenCanvas {
  const scene = new Scene3D();
  const unit = original.localScale.z;
  const runs = ages.map((age, i) => {
    const effect = instantiate(original);
    effect.active = false;
    scene.world.addChild(effect);
    const right = ((i % columns) + 0.5 - columns / 2) * cell;
    const up = (0.5 - Math.floor(i / columns)) * cell;
    return { age, effect, at: [-right * unit, up * unit, 0] as const };
  });
  letAge(scene, runs, 0);
  const camera = scene.world.addChild(new Camera3D());
  camera.orthographic = true;
  camera.verticalSize = stage.height * unit;
  camera.clearColor = new Vector3(0.12, 0.18, 0.24);
  camera.position = new Vector3(0, 0, -50);
  camera.rotation = new Vector3(0, 180, 0);
  stage.removeChildren();
  stage.addChild(scene);
  const picture = cutOut(columns * cell, 2 * cell);
  scene.destroy();
  return picture;
}
