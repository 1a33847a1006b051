import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { runnerImport } from 'vite';
import type { MapSource } from '../../content/maps/kit/MapSource';
import { mapPath } from '../../src/Torv/TorvEngine/Map/MapFile';
import { encode } from '../art/pictureFiles';
import type { Report, Step } from '../build/Step';
import { buildMap } from './buildMap';
import { mapFile } from './grid/mapFile';
import { closedPoints } from './grid/routes';
import { lightMap } from './light/lightMap';
import { mostInView } from './scene/budget';
import { panesOf } from './scene/panes';
import { lightMapPath, sceneFile, scenePath } from './scene/sceneFile';

/** What a phone can draw and walk on. */
const budget = { calls: 60, triangles: 60_000, slabs: 200 };

/** Builds the maps: scene, light, walk grid and points. */
export const mapsStep: Step = {
  name: 'maps',
  inputs: [
    'content/effects/kit',
    'content/kit',
    'content/maps',
    'content/tables',
    'src/Torv/TorvEngine/Map',
    'tools/maps',
  ],
  outputs: ['build/res/d3Res/d3Scenes', 'build/res/map'],
  async run(report) {
    const { module } = await runnerImport<typeof import('./content')>('./tools/maps/content.ts', {
      configFile: false,
      logLevel: 'warn',
    });
    for (const [file, source] of module.maps) await writeMap(file, source, module.kindOf, report);
  },
};

async function writeMap(
  name: string,
  source: MapSource,
  kindOf: (id: number) => number,
  report: Report,
): Promise<void> {
  const built = buildMap(source);
  const { draft, terrain, blocks } = built;
  const file = mapFile(source, draft, terrain, kindOf);
  for (const point of closedPoints(file, kindOf)) report.error(name, `no way to point ${point}`);
  for (const { id } of draft.points) if (!kindOf(id)) report.missing('row', `cfg_monster ${id}`, name);

  const { meshes } = blocks;
  const { calls, triangles } = mostInView(built, [
    ...meshes,
    ...panesOf(built).flatMap((pane) => pane.meshes),
  ]);
  for (const [what, count] of Object.entries({ calls, triangles, slabs: terrain.levels.length })) {
    const most = budget[what as keyof typeof budget];
    if (count > most) report.error(name, `${count} ${what}, more than ${most}`);
  }
  const birth = draft.points.find(({ id }) => id === 45150) ?? { x: 0, y: 0 };
  const light = lightMap(draft, terrain, source.size, source.air);
  write(scenePath(source), await sceneFile(built, meshes, [birth.x, birth.y]));
  write(lightMapPath(source), await encode(light, lightMapPath(source)));
  write(mapPath(source.id), JSON.stringify(file));
}

function write(path: string, content: Uint8Array | string): void {
  mkdirSync(dirname(`build/res/${path}`), { recursive: true });
  writeFileSync(`build/res/${path}`, content);
}
