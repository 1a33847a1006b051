import { backOut, type Node, realClock, set, tween } from '#engine';

const duration = 200;

/**
 * Lets a window grow out of its middle to the scale and opacity that its layout gives it. Its place and pivot stay
 * untouched, so it may be hidden and shown again at any moment. Runs also while the game stands still.
 */
export function popIn(panel: Node): void {
  const rest = {
    scaleX: panel.fromLayout('scaleX') ?? 1,
    scaleY: panel.fromLayout('scaleY') ?? 1,
    alpha: panel.fromLayout('alpha') ?? 1,
    offsetX: 0,
    offsetY: 0,
  };
  tween.stop(panel);
  set(panel, {
    scaleX: 0,
    scaleY: 0,
    alpha: 0.3,
    offsetX: (panel.width / 2 - panel.pivotX) * rest.scaleX,
    offsetY: (panel.height / 2 - panel.pivotY) * rest.scaleY,
  });
  tween.to(panel, rest, duration, { ease: backOut, clock: realClock });
}
