import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, openSync, readFileSync, rmSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { bundle } from '../../load.mjs';
import type { Pictures, Shot } from './Shot';

/** How to reach the camera that runs. */
export const cameraFile = 'build/look/camera.json';
const logFile = 'build/look/camera.log';

export interface Running {
  readonly port: number;
  /** Of the project that it shows: a copied one brings the file along. */
  readonly folder: string;
  /** Of its code. */
  readonly version: string;
}

/** Has pictures taken by the camera in the background, and starts that if there is none with the present code. */
export async function takePictures(shot: Shot): Promise<Pictures> {
  const { version } = await bundle('tools/commands/camera.ts');
  const running = findRunning();
  if (running?.version === version) {
    const pictures = await order(running, shot).catch(() => null);
    if (pictures) return pictures;
  }
  if (running) await end(running);
  return order(await start(version), shot);
}

async function order({ port }: Running, shot: Shot): Promise<Pictures> {
  const response = await fetch(`http://127.0.0.1:${port}`, { method: 'POST', body: JSON.stringify(shot) });
  return response.json();
}

function findRunning(): Running | null {
  if (!existsSync(cameraFile)) return null;
  const running: Running = JSON.parse(readFileSync(cameraFile, 'utf8'));
  return running.folder === process.cwd() ? running : null;
}

/** One that doesn't answer is gone, or ends by itself. */
async function end({ port }: Running): Promise<void> {
  rmSync(cameraFile, { force: true });
  await fetch(`http://127.0.0.1:${port}`, { method: 'DELETE' }).catch(() => {});
}

async function start(version: string): Promise<Running> {
  mkdirSync('build/look', { recursive: true });
  const log = openSync(logFile, 'w');
  const camera = spawn(process.execPath, ['tools/run.mjs', 'camera', version], {
    detached: true,
    windowsHide: true,
    stdio: ['ignore', log, log],
  });
  camera.unref();
  for (;;) {
    const running = findRunning();
    if (running) return running;
    if (camera.exitCode !== null) throw new Error(readFileSync(logFile, 'utf8'));
    await wait(50);
  }
}
