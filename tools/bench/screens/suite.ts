import type { Bench } from '../Bench';
import { differenceOf } from '../interface/differenceOf';

/** Screens of the game, against the same pictures and texts drawn with PixiJS alone. */
export default async function measureScreens(bench: Bench): Promise<void> {
  const main = await openBoth(bench, 'game');
  await bench.compare({
    name: 'main screen with everything open, still',
    ours: [main.game, 'still'],
    baseline: [main.bare, 'still'],
    limit: 1.3,
  });
  const rankings = await openBoth(bench, 'rankings');
  await bench.compare({
    name: 'rankings with 200 players, scrolling',
    ours: [rankings.game, 'scrolling'],
    baseline: [rankings.bare, 'scrolling'],
    limit: 1.3,
  });
  const hatches = await openBoth(bench, 'hatches');
  await bench.compare({
    name: 'prize board, 24 hatches mixing',
    ours: [hatches.game, 'mixing'],
    baseline: [hatches.bare, 'mixing'],
    limit: 1.3,
    rounds: 30,
  });
}

/** A screen, and what it shows drawn again. A ratio means something only when both look the same. */
async function openBoth(bench: Bench, name: string) {
  const game = await bench.open(`screens/${name}.ts`);
  const bare = await bench.open('screens/bare.ts');
  const drawn = await game.evaluate(() => window.drawn);
  await bare.evaluate((drawn) => window.redraw(drawn), drawn);
  const difference = differenceOf(await game.screenshot(), await bare.screenshot());
  if (difference > 0.02) throw new Error(`The pictures differ by ${(difference * 100).toFixed(2)} %.`);
  return { game, bare };
}
