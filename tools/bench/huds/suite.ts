import type { Bench } from '../Bench';

/** What floats over a crowd in a fight, against the same names, bars and numbers drawn with PixiJS alone. */
export default async function measureHuds(bench: Bench): Promise<void> {
  const game = await bench.open('huds/game.ts');
  const bare = await bench.open('huds/bare.ts');
  await bench.compare({
    name: '25 displays over heads, 28 flying numbers',
    ours: [game, 'crowd'],
    baseline: [bare, 'crowd'],
    limit: 1.5,
  });
}
