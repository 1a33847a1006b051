import { BaseD3Scene } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { BORN_P_ID, BORN_P_ID2, M_BORN_P_ID } from '#src/Bus/MapModule/pointIds';
import type { MapPoint } from '#src/Torv/TorvEngine/Map/MapFile';

/** Kinds of the points at which the squad and other players stand. */
const [ownStand, othersStand] = [9, 14];

/** A map with a boss: where it waits, and where those appear who fight it. */
export class BossFightScene extends BaseD3Scene {
  static readonly sceneType = 'BossFightScene';

  mapId = 0;
  private heroPoint: MapPoint | undefined;
  private bossPoint: MapPoint | undefined;
  private heroStandPoints: readonly MapPoint[] = [];
  private otherBornPoints: readonly MapPoint[] = [];
  private otherStandPoints: readonly MapPoint[] = [];

  /** Fog would take the effects of skills away. */
  override onInit(): void {
    if (this.d3Scene) this.d3Scene.fog.on = false;
  }

  /** Reads the points of a map, whose file must have been loaded. */
  initHelpPoints(mapId: number): void {
    const { ins } = MapUtitl;
    const standPoints = (kind: number): MapPoint[] =>
      ins.getPointsByType(mapId, kind).flatMap(({ poss }) => poss.slice(0, 1));
    this.mapId = mapId;
    [this.heroPoint] = ins.getPointsById(mapId, BORN_P_ID);
    [this.bossPoint] = ins.getPointsById(mapId, M_BORN_P_ID);
    this.heroStandPoints = standPoints(ownStand);
    this.otherBornPoints = ins.getPointsById(mapId, BORN_P_ID2);
    this.otherStandPoints = standPoints(othersStand);
  }

  getSelfBornPoint(): MapPoint | undefined {
    return this.heroPoint;
  }

  getBossBornPoint(): MapPoint | undefined {
    return this.bossPoint;
  }

  /** The squad's places; the list is the caller's. */
  getStandPoints(): MapPoint[] {
    return [...this.heroStandPoints];
  }

  getOtherBornPoint(): readonly MapPoint[] {
    return this.otherBornPoints;
  }

  getOhterStandPoints(): readonly MapPoint[] {
    return this.otherStandPoints;
  }
}
