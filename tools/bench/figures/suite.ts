import type { Bench } from '../Bench';

/** Figures of the game that walk about, against the same meshes, names and bars drawn with the libraries alone. */
export default async function measureFigures(bench: Bench): Promise<void> {
  const game = await bench.open('figures/game.ts');
  const bare = await bench.open('figures/bare.ts');
  await bench.compare({
    name: '30 walking figures with names and bars',
    ours: [game, 'crowd'],
    baseline: [bare, 'crowd'],
    limit: 1.5,
  });
}
