import { at, on, type Solid, sized, turned } from '../../../kit/solids';
import type { Colors, Part } from './Wearer';

// Things are made for somebody of a soldier's size, and grow with whoever has them.

/** Seen from the fist: y runs up from the thumb, z to where the fist points. */
const held =
  (hand: 'hand_L' | 'hand_R') =>
  (...solids: readonly Solid[]): Part =>
  ({ thick: t }) =>
    on(hand, at([0, -0.06 * t, 0.01], turned([90, 0, 0], sized(t, ...solids))));

/** A thing in the right hand. */
export const inHand = held('hand_R');
export const inLeftHand = held('hand_L');

/** A thing on the head, whose height is 1; seen from below the chin. */
export const onHead =
  (...solids: readonly Solid[]): Part =>
  ({ body: { head } }) =>
    on('skull', sized(head, ...solids));

/** A thing on the back, seen from between the shoulder blades. */
export const onBack =
  (...solids: readonly Solid[]): Part =>
  ({ body: { build }, thick: t }) =>
    on('back', at([0, 0, 0.13 * build - 0.135 * t], sized(t, ...solids)));

/** Something in colours of its own. */
export const dyed =
  (part: Part, colors: Partial<Colors>): Part =>
  (wearer) =>
    part({ ...wearer, colors: { ...wearer.colors, ...colors } });
