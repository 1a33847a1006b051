import { Ray } from '#d3';
import { type Point, stage } from '#engine';
import { BORN_P_ID, MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { getHitResult } from '#src/Torv/TorvEngine/utils/HitResult';
import { BaseD3Scene } from './BaseD3Scene';

/** A map on which the player walks about: the main city and other safe places. */
export class MultiPlayerShowScene extends BaseD3Scene {
  static readonly sceneType = 'MultiPlayerShowScene';
  static readonly onHideSignal = new Signal('onHideSignal');

  private id: number | undefined;
  private born: Point | undefined;
  private readonly ray = new Ray();
  private readonly hit = getHitResult();

  get mapId(): number | undefined {
    return this.id;
  }

  /** The map file must have been loaded. */
  initMap(mapId: number): void {
    this.id = mapId;
    [this.born] = MapUtitl.ins.getPointsById(mapId, BORN_P_ID);
  }

  override hide(): void {
    MultiPlayerShowScene.onHideSignal.dispatch();
    super.hide();
  }

  /** The point of the ground under the last touch. */
  onClickTerrain(): Point | undefined {
    const { ray, hit, d3Scene } = this;
    const camera = this.getCamera();
    if (!camera || !d3Scene) return undefined;
    camera.toRay(stage.pointer.x, stage.pointer.y, ray);
    hit.isHit = false;
    m.yd3Mgr.raycastUtil.rayCast(d3Scene, ray, hit);
    return hit.isHit ? { x: hit.point.x, y: hit.point.z } : undefined;
  }

  /** Where the player comes in. */
  getSelfBornPoint(): Point | undefined {
    return this.born;
  }
}
