import { Vector3 } from '#d3';
import type { BaseD3Scene } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { CameraFollowScript } from '#src/Torv/TorvEngine/CompScripts/CameraFollowScript';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { addCompTo } from '#src/Torv/TorvEngine/utils/D3Util';

interface View {
  /** Each place of a map may have a view of its own. */
  readonly place?: number | undefined;
  /** How far above the middle of the screen the fight shows, as a share of its height. */
  readonly lift?: number;
  /** Height that the camera looks at; that of the ground without one. */
  readonly height?: number;
}

/** Parks the camera before a place where `heroes` fight. */
export function lookAtFight(
  scene: BaseD3Scene,
  mapId: number,
  { x, y }: Readonly<IPos>,
  heroes: number,
  { place, lift = 0, height }: View = {},
): void {
  const [camera, d3Scene] = [scene.getCamera(), scene.getD3Scene()];
  if (!camera || !d3Scene) return;
  const view = addCompTo(camera, CameraFollowScript);
  const point = new Vector3(x, height ?? MapUtitl.ins.getHeight(mapId, d3Scene, { x, y }) ?? 0, y);
  view.setFollowLerpByMapId(mapId, place);
  view.unfollowLookAt(view.calulateCameraLerp(point), point);
  view.setFovByMemberNum(heroes);
  camera.lift = lift;
}
