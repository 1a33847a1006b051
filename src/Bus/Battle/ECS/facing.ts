import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';

/** Turns somebody to a place; where he stands changes nothing. */
export function setRotation(trans: { rotation: number } & IPos, to: Readonly<IPos>): void {
  trans.rotation = getTarRotation(trans, to) ?? trans.rotation;
}

/** Degrees by which somebody turns to look at a place; nothing where he stands. */
export function getTarRotation(from: Readonly<IPos>, to: Readonly<IPos>): number | undefined {
  const dx = to.x - from.x;
  const dy = to.y - from.y;
  if (dx === 0 && dy === 0) return undefined;
  const angle = (Math.atan2(dy, -dx) * 180) / Math.PI;
  return Math.floor((angle >= 90 ? angle - 90 : angle + 270) * 1000) / 1000;
}
