import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { palettePath, paletteSvg } from '../../content/kit/paint';
import { lightOn, lightPath, shineOn, shinePath } from '../../content/kit/sunlight';
import { encode } from '../art/pictureFiles';
import { rasterise } from '../art/rasterise';
import type { Step } from '../build/Step';
import { ballPicture } from './ballPicture';

/** Draws the pictures that all models, maps and effects share. */
export const paintStep: Step = {
  name: 'paint',
  inputs: ['content/kit', 'tools/paint'],
  outputs: [palettePath, lightPath, shinePath].map((path) => `build/res/${path}`),
  async run() {
    const pictures = new Map([
      [palettePath, rasterise(paletteSvg())],
      [lightPath, ballPicture(lightOn)],
      [shinePath, ballPicture(shineOn)],
    ]);
    for (const [path, picture] of pictures) {
      mkdirSync(dirname(`build/res/${path}`), { recursive: true });
      writeFileSync(`build/res/${path}`, await encode(picture, path));
    }
  },
};
