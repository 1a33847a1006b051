import { eveningPath, eveningSvg } from '../../content/art/evening';
import { genePalettePath, geneSvg, palettePath, paletteSvg } from '../../content/kit/paint';
import {
  emberPath,
  emberSvg,
  fadeAt,
  fadePath,
  nettingPath,
  nettingSvg,
  noiseAt,
  noisePath,
  noiseSize,
  radarPath,
  radarSvg,
  warningPath,
  warningSvg,
  wispsAt,
  wispsPath,
} from '../../content/kit/patterns';
import { lightOn, lightPath, polishOn, polishPath, shineOn, shinePath } from '../../content/kit/sunlight';
import type { Bitmap } from '../art/Bitmap';
import { encode } from '../art/pictureFiles';
import { rasterise } from '../art/rasterise';
import type { Job } from '../build/Job';
import { ballPicture, picture } from './picture';

const pictures: Readonly<Record<string, () => Bitmap>> = {
  [palettePath]: () => rasterise(paletteSvg()),
  [genePalettePath]: () => rasterise(geneSvg()),
  [lightPath]: () => ballPicture(lightOn),
  [shinePath]: () => ballPicture(shineOn),
  [polishPath]: () => ballPicture(polishOn),
  [noisePath]: () => picture(noiseSize, noiseAt),
  [wispsPath]: () => picture(noiseSize / 2, wispsAt),
  [fadePath]: () => picture(64, fadeAt),
  [emberPath]: () => rasterise(emberSvg()),
  [nettingPath]: () => rasterise(nettingSvg()),
  [warningPath]: () => rasterise(warningSvg()),
  [radarPath]: () => rasterise(radarSvg()),
  [eveningPath]: () => rasterise(eveningSvg()),
};

/** Draws the pictures that all models, maps and effects share. */
export default function paint(job: Job): void {
  const version = job.versionOf('tools/paint/step.ts');
  for (const [path, draw] of Object.entries(pictures))
    job.part(path, version, async (part) => part.writeResource(path, await encode(draw(), path)));
}
