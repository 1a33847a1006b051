import { BORN_P_ID } from '#src/Bus/MapModule/pointIds';
import type { MapSource } from '../../content/maps/kit/MapSource';
import { encode } from '../art/pictureFiles';
import type { Work } from '../build/Work';
import { layOut } from './Layout';
import { lightMap } from './light/lightMap';
import { blocksOf } from './mesh/blocksOf';
import { mostInView } from './scene/budget';
import { panesOf } from './scene/panes';
import { lightMapPath, sceneFile, scenePath } from './scene/sceneFile';

/** What a phone can draw and walk on. */
const budget = { calls: 60, triangles: 60_000, slabs: 200 };

/** Writes the scene of a map, with the light that falls on it. */
export async function writeScene(name: string, source: MapSource, part: Work): Promise<void> {
  const layout = layOut(source);
  const { draft, terrain } = layout;
  const { meshes } = blocksOf(layout);
  const panes = panesOf(layout).flatMap((pane) => pane.meshes);
  const { calls, triangles } = mostInView(layout, [...meshes, ...panes]);
  for (const [what, count] of Object.entries({ calls, triangles, slabs: terrain.levels.length })) {
    const most = budget[what as keyof typeof budget];
    if (count > most) part.error(name, `${count} ${what}, more than ${most}`);
  }
  const birth = draft.points.find(({ id }) => id === BORN_P_ID) ?? { x: 0, y: 0 };
  const light = lightMap(draft, terrain, source.size, source.air);
  part.writeResource(scenePath(source), await sceneFile(layout, meshes, [birth.x, birth.y]));
  part.writeResource(lightMapPath(source), await encode(light, lightMapPath(source)));
}
