import { type Browser, chromium, type Page } from 'playwright';
import { createServer, type ViteDevServer } from 'vite';
import { findChromium } from '../chromium';

/** Takes one group of figures. */
export type Suite = (bench: Bench) => Promise<void>;

/** A measurement that a page offers by name, or a function that gives milliseconds. */
export type Measured = readonly [page: Page, name: string] | (() => number | Promise<number>);

interface Comparison {
  readonly name: string;
  readonly ours: Measured;
  readonly baseline: Measured;
  /** The highest ratio that is good enough; a figure without one is only to know. */
  readonly limit?: number;
  readonly rounds?: number;
}

/** ms that a page may take to open, also on a busy machine. */
const patience = 300_000;

/** Serves the pages under measurement, and prints times as ratios to a plain baseline of the same run. */
export class Bench {
  private constructor(
    private readonly server: ViteDevServer,
    private readonly browser: Browser,
  ) {}

  static async start(): Promise<Bench> {
    const server = await createServer({
      configFile: false,
      publicDir: 'build/res',
      optimizeDeps: { entries: ['tools/bench/**/*.ts'] },
      logLevel: 'warn',
      server: { host: '127.0.0.1', hmr: false, watch: null },
    });
    await server.listen();
    const browser = await chromium.launch({ executablePath: findChromium() });
    return new Bench(server, browser);
  }

  async stop(): Promise<void> {
    await this.browser.close();
    await this.server.close();
  }

  /** An empty page in a window of its own: behind another one it would not draw. */
  async openWindow(): Promise<Page> {
    const context = await this.browser.newContext({ viewport: { width: 750, height: 1334 } });
    const page = await context.newPage();
    page.setDefaultTimeout(patience);
    return page;
  }

  /** Runs a script below tools/bench, such as "core/page.ts?port=80", and waits until it can be measured. */
  async open(path: string): Promise<Page> {
    const [script = '', query = ''] = path.split('?');
    const page = await this.openWindow();
    const failed = new Promise<never>((_, fail) => page.on('pageerror', fail));
    await page.goto(`${this.server.resolvedUrls?.local[0]}tools/bench/page.html?${query}#./${script}`);
    await Promise.race([page.waitForFunction(() => window.measurements), failed]);
    return page;
  }

  /** Milliseconds from the navigation until the page is ready, in a browser that has nothing of it yet. */
  async timeLoad(url: string, isReady: () => boolean): Promise<number> {
    const page = await this.visit(url, isReady);
    const time = await page.evaluate(() => performance.now());
    await page.context().close();
    return time;
  }

  /** Opens any page as a newcomer, and waits until it is ready. */
  async visit(url: string, isReady: () => boolean): Promise<Page> {
    const context = await this.browser.newContext({ viewport: { width: 375, height: 667 } });
    const page = await context.newPage();
    await page.goto(url, { waitUntil: 'commit' });
    await page.waitForFunction(isReady);
    return page;
  }

  /**
   * Measures both sides in turn, in short rounds, and compares the quickest of each: whatever else the machine does only
   * makes a round longer.
   */
  async compare({ name, ours, baseline, limit, rounds = 9 }: Comparison): Promise<void> {
    const sides = [await prepare(ours), await prepare(baseline)] as const;
    const times: [number[], number[]] = [[], []];
    for (let round = 0; round < rounds; round++) {
      times[0].push(await sides[0]());
      times[1].push(await sides[1]());
    }
    const [time, plain] = [Math.min(...times[0]), Math.min(...times[1])];
    const wanted = limit === undefined ? '' : `at most ${limit}; `;
    this.print(name, (time / plain).toFixed(2), `${wanted}${time.toFixed(2)} ms`);
  }

  print(name: string, figure: string | number, remark = ''): void {
    console.log(`${name.padEnd(48)}${String(figure).padStart(8)}  ${remark && `(${remark})`}`);
  }
}

/** ms that a round of a page takes at least: beside it, what the measuring itself costs counts for nothing. */
const roundTime = 100;

/** Compiles and loads all that a measurement needs, and gives what measures one round. */
async function prepare(measured: Measured): Promise<() => Promise<number>> {
  if (typeof measured === 'function') {
    await measured();
    return async () => measured();
  }
  await measured[0].evaluate(drawNothing);
  await measure(measured);
  let times = 1;
  for (let { time } = await measureAll(measured, 1); time < roundTime; ) {
    times = Math.ceil(times * Math.min(10, (1.5 * roundTime) / time));
    ({ time } = await measureAll(measured, times));
  }
  return async () => {
    const { time, steps } = await measureAll(measured, times);
    return time / steps;
  };
}

/** From now on the graphics card has no work: a script that waits for it would seem to work itself. */
function drawNothing(): void {
  for (const draw of ['drawElements', 'drawArrays', 'drawElementsInstanced', 'drawArraysInstanced']) {
    Reflect.set(WebGL2RenderingContext.prototype, draw, () => {});
  }
}

/** Script time of a step in ms. */
export async function measure(measured: Measured): Promise<number> {
  if (typeof measured === 'function') return measured();
  const { time, steps } = await measureAll(measured, 1);
  return time / steps;
}

/** Bytes that a page's scripts hold, without what is garbage. */
export async function usedMemory(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize;
}

/** Runs a measurement several times. Only what the page's own thread worked counts, not other programs. */
async function measureAll(
  [page, name]: readonly [page: Page, name: string],
  times: number,
): Promise<{ time: number; steps: number }> {
  const session = await page.context().newCDPSession(page);
  const seconds = async (): Promise<number> => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find((metric) => metric.name === 'TaskDuration')?.value ?? Number.NaN;
  };
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const before = await seconds();
  const steps = await page.evaluate(
    async ({ name, times }) => {
      let steps = 0;
      for (let i = 0; i < times; i++) steps += (await window.measurements?.[name]?.()) ?? Number.NaN;
      return steps;
    },
    { name, times },
  );
  const time = ((await seconds()) - before) * 1000;
  await session.detach();
  return { time, steps };
}
