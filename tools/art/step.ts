/*
 * Sorts the drawn sources into parts of a job: one for a picture without an atlas, one for an
 * atlas with its sources, one for a font. Beside its name, a part gets a text made of the writer's
 * version and the content, so a change in either gives another text. Two lists then go straight to
 * the job: the atlas of a picture, and the paths in an atlas.
 */
import type { Job } from '../build/Job';
import { loadArt, type Source } from './loadArt';
import { writeBitmapFont } from './writeBitmapFont';
import { writeAtlas, writePicture } from './writePictures';

/** Draws all pictures, packs them into the atlases that views name, and makes the bitmap fonts. */
export default function drawPictures(job: Job): void {
  const { pictures, copies, fonts } = loadArt(job);
  const version = job.versionOf('tools/art/writePictures.ts');
  const atlases = new Map<string, Source[]>();
  const atlasMap: Record<string, string> = {};
  // Copies get no entry from this loop, though those with an atlas are packed below.
  for (const { path, atlas } of pictures) if (atlas !== null) atlasMap[path] = atlas;
  for (const source of [...pictures, ...copies]) {
    const { path, svg, atlas } = source;
    if (atlas === null) job.part(path, version + svg, (part) => writePicture(source, part));
    else atlases.set(atlas, [...(atlases.get(atlas) ?? []), source]);
  }
  for (const [atlas, sources] of atlases)
    job.part(atlas, version + JSON.stringify(sources), (part) => writeAtlas(atlas, sources, part));
  for (const font of fonts) {
    const source = job.versionOf('tools/art/writeBitmapFont.ts') + JSON.stringify(font);
    job.part(font.name, source, (part) => writeBitmapFont(font, part));
  }
  job.writeResource('fileconfig.json', JSON.stringify(atlasMap));
  const packed = [...atlases].map(([atlas, sources]) => [atlas, sources.map(({ path }) => path)]);
  job.write('build/atlases.json', JSON.stringify(Object.fromEntries(packed)));
}
