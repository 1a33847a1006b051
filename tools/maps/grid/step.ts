import { runnerImport } from 'vite';
import { mapPath } from '../../../src/Torv/TorvEngine/Map/MapFile';
import type { Step } from '../../build/Step';
import { layOut } from '../Layout';
import { writeResource } from '../writeResource';
import { mapFile } from './mapFile';
import { closedPoints, closeGaps } from './routes';

/** Writes the walk grids and the points of maps, and tries the ways between them. */
export const mapGridsStep: Step = {
  name: 'walk grids',
  inputs: [
    'content/effects/kit',
    'content/kit',
    'content/maps',
    'content/tables',
    'src/Torv/TorvEngine/Map',
    'tools/maps',
  ],
  outputs: ['build/res/map'],
  async run(report) {
    const { module } = await runnerImport<typeof import('./content')>('./tools/maps/grid/content.ts', {
      configFile: false,
      logLevel: 'warn',
    });
    const { maps, kindOf } = module;
    for (const [name, source] of maps) {
      const { draft, terrain } = layOut(source);
      const file = closeGaps(mapFile(source, draft, terrain, kindOf), kindOf);
      writeResource(mapPath(source.id), JSON.stringify(file));
      for (const point of closedPoints(file, kindOf)) report.error(name, `no way to point ${point}`);
      for (const { id } of draft.points) if (!kindOf(id)) report.missing('row', `cfg_monster ${id}`, name);
    }
  },
};
