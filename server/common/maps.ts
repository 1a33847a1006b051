import { readFileSync } from 'node:fs';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { Finder } from '#src/Torv/TorvEngine/Map/Finder';
import { type MapFile, type MapPoint, make2dMapData, mapPath } from '#src/Torv/TorvEngine/Map/MapFile';

/** A map as the client has it: its points by their ids, and the ways between them. */
export interface Ground {
  readonly points: Readonly<Record<string, readonly MapPoint[]>>;
  readonly finder: Finder;
}

const grounds = new Map<number, Ground>();

export function groundOf(st: Lookups, mapId: number): Ground {
  let ground = grounds.get(mapId);
  if (!ground) {
    const file: MapFile = JSON.parse(readFileSync(`build/res/${mapPath(mapId)}`, 'utf8'));
    const data = make2dMapData(file, (id) => st.getMoster(id)?.monstertype ?? 0);
    ground = { points: file.itemData, finder: new Finder({ data }) };
    grounds.set(mapId, ground);
  }
  return ground;
}
