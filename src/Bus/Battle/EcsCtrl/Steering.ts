import { Box, type Node, type PointerInfo } from '#engine';
import { RoleCtrlViewLayout } from '#layouts/Scenes/common/RoleCtrlView';
import { MultiPlayerShowScene } from '#src/Bus/D3/D3Scenes/MultiPlayerShowScene';
import { LayerType } from '#src/Const/LayerType';
import { UI_HIDED_EVENT_KEY, UI_SHOWED_EVENT_KEY } from '#src/Torv/TorvEngine/EngineUI/UIEvents';
import type { CurrentMap } from './CurrentMap';
import type { EntitySync } from './EntitySync';
import type { FigureWorld } from './FigureWorld';
import type { LeaderWalk } from './LeaderWalk';
import { type JoystickMove, RockerView } from './RockerView';
import type { Visits } from './Visits';

/** Touches on the scene, for cameras that a finger turns. */
export const MOUSE_STAGE = 'mouse_stage';

/** What covers at least so much keeps the player from the map. */
const fullScreen = { width: 700, height: 1300 };

/** The player's finger on the scene: it taps ground and people, and holds the joystick. */
export class Steering {
  rockerView: RockerView | undefined;
  private mayWalk = false;
  /** A finger came down on the scene, and has not moved the joystick since. */
  private isPressed = false;

  constructor(
    private readonly figures: FigureWorld,
    private readonly map: CurrentMap,
    private readonly walk: LeaderWalk,
    private readonly visits: Visits,
    private readonly eSSync: EntitySync,
  ) {}

  /** Whether a tap on the ground sends the leader there. */
  set canClickMove(isAllowed: boolean) {
    this.mayWalk = isAllowed;
    if (isAllowed) m.battle_m.close_cameraAround();
  }

  /** Hears touches from now on. Completes when the joystick is there. */
  async init(): Promise<void> {
    const { hudUIRoot, touchLayerSp } = this.figures;
    hudUIRoot.on('out', this.onOut, this);
    hudUIRoot.on('down', this.onPress, this);
    hudUIRoot.on('up', this.onRelease, this);
    await m.resMgr.load(RoleCtrlViewLayout.files);
    const stick = new RoleCtrlViewLayout();
    touchLayerSp.addChild(stick);
    this.rockerView = new RockerView(hudUIRoot, stick);
    if (this.map.isInSafeMap) this.startLeaderCtrl();
  }

  /** Lets the player walk about. */
  start(): void {
    this.visits.start();
    this.canClickMove = true;
    this.walk.isInPlayerCtrl = false;
    this.startLeaderCtrl();
  }

  /** The leader stands still, and heeds nobody. */
  stop(): void {
    this.visits.stop();
    this.walk.dropWalk();
    this.walk.stopLeaderMove();
    this.stopLeaderCtrl();
  }

  private startLeaderCtrl(): void {
    const { rockerView } = this;
    if (!rockerView) return;
    m.gEventMgr.on(UI_SHOWED_EVENT_KEY, this.checkRocker, this);
    m.gEventMgr.on(UI_HIDED_EVENT_KEY, this.checkRocker, this);
    this.checkRocker();
    rockerView.onEvents(() => this.mayUseRocker());
    rockerView.onJoystickMoving.add(this.onJoystickMoving, this);
    rockerView.onJoystickUp.add(this.onJoystickUp, this);
  }

  private stopLeaderCtrl(): void {
    const { rockerView } = this;
    if (!rockerView) return;
    rockerView.offEvents();
    rockerView.offAll();
    m.gEventMgr.off(UI_SHOWED_EVENT_KEY, this.checkRocker, this);
    m.gEventMgr.off(UI_HIDED_EVENT_KEY, this.checkRocker, this);
  }

  private checkRocker(): void {
    if (this.rockerView) this.rockerView.active = !checkHasMask();
  }

  private mayUseRocker(): boolean {
    if (this.map.isInMutiSafeMap) this.eSSync.startPosSyncLoop();
    return this.map.isInSafeMap && (this.rockerView?.active ?? false);
  }

  private onJoystickMoving({ degree }: JoystickMove): void {
    this.isPressed = false;
    this.walk.goStraight(degree);
  }

  private onJoystickUp(): void {
    this.isPressed = false;
    this.walk.stopStraight();
  }

  /** A finger that slides off to a button no longer points at the ground. */
  private onOut(event: PointerInfo): void {
    this.isPressed = false;
    m.gEventMgr.event(MOUSE_STAGE, event);
  }

  private onPress(event: PointerInfo): void {
    this.isPressed = true;
    m.gEventMgr.event(MOUSE_STAGE, event);
  }

  private onRelease(event: PointerInfo): void {
    const { isPressed } = this;
    this.isPressed = false;
    m.gEventMgr.event(MOUSE_STAGE, event);
    if (!this.mayWalk || !isPressed || this.figures.hudSys?.checkClickEntity()) return;
    this.walk.setOut(() => ELog.i('导航移动结束'));
    this.walk.isInPlayerCtrl = true;
    this.onClickMove();
  }

  /** Sends the leader to the ground under the finger. Without any nobody walks. */
  private onClickMove(): void {
    const { curScene } = this.figures;
    const point = curScene instanceof MultiPlayerShowScene ? curScene.onClickTerrain() : undefined;
    if (point) this.walk.moveTo(point);
    else this.walk.dropWalk();
  }
}

/** Whether something covers the map. */
function checkHasMask(): boolean {
  for (let type = LayerType.OverPageCommonLayer; type < LayerType.EffectLayer; type++) {
    const layer = m.gLayerMgr.getLayerByType(type);
    if (layer instanceof Box && layer.visible && layer.children.some(covers)) return true;
  }
  return false;
}

/** Roots of views let touches through where they are empty; what covers the map lies in them. */
const covers = (node: Node): boolean =>
  node.visible &&
  node.width >= fullScreen.width &&
  node.height >= fullScreen.height &&
  (node.hit !== 'through' || node.children.some(covers));

declare global {
  interface GlobalEvents {
    [MOUSE_STAGE]: PointerInfo;
  }
}
