import { loader, stage } from '#engine';
import { addMaterials } from './materials';
import { modelShots } from './modelShots';

/** A picture with its name. */
export interface Shot {
  readonly name: string;
  /** Address with the PNG in it. */
  readonly png: string;
}

loader.basePath = '/';
await stage.start();
stage.loop.stop();
addMaterials();

/** What the look command asks for. */
const studio = { model: modelShots };
export type Studio = typeof studio;
Object.assign(globalThis, { studio });
document.body.setAttribute('data-shown', 'studio');
