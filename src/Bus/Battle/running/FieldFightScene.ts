import { BaseD3Scene } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { JUMP_P_PREID, SPRINT_P_PREID } from '#src/Bus/MapModule/pointIds';
import type { IPos, MapPoint } from '#src/Torv/TorvEngine/Map/MapFile';

/** Kind of the points at which waves of monsters stand. */
const monsterPoint = 7;

/** A map on which the squad fights, with the way that it takes from wave to wave. */
export class FieldFightScene extends BaseD3Scene {
  static readonly sceneType = 'FieldFightScene';

  mapId = 0;
  private monsterPoints: readonly MapPoint[] = [];
  /** By the place of their monster point, like the next ones. */
  private jumpPoints: readonly (IPos | undefined)[] = [];
  private sprintPoints: readonly (readonly IPos[])[] = [];

  /** Reads the points of a map, whose file must have been loaded, and looks up how high those lie that are jumped to. */
  initHelpPoints(mapId: number): void {
    const { ins } = MapUtitl;
    const lookUp = (point: IPos | undefined): void => {
      if (point && this.d3Scene) ins.getHeight(mapId, this.d3Scene, point);
    };
    this.mapId = mapId;
    this.monsterPoints = ins.getPointsByType(mapId, monsterPoint).flatMap(({ poss }) => poss.slice(0, 1));
    this.jumpPoints = this.monsterPoints.map((_, i) => ins.getPointsById(mapId, JUMP_P_PREID + i)[0]);
    this.sprintPoints = this.monsterPoints.map((_, i) => ins.getPointsById(mapId, SPRINT_P_PREID + i));
    for (const point of [...this.monsterPoints, ...this.jumpPoints]) lookUp(point);
  }

  getMonsterBornPoints(place: number): MapPoint | undefined {
    return this.monsterPoints[place];
  }

  /** Where the squad runs before it strikes the wave at a point; the list is the caller's. */
  getFieldNextHeroPointV2(place: number): IPos[] {
    return [...(this.sprintPoints[place] ?? [])];
  }

  getNextJumpPoints(place: number): IPos | undefined {
    return this.jumpPoints[place];
  }
}
