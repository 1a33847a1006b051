import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { palettePath, paletteSvg } from '../../content/kit/paint';
import { encode } from '../art/pictureFiles';
import { rasterise } from '../art/rasterise';
import type { Step } from '../build/Step';

/** Draws the pictures that all models, maps and effects share. */
export const paintStep: Step = {
  name: 'paint',
  inputs: ['content/kit', 'tools/paint'],
  outputs: [`build/res/${palettePath}`],
  async run() {
    const pictures = new Map([[palettePath, paletteSvg()]]);
    for (const [path, svg] of pictures) {
      mkdirSync(dirname(`build/res/${path}`), { recursive: true });
      writeFileSync(`build/res/${path}`, await encode(rasterise(svg), path));
    }
  },
};
