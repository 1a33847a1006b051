import { pictures } from './kit/Drawing';
import { icon } from './kit/icons';
import { cut, sliced } from './kit/shapes';
import { color } from './palette';

export const { ui_window_frame: windowFrame, ui_tick: tick } = pictures('uiRes/common2', {
  /** Marks what is done or agreed. */
  ui_tick: icon('check-mark', color.gain, 40),
  /** Over the edge of a picture in a window: gives it the cut corners of everything here. */
  ui_window_frame: sliced(
    64,
    64,
    '20,20,20,20',
    `<path d="M0,0H14L0,14ZM64,64H50L64,50Z" fill="#1f2c39"/>${cut([0, 0, 64, 64, 14], { line: color.edge })}`,
  ),
});
