import { realClock, tween } from '#engine';
import type { CashewUIViewLayout } from '#layouts/Scenes/Cashew/CashewUIView';

/** In ms, and how far the tree leans, in degrees. */
const [time, lean] = [700, 2.6];
const swings = 3;

/** Shakes the tree; each of its pieces follows a little later than the one before. */
export function sway(ui: CashewUIViewLayout): Promise<void> {
  const pieces = [ui.tree_3, ui.tree_2, ui.tree_6, ui.tree_4, ui.tree_5];
  const shake = { done: 0 };
  const onUpdate = (): void => {
    for (const [i, piece] of pieces.entries()) {
      const done = Math.max(0, shake.done * (1 + 0.08 * pieces.length) - 0.08 * i);
      const left = Math.max(0, 1 - done);
      piece.rotation = lean * left * Math.sin(2 * Math.PI * swings * Math.min(1, done));
    }
  };
  return tween.to(shake, { done: 1 }, time, { clock: realClock, onUpdate }).ended;
}
