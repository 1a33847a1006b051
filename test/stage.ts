import { commands } from 'vitest/browser';
import { realClock, stage } from '#engine';
import { runFrame } from '../engine/stage/frame';

let started = false;

/** An empty stage of 750 × 1334 units, one CSS pixel each; frames run only when a test asks for them. */
export async function openStage(): Promise<typeof stage> {
  if (!started) {
    started = true;
    await stage.start();
    stage.loop.stop();
    // between two frames no time passes, however long the machine takes
    realClock.sinceFrame = () => 0;
  }
  stage.removeChildren();
  stage.offAll();
  // the next tap is no second half of a double tap
  frames(2, 200);
  return stage;
}

/** Runs some frames. */
export function frames(count = 1, ms = 16): void {
  for (let i = 0; i < count; i++) stage.runFrame(ms);
}

/** Lets time go by, without drawing it, together with whatever waits for it. */
export async function letPass(ms: number, step = 50): Promise<void> {
  for (let passed = 0; passed < ms; passed += step) {
    runFrame(step, null);
    // what goes on by promises does so between two frames
    for (let i = 0; i < 8; i++) await Promise.resolve();
  }
}

/** Has the browser take the graphics memory; gives the way to get it back. */
export async function loseMemory(): Promise<() => Promise<void>> {
  const canvas = stage.host.querySelector('canvas');
  const memory = canvas?.getContext('webgl2')?.getExtension('WEBGL_lose_context');
  const heard = (event: string) =>
    new Promise<void>((done) => canvas?.addEventListener(event, () => done(), { once: true }));
  const lost = heard('webglcontextlost');
  memory?.loseContext();
  await lost;
  // restoring works only after the event
  await new Promise((done) => setTimeout(done));
  return () => {
    const restored = heard('webglcontextrestored');
    memory?.restoreContext();
    return restored;
  };
}

type Place = readonly [x: number, y: number];

const toPage = ([x, y]: Place): Place => {
  const { left, top, width } = stage.host.getBoundingClientRect();
  return [left + (x * width) / stage.width, top + (y * width) / stage.width];
};

/** A finger that touches one place, moves over the others and is lifted at the last; in stage units. */
export async function drag(...places: readonly Place[]): Promise<void> {
  const points = places.map(toPage);
  const [first = [0, 0], ...others] = points;
  const last = points.at(-1) ?? first;
  await commands.touch([
    ['down', ...first],
    ...others.map((place) => ['move', ...place] as const),
    ['up', ...last],
  ]);
}

export const tap = (x: number, y: number): Promise<void> => drag([x, y]);

/** One part of a touch, for what happens while the finger is down. */
export async function finger(action: 'down' | 'move' | 'up' | 'cancel', x: number, y: number): Promise<void> {
  // the browser doesn't wait until the page has heard of a finger that it takes away
  const heard =
    action === 'cancel' &&
    new Promise((resolve) => addEventListener('pointercancel', resolve, { capture: true, once: true }));
  await commands.touch([[action, ...toPage([x, y])]]);
  await heard;
}

/** Colour of a canvas pixel at a place of the stage, as "r,g,b", after drawing a frame. */
export function pixelAt(x: number, y: number): string {
  const canvas = stage.host.querySelector('canvas');
  const gl = canvas?.getContext('webgl2');
  if (!canvas || !gl) return '';
  const bytes = new Uint8Array(4);
  let color = '';
  const read = (): void => {
    const scale = stage.pixelScale;
    gl.readPixels(
      Math.floor(x * scale),
      canvas.height - 1 - Math.floor(y * scale),
      1,
      1,
      gl.RGBA,
      gl.UNSIGNED_BYTE,
      bytes,
    );
    color = [...bytes.slice(0, 3)].join();
  };
  stage.once('afterDraw', read, read);
  frames(1, 0.01);
  return color;
}
