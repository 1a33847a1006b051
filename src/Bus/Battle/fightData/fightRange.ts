import { General } from '#src/Const/General';
import type { Circle, Point } from '#src/Torv/TorvCore/utils/CollisionUtil';
import { host } from '../rules/FightHost';

const usualRadius = 8;

/** Where the fighters of a fight may go, by the number of own heroes. */
export function getFightRangeCircle(center: Readonly<Point>, heroes: number, isField = false): Circle {
  const [radii] = host.st.generalCfgItem(isField ? General.idleGround : General.fightGround)?.value2 ?? [];
  const radius = Array.isArray(radii) ? radii[heroes - 1] : undefined;
  return { pos: { ...center }, radius: (typeof radius === 'number' && radius) || usualRadius };
}
