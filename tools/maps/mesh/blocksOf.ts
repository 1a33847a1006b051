import type { Strip } from '../../../content/maps/kit/MapDraft';
import { GroundPainter } from '../ground/GroundPainter';
import { paintPavement, tileHeight } from '../ground/pavement';
import { paintSoil } from '../ground/soil';
import { paintSteps } from '../ground/steps';
import { paintStrip } from '../ground/strips';
import type { Layout } from '../Layout';
import { Blocks } from './Blocks';
import { meshOf, placeOf } from './Stand';

/** Keeps what lies on the ground over what was laid before it. */
const layer = 0.001;

/** The ground with all that stands on it. */
export function blocksOf({ source, draft, terrain }: Layout): Blocks {
  const blocks = new Blocks();
  const painter = new GroundPainter(blocks);
  paintSoil(painter, draft.floors, terrain, source.size);
  paintSteps(painter, draft);
  let lift = 0.002;
  const paintStrips = (...kinds: Strip['kind'][]): void => {
    for (const strip of draft.strips.filter(({ kind }) => kinds.includes(kind))) {
      const height = Math.min(...strip.points.map((place) => terrain.heightAt(place)));
      paintStrip(painter, strip, height, lift);
      lift += layer;
    }
  };
  paintStrips('ruts', 'road');
  for (const { ground, rect, height } of draft.floors) {
    paintPavement(painter, ground, rect, height, lift);
    lift += layer;
  }
  lift += tileHeight;
  paintStrips('stain', 'mark', 'crack');
  paintStrips('ditch');
  for (const placed of draft.things) blocks.mesh(meshOf(placed.thing), placeOf(placed, terrain));
  return blocks;
}
