import { type Bench, usedMemory } from '../Bench';

/** Animated models, against the same meshes drawn with three.js alone. */
export default async function measureModels(bench: Bench): Promise<void> {
  const engine = await bench.open('models/engine.ts');
  const three = await bench.open('models/three.ts');
  await bench.compare({
    name: '30 animated heroes with their name plates',
    ours: [engine, 'crowd'],
    baseline: [three, 'crowd'],
    limit: 1.5,
  });

  const game = await bench.open('models/game.ts');
  // small, so that a slow graphics card isn't waited for
  await game.setViewportSize({ width: 188, height: 334 });
  const inSkirmish = await game.evaluate(() => window.growth.skirmish());
  bench.print('textures, meshes, programs new in a skirmish', inSkirmish, 'at most 0');
  const inChanges = await game.evaluate(() => window.growth.sceneChanges());
  bench.print('the same in 20 changes of the map', inChanges, 'at most 0');
  // the first times, models come and code is compiled
  for (let i = 0; i < 3; i++) await game.evaluate(() => window.chooseMounts());
  const before = await usedMemory(game);
  const fetched = await game.evaluate(() => window.chooseMounts());
  const grown = (await usedMemory(game)) - before;
  bench.print('30 mounts chosen in 10 s, files fetched again', fetched, 'at most 0');
  bench.print('the same, growth of memory', `${(grown / 1024).toFixed(0)} kB`);
}
