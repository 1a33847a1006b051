/*
 * Opens one page for the engine and one for PixiJS, makes sure that they show the same picture,
 * and only then compares their measurements. If the pictures differ too much, the error ends the
 * run before the first comparison. The last comparison has the engine page on both sides, to set
 * two of its own ways against each other.
 */
import type { Page } from 'playwright';
import { type Bench, measure } from '../Bench';
import { differenceOf } from './differenceOf';

/** Screens of many nodes, against the same picture drawn with PixiJS alone. */
export default async function measureInterface(bench: Bench): Promise<void> {
  const engine = await bench.open('interface/engine.ts');
  const pixi = await bench.open('interface/pixi.ts');
  await comparePictures(engine, pixi);
  // Works because both pages offer their measurements under the same keys.
  const both = (key: string) => ({ ours: [engine, key], baseline: [pixi, key] }) as const;
  await bench.compare({ name: 'bag of 1,700 nodes, still', ...both('still'), limit: 1.3 });
  await bench.compare({ name: 'bag of 1,700 nodes, scrolling', ...both('scrolling'), limit: 1.3 });
  await bench.compare({ name: '200 labels changed each frame', ...both('labels'), limit: 1 });
  await bench.compare({ name: 'layout of 400 nodes, to its bare objects', ...both('layout'), limit: 2 });
  await bench.compare({
    name: 'new data for 1,000 records, to new cells',
    ours: [engine, 'newData'],
    baseline: [engine, 'newCells'],
    limit: 0.1,
    rounds: 3,
  });
}

/** A ratio means something only when both sides draw the same. */
async function comparePictures(ours: Page, baseline: Page): Promise<void> {
  await measure([ours, 'picture']);
  const picture = await ours.screenshot();
  await measure([baseline, 'picture']);
  const difference = differenceOf(picture, await baseline.screenshot());
  // The difference is a share of one: 0.01 still passes, 0.0123 throws with "1.23 %".
  if (difference > 0.01) throw new Error(`The pictures differ by ${(difference * 100).toFixed(2)} %.`);
}
