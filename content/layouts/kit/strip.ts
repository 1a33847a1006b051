import type { LayoutNode } from '#engine';
import { image } from './boxes';
import { grid } from './lists';
import { node } from './node';

/** Larger to the finger than to the eye. */
const arrow = (ref: string, top: number, side: { left: number } | { right: number }) =>
  node('Button', ref, { top: top + 8, width: 44, height: 84, ...side }, [
    image('', 'uiRes/common2/ty_btn_arrow_01.png', {
      name: 'skin',
      anchorX: 0.5,
      anchorY: 0.5,
      x: 22,
      y: 42,
      scaleX: 'left' in side ? -1 : 1,
    }),
  ]);

/** A row of cells to choose from, 96 × 96 each, between the arrows that move it. */
export const strip = (cell: LayoutNode, top: number): LayoutNode[] => [
  arrow('leftArrow', top, { left: 16 }),
  grid('childBoxList', cell, {
    left: 72,
    top,
    width: 606,
    height: 100,
    repeatY: 1,
    gapX: 6,
    scroll: 'horizontal',
  }),
  arrow('rightArrow', top, { right: 16 }),
];
