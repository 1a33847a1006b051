import { runnerImport } from 'vite';
import type { MapSource } from '../../content/maps/kit/MapSource';
import { encode } from '../art/pictureFiles';
import type { Report, Step } from '../build/Step';
import { birthId } from './grid/routes';
import { layOut } from './Layout';
import { lightMap } from './light/lightMap';
import { blocksOf } from './mesh/blocksOf';
import { mostInView } from './scene/budget';
import { panesOf } from './scene/panes';
import { lightMapPath, sceneFile, scenePath } from './scene/sceneFile';
import { writeResource } from './writeResource';

/** What a phone can draw and walk on. */
const budget = { calls: 60, triangles: 60_000, slabs: 200 };

/** Builds the scenes of maps, with the light that falls on them. */
export const mapsStep: Step = {
  name: 'maps',
  inputs: ['content/effects/kit', 'content/kit', 'content/maps', 'tools/maps', 'tools/models/mesh'],
  outputs: ['build/res/d3Res/d3Scenes'],
  needsNoOther: true,
  async run(report) {
    const { module } = await runnerImport<typeof import('./content')>('./tools/maps/content.ts', {
      configFile: false,
      logLevel: 'warn',
    });
    for (const [file, source] of module.maps) await writeScene(file, source, report);
  },
};

async function writeScene(name: string, source: MapSource, report: Report): Promise<void> {
  const layout = layOut(source);
  const { draft, terrain } = layout;
  const { meshes } = blocksOf(layout);
  const panes = panesOf(layout).flatMap((pane) => pane.meshes);
  const { calls, triangles } = mostInView(layout, [...meshes, ...panes]);
  for (const [what, count] of Object.entries({ calls, triangles, slabs: terrain.levels.length })) {
    const most = budget[what as keyof typeof budget];
    if (count > most) report.error(name, `${count} ${what}, more than ${most}`);
  }
  const birth = draft.points.find(({ id }) => id === birthId) ?? { x: 0, y: 0 };
  const light = lightMap(draft, terrain, source.size, source.air);
  writeResource(scenePath(source), await sceneFile(layout, meshes, [birth.x, birth.y]));
  writeResource(lightMapPath(source), await encode(light, lightMapPath(source)));
}
