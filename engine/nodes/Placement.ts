/** Relative layout of a node in its parent; null is off. */
export interface Placement {
  top: number | null;
  bottom: number | null;
  left: number | null;
  right: number | null;
  centerX: number | null;
  centerY: number | null;
}

export const noPlacement: Readonly<Placement> = {
  top: null,
  bottom: null,
  left: null,
  right: null,
  centerX: null,
  centerY: null,
};

/** Where the unscaled rectangle begins on one axis, or null when that axis is not placed. */
export function startOnAxis(
  start: number | null,
  end: number | null,
  center: number | null,
  length: number,
  parentLength: number,
): number | null {
  if (center !== null) return (parentLength - length) / 2 + center;
  if (start !== null) return start;
  if (end !== null) return parentLength - length - end;
  return null;
}

/** Length that two edges set, or null. */
export function stretchOnAxis(
  start: number | null,
  end: number | null,
  center: number | null,
  parentLength: number,
): number | null {
  if (center !== null || start === null || end === null) return null;
  return Math.max(0, parentLength - start - end);
}

/** Room that a placed node needs of a parent that follows its content. */
export function roomOnAxis(
  start: number | null,
  end: number | null,
  center: number | null,
  length: number,
): number | null {
  if (center !== null) return length + 2 * Math.abs(center);
  if (start !== null) return end === null ? start + length : start + end;
  return end === null ? null : length + end;
}
