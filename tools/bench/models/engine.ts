/*
 * Draws the crowd with the engine's own 3D scene: one model is loaded and then instantiated for
 * each hero, at its own place and its own point in the clip. The frame loop is stopped, so time
 * passes only in the measurements.
 */
import { Animator, Camera3D, instantiate, Scene3D, type Sprite3D, Vector3 } from '#d3';
import { loader, stage } from '#engine';
import { repeat } from '../measure';
import { drawPlainly } from './plainFigures';
import { crowd, placeOf, startOf } from './scene';

// Comes before the model is loaded, so that its materials are made from the replaced types.
drawPlainly();

loader.basePath = '/';
await stage.start();
stage.loop.stop();
await loader.load([crowd.model]);

const scene = stage.addChild(new Scene3D());
const camera = scene.world.addChild(new Camera3D());
camera.fieldOfView = crowd.fieldOfView;
camera.localPosition = new Vector3(...crowd.camera);
camera.lookAt(new Vector3());

const original = loader.get<Sprite3D>(crowd.model);
if (!original) throw new Error('no model');
const heroes = Array.from({ length: crowd.size }, (_, i) => {
  const hero = instantiate(original, scene.world, false, new Vector3(...placeOf(i)));
  const contact = hero.find('d3Model/contact');
  if (contact) contact.active = false;
  // Hero 15 of 30 begins at 15 / 30, halfway through the clip.
  hero.find('d3Model')?.getScript(Animator)?.play(crowd.clip, startOf(i));
  return hero;
});
const heads = heroes.map((hero) => hero.find('helpers/head') ?? hero);
/**
 * One vector takes all results, each overwriting the last, so the loop creates none of its own.
 */
const place = new Vector3();

window.measurements = {
  picture: () => {
    // Hardly any time passes, so the heroes stay as good as at their starting points.
    stage.runFrame(0.01);
    return 1;
  },
  /** With the points to which name plates are put. */
  crowd: () =>
    repeat(30, () => {
      stage.runFrame(16);
      for (const head of heads) camera.toStage(head.position, place);
    }),
};
