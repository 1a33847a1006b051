import type { MaterialExtras } from '#d3';
import { paneMesh, panePlace } from '../../models/mesh/paneMesh';
import type { Weave } from '../../models/mesh/weave';
import type { Layout } from '../Layout';
import { Blocks } from '../mesh/Blocks';
import { placeOf } from '../mesh/Stand';

/** Meshes with a material of their own. */
export interface Coated {
  readonly material: MaterialExtras;
  readonly meshes: readonly Weave[];
}

/** The panes of everything on a map, joined by their materials. */
export function panesOf({ draft, terrain }: Layout): Coated[] {
  const byLook = new Map<string, { material: MaterialExtras; blocks: Blocks }>();
  for (const placed of draft.things) {
    for (const pane of placed.thing.panes ?? []) {
      const { material } = pane;
      const look = JSON.stringify(material);
      const coat = byLook.get(look) ?? { material, blocks: new Blocks() };
      byLook.set(look, coat);
      coat.blocks.mesh(paneMesh(pane), placeOf(placed, terrain).multiply(panePlace(pane)));
    }
  }
  return [...byLook.values()].map(({ material, blocks }) => ({ material, meshes: blocks.meshes }));
}
