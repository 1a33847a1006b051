import type { BaseD3Scene, SceneClass } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import { MultiPlayerShowScene } from '#src/Bus/D3/D3Scenes/MultiPlayerShowScene';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { LoadingUIViewV2 } from '#src/Bus/preloading/LoadingUIViewV2';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { CameraFollowScript } from '#src/Torv/TorvEngine/CompScripts/CameraFollowScript';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { addCompTo } from '#src/Torv/TorvEngine/utils/D3Util';
import type { IT_map } from '#tables';
import { loaded } from '../../Common/loaded';
import { MotionCtrlComp } from '../ECS/Comps/MotionCtrlComp';
import { onClickNPC } from '../ECS/Huds/clicks';
import { HUDSystem } from '../ECS/Systems/HUDSystem';
import { MovementSystem } from '../ECS/Systems/MovementSystem';
import { MAP_TYPE } from './MapType';
import { PeopleCtrl } from './PeopleCtrl';

/** From the leader to the camera on maps that he has for himself. */
const singleMapView = [16, 14.3, -6.7];

/** How a safe map is opened. */
export interface SafeMap {
  readonly row: IT_map;
  readonly type: MAP_TYPE;
  readonly preloads?: readonly string[];
  /** Where the leader comes in, when it isn't the map's own place. */
  readonly bornPos?: Readonly<IPos>;
}

/** Opens maps and leaves them. */
export abstract class MapCtrl extends PeopleCtrl {
  /** Where the leader stood when he left each map. */
  private readonly lastSafePosMap = new Map<number, IPos>();

  getLastSafePos(mapId: number): IPos | undefined {
    return this.lastSafePosMap.get(mapId);
  }

  onLeaveSafeMap(): void {
    const pos = this.getLeaderPos();
    if (pos && this.curMapId !== undefined) this.lastSafePosMap.set(this.curMapId, pos);
    onClickNPC.remove(this.visit, this);
    this.dropWalk();
    this.stopLeaderMove();
    this.stopECS();
    this.stopLeaderCtrl();
    this.eSSync.unActiveInMap();
    this.eSSync.stopPlayerUpdateLoop();
    this.clearMapNPCShow();
    this.hideLeader();
    this.eSSync.clearOtherPlayerShow();
    this._mapType = MAP_TYPE.NONE;
  }

  /** Leaves for a map on which nobody walks about. */
  protected goElsewhere(mapId: number): void {
    m.netMgr.request(10130005, {});
    if (this.isInSafeMap) this.onLeaveSafeMap();
    this._curMapId = mapId;
    for (const hero of this.getSelfTeam()) MotionCtrlComp.setMapId(hero, mapId);
    AudioManager.ins.updateBGM(mapId);
    this.canClickMove = false;
  }

  /** Leads the player onto a map. False when its files can't be had; without its grid the last map stays. */
  protected async openSafeMap({ row, type, preloads = [], bornPos }: SafeMap): Promise<boolean> {
    const { YMain } = m;
    YMain.updateWaitViewContent('打开地图中...');
    if (!(await MapUtitl.ins.initMap(row.id))) return false;
    if (this.isInSafeMap) this.onLeaveSafeMap();
    await this.stopField();
    YMain.updateWaitViewContent('开始加载场景...');
    YMain.hideChangeWait();
    const files = [...HUDSystem.files, ...preloads];
    const scene = await this.loadScene(MultiPlayerShowScene, row.mapUrl, files);
    void YMain.showChangeWait();
    YMain.updateWaitViewContent('初始化场景1/4');
    if (!(scene instanceof MultiPlayerShowScene)) return this.giveUp();
    this._mapType = type;
    this._curMapId = row.id;
    scene.initMap(row.id);
    AudioManager.ins.updateBGM(row.id);
    this.startECS(scene);
    this.followLeader(scene);
    YMain.updateWaitViewContent('初始化场景2/4');
    await this.initMapNPC();
    YMain.updateWaitViewContent('初始化场景3/4');
    await this.showLeader();
    YMain.updateWaitViewContent('初始化场景4/4');
    if (!this.leader) return this.giveUp();
    MovementSystem.resetEntityMotionAndTrans(this.leader, bornPos ?? scene.getSelfBornPoint());
    if (this.isInMutiSafeMap) this.meetOthers();
    onClickNPC.add(this.visit, this);
    this.canClickMove = true;
    this._isInPlayerCtrl = false;
    this.startLeaderCtrl();
    return true;
  }

  /** Shows a scene in place of the last one; nothing when its file is lost. */
  protected async loadScene(
    type: SceneClass,
    url: string,
    preloads?: readonly string[],
    isShowLoading = true,
  ): Promise<BaseD3Scene | null> {
    const loadingUI = isShowLoading && !m.YMain.isPreloading ? LoadingUIViewV2 : undefined;
    await m.yd3Mgr.loadScene(type, url, preloads, loadingUI, true);
    const scene = m.yd3Mgr.getCurShowScene();
    return scene?.getD3Scene() ? scene : null;
  }

  /** The idle fight in the foreground ends where the player leaves it. */
  protected async stopField(): Promise<void> {
    const battle = loaded('battle_m');
    if (!battle?.isInField) return;
    void battle.hide();
    await battle.stopAllFieldFight();
  }

  private followLeader(scene: MultiPlayerShowScene): void {
    const camera = scene.getCamera();
    if (!camera) return;
    const script = addCompTo(camera, CameraFollowScript);
    if (this._mapType === MAP_TYPE.SingleSafeMap) script.setFollowLerp(singleMapView);
    this.renderSys?.startUpdateCam();
    this.renderSys?.update(0);
  }

  private meetOthers(): void {
    this.eSSync.initSyncScreen();
    this.eSSync.startPlayerUpdateLoop();
    this.eSSync.activeInMap();
  }

  /** The player is on no map at all. */
  private giveUp(): false {
    if (this.isInSafeMap) this.onLeaveSafeMap();
    this._curMapId = undefined;
    void m.yd3Mgr.closeCurShowScene(true);
    return false;
  }
}
