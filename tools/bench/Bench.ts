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

  /** Opens a page below tools/bench and waits until it can be measured. */
  async open(path: string): Promise<Page> {
    // a window of its own: a page behind another one would not draw
    const context = await this.browser.newContext({ viewport: { width: 750, height: 1334 } });
    const page = await context.newPage();
    page.on('pageerror', (error) => console.error(error.message));
    await page.goto(`${this.server.resolvedUrls?.local[0]}tools/bench/${path}`);
    await page.waitForFunction(() => window.measurements);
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

  /** Measures both sides in turn, so that a busy machine slows both. */
  async compare({ name, ours, baseline, limit, rounds = 5 }: Comparison): Promise<void> {
    // the first round pays for compiling and loading
    await measure(ours);
    await measure(baseline);
    const times: number[] = [];
    const ratios: number[] = [];
    for (let round = 0; round < rounds; round++) {
      const time = await measure(ours);
      times.push(time);
      ratios.push(time / (await measure(baseline)));
    }
    const wanted = limit === undefined ? '' : `at most ${limit}; `;
    this.print(name, median(ratios).toFixed(2), `${wanted}${median(times).toFixed(2)} ms`);
  }

  print(name: string, figure: string | number, remark = ''): void {
    console.log(`${name.padEnd(48)}${String(figure).padStart(8)}  ${remark && `(${remark})`}`);
  }
}

/** Script time of a step in ms. Only what the page's own thread worked counts: other programs don't disturb it. */
export async function measure(measured: Measured): Promise<number> {
  if (typeof measured === 'function') return measured();
  const [page, name] = measured;
  const session = await page.context().newCDPSession(page);
  const seconds = async (): Promise<number> => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find((metric) => metric.name === 'TaskDuration')?.value ?? Number.NaN;
  };
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const before = await seconds();
  const steps = await page.evaluate((key) => window.measurements?.[key]?.() ?? Number.NaN, name);
  const time = ((await seconds()) - before) * 1000;
  await session.detach();
  return time / steps;
}

const median = (values: number[]): number => values.sort((a, b) => a - b)[values.length >> 1] ?? Number.NaN;
