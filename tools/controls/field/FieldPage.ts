import { Vector3 } from '#d3';
import { gameClock, Image, type Node } from '#engine';
import { FieldLayout } from '#layouts/Dev/Field';
import { MultiPlayerShowScene } from '#src/Bus/D3/D3Scenes/MultiPlayerShowScene';
import { Role3DSprite } from '#src/Bus/D3/Role3DSprite';
import { UIModelShowScene } from '#src/Bus/D3/UIModelShowScene';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { CameraFollowScript } from '#src/Torv/TorvEngine/CompScripts/CameraFollowScript';
import { addCompTo } from '#src/Torv/TorvEngine/utils/D3Util';
import type { IT_hero } from '#tables';
import { startModules } from '../startModules';
import { addResidents } from './addResidents';
import { casts } from './casts';
import { Traveller } from './Traveller';

const mapId = 401001;
/** Model of the animal at his side. */
const hound = 3001;
/** Degrees that the hero on the card turns in a millisecond. */
const turnSpeed = 0.03;

/** A hero on a map, who goes where one taps, and on his card in the list. */
export class FieldPage extends FieldLayout {
  private readonly preview = UIModelShowScene.ins;
  private loading: Promise<void> | null = null;
  private heroes: readonly IT_hero[] = [];
  private field: MultiPlayerShowScene | null = null;
  private camera: CameraFollowScript | null = null;
  private traveller: Traveller | null = null;
  /** How far the card has turned; a finger takes over. */
  private turn: number | null = 0;

  constructor() {
    super();
    this.land.on('click', this.go, this);
    this.btn_ride.on('click', this.ride, this);
    this.btn_cast.on('click', this.cast, this);
    this.list_hero.renderHandler = (cell, index) => this.drawCard(cell, index);
    this.list_hero.selectHandler = (index) => this.choose(index);
  }

  protected override enteredStage(): void {
    super.enteredStage();
    this.loading ??= this.load();
    if (this.field) this.resume();
  }

  protected override leftStage(): void {
    super.leftStage();
    gameClock.clear(this, this.step);
    this.preview.hide();
  }

  private async load(): Promise<void> {
    this.txt_hint.text = '载入地图 …';
    await startModules(this.land);
    const map = m.st.table.cfg_map?.rows.get(String(mapId));
    await Promise.all([
      this.preview.init(),
      MapUtitl.ins.initMap(mapId),
      m.yd3Mgr.loadScene(MultiPlayerShowScene, map?.mapUrl ?? ''),
    ]);
    const field = m.yd3Mgr.getCurShowScene();
    const camera = field?.getCamera();
    if (!(field instanceof MultiPlayerShowScene) || !camera) return;
    field.initMap(mapId);
    this.field = field;
    addResidents(field);
    this.camera = addCompTo(camera, CameraFollowScript);
    this.camera.setFollowLerpByMapId(mapId);
    this.txt_place.text = map?.explain ?? '';
    this.txt_hint.text = '点地面，看他怎么走';
    this.heroes = [...m.st.GetAllHeroData().values()];
    this.list_hero.fill(
      this.heroes.map(({ id, name, attack_type }) => ({
        name,
        kind: attack_type,
        skin: m.st.getHeroBodyPic(id),
      })),
    );
    this.list_hero.selectedIndex = 0;
    if (this.onStage) this.resume();
  }

  private resume(): void {
    gameClock.everyFrame(this, this.step);
    this.preview.cameraPosition(new Vector3(0, 0.85, 7.5));
    this.preview.cameraField(17);
    this.preview.show();
    this.showOnCard(this.list_hero.selectedIndex);
  }

  private drawCard(cell: Node, index: number): void {
    const isChosen = index === this.list_hero.selectedIndex;
    const live = cell.getChildByName('live');
    for (const [name, visible] of [
      ['selectImg', isChosen],
      ['live', isChosen],
      ['skin', !isChosen],
    ] as const) {
      const part = cell.getChildByName(name);
      if (part) part.visible = visible;
    }
    if (!isChosen || !(live instanceof Image)) return;
    this.preview.setTexture(live);
    this.preview.initTouchRotate(live);
    live.on('down', this.stopTurning, this);
  }

  private stopTurning(): void {
    this.turn = null;
  }

  /** Sends another hero in place of the present one. */
  private choose(index: number): void {
    const hero = this.heroes[index];
    const url = m.st.GetHeroModelRes(hero?.id);
    if (!hero || !url) return;
    this.list_hero.refresh();
    this.showOnCard(index);
    m.yd3Mgr.readyPool(url, Role3DSprite, () => {
      if (index === this.list_hero.selectedIndex) this.send(url);
    });
  }

  private send(url: string): void {
    const scene = this.field?.getD3Scene();
    const role = m.gPoolMgr.get<Role3DSprite>(url);
    if (!scene || !role) return;
    const last = this.traveller?.role;
    const place = last ? { x: last.Pos.x, y: last.Pos.z } : this.field?.getSelfBornPoint();
    last?.unSetPetFollow();
    if (last) m.gPoolMgr.free(last);
    this.field?.addToScene(role.sp);
    role.setLayer();
    this.traveller = new Traveller(role, mapId, scene);
    this.traveller.place(place ?? { x: 0, y: 0 });
    role.setPetFollow(m.st.getModelRes(hound) ?? '', m.st.GetHeroResData(hound)?.xyz ?? []);
    this.camera?.follow_bind(role.sp);
    this.btn_ride.label = '骑 乘';
  }

  private showOnCard(index: number): void {
    const url = m.st.GetHeroModelRes(this.heroes[index]?.id);
    if (!url) return;
    this.turn = 0;
    this.preview.clear();
    void this.preview.showModels([url], ['attack', 'idle']);
  }

  private go(): void {
    const goal = this.field?.onClickTerrain();
    if (goal) this.traveller?.goTo(goal);
  }

  private ride(): void {
    const role = this.traveller?.role;
    const url = m.st.getModelRes(m.st.getRideItem(1)?.ride_mode_id);
    if (!role || !url) return;
    if (role.isRide) role.unRideMount();
    else role.setMount(url);
    this.btn_ride.label = role.isRide ? '下 来' : '骑 乘';
  }

  private cast(): void {
    const role = this.traveller?.role;
    if (!role) return;
    if (role.isRide) this.ride();
    this.traveller?.act('skill');
    for (const { after, ...flash } of casts[this.heroes[this.list_hero.selectedIndex]?.id ?? 0] ?? []) {
      gameClock.once(after, this, () => role.playModelEf({ ...flash, dur: 1200 }));
    }
  }

  private step(ms: number): void {
    this.traveller?.step(ms);
    this.camera?.update();
    if (this.turn === null) return;
    this.turn += ms * turnSpeed;
    this.preview.rotateEuler(this.turn);
  }
}
