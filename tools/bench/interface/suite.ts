import type { Page } from 'playwright';
import { type Bench, measure } from '../Bench';
import { differenceOf } from './differenceOf';

/** Screens of many nodes, against the same picture drawn with PixiJS alone. */
export default async function measureInterface(bench: Bench): Promise<void> {
  const engine = await bench.open('interface/engine.html');
  const pixi = await bench.open('interface/pixi.html');
  await comparePictures(engine, pixi);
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
  const tasks = await bench.open('interface/tasks.html');
  await bench.compare({
    name: 'open task page with a push a second, to rest',
    ours: [tasks, 'push'],
    baseline: [tasks, 'rest'],
    limit: 1.3,
  });
  const bonds = await bench.open('interface/bonds.html');
  await bench.compare({
    name: 'bond fed ten times a second, all dots asked, to the page drawn as often',
    ours: [bonds, 'held'],
    baseline: [bonds, 'redrawn'],
    limit: 1.5,
  });
  const genes = await bench.open('interface/genes.html');
  const alone = await bench.open('interface/genes.html?alone');
  await bench.compare({
    name: 'a gene grows, 200 in store, all dots watched',
    ours: [genes, 'answers'],
    baseline: [alone, 'answers'],
    limit: 1.5,
  });
  const crafts = await bench.open('interface/crafts.html');
  const without = await bench.open('interface/crafts.html?alone');
  await bench.compare({
    name: 'the bag changes, all recipes watched, to none',
    ours: [crafts, 'change'],
    baseline: [without, 'change'],
    limit: 2,
  });
  await measureFrames(bench, 'crafts', 'visits', 'all recipes of gear open');
  const bosses = await bench.open('interface/bosses.html');
  await measure([bosses, 'news']);
  const redraw = (await measure([bosses, 'news'])) - (await measure([bosses, 'rest']));
  bench.print('the list of bosses takes the news of a second', redraw.toFixed(2), 'ms, at most 2');
  await measureFrames(bench, 'guild', 'open', 'the open page of a guild takes news of 25 members');
  const guild = await bench.open('interface/guild.html');
  await measure([guild, 'close']);
  await measure([guild, 'closed']);
  const unseen = (await measure([guild, 'closed'])) - (await measure([guild, 'rest']));
  bench.print('the same with the page closed', unseen.toFixed(2), 'ms, at most 0.1');
  const upgrades = await bench.open('interface/upgrades.html');
  const bag = await bench.open('interface/upgrades.html?alone');
  await bench.compare({
    name: 'the bag changes, stones, machines, drones and mounts watched',
    ours: [upgrades, 'changes'],
    baseline: [bag, 'changes'],
    limit: 2,
  });
  await bench.compare({
    name: 'the prop shop counts 100 rows down, to the list at rest',
    ours: [await bench.open('interface/shop.html'), 'second'],
    baseline: [await bench.open('interface/shop.html?rest'), 'second'],
    limit: 1.3,
  });
  await bench.compare({
    name: 'money changes, 200 genes on sale, to no shop',
    ours: [await bench.open('interface/shop.html?money'), 'money'],
    baseline: [await bench.open('interface/shop.html?alone'), 'money'],
    limit: 2,
  });
  await measureFrames(bench, 'genes', 'visits', 'a page of the genes opens');
  await measureFrames(bench, 'window', 'visit', 'a page opens in its window');
  await measureFrames(bench, 'bag', 'push', 'the open bag takes 1,000 items');
  await measureFrames(bench, 'bag', 'wishes', 'the open store of wishes takes 200 stacks');
}

/** What has to be there with the next frame. The first run warms up. */
async function measureFrames(bench: Bench, name: string, key: string, what: string): Promise<void> {
  const page = await bench.open(`interface/${name}.html`);
  await measure([page, key]);
  const time = await measure([page, key]);
  bench.print(what, time.toFixed(1), 'ms; at most one frame, 16');
}

/** A ratio means something only when both sides draw the same. */
async function comparePictures(ours: Page, baseline: Page): Promise<void> {
  await measure([ours, 'picture']);
  const picture = await ours.screenshot();
  await measure([baseline, 'picture']);
  const difference = differenceOf(picture, await baseline.screenshot());
  if (difference > 0.01) throw new Error(`The pictures differ by ${(difference * 100).toFixed(2)} %.`);
}
