import type { Bench } from '../Bench';

/** What moves before somebody wins something, against the same pictures moved with PixiJS alone. */
export default async function measureDraws(bench: Bench): Promise<void> {
  const game = await bench.open('draws/game.ts');
  const bare = await bench.open('draws/bare.ts');
  await bench.compare({
    name: '16 chests flying',
    ours: [game, 'chests'],
    baseline: [bare, 'chests'],
    limit: 1.3,
    rounds: 30,
  });
}
