import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright';
import { build } from 'vite';
import { serveRelease } from '../../release/serveRelease';
import { writeRelease } from '../../release/writeRelease';
import { type Bench, usedMemory } from '../Bench';

const showsLogin = (): boolean => 'm' in globalThis && m.login?.isViewShow();
const showsPicture = (): boolean => document.getElementById('shown') !== null;

/** From the navigation to the login screen, against a page with one picture; and what the screen leaves behind. */
export default async function measureStart(bench: Bench): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'vorlane-bench-'));
  const release = join(folder, 'release');
  process.env.NODE_ENV = 'production';
  const { scripts, files } = await writeRelease(release);
  await writePicturePage(release);
  const server = await serveRelease(release, { folder: join(folder, 'players') });
  try {
    const baseline = `${server.url}picture/index.html`;
    await bench.compare({
      name: 'login screen, to an empty page with a picture',
      ours: () => bench.timeLoad(server.url, showsLogin),
      baseline: () => bench.timeLoad(baseline, showsPicture),
      limit: 1.5,
    });
    bench.print('size of the login part', scripts + files, `kB; ${scripts} of them scripts`);
    const { textures, memory } = await countRemains(await bench.visit(server.url, showsLogin));
    bench.print('left behind by 100 shows of the login screen', textures, `textures, and ${memory} kB`);
  } finally {
    await server.close();
    rmSync(folder, { recursive: true });
  }
}

async function writePicturePage(release: string): Promise<void> {
  await build({
    configFile: false,
    root: 'tools/bench/start',
    base: './',
    logLevel: 'warn',
    build: { outDir: join(release, 'picture'), emptyOutDir: true, target: 'es2022' },
  });
  cpSync('build/res/uiRes/loginBg1.jpg', join(release, 'picture.jpg'));
}

/** What showing and hiding the login screen leaves in memory: listeners and timers would be among it. */
async function countRemains(page: Page): Promise<{ textures: number; memory: number }> {
  const show = (times: number): Promise<number> =>
    page.evaluate(async (times) => {
      const { prototype } = WebGL2RenderingContext;
      const { createTexture, deleteTexture } = prototype;
      let textures = 0;
      prototype.createTexture = function () {
        textures++;
        return createTexture.call(this);
      };
      prototype.deleteTexture = function (texture) {
        textures--;
        deleteTexture.call(this, texture);
      };
      for (let i = 0; i < times; i++) {
        m.uiMgr.hideUI('LoginUIView');
        await m.uiMgr.showUI('LoginUIView');
      }
      await new Promise((settle) => setTimeout(settle, 1000));
      Object.assign(prototype, { createTexture, deleteTexture });
      return textures;
    }, times);
  // the main part has to be there, and the browser to know the code
  await page.waitForFunction(() => m.st?.table.cfg_error);
  await show(100);
  const before = await usedMemory(page);
  const textures = await show(100);
  return { textures, memory: Math.round(((await usedMemory(page)) - before) / 1000) };
}
