import { Animator, instantiate, type Scene3D, type Sprite3D, Vector3 } from '#d3';
import { loader, stage } from '#engine';
import type { Shot } from '../../models/studio/main';
import { pngOf } from '../../models/studio/pngOf';
import { sets } from '../content';

const moments = [0, 0.5, 0.99];

/**
 * The shots of a film set with everybody in his place: how each begins, its middle and its end. "hold:show" names only
 * those with "show" in their names.
 */
export async function setShots(wanted: string): Promise<Shot[]> {
  const [name = '', part = ''] = wanted.split(':');
  const source = sets.find(({ scene }) => scene === name);
  const scene = await load<Scene3D>(`d3Res/d3Scenes/${name}.ls`);
  stage.removeChildren();
  stage.addChild(scene);
  for (const [model, [x, z]] of Object.entries(source?.marks ?? {})) {
    const figure = instantiate(await load<Sprite3D>(`d3Res/d3Models/${model}.lh`), scene.world);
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

async function load<T extends object>(path: string): Promise<T> {
  await loader.load([path]);
  const content = loader.get<T>(path);
  if (!content) throw new Error(`not loaded: ${path}`);
  return content;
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
