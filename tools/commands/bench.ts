import { type Browser, chromium, type Page } from 'playwright';
import { createServer } from 'vite';
import { differenceOf } from '../bench/differenceOf';
import { build } from '../build/run';
import { findChromium } from '../chromium';

/** One figure: what is measured here, against what, and the ratio that is wanted at the most. */
interface Comparison {
  readonly name: string;
  readonly ours: string;
  readonly baseline: string;
  /** Where the baseline is measured. */
  readonly on: 'engine' | 'pixi';
  readonly limit: number;
}

const comparisons: readonly Comparison[] = [
  { name: 'bag of 1,700 nodes, still', ours: 'still', baseline: 'still', on: 'pixi', limit: 1.3 },
  { name: 'bag of 1,700 nodes, scrolling', ours: 'scrolling', baseline: 'scrolling', on: 'pixi', limit: 1.3 },
  { name: '200 labels changed each frame', ours: 'labels', baseline: 'labels', on: 'pixi', limit: 1 },
  {
    name: 'layout of 400 nodes, to its bare objects',
    ours: 'layout',
    baseline: 'layout',
    on: 'pixi',
    limit: 2,
  },
  {
    name: 'new data for 1,000 records, to new cells',
    ours: 'newData',
    baseline: 'newCells',
    on: 'engine',
    limit: 0.1,
  },
];
const rounds = 9;

/** Prints script times as ratios to a plain baseline that is measured in the same run. */
export default async function bench(): Promise<void> {
  await build();
  const server = await createServer({
    configFile: false,
    publicDir: 'build/res',
    optimizeDeps: { entries: ['tools/bench/*.ts'] },
    logLevel: 'warn',
    server: { host: '127.0.0.1', hmr: false, watch: null },
  });
  await server.listen();
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const url = server.resolvedUrls?.local[0] ?? '';
    const pages = {
      engine: await open(browser, `${url}tools/bench/engine.html`),
      pixi: await open(browser, `${url}tools/bench/pixi.html`),
    };
    await comparePictures(pages.engine, pages.pixi);
    for (const { name, ours, baseline, on, limit } of comparisons) {
      const ratios: number[] = [];
      let time = 0;
      for (let round = 0; round < rounds; round++) {
        time = await measure(pages.engine, ours);
        ratios.push(time / (await measure(pages[on], baseline)));
      }
      const ratio = median(ratios);
      console.log(
        `${name.padEnd(44)} ${ratio.toFixed(2).padStart(6)}  (at most ${limit}; ${time.toFixed(2)} ms)`,
      );
    }
  } finally {
    await browser.close();
    await server.close();
  }
}

async function open(browser: Browser, url: string): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
  page.on('pageerror', (error) => console.error(error.message));
  await page.goto(url);
  await page.waitForFunction(() => window.measurements);
  return page;
}

/** A ratio means something only when both sides draw the same. */
async function comparePictures(ours: Page, baseline: Page): Promise<void> {
  await measure(ours, 'picture');
  await measure(baseline, 'picture');
  const difference = differenceOf(await ours.screenshot(), await baseline.screenshot());
  console.log(`difference of the pictures: ${(difference * 100).toFixed(2)} %`);
  if (difference > 0.01) throw new Error('The two sides do not draw the same picture.');
}

const measure = async (page: Page, name: string): Promise<number> => {
  await page.bringToFront();
  return page.evaluate((key) => window.measurements?.[key]?.() ?? Number.NaN, name);
};

const median = (values: number[]): number => values.sort((a, b) => a - b)[values.length >> 1] ?? Number.NaN;
