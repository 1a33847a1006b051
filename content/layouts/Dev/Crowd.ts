/*
 * Puts two buttons over a box that takes touches across the whole screen.
 */
import { box, plainButton, primaryButton, view } from '../kit';

/**
 * `land` comes first, so that the buttons lie above it.
 */
export default view([
  box('land', { left: 0, right: 0, top: 0, bottom: 0, hit: 'area' }),
  plainButton('btn_boss', '首 领', { left: 24, bottom: 144, width: 200 }),
  primaryButton('btn_volley', '齐 射', { left: 240, bottom: 144, width: 240 }),
]);
