import { Vector3 } from '#d3';
import { Box, gameClock, loader, set } from '#engine';
import { CrowdLayout } from '#layouts/Dev/Crowd';
import { BossFightHud } from '#src/Bus/Battle/ECS/Huds/BossFightHud';
import { BossInfoHud } from '#src/Bus/Battle/ECS/Huds/BossInfoHud';
import { NBMonsterHud } from '#src/Bus/Battle/ECS/Huds/NBMonsterHud';
import { RoleHUDUIView } from '#src/Bus/Battle/ECS/Huds/RoleHUDUIView';
import { EngineECSProcesser } from '#src/Bus/Battle/ECS/Systems/EngineECSProcesser';
import { HUDSystem } from '#src/Bus/Battle/ECS/Systems/HUDSystem';
import { RenderSystem } from '#src/Bus/Battle/ECS/Systems/RenderSystem';
import { setFightHost } from '#src/Bus/Battle/FightHost';
import { gameHost } from '#src/Bus/Battle/gameHost';
import { MultiPlayerShowScene } from '#src/Bus/D3/D3Scenes/MultiPlayerShowScene';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { getClientPosByMapPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { startModules } from '../startModules';
import { Crowd } from './Crowd';

const mapId = 404301;
const cell = { x: 21.2, y: 30.7 };
const fieldOfView = 36;
const fonts = ['w_bmf', 'ori_bmf', 'red_bmf', 'green_bmf', 'hit_char_bmf'];

/** Five heroes among twenty monsters: what floats over them, and whether it can be read. */
export class CrowdPage extends CrowdLayout {
  private loading: Promise<void> | null = null;
  private readonly world = new ECSWorld();
  private crowd: Crowd | null = null;

  constructor() {
    super();
    this.btn_volley.on('click', () => this.crowd?.volley(), this);
    this.btn_boss.on('click', () => this.crowd?.callBoss(), this);
  }

  protected override enteredStage(): void {
    super.enteredStage();
    this.loading ??= this.load();
    gameClock.loop(100, this, this.round);
  }

  protected override leftStage(): void {
    super.leftStage();
    gameClock.clear(this, this.round);
  }

  private async load(): Promise<void> {
    await startModules(this.land);
    setFightHost(gameHost);
    const map = m.st.table.cfg_map?.rows.get(String(mapId));
    await Promise.all([
      loader.load(fonts.map((name) => `uiRes/bmfonts/${name}.fnt`)),
      MapUtitl.ins.initMap(mapId),
      m.yd3Mgr.loadScene(MultiPlayerShowScene, map?.mapUrl ?? ''),
    ]);
    const scene = m.yd3Mgr.getCurShowScene();
    const camera = scene?.getCamera();
    if (!scene || !camera) return;
    const { x, y } = getClientPosByMapPos(cell);
    const offset = new Vector3(...(map?.position ?? []));
    const middle = new Vector3(x, 0, y);
    camera.position = middle.clone().add(offset);
    camera.lookAt(middle);
    camera.fieldOfView = fieldOfView;
    this.world.initWorld(new EngineECSProcesser());
    const huds = this.world.addSys(HUDSystem);
    const models = this.world.addSys(RenderSystem);
    await huds?.preloadHuds([RoleHUDUIView, NBMonsterHud, BossInfoHud, BossFightHud]);
    huds?.setHUDRoot(
      this.land.addChild(set(new Box(), { left: 0, right: 0, top: 0, bottom: 0, touchable: false })),
    );
    huds?.setScene(scene);
    models?.setScene(scene, mapId);
    this.world.startWorld();
    this.world.startUpdate();
    this.crowd = new Crowd(this.world, middle, offset.setY(0).normalize().negate());
  }

  private round(): void {
    this.crowd?.fight();
  }
}
