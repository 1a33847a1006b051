import { type Camera3D, Vector3 } from '#d3';
import { Box, Label, type Node, set, stage } from '#engine';
import { MultiPlayerShowScene } from '#src/Bus/D3/D3Scenes/MultiPlayerShowScene';
import { Effect3DSprite } from '#src/Bus/D3/Effect3DSprite';
import { Role3DSprite } from '#src/Bus/D3/Role3DSprite';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { getClientPosByMapPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { startModules } from '../../controls/startModules';
import { type Content, loadPictures, show } from './show';

/** Someone in a fight, caught in the middle of a clip. */
export interface Fighter {
  readonly model: string;
  /** Steps from the middle of the picture. */
  readonly at: readonly [right: number, away: number];
  /** Degrees to the right of looking away. */
  readonly turn: number;
  readonly clip: string;
  /** Share of the clip. */
  readonly time: number;
  /** Effects on points of the body. */
  readonly effects?: readonly (readonly [effect: string, point: string])[];
  readonly scale?: number;
  /** Shown over the head; nothing when absent. */
  readonly hud?: {
    readonly name: string;
    readonly life: number;
    readonly energy?: number;
    readonly foe?: true;
  };
  /** What a boss shows over his head in place of that. */
  readonly boss?: Content;
  /** A number that rises from it: its font, its text, and how far to the right and down of the head. */
  readonly hurt?: readonly [font: string, text: string, x?: number, y?: number];
  /** Units that its head is high. */
  readonly height?: number;
}

export interface FieldSample {
  readonly map: number;
  /** The cell that the camera looks at. */
  readonly at: readonly [x: number, y: number];
  /** Angle of view. */
  readonly angle?: number;
  readonly fighters: readonly Fighter[];
}

/** A place on the ground, and the way that the camera looks over it. */
interface Ground {
  readonly map: number;
  readonly scene: MultiPlayerShowScene;
  readonly middle: Vector3;
  readonly away: Vector3;
}

/** A fight on a map, with what floats over the fighters. */
export async function field({ map, at: [column, line], angle = 30, fighters }: FieldSample): Promise<Node> {
  const root = new Box();
  await startModules(root);
  const row = m.st.table.cfg_map?.rows.get(String(map));
  await Promise.all([MapUtitl.ins.initMap(map), m.yd3Mgr.loadScene(MultiPlayerShowScene, row?.mapUrl ?? '')]);
  const scene = m.yd3Mgr.getCurShowScene();
  const camera = scene?.getCamera();
  if (!(scene instanceof MultiPlayerShowScene) || !camera) return root;
  scene.initMap(map);
  const { x, y } = getClientPosByMapPos({ x: column, y: line });
  const middle = new Vector3(x, 0, y);
  const offset = new Vector3(...(row?.position ?? []));
  camera.position = middle.clone().add(offset);
  camera.lookAt(middle);
  camera.fieldOfView = angle;
  const ground = { map, scene, middle, away: offset.clone().setY(0).normalize().negate() };
  const roles = await Promise.all(fighters.map((fighter) => place(fighter, ground)));
  for (const [i, fighter] of fighters.entries()) {
    const role = roles[i];
    if (role) root.addChild(await over(fighter, role, camera));
  }
  const effects = fighters.flatMap((fighter) => fighter.effects ?? []);
  await Promise.all(effects.map(([name]) => ready(m.yd3Mgr.getEffectUrl(name), Effect3DSprite)));
  if (effects.length > 0) stage.once('afterDraw', () => freeze(fighters, roles), root);
  return root;
}

const ready = (url: string, type: typeof Role3DSprite | typeof Effect3DSprite): Promise<void> =>
  gPromise((done) => m.yd3Mgr.readyPool(url, type, () => done()));

async function place(
  fighter: Fighter,
  { map, scene, middle, away }: Ground,
): Promise<Role3DSprite | undefined> {
  const url = `d3Res/d3Models/${fighter.model}.lh`;
  await ready(url, Role3DSprite);
  const role = m.gPoolMgr.get<Role3DSprite>(url);
  const d3Scene = scene.getD3Scene();
  if (!role || !d3Scene) return undefined;
  const [right, far] = fighter.at;
  const x = middle.x + away.x * far - away.z * right;
  const y = middle.z + away.z * far + away.x * right;
  scene.addToScene(role.sp);
  role.setLayer();
  role.setPos(x, MapUtitl.ins.getHeight(map, d3Scene, { x, y }) ?? 0, y);
  role.LRotationEuler = new Vector3(0, (Math.atan2(away.x, away.z) * 180) / Math.PI - fighter.turn, 0);
  const { scale = 1 } = fighter;
  role.Scale = new Vector3(scale, scale, scale);
  role.playAnim(fighter.clip, null, 0.001, false, fighter.time);
  return role;
}

/** Milliseconds after which effects are caught. */
const moment = 170;

/** Once all of it has been drawn: plays the effects up to their moment, and stops the time. */
function freeze(fighters: readonly Fighter[], roles: readonly (Role3DSprite | undefined)[]): void {
  stage.loop.stop();
  for (const [i, { effects = [] }] of fighters.entries()) {
    for (const [efName, nodeName] of effects) {
      roles[i]?.playModelEf({ efName, nodeName, isBNode: nodeName === 'gun' ? 1 : 0, dur: 5000 });
    }
  }
  setTimeout(() => {
    for (let i = 0; i < 5; i++) stage.runFrame(moment / 5);
  }, 300);
}

/** Life, name and number over a head. */
async function over(
  { hud, boss, hurt, height = 2.1, scale = 1 }: Fighter,
  role: Role3DSprite,
  camera: Camera3D,
): Promise<Node> {
  const { x, y, z } = role.Pos;
  const head = camera.toStage(new Vector3(x, y + height * scale, z), new Vector3());
  const layer = new Box();
  layer.x = head.x;
  layer.y = head.y;
  if (hud) {
    const bar = hud.foe ? 'uiRes/common2/ui_life_foe.png' : 'uiRes/common2/ui_life.png';
    await loadPictures(bar);
    layer.addChild(
      await show('Scenes/HudViews/RoleHUDView.scene', {
        fName: hud.name,
        hpBox: { bar: { skin: bar, width: 94 * hud.life } },
        apBox: hud.energy === undefined ? false : { bar: { width: 94 * hud.energy } },
      }),
    );
  }
  if (boss) layer.addChild(await show('Scenes/HudViews/BossInfoHudView.scene', boss));
  if (hurt) {
    const [font, text, right = 0, down = -110] = hurt;
    await loadPictures(`uiRes/bmfonts/${font}.png`);
    const number = new Label();
    set(number, { text, font, scaleX: 0.55, scaleY: 0.55, x: right, y: down, anchorX: 0.5 });
    layer.addChild(number);
  }
  return layer;
}
