/*
 * Starts a prepared client in a temporary folder, enters it with a rich player and measures it in
 * one window. The main screen comes first, then the views opened one after another, so a figure
 * depends on the view that was opened before it.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { PreparedClient } from '../../play/PreparedClient';
import { type Bench, measure } from '../Bench';
import { offerFigures } from './figures';

/** The whole client, as a player who has come far meets it. */
export default async function measureClient(bench: Bench): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'vorlane-bench-'));
  const client = await PreparedClient.start(folder);
  try {
    await client.refresh();
    const page = await bench.openWindow();
    await client.enter(page, 'rich');
    // Playwright sends the source of this function to the page, so it can't use values of its
    // module. It needs the client to have been entered already.
    await page.evaluate(offerFigures);
    const visit = (view: string) => page.evaluate((view) => window.visit(view), view);
    /** What has to be there with the next frame. The first run warms up. */
    const measureFrame = async (name: string, key: string) => {
      // The steps that a measurement returns divide its time: task gives the time of one step, not
      // of all 30.
      await measure([page, key]);
      bench.print(name, (await measure([page, key])).toFixed(1), 'ms; at most one frame, 16');
    };

    await page.evaluate(async () => (await play).letPass(2000));
    await bench.compare({
      name: 'the bag changes on the main screen, to a frame at rest',
      ours: [page, 'gain'],
      baseline: [page, 'rest'],
      limit: 2.5,
    });
    await visit('DailyTaskMainView');
    await measureFrame('the open task page hears that a task has moved on', 'task');
    await visit('GeneStrongUIView');
    await measureFrame('a page of the genes opens', 'visits');
    await visit('BagUIView');
    await measureFrame('the open bag takes 1,000 stacks', 'fill');
  } finally {
    // Runs after a failure as well. The client closes before its folder goes.
    await client.close();
    rmSync(folder, { recursive: true });
  }
}
