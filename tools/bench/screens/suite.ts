import type { Bench } from '../Bench';
import { differenceOf } from '../interface/differenceOf';

/** Screens of the game in which nothing changes, against the same picture drawn with PixiJS alone. */
export default async function measureScreens(bench: Bench): Promise<void> {
  const game = await bench.open('screens/game.html');
  const bare = await bench.open('screens/bare.html');
  const drawn = await game.evaluate(() => window.drawn);
  await bare.evaluate((drawn) => window.redraw(drawn), drawn);
  const difference = differenceOf(await game.screenshot(), await bare.screenshot());
  if (difference > 0.02) throw new Error(`The pictures differ by ${(difference * 100).toFixed(2)} %.`);
  await bench.compare({
    name: 'main screen with everything open, still',
    ours: [game, 'still'],
    baseline: [bare, 'still'],
    limit: 1.3,
  });
}
