import { loader, stage } from '#engine';
import { setUpMaterials, shaderFiles } from '#src/Bus/D3/Materials/setUpMaterials';
import '#src/Bus/D3/RaycastUtil';
import { effectShots } from './effectShots';
import { mapShots } from './mapShots';
import { modelShots } from './modelShots';
import { setShots } from './setShots';

/** A picture with its name. */
export interface Shot {
  readonly name: string;
  /** Address with the PNG in it. */
  readonly png: string;
}

loader.basePath = '/';
await stage.start();
stage.loop.stop();
await loader.load([...shaderFiles]);
setUpMaterials();

/** What the look command asks for. */
const studio = { model: modelShots, map: mapShots, effect: effectShots, set: setShots };
export type StudioPage = typeof studio;
Object.assign(globalThis, { studio });
document.body.setAttribute('data-shown', 'studio');
