import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { closeFightScene } from '../running/clearFight';
import { FieldFightScene } from '../running/FieldFightScene';
import { lookAtFight } from '../running/lookAtFight';

/** The fight shows below the middle: over it is the life of a boss … */
const underBar = -0.12;
/** … and in an arena stand the heads of both sides; lower, the last hero would begin under the buttons. */
const underHeads = -0.06;

/** The map on which reports play. It stays open when the next fight is there too. */
export class FightGround {
  private scene: FieldFightScene | null = null;
  private mapId = 0;

  get isOpen(): boolean {
    return this.scene !== null;
  }

  /** Nothing when its files can't be had, or another map was asked for meanwhile. */
  async open(mapId: number, isShowLoading: boolean): Promise<FieldFightScene | null> {
    if (this.scene && this.mapId === mapId && this.isShown) {
      this.show();
      return this.scene;
    }
    this.scene = null;
    const scene = await m.ecsCtrl.onEnterBattleMap(FieldFightScene, mapId, isShowLoading);
    if (!(scene instanceof FieldFightScene)) return null;
    scene.initHelpPoints(mapId);
    this.scene = scene;
    this.mapId = mapId;
    return scene;
  }

  show(): void {
    if (!this.scene) return;
    this.scene.show();
    m.ecsCtrl.showHud();
  }

  hide(): void {
    if (!this.scene) return;
    this.scene.hide();
    m.ecsCtrl.hideHud();
  }

  /** Parks the camera before a place where `heroes` fight; without `place` before that of the arena. */
  lookAt(point: Readonly<IPos>, heroes: number, place?: number): void {
    const lift = place === undefined ? underHeads : underBar;
    if (this.scene) lookAtFight(this.scene, this.mapId, point, heroes, { place, lift });
  }

  /** Whoever has gone elsewhere keeps what he sees there. */
  close(): void {
    const { scene } = this;
    this.scene = null;
    if (scene) closeFightScene(scene);
  }

  private get isShown(): boolean {
    return this.scene !== null && m.yd3Mgr.getCurShowScene() === this.scene;
  }
}
