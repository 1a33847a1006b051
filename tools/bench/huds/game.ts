/*
 * Shows a crowd of fighters through the battle world and its HUDSystem, without the rest of a
 * fight. The set-up goes in order: fonts and modules, the fight host, the world with its system,
 * then the fighters, and only then is the world started. A step writes new places into the
 * Transform components, hands a hit to RoleInfoComp and runs one frame of the stage. Places and
 * hits follow from the frame number alone, so they are the same in any run of the page.
 */
import type { Vector3 } from '#d3';
import { Box, type Point, registerClass, set, stage } from '#engine';
import { FighterComp, FighterType } from '#src/Bus/Battle/ECS/Comps/FighterComp';
import { plainData } from '#src/Bus/Battle/ECS/Comps/FighterData';
import { getRoleHudComp, HUD_TYPE } from '#src/Bus/Battle/ECS/Comps/RoleHUDComp';
import { RoleInfoComp } from '#src/Bus/Battle/ECS/Comps/RoleInfoComp';
import { ROLE_TYPE } from '#src/Bus/Battle/ECS/Comps/ShownInfo';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { EntityCreator } from '#src/Bus/Battle/ECS/EntityCreator';
import { RoleHUDUIView } from '#src/Bus/Battle/ECS/Huds/RoleHUDUIView';
import { EngineECSProcesser } from '#src/Bus/Battle/ECS/Systems/EngineECSProcesser';
import { HUDSystem } from '#src/Bus/Battle/ECS/Systems/HUDSystem';
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import { setFightHost } from '#src/Bus/Battle/rules/FightHost';
import { gameHost } from '#src/Bus/Battle/show/gameHost';
import { EProgressBarRuntime } from '#src/Bus/Common/EProgressBarRuntime';
import { BaseD3Scene } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import { AnimType } from '#src/Bus/D3/modelNames';
import { MainModule } from '#src/Bus/Main/MainModule_torv';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { openStage } from '../openStage';
import { hitOf, huds, nameOf, placeOf } from './scene';

/** Nothing but places, as they are on the stage. */
class Flat extends BaseD3Scene {
  static readonly sceneType = 'Flat';

  /**
   * The z of a point becomes its y on the stage, with no camera between: x 75 and z 300 give the
   * point 75, 300.
   */
  override covertD3PointToD2Point({ x, z }: Vector3): Point {
    return { x, y: z };
  }
}

await openStage(['w_bmf', 'hit_char_bmf'].map((name) => `uiRes/bmfonts/${name}.fnt`));
await startModules(stage);
Object.assign(m, { main_m: new MainModule(new TorvApp()) });
setFightHost(gameHost);
registerClass('Bus/Common/EProgressBarRuntime', EProgressBarRuntime);

const world = new ECSWorld();
world.initWorld(new EngineECSProcesser());
const system = world.addSys(HUDSystem);
await system?.preloadHuds(RoleHUDUIView);
system?.setHUDRoot(stage.addChild(set(new Box(), { width: stage.width, height: stage.height })));
system?.setScene(new Flat());

function enter(index: number): IEntity | undefined {
  const { health: hp } = huds;
  const fighter = new FighterComp({
    fighterType: FighterType.Monster,
    campType: 2,
    deadCD: -1,
    baseData: plainData({ hp, now_hp: hp, power: 100, now_power: 50 }),
    classType: 1,
    skillState: FightDataUtil.getSkillState([], []),
  });
  const info = { nickName: nameOf(index), lvl: 1, heroId: index, clasId: 1 };
  // The bars are worked out from the fighter, so it has to be made first. Its health starts full
  // and its power at 50 of 100.
  const bars = RoleInfoComp.getFighterUIInfo(fighter);
  return world.addEntityToWorld([
    ...EntityCreator.getBaseRoleComps(1, placeOf(index, 0), AnimType.idle, ROLE_TYPE.HERO, info, bars),
    getRoleHudComp(HUD_TYPE.FIGHTER),
    fighter,
  ]);
}

/**
 * Whoever the world did not take is dropped here, so step never meets undefined; those behind
 * would move up by one index.
 */
const crowd = Array.from({ length: huds.count }, (_, index) => enter(index)).flatMap((one) => one ?? []);
world.startWorld();
world.startUpdate();

let frame = 0;
function step(): void {
  frame++;
  for (const [index, { [EAFCompType.Transform]: at }] of crowd.entries()) {
    // Only x and y are overwritten, in the component itself; its other fields stay as they were.
    if (at) Object.assign(at, placeOf(index, frame));
  }
  // This is false in odd frames. Frame 2 picks index 1, and frame 50 picks index 0, as 25 % 25 is
  // 0.
  const hit = frame % huds.framesPerHit === 0 && crowd[(frame / huds.framesPerHit) % huds.count];
  if (hit) RoleInfoComp.setHurtInfos(hit, 0, [{ hurt: -hitOf(frame), delayTime: -1 }]);
  stage.runFrame(16);
}
repeat(100, step);

window.measurements = { crowd: () => repeat(100, step) };
