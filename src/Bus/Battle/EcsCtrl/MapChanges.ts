import type { BaseD3Scene, SceneClass } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import type { IT_map } from '#tables';
import { MotionCtrlComp } from '../ECS/Comps/MotionCtrlComp';
import { type CurrentMap, MAP_TYPE } from './CurrentMap';
import type { EntitySync } from './EntitySync';
import type { FigureWorld } from './FigureWorld';
import type { SafeMaps } from './SafeMaps';
import type { Squad } from './Squad';
import type { Steering } from './Steering';
import { changeScene, stopField } from './sceneChange';

/** The ways from map to map. One runs at a time; of those that wait only the last one is taken. */
export class MapChanges {
  private readonly wish = new Latest();
  /** Settles when the way that was asked for last has ended. */
  private lastEntry: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly map: CurrentMap,
    private readonly figures: FigureWorld,
    private readonly squad: Squad,
    private readonly safeMaps: SafeMaps,
    private readonly steering: Steering,
    private readonly eSSync: EntitySync,
  ) {}

  /**
   * Enters a map on which other players walk about. False when the server refuses, which `isForce` leaves out of
   * account; nothing when the player is there already.
   */
  onEnterSafeMap(
    mapId: number,
    isBackForBattle = false,
    preloads: readonly string[] = [],
    bornPos?: Readonly<IPos>,
    isForce = false,
  ): Promise<boolean | undefined> {
    return this.enterSafeMap(mapId, async (row) => {
      const { eSSync } = this;
      const { sceneRoles } = eSSync;
      if (!isBackForBattle) m.netMgr.request(10130005, {});
      eSSync.initListenSync();
      eSSync.unActiveInMap();
      // whoever was around on the last map need not be on this one
      eSSync.sceneRoles = undefined;
      const isLetIn = (await askForEntry(mapId)) || isForce;
      const map = { row, type: MAP_TYPE.MutiSafeMap, preloads, bornPos };
      if (isLetIn && (await this.safeMaps.open(map))) return true;
      ELog.e(`跳转场景失败:${mapId}`);
      eSSync.sceneRoles ??= sceneRoles;
      if (this.map.isInMutiSafeMap) this.stayHere();
      // the server may have let him in without his hearing of it
      else m.netMgr.request(10130005, {});
      return false;
    });
  }

  /** Enters a map that the player has for himself. */
  onEnterSingleMap(mapId: number, bornPos?: Readonly<IPos>): Promise<boolean | undefined> {
    return this.enterSafeMap(mapId, (row) => {
      m.netMgr.request(10130005, {});
      return this.safeMaps.open({ row, type: MAP_TYPE.SingleSafeMap, bornPos });
    });
  }

  /** Shows the scene of a fight; nothing when its files can't be had, or another map was asked for meanwhile. */
  onEnterBattleMap(
    type: SceneClass,
    mapId: number,
    isShowLoading = true,
    preloads: readonly string[] = [],
  ): Promise<BaseD3Scene | null> {
    return this.inTurn(null, async () => {
      this.goElsewhere(mapId);
      const row = rowOf(mapId);
      if (!row || !(await MapUtitl.ins.initMap(mapId))) return null;
      const scene = await changeScene(type, row.mapUrl, preloads, isShowLoading);
      if (scene) this.figures.startECS(scene);
      return scene;
    });
  }

  /** Leaves for a map that the caller loads. */
  onEnterOtherMap(mapId: number): Promise<void> {
    return this.inTurn(undefined, async () => {
      await stopField();
      this.goElsewhere(mapId);
    });
  }

  private enterSafeMap(
    mapId: number,
    enter: (row: IT_map) => Promise<boolean>,
  ): Promise<boolean | undefined> {
    return this.inTurn<boolean | undefined>(false, async () => {
      // fights and stories have their maps too
      if (this.map.id === mapId && this.map.isInSafeMap) return undefined;
      const row = rowOf(mapId);
      if (!row) return false;
      await m.YMain.showChangeWait();
      try {
        return await enter(row);
      } finally {
        m.YMain.hideChangeWait();
      }
    });
  }

  /** Leaves for a map on which nobody walks about. */
  private goElsewhere(mapId: number): void {
    m.netMgr.request(10130005, {});
    this.safeMaps.leave();
    this.map.id = mapId;
    for (const hero of this.squad.getSelfTeam()) MotionCtrlComp.setMapId(hero, mapId);
    AudioManager.ins.updateBGM(mapId);
    this.steering.canClickMove = false;
  }

  /** Has the server see the player where he still is: he has said that he leaves. */
  private stayHere(): void {
    this.eSSync.activeInMap();
    if (this.map.id !== undefined) m.netMgr.request(10130001, { map_id: this.map.id });
  }

  private inTurn<T>(overtaken: T, enter: () => Promise<T>): Promise<T> {
    const isWanted = this.wish.begin();
    const turn = this.lastEntry.then(() => (isWanted() ? enter() : overtaken));
    this.lastEntry = turn.catch(() => {});
    return turn;
  }
}

async function askForEntry(map_id: number): Promise<boolean> {
  m.YMain.updateWaitViewContent('联系vorlane抵抗组织总部中...');
  const answer = await ask(10130001, { map_id });
  if (answer.ok) return true;
  ELog.e('【进入场景】失败', m.st.errorCodeTips(answer.code));
  explain(answer);
  return false;
}

function rowOf(mapId: number): IT_map | undefined {
  const row = m.st.table.cfg_map.rows.get(String(mapId));
  if (!row) ELog.e(`场景不存在:${mapId}`);
  return row;
}
