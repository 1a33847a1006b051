import type { Size } from '../nodes/Placed';

export type ScaleMode = 'showall' | 'fixed-auto';

export const designWidth = 750;
export const designHeight = 1334;

/** Stage size in units, and the CSS pixels that one unit takes. */
interface Fit extends Size {
  readonly scale: number;
}

/** How the stage stands in a window: whole with bars, or with a height that follows the screen. */
export function fitStage(mode: ScaleMode, window: Size): Fit {
  const whole = Math.min(window.width / designWidth, window.height / designHeight);
  if (mode === 'showall') return { width: designWidth, height: designHeight, scale: whole };
  const height = Math.max(designHeight, Math.round(window.height / whole));
  return { width: designWidth, height, scale: whole };
}
