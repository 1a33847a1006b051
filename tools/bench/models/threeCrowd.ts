/*
 * Builds the crowd with three.js alone: one loaded model is cloned for each hero, and all clones
 * share one unlit material with the palette. Each hero has a mixer of its own, so that the same
 * clip can run from different points. Nothing is drawn until the caller uses `draw`.
 */
import {
  AnimationMixer,
  ColorManagement,
  LinearSRGBColorSpace,
  Mesh,
  MeshBasicMaterial,
  NoColorSpace,
  type Object3D,
  PerspectiveCamera,
  Scene,
  TextureLoader,
  WebGLRenderer,
} from 'three';
import { GLTFLoader } from 'three/addons/loaders/GLTFLoader.js';
import { clone } from 'three/addons/utils/SkeletonUtils.js';
import { crowd, placeOf, startOf } from './scene';

export interface Crowd {
  readonly camera: PerspectiveCamera;
  readonly heroes: readonly Object3D[];
  /** Moves the clips on by 16 ms and draws. */
  draw(): void;
}

/** The plain way to draw the heroes with three.js alone. */
export async function threeCrowd(): Promise<Crowd> {
  // Together with the linear output below, this lets the colours of the palette reach the canvas
  // unconverted.
  ColorManagement.enabled = false;
  const renderer = new WebGLRenderer({ antialias: true });
  renderer.outputColorSpace = LinearSRGBColorSpace;
  renderer.setSize(750, 1334);
  document.body.append(renderer.domElement);

  const map = await new TextureLoader().loadAsync(`/${crowd.palette}`);
  // Texture coordinates in glTF count from the top, hence no flip. Without mipmaps the default
  // `minFilter` wouldn't work, so it takes over `magFilter`.
  Object.assign(map, {
    flipY: false,
    colorSpace: NoColorSpace,
    generateMipmaps: false,
    minFilter: map.magFilter,
  });
  const material = new MeshBasicMaterial({ map });

  const scene = new Scene();
  const camera = new PerspectiveCamera(crowd.fieldOfView, 750 / 1334, 0.1, 1000);
  camera.position.set(...crowd.camera);
  camera.lookAt(0, 0, 0);

  const model = await new GLTFLoader().loadAsync(`/${crowd.model}`);
  const clip = model.animations.find(({ name }) => name === crowd.clip);
  if (!clip) throw new Error('no clip');
  const heroes: Object3D[] = [];
  const mixers = Array.from({ length: crowd.size }, (_, i) => {
    // This `clone` gives each hero bones of its own; that of `Object3D` would leave skinned meshes
    // on the original's skeleton.
    const hero = clone(model.scene);
    hero.position.set(...placeOf(i));
    hero.traverse((object) => {
      if (object instanceof Mesh) object.material = material;
      if (object.name === 'contact') object.visible = false;
    });
    scene.add(hero);
    heroes.push(hero);
    const mixer = new AnimationMixer(hero);
    mixer.clipAction(clip).play();
    // `setTime` wants seconds, so the share is multiplied by the length: hero 15 begins at half
    // the clip.
    mixer.setTime(startOf(i) * clip.duration);
    return mixer;
  });
  const draw = (): void => {
    for (const mixer of mixers) mixer.update(0.016);
    renderer.render(scene, camera);
  };
  return { camera, heroes, draw };
}
