import { MapDraft } from '../../content/maps/kit/MapDraft';
import type { MapSource } from '../../content/maps/kit/MapSource';
import { settle } from './settle';
import { Terrain } from './Terrain';

/** Where everything on a map is. */
export interface Layout {
  readonly source: MapSource;
  readonly draft: MapDraft;
  readonly terrain: Terrain;
}

export function layOut(source: MapSource): Layout {
  const draft = new MapDraft();
  source.draw(draft);
  for (const draw of Object.values(source.others ?? {})) draw(draft);
  const terrain = new Terrain(draft, source.size);
  settle(draft, terrain, source);
  return { source, draft, terrain };
}
