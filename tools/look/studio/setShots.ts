import { Animator, instantiate, type Scene3D, Vector3 } from '#d3';
import { stage } from '#engine';
import { sets } from '../../scenes/content';
import { loadFile, loadModel } from './loadFile';
import type { Shot } from './main';
import { pngOf } from './pngOf';

const moments = [0, 0.5, 0.99];

/**
 * The shots of a film set with everybody in his place: how each begins, its middle and its end. "hold:show" names only
 * those with "show" in their names.
 */
export async function setShots(wanted: string): Promise<Shot[]> {
  const [name = '', part = ''] = wanted.split(':');
  const source = sets.find(({ scene }) => scene === name);
  const scene = await loadFile<Scene3D>(`d3Res/d3Scenes/${name}.ls`);
  stage.removeChildren();
  stage.addChild(scene);
  for (const [model, [x, z]] of Object.entries(source?.marks ?? {})) {
    const figure = instantiate(await loadModel(model), scene.world);
    figure.position = new Vector3(x, 0, z);
    figure.find('d3Model')?.getScript(Animator)?.play('freeidle');
  }
  const animator = scene.cameras[0]?.parent?.parent?.getScript(Animator);
  const shots: Shot[] = [];
  for (const shot of Object.keys(source?.shots ?? {}).filter((shot) => shot.includes(part))) {
    for (const moment of shot === 'idle' ? [0] : moments) {
      animator?.play(shot, moment);
      shots.push({ name: `${shot} ${moment}`, png: await picture() });
    }
  }
  return shots;
}

/** The whole stage as it is now. */
async function picture(): Promise<string> {
  const canvas = new OffscreenCanvas(stage.width / 2, stage.height / 2);
  const source = stage.host.querySelector('canvas');
  const take = (): void => {
    if (source) canvas.getContext('2d')?.drawImage(source, 0, 0, canvas.width, canvas.height);
  };
  stage.once('afterDraw', take, take);
  stage.runFrame(1);
  return pngOf(canvas);
}
