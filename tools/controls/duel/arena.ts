import { Vector3 } from '#d3';
import { Box, loader, type Node, set } from '#engine';
import { BossFightHud } from '#src/Bus/Battle/ECS/Huds/BossFightHud';
import { BossInfoHud } from '#src/Bus/Battle/ECS/Huds/BossInfoHud';
import { NBMonsterHud } from '#src/Bus/Battle/ECS/Huds/NBMonsterHud';
import { RoleHUDUIView } from '#src/Bus/Battle/ECS/Huds/RoleHUDUIView';
import { EngineECSProcesser } from '#src/Bus/Battle/ECS/Systems/EngineECSProcesser';
import { HUDSystem } from '#src/Bus/Battle/ECS/Systems/HUDSystem';
import { RenderSystem } from '#src/Bus/Battle/ECS/Systems/RenderSystem';
import { setFightHost, unseen } from '#src/Bus/Battle/rules/FightHost';
import { gameHost } from '#src/Bus/Battle/show/gameHost';
import type { BaseD3Scene } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import { MultiPlayerShowScene } from '#src/Bus/D3/D3Scenes/MultiPlayerShowScene';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { CameraFollowScript } from '#src/Torv/TorvEngine/CompScripts/CameraFollowScript';
import { getClientPosByMapPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { addCompTo } from '#src/Torv/TorvEngine/utils/D3Util';
import { startModules } from '../../startModules';

const mapId = 404301;
const cell = { x: 21.2, y: 30.7 };
const fonts = ['w_bmf', 'ori_bmf', 'red_bmf', 'green_bmf', 'hit_char_bmf'];

/** Ground for fighters, who show in it with all that floats over them. */
export interface Arena {
  readonly world: ECSWorld;
  readonly scene: BaseD3Scene;
  readonly middle: Vector3;
  /** The way that the camera looks, along the ground. */
  readonly away: Vector3;
}

/** Nothing when its files are missing. All worlds hear the same frames: the last one must have been stopped. */
export async function openArena(land: Node, fieldOfView: number): Promise<Arena | undefined> {
  await startModules(land);
  // nobody keeps count
  setFightHost({ ...gameHost, show: { ...gameHost.show, counted: unseen.counted } });
  const map = m.st.table.cfg_map?.rows.get(String(mapId));
  await Promise.all([
    loader.load(fonts.map((name) => `uiRes/bmfonts/${name}.fnt`)),
    MapUtitl.ins.initMap(mapId),
    m.yd3Mgr.loadScene(MultiPlayerShowScene, map?.mapUrl ?? ''),
  ]);
  const scene = m.yd3Mgr.getCurShowScene();
  const camera = scene?.getCamera();
  if (!scene || !camera) return undefined;
  const { x, y } = getClientPosByMapPos(cell);
  const middle = new Vector3(x, 0, y);
  camera.fieldOfView = fieldOfView;
  const follower = addCompTo(camera, CameraFollowScript);
  follower.setFollowLerpByMapId(mapId);
  follower.unfollowLookAt(follower.calulateCameraLerp(middle), middle);
  const world = new ECSWorld();
  world.initWorld(new EngineECSProcesser());
  const huds = world.addSys(HUDSystem);
  await huds?.preloadHuds([RoleHUDUIView, NBMonsterHud, BossInfoHud, BossFightHud]);
  huds?.setHUDRoot(land.addChild(set(new Box(), { left: 0, right: 0, top: 0, bottom: 0, touchable: false })));
  huds?.setScene(scene);
  world.addSys(RenderSystem)?.setScene(scene, mapId);
  world.startWorld();
  world.startUpdate();
  return { world, scene, middle, away: follower.followLerp.clone().setY(0).normalize().negate() };
}
