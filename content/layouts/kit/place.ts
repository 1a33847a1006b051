import type { Place } from './node';

const placeKeys = new Set([
  'x',
  'y',
  'width',
  'height',
  'left',
  'right',
  'top',
  'bottom',
  'centerX',
  'centerY',
  'anchorX',
  'anchorY',
  'zOrder',
  'visible',
]);

/** Parts the properties of a control that stands on a ground of its own: those of the ground, those of the control. */
export function splitPlace<P extends object>(props: P): [Place, P] {
  const entries = Object.entries(props);
  return [
    Object.fromEntries(entries.filter(([key]) => placeKeys.has(key))),
    Object.fromEntries(entries.filter(([key]) => !placeKeys.has(key))) as P,
  ];
}
