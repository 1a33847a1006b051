import { Bench, type Suite } from '../bench/Bench';
import measureClient from '../bench/client/suite';
import measureCore from '../bench/core/suite';
import measureDraws from '../bench/draws/suite';
import measureFigures from '../bench/figures/suite';
import measureHuds from '../bench/huds/suite';
import measureInterface from '../bench/interface/suite';
import measureMaps from '../bench/maps/suite';
import measureModels from '../bench/models/suite';
import measureScreens from '../bench/screens/suite';
import measureServer from '../bench/server/suite';
import measureStart from '../bench/start/suite';

const suites: Readonly<Record<string, Suite>> = {
  client: measureClient,
  core: measureCore,
  draws: measureDraws,
  figures: measureFigures,
  huds: measureHuds,
  interface: measureInterface,
  maps: measureMaps,
  models: measureModels,
  screens: measureScreens,
  server: measureServer,
  start: measureStart,
};

/** Measures everything, or only the suites that are named. */
export default async function bench(names: readonly string[] = []): Promise<void> {
  const running = await Bench.start();
  try {
    for (const [name, suite] of Object.entries(suites)) {
      if (names.length > 0 && !names.includes(name)) continue;
      console.log(`\n${name}`);
      await suite(running);
    }
  } finally {
    await running.stop();
  }
}
