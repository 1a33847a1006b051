import { type Scene3D, Vector3 } from '#d3';
import { getHitResult } from '#src/Torv/TorvEngine/utils/HitResult';
import type { IT_monster } from '#tables';
import { Finder } from '../../Torv/TorvEngine/Map/Finder';
import {
  getClientPosByMapPos,
  type IPos,
  idsOf,
  type MapFile,
  type MapPoint,
  make2dMapData,
  mapPath,
  type WalkGrid,
  wallId,
} from '../../Torv/TorvEngine/Map/MapFile';
import { raycastUtil } from '../D3/RaycastUtil';
import {
  BORN_P_ID,
  BORN_P_ID2,
  CAMERA_LOOK_AT,
  SELF_TEAM_LOOK_AT,
  STAND_P_ID1,
  STAND_P_ID2,
} from './pointIds';

export * from './pointIds';

/** A corner of a route. */
export interface WayPoint extends IPos {
  /** Height of the ground, where a scene was given. */
  h?: number;
}

/** All points of one id. */
export interface MapPointGroup {
  readonly id: number;
  readonly poss: readonly MapPoint[];
  readonly cfgItem: IT_monster;
}

/** A map file with what was made of it. */
export interface MapRecord extends MapFile {
  readonly data: WalkGrid;
  readonly transItemData: Map<number, MapPoint[]>;
  readonly typeItemMap: Map<number, readonly MapPointGroup[]>;
}

/** Heights that are remembered for a map at most; whoever walks about asks for new ones all the time. */
const mostHeights = 20_000;

/** Answers where one can walk on a map, how high the ground is, and where its points lie. */
export class MapUtitl {
  private static instance?: MapUtitl;
  private readonly finderMap = new Map<number, Finder<MapRecord>>();
  private readonly mapDataMap = new Map<number, MapRecord>();
  private readonly heightMapCache = new Map<number, Map<string, number>>();
  private readonly from = new Vector3();
  private readonly to = new Vector3();
  private readonly hitRes = getHitResult();

  static get ins(): MapUtitl {
    MapUtitl.instance ??= new MapUtitl();
    return MapUtitl.instance;
  }

  /** Must have ended before the map is entered; without a map file there is nothing to enter. */
  async initMap(mapId: number): Promise<MapRecord | null> {
    const held = this.mapDataMap.get(mapId);
    if (held) return held;
    const path = mapPath(mapId);
    await m.resMgr.load(path);
    const file = m.resMgr.getRes<MapFile>(path);
    if (!file?.itemData) {
      ELog.e(`没有这个地图数据 id:${mapId}`);
      return null;
    }
    const record = {
      ...file,
      data: make2dMapData(file, kindOf),
      transItemData: new Map<number, MapPoint[]>(),
      typeItemMap: new Map<number, readonly MapPointGroup[]>(),
    };
    this.finderMap.set(mapId, new Finder(record));
    this.mapDataMap.set(mapId, record);
    this.heightMapCache.delete(mapId);
    return record;
  }

  /** Corners of the way from the goal back to the first one after the start: movers take them from the end. */
  findPath(mapId: number, from: IPos, to: IPos, scene?: Scene3D | null): WayPoint[] {
    const finder = this.finderMap.get(mapId);
    if (!finder) {
      ELog.e('没有这个地图', mapId);
      return [];
    }
    const path: WayPoint[] = finder.onFindPath(from, to)?.reverse() ?? [];
    if (!scene) return path;
    for (const point of path) {
      const height = this.groundAt(mapId, scene, Math.floor(point.x), Math.floor(point.y), -10);
      if (height !== undefined) point.h = height;
    }
    return path;
  }

  checkCanMove(x: number, y: number, mapId: number): boolean {
    const finder = this.finderMap.get(mapId);
    return finder?.isCanReachByIndex(Math.floor(-x), Math.floor(y)) ?? false;
  }

  /** Height of the ground; nothing where there is none. */
  getHeight(mapId: number, scene: Scene3D, { x, y }: IPos): number | undefined {
    return this.groundAt(mapId, scene, x, y, -20);
  }

  /** Points of one id, as copies. */
  getPointsById(mapId: number, id: number): MapPoint[] {
    const record = this.recordOf(mapId);
    if (!record) return [];
    let points = record.transItemData.get(id);
    if (!points) {
      const cells = record.itemData[id] ?? [];
      if (cells.length === 0) {
        ELog.w(`没有这个类型的点数据:${id},mapId:${mapId}`);
        return [];
      }
      points = cells.map(toGround);
      record.transItemData.set(id, points);
    }
    return points.map((point) => ({ ...point }));
  }

  /** Points of one kind by id; the list is shared, so callers must leave it as it is. */
  getPointsByType(mapId: number, kind: number): readonly MapPointGroup[] {
    const record = this.recordOf(mapId);
    if (!record) return [];
    let groups = record.typeItemMap.get(kind);
    if (!groups) {
      groups = idsOf(record).flatMap((id) => groupOf(record, id, kind));
      record.typeItemMap.set(kind, groups);
    }
    return groups;
  }

  readonly getClientPosByMapPos = getClientPosByMapPos;

  getCameraLookAtPos = (mapId: number): MapPoint[] => this.getPointsById(mapId, CAMERA_LOOK_AT);
  getSelfTeamLookAtPos = (mapId: number): MapPoint[] => this.getPointsById(mapId, SELF_TEAM_LOOK_AT);
  getSelfBornPoint = (mapId: number): MapPoint[] => this.getPointsById(mapId, BORN_P_ID);
  getEnemyBornPoint = (mapId: number): MapPoint[] => this.getPointsById(mapId, BORN_P_ID2);
  getSelfStandPoint = (mapId: number): MapPoint[] => this.getPointsById(mapId, STAND_P_ID1);
  getEnemyStandPoint = (mapId: number): MapPoint[] => this.getPointsById(mapId, STAND_P_ID2);
  getSelfBornId = (): number => BORN_P_ID;
  getEnemyBornId = (): number => BORN_P_ID2;
  getSelfStandId = (): number => STAND_P_ID1;
  getEnemyStandId = (): number => STAND_P_ID2;

  private recordOf(mapId: number): MapRecord | undefined {
    const record = this.mapDataMap.get(mapId);
    if (!record) ELog.e(`没有这个地图数据 id:${mapId}`);
    return record;
  }

  /** Looks down at the ground, as far as `lowest`, once for each thousandth of a unit. */
  private groundAt(mapId: number, scene: Scene3D, x: number, y: number, lowest: number): number | undefined {
    const key = `${Math.floor(x * 1000) / 1000},${Math.floor(y * 1000) / 1000}`;
    let heights = this.heightMapCache.get(mapId);
    if (!heights || heights.size >= mostHeights) {
      heights = new Map();
      this.heightMapCache.set(mapId, heights);
    }
    const known = heights.get(key);
    if (known !== undefined) return known;
    this.hitRes.isHit = false;
    raycastUtil.raycastFromTo(scene, this.from.set(x, 50, y), this.to.set(x, lowest, y), this.hitRes, 0);
    if (!this.hitRes.isHit) return undefined;
    const { y: height } = this.hitRes.point;
    heights.set(key, height);
    return height;
  }
}

/** What a point id stands for; one without a row is a wall. */
function kindOf(id: number): number {
  const row = m.st.getMoster(id);
  if (!row && id !== wallId)
    ELog.w(`表格：怪物基础表中的数据和地遍导出的数据不一致 ,怪物基础表中无：key:${id}`);
  return row?.monstertype ?? 0;
}

function groupOf({ itemData }: MapRecord, id: number, kind: number): MapPointGroup[] {
  const cells = itemData[id] ?? [];
  if (id === wallId) return [];
  const cfgItem = m.st.getMoster(id);
  if (!cfgItem) ELog.w(`配置表没有这个id的点的数据:${id}`);
  if (cfgItem?.monstertype !== kind || cells.length === 0) return [];
  return [{ id, poss: cells.map(toGround), cfgItem }];
}

/** A point of the file, which names its cell, at its place on the ground. */
function toGround(point: MapPoint): MapPoint {
  return { ...point, ...getClientPosByMapPos(point) };
}
