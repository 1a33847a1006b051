import { AlphaMask, type Container, type Effect, Graphics, StencilMask } from 'pixi.js';
import type { Rect } from '../nodes/coordinates';
import { ClipEffect } from './ClipPipe';

/** Something that cuts a display, until it is removed. */
export interface Cut {
  remove(): void;
}

/** Cuts to a rectangle of the display's own coordinates. Upright ones cost a scissor, turned ones a stencil. */
export function cutToRect(display: Container, rect: Rect, turned: boolean): Cut {
  if (!turned) return cut(display, new ClipEffect(rect));
  const shape = new Graphics().rect(rect.x, rect.y, rect.width, rect.height).fill(0xffffff);
  display.addChild(shape);
  const stencil = cut(display, new StencilMask({ mask: shape }));
  return {
    remove: () => {
      stencil.remove();
      shape.destroy();
    },
  };
}

/** Cuts to the outline of what another display draws. */
export const cutToShape = (display: Container, mask: Container): Cut =>
  cut(display, new StencilMask({ mask }));

/** Cuts by the opacity of what another display draws. */
export const cutToPicture = (display: Container, mask: Container): Cut =>
  cut(display, new AlphaMask({ mask }));

function cut(display: Container, effect: Effect): Cut {
  display.addEffect(effect);
  return {
    remove: () => {
      if (display.destroyed) return;
      display.removeEffect(effect);
      effect.destroy();
    },
  };
}
