import {
  Camera3D,
  type DrawPlace,
  emptySprite,
  type Scene3D,
  type Sprite3D,
  Sprite3DNode,
  Vector3,
} from '#d3';
import { stage } from '#engine';

/** Units that one stage unit is wide. */
const scale = 2.75 / 212;
/** Degrees that the camera looks down. */
const tilt = 16;
const distance = 60;
const up = new Vector3(0, Math.cos((tilt * Math.PI) / 180), -Math.sin((tilt * Math.PI) / 180));

/** A camera that sees all stands alike, wherever they are on the stage. */
export function addViewer(scene: Scene3D): Camera3D {
  const camera = scene.world.addChild(new Camera3D());
  camera.orthographic = true;
  camera.clear = 'depth';
  camera.localRotation = new Vector3(-tilt, 0, 0);
  camera.localPosition = new Vector3(0, -up.z, up.y).multiplyScalar(distance);
  camera.far = distance * 2;
  return camera;
}

/** Shows something 3D with its foot where the node is. */
export class Stand extends Sprite3DNode {
  constructor(scene: Scene3D, shown: Sprite3D) {
    super();
    this.scene = scene;
    this.instance = scene.world.addChild(emptySprite());
    this.instance.addChild(shown);
  }

  override onPlace({ x, y }: DrawPlace): void {
    const camera = this.scene?.cameras[0];
    if (!camera || !this.instance) return;
    camera.verticalSize = stage.height * scale;
    const place = up.clone().multiplyScalar((stage.height / 2 - y) * scale);
    place.x = (x - stage.width / 2) * scale;
    this.instance.localPosition = place;
  }
}
