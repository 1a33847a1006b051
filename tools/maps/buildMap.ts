import { MapDraft } from '../../content/maps/kit/MapDraft';
import type { MapSource } from '../../content/maps/kit/MapSource';
import { GroundPainter } from './ground/GroundPainter';
import { paintPavement } from './ground/pavement';
import { paintSoil } from './ground/soil';
import { paintSteps } from './ground/steps';
import { paintStrip } from './ground/strips';
import { Blocks } from './mesh/Blocks';
import { meshOf, placeOf } from './mesh/Stand';
import { settle } from './settle';
import { Terrain } from './Terrain';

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
  for (const [i, { ground, rect, height }] of draft.floors.entries())
    paintPavement(painter, ground, rect, height, 0.008 + i * 0.0015);
  const highest = 0.016 + draft.floors.length * 0.0015;
  for (const [i, strip] of draft.strips.entries()) {
    const middle = strip.points[strip.points.length >> 1] ?? [0, 0];
    paintStrip(painter, strip, terrain.heightAt(middle), highest + i * 0.0015);
  }
  for (const placed of draft.things) blocks.mesh(meshOf(placed.thing), placeOf(placed, terrain));
  return { source, draft, terrain, blocks };
}
