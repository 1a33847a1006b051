import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import {
  CAMERA_LOOK_AT,
  MAIN_ENEMY_BORN_P_ID,
  MAIN_ENEMY_STAND_P_ID,
  MAIN_SELF_BORN_P_ID,
  MAIN_SELF_STAND_P_ID,
} from '../../MapModule/pointIds';
import { FighterComp } from '../ECS/Comps/FighterComp';
import { getStandPointsByMapIdAndPId, type Rows } from '../ECS/Systems/AutoFightSys/move/standPoints';

/** A point for each side. */
export interface Sides {
  readonly own: Readonly<IPos>;
  readonly enemy: Readonly<IPos>;
}

/** Where a fight takes place. */
export interface FightPoints {
  /** Where both sides appear. */
  readonly born: Sides;
  /** Where they wait for the first round. */
  readonly stand: Sides;
  /** Between the points where they appear: all look there. */
  readonly middle: Readonly<IPos>;
  /** What the camera looks at; flashes stay around it. */
  readonly center: Readonly<IPos>;
}

interface Classed {
  /** Of a monster its own id. */
  readonly clasId: number;
}

/** `pointOf` answers the first point of an id on the map; `index` is the place of the fight there. */
export function fightPoints(
  mapId: number,
  pointOf: (id: number) => IPos | undefined,
  index = 0,
): FightPoints {
  const both = (what: string, ownId: number, enemyId: number): Sides => {
    const [own, enemy] = [pointOf(ownId + index), pointOf(enemyId + index)];
    if (!own || !enemy) ELog.e(`当前地图:${mapId},的${what}的位置配置错误`);
    return { own: own ?? { x: 0, y: 0 }, enemy: enemy ?? { x: 0, y: 0 } };
  };
  const born = both('出生', MAIN_SELF_BORN_P_ID, MAIN_ENEMY_BORN_P_ID);
  const middle = { x: (born.own.x + born.enemy.x) / 2, y: (born.own.y + born.enemy.y) / 2 };
  return {
    born,
    stand: both('站位', MAIN_SELF_STAND_P_ID, MAIN_ENEMY_STAND_P_ID),
    middle,
    center: pointOf(CAMERA_LOOK_AT + index) ?? middle,
  };
}

/**
 * Places of all fighters of a report around a pair of points, each list in the order in which its side was configured:
 * the leader first, the fallen too. Against other players (`isPvp`) a single enemy has no place of its own, and both
 * sides see the same before them: whoever steps aside does so to the same hand.
 */
export function lineUp(
  mapId: number,
  { own, enemy }: Sides,
  heroes: readonly Classed[],
  enemies: readonly Classed[],
  isPvp = false,
): { readonly heroes: IPos[]; readonly enemies: IPos[] } {
  const points = getStandPointsByMapIdAndPId(mapId, enemy, own);
  if (isPvp) for (const row of Object.values(points[2])) for (const place of row) turn(place, own, enemy);
  const spare = points[2].front[0] ?? enemy;
  const isFront = FighterComp.isFrontRowFighterCfg;
  const heroIsAlone = !isPvp && heroes.length < 2;
  const enemyIsAlone = !isPvp && enemies.length < 2;
  return {
    heroes: heroes.map((cfg) => take(points[1], heroIsAlone || isFront(cfg)) ?? { x: 0, y: 0 }),
    enemies: enemies.map(
      (cfg) => take(points[2], enemyIsAlone || isFront(cfg)) ?? take(points[2], false) ?? { ...spare },
    ),
  };
}

/** Puts a place of the enemy on the other hand of his row. */
function turn(place: IPos, own: Readonly<IPos>, enemy: Readonly<IPos>): void {
  const isAbove = Math.abs(enemy.y - own.y) > Math.abs(enemy.x - own.x);
  if (isAbove) place.x = 2 * enemy.x - place.x;
  else place.y = 2 * enemy.y - place.y;
}

const take = ({ front, back }: Rows, isFront: boolean): IPos | undefined => (isFront ? front : back).pop();
