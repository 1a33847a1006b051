/*
 * Loads an effect together with a figure and returns a single shot of it as PNG. The prefix of the
 * name decides both the folder and which photographer takes the picture. For an effect of the
 * world, the emitters are read from the file first, since their faces decide how the picture is
 * set up.
 */
import type { EmitterSpec, Sprite3D } from '#d3';
import { loader } from '#engine';
import type { Shot } from '../../models/studio/main';
import { pngOf } from '../../models/studio/pngOf';
import { photographInterface } from './interfaceShots';
import { photographInWorld } from './worldShots';

const figure = 'd3Res/d3Models/nvqiangshou.lh';

/** An effect along its time: of the world, or with "ue/" before its name one of the interface. */
export async function effectShots(name: string): Promise<Shot[]> {
  const inInterface = name.startsWith('ue/');
  const path = inInterface ? `d3Res/${name}.lh` : `d3Res/d3Effects/${name}.lh`;
  await loader.load([path, figure]);
  const original = loader.get<Sprite3D>(path);
  if (!original) throw new Error(`not loaded: ${path}`);
  if (inInterface) return [{ name, png: await pngOf(photographInterface(original)) }];

  const faces = (await emittersIn(path)).map(({ face }) => face);
  const picture = photographInWorld(original, {
    figure: loader.get<Sprite3D>(figure),
    height: faces.includes('ground') ? 0 : 1,
    flies: faces.includes('trail'),
  });
  return [{ name, png: await pngOf(picture) }];
}

/** Reads them from the file: the client keeps them to itself. */
async function emittersIn(path: string): Promise<EmitterSpec[]> {
  const bytes = await (await fetch(`/${path}`)).arrayBuffer();
  // In a binary glTF file the JSON chunk comes first. Its length stands at byte 12, after the file
  // header, in little-endian order, and its text begins at byte 20, after the chunk's own length
  // and type.
  const length = new DataView(bytes).getUint32(12, true);
  const json = JSON.parse(new TextDecoder().decode(new Uint8Array(bytes, 20, length)));
  const nodes: { extras?: { emitter?: EmitterSpec } }[] = json.nodes;
  return nodes.flatMap(({ extras }) => extras?.emitter ?? []);
}
