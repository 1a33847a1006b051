/*
 * Builds a walking crowd from the game's own entity world, with its movement, its bars over the
 * heads and its models, to be timed against the plain version. The modules and the host are set
 * first, then the world and its systems, then the scene that two of the systems get. Figures enter
 * last. The end of a walk calls goOn, which sends the figure to its next goal, so the crowd keeps
 * moving through all rounds.
 */
import { emptySprite, PhysicsCollider } from '#d3';
import { Box, registerClass, stage } from '#engine';
import { FighterComp, FighterType } from '#src/Bus/Battle/ECS/Comps/FighterComp';
import { plainData } from '#src/Bus/Battle/ECS/Comps/FighterData';
import { getRoleHudComp, HUD_TYPE } from '#src/Bus/Battle/ECS/Comps/RoleHUDComp';
import { RoleInfoComp } from '#src/Bus/Battle/ECS/Comps/RoleInfoComp';
import { RoleStateComp } from '#src/Bus/Battle/ECS/Comps/RoleStateComp';
import { ROLE_TYPE } from '#src/Bus/Battle/ECS/Comps/ShownInfo';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { EntityCreator } from '#src/Bus/Battle/ECS/EntityCreator';
import { RoleHUDUIView } from '#src/Bus/Battle/ECS/Huds/RoleHUDUIView';
import { EngineECSProcesser } from '#src/Bus/Battle/ECS/Systems/EngineECSProcesser';
import { HUDSystem } from '#src/Bus/Battle/ECS/Systems/HUDSystem';
import { MovementSystem, onEntityMoveEnd } from '#src/Bus/Battle/ECS/Systems/MovementSystem';
import { RenderSystem } from '#src/Bus/Battle/ECS/Systems/RenderSystem';
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import { setFightHost } from '#src/Bus/Battle/rules/FightHost';
import { gameHost } from '#src/Bus/Battle/show/gameHost';
import { EProgressBarRuntime } from '#src/Bus/Common/EProgressBarRuntime';
import { BaseD3Scene } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import { AnimType } from '#src/Bus/D3/modelNames';
import { RoleModule } from '#src/Bus/Role/RoleModule';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { LUIMgr } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { drawPlainly } from '../models/plainFigures';
import { crowd } from '../models/scene';
import { frame, openStage } from '../openStage';
import { goalOf, nameOf, shareOf, speed, startOf } from './walk';

/** Class of the heroes whose model the crowd has. */
const classId = 5;
/** A map has about as many floors. */
const floors = 60;
const mapId = 1;

/**
 * Adds nothing but its own sceneType to the base scene; openGround fills it with floors.
 */
class Ground extends BaseD3Scene {
  static readonly sceneType = 'Ground';
}

/** An empty place with one large floor and many elsewhere. */
async function openGround(): Promise<BaseD3Scene | null> {
  await m.yd3Mgr.loadScene(Ground, '');
  const scene = m.yd3Mgr.getCurShowScene();
  for (let i = 0; i < floors; i++) {
    const isLast = i === floors - 1;
    // Only the last floor is large, 40 wide around x 0. The 59 others are 1 wide and all lie at x
    // 99, away from the middle.
    const [size, x] = isLast ? [40, 0] : [1, 99];
    const floor = emptySprite();
    floor.addScript(PhysicsCollider, {
      shapes: [{ type: 'BoxColliderShape', size: [size, 0.1, size], center: [x, -0.1, 0] }],
    });
    scene?.addToScene(floor);
  }
  const camera = scene?.getCamera();
  // Without a camera the caller gets null, although the floors have been added by then.
  if (!camera) return null;
  camera.clear = 'color';
  camera.fieldOfView = crowd.fieldOfView;
  const place = camera.position;
  // One vector serves twice: first it holds the place of the camera, then it is set to the origin
  // as the point to look at. The place therefore has to be assigned before.
  camera.position = place.set(...crowd.camera);
  camera.lookAt(place.set(0, 0, 0));
  return scene;
}

await openStage();
await startModules(stage);
drawPlainly();
// These two join the globals on m before the world is made and any figure enters.
Object.assign(m, { uiMgr: new LUIMgr(new TorvApp()), role_m: new RoleModule() });
registerClass('Bus/Common/EProgressBarRuntime', EProgressBarRuntime);
setFightHost(gameHost);

const world = new ECSWorld();
world.initWorld(new EngineECSProcesser());
world.addSys(MovementSystem);
/**
 * The HUD and render systems are kept, because they still need the root and the scene, which come
 * later.
 */
const huds = world.addSys(HUDSystem);
const models = world.addSys(RenderSystem);
const scene = await openGround();
const root = stage.addChild(new Box());
// The view is loaded before the first figure that shows one comes into the world.
await huds?.preloadHuds(RoleHUDUIView);
huds?.setHUDRoot(root);
huds?.setScene(scene);
models?.setScene(scene, mapId);

/**
 * Puts one hero into the world. Its index decides the name, the start and how full its bars are,
 * so the same index gives the same figure in every run.
 */
function enter(index: number): IEntity | undefined {
  const share = shareOf(index);
  // A share of 0.5 gives 50 of 100 health and 55 of 100 power, the same bars that bare.ts draws.
  const baseData = plainData({ hp: 100, now_hp: 100 * share, power: 100, now_power: 100 - 90 * share });
  const fighter = new FighterComp({
    fighterType: FighterType.Player,
    campType: 1,
    deadCD: -1,
    baseData,
    classType: 1,
    skillState: FightDataUtil.getSkillState([], []),
  });
  const info = { nickName: nameOf(index), lvl: 1, heroId: index, clasId: classId };
  // The bars are read from the fighter, so the fighter has to be made before.
  const bars = RoleInfoComp.getFighterUIInfo(fighter);
  // Both the base components and the movement get this start, so that a figure stands where its
  // walk begins.
  const start = startOf(index);
  return world.addEntityToWorld([
    ...EntityCreator.getBaseRoleComps(classId, start, AnimType.idle, ROLE_TYPE.HERO, info, bars),
    ...EntityCreator.getMovementComps(speed, 0.5, start, mapId),
    getRoleHudComp(HUD_TYPE.PLAYER_Fighter),
    fighter,
  ]);
}

/**
 * Leaves out figures that the world did not give back. goOn takes the index in this list for the
 * goal, and it equals the index at entry as long as none is left out.
 */
const figures = Array.from({ length: crowd.size }, (_, index) => enter(index)).flatMap((one) => one ?? []);
/**
 * Called by hand for the first walk and by onEntityMoveEnd for the later ones. An id that is not
 * in the crowd finds index -1 and so no figure, and nothing happens.
 */
const goOn = (id?: number): void => {
  const index = figures.findIndex((figure) => figure.id === id);
  const figure = figures[index];
  // The next goal depends on where the figure is now; without a transform, x counts as 0.
  if (figure) MovementSystem.setLookTarMove(figure, goalOf(index, figure[EAFCompType.Transform]?.x ?? 0));
};
// Added before the first walks begin, so that the end of none is missed.
onEntityMoveEnd.add(goOn);
for (const { id } of figures) goOn(id);
RoleStateComp.enableShowEntity(world, figures);
world.startWorld();
world.startUpdate();
// A figure has no node until its model is there. Frames go on meanwhile, and the pause of 20 ms
// gives loading a chance to finish between them. No measurements are offered before, so loading is
// not counted.
while (figures.some(({ node }) => !node)) {
  frame();
  await new Promise((done) => setTimeout(done, 20));
}

// 30 frames a call, as many as the steps in bare.ts.
window.measurements = { crowd: () => repeat(30, frame) };
