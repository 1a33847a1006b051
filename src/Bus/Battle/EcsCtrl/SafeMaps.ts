import { set } from '#engine';
import { MultiPlayerShowScene } from '#src/Bus/D3/D3Scenes/MultiPlayerShowScene';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { CameraFollowScript } from '#src/Torv/TorvEngine/CompScripts/CameraFollowScript';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { addCompTo } from '#src/Torv/TorvEngine/utils/D3Util';
import type { IT_map } from '#tables';
import { MovementSystem } from '../ECS/Systems/MovementSystem';
import { type CurrentMap, MAP_TYPE } from './CurrentMap';
import type { EntitySync } from './EntitySync';
import type { FigureWorld } from './FigureWorld';
import type { Leader } from './Leader';
import type { MapPeople } from './MapPeople';
import type { Steering } from './Steering';
import { changeScene, stopField } from './sceneChange';

/** From the leader to the camera on maps that he has for himself. */
const singleMapView = [16, 14.3, -6.7];
/** And on maps that he shares. */
const sharedMapView = [-12.9, 14.25, -11.6];

/** How a safe map is opened. */
export interface SafeMap {
  readonly row: IT_map;
  readonly type: MAP_TYPE;
  readonly preloads?: readonly string[];
  /** Where the leader comes in, when it isn't the map's own place. */
  readonly bornPos?: Readonly<IPos> | undefined;
}

/** Opens and leaves the maps on which the player walks about. */
export class SafeMaps {
  /** Where the leader stood when he left each map. */
  private readonly lastSafePosMap = new Map<number, IPos>();

  constructor(
    private readonly map: CurrentMap,
    private readonly figures: FigureWorld,
    private readonly leader: Leader,
    private readonly people: MapPeople,
    private readonly steering: Steering,
    private readonly eSSync: EntitySync,
  ) {}

  getLastSafePos(mapId: number): IPos | undefined {
    return this.lastSafePosMap.get(mapId);
  }

  /** Does nothing where nobody walks about. */
  leave(): void {
    const { map } = this;
    if (!map.isInSafeMap) return;
    const pos = this.leader.getLeaderPos();
    if (pos && map.id !== undefined) this.lastSafePosMap.set(map.id, pos);
    this.eSSync.leave();
    this.steering.stop();
    this.figures.stopECS();
    this.people.clearMapNPCShow();
    this.leader.hideLeader();
    map.type = MAP_TYPE.NONE;
  }

  /** Leads the player onto a map. False when its files can't be had; without its grid or a leader the last map stays. */
  async open({ row, type, preloads = [], bornPos }: SafeMap): Promise<boolean> {
    const { YMain } = m;
    YMain.updateWaitViewContent('打开地图中...');
    if (!(await MapUtitl.ins.initMap(row.id))) return false;
    const models = [...this.people.modelsOn(row.id), ...(await this.leader.prepare())];
    const { figure } = this.leader;
    if (!figure) return false;
    this.leave();
    await stopField();
    YMain.updateWaitViewContent('开始加载场景...');
    YMain.hideChangeWait();
    const files = new Set([...preloads, ...models, ...this.eSSync.models]);
    const scene = await changeScene(MultiPlayerShowScene, row.mapUrl, [...files]);
    void YMain.showChangeWait();
    YMain.updateWaitViewContent('初始化场景1/4');
    if (!(scene instanceof MultiPlayerShowScene)) return this.giveUp();
    this.map.type = type;
    this.map.id = row.id;
    scene.initMap(row.id);
    AudioManager.ins.updateBGM(row.id);
    this.figures.startECS(scene);
    this.followLeader(scene);
    YMain.updateWaitViewContent('初始化场景2/4');
    await this.people.initMapNPC();
    YMain.updateWaitViewContent('初始化场景3/4');
    await this.leader.showLeader();
    YMain.updateWaitViewContent('初始化场景4/4');
    MovementSystem.resetEntityMotionAndTrans(figure, bornPos ?? scene.getSelfBornPoint());
    if (this.map.isInMutiSafeMap) this.eSSync.enter();
    // the first picture shows him there
    this.figures.renderSys?.update(0);
    this.steering.start();
    return true;
  }

  private followLeader(scene: MultiPlayerShowScene): void {
    const camera = scene.getCamera();
    if (!camera) return;
    const script = addCompTo(camera, CameraFollowScript);
    script.setFollowLerp(this.map.type === MAP_TYPE.SingleSafeMap ? singleMapView : sharedMapView);
    // the idle field may share the scene, and has a view of its own
    set(camera, { fieldOfView: 30, lift: 0 });
    this.figures.renderSys?.startUpdateCam();
  }

  /** The player is on no map at all. */
  private giveUp(): false {
    this.leave();
    this.map.id = undefined;
    void m.yd3Mgr.closeCurShowScene(true);
    return false;
  }
}
