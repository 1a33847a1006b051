import { MapDraft, type Strip } from '../../content/maps/kit/MapDraft';
import type { MapSource } from '../../content/maps/kit/MapSource';
import { GroundPainter } from './ground/GroundPainter';
import { paintPavement, tileHeight } from './ground/pavement';
import { paintSoil } from './ground/soil';
import { paintSteps } from './ground/steps';
import { paintStrip } from './ground/strips';
import { Blocks } from './mesh/Blocks';
import { meshOf, placeOf } from './mesh/Stand';
import { settle } from './settle';
import { Terrain } from './Terrain';

/** Keeps what lies on the ground over what was laid before it. */
const layer = 0.001;

/** What a source has become, before it is written. */
export interface BuiltMap {
  readonly source: MapSource;
  readonly draft: MapDraft;
  readonly terrain: Terrain;
  readonly blocks: Blocks;
}

export function buildMap(source: MapSource): BuiltMap {
  const draft = new MapDraft();
  source.draw(draft);
  const terrain = new Terrain(draft, source.size);
  settle(draft, terrain, source);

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
  for (const placed of draft.things) blocks.mesh(meshOf(placed.thing), placeOf(placed, terrain));
  return { source, draft, terrain, blocks };
}
