import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { replace } from '../load.mjs';
import { Camera } from '../look/camera/Camera';
import { cameraFile, type Running } from '../look/camera/takePictures';

/** ms without an order after which it ends. */
const patience = 10 * 60_000;

/** Runs behind `npm run look`, which starts it and sends it orders; the argument is the version of its code. */
export default async function camera([version = '']: readonly string[]): Promise<void> {
  const camera = await Camera.start();
  let isEnding = false;
  const end = async (): Promise<void> => {
    if (isEnding) return;
    isEnding = true;
    await camera.close();
    process.exit();
  };
  camera.onceLost(end);
  const timer = setTimeout(end, patience);
  let last: Promise<unknown> = Promise.resolve();
  const orders = createServer(async (request, response) => {
    if (request.method === 'DELETE') {
      response.end();
      await end();
    }
    let order = '';
    for await (const part of request.setEncoding('utf8')) order += part;
    timer.refresh();
    const pictures = last.then(() => camera.take(JSON.parse(order)));
    last = pictures.catch(() => {});
    response.end(JSON.stringify(await pictures.catch((error) => ({ pngs: [], errors: [String(error)] }))));
  });
  orders.listen(0, '127.0.0.1', () => {
    const { port } = orders.address() as AddressInfo;
    const running: Running = { port, folder: process.cwd(), version };
    replace(cameraFile, JSON.stringify(running));
  });
}
