import type { EmitterSpec, Sprite3D } from '#d3';
import { photographInterface } from './interfaceShots';
import { loadFile, loadModel } from './loadFile';
import type { Shot } from './main';
import { pngOf } from './pngOf';
import { photographInWorld } from './worldShots';

/** An effect along its time: of the world, or with "ue/" before its name one of the interface. */
export async function effectShots(name: string): Promise<Shot[]> {
  const inInterface = name.startsWith('ue/');
  const path = inInterface ? `d3Res/${name}.lh` : `d3Res/d3Effects/${name}.lh`;
  const original = await loadFile<Sprite3D>(path);
  if (inInterface) return [{ name, png: await pngOf(photographInterface(original)) }];

  const faces = (await emittersIn(path)).map(({ face }) => face);
  const picture = photographInWorld(original, {
    figure: await loadModel('nvqiangshou'),
    height: faces.includes('ground') ? 0 : 1,
    flies: faces.includes('trail'),
  });
  return [{ name, png: await pngOf(picture) }];
}

/** Reads them from the file: the client keeps them to itself. */
async function emittersIn(path: string): Promise<EmitterSpec[]> {
  const bytes = await (await fetch(`/${path}`)).arrayBuffer();
  const length = new DataView(bytes).getUint32(12, true);
  const json = JSON.parse(new TextDecoder().decode(new Uint8Array(bytes, 20, length)));
  const nodes: { extras?: { emitter?: EmitterSpec } }[] = json.nodes;
  return nodes.flatMap(({ extras }) => extras?.emitter ?? []);
}
