import { realClock } from '../time/clocks';

/** Seconds for which somebody looks at nothing before the picture counts as lost. */
const patience = 5;

/**
 * Calls when the browser has taken the graphics memory of a canvas and doesn't give it back. Phones take it from pages
 * in the background, and return it soon after the page is seen again.
 */
export function watchMemory(canvas: HTMLCanvasElement, lost: () => void): void {
  let missed = 0;
  const count = (): void => {
    if (!document.hidden && ++missed === patience) lost();
  };
  canvas.addEventListener('webglcontextlost', () => {
    missed = 0;
    realClock.loop(1000, canvas, count);
  });
  canvas.addEventListener('webglcontextrestored', () => realClock.clear(canvas, count));
}
