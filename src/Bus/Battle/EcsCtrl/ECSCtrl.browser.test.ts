import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Vector3 } from '#d3';
import { Box, gameClock, Label, type Node, realClock, set, stage } from '#engine';
import common from '#src/Bus/Common/feature';
import { GameConfig } from '#src/GameConfig';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { type IPos, mapPath } from '#src/Torv/TorvEngine/Map/MapFile';
import { serve } from '../../../../test/files';
import { emptyScene, figure, load3D, type TestFile } from '../../../../test/files3D';
import { open3D } from '../../../../test/open3D';
import { smallStore } from '../../../../test/smallStore';
import { finger, frames, tap } from '../../../../test/stage';
import { SmallView } from '../../../../test/views';
import { BaseD3Scene } from '../../D3/D3Scenes/BaseD3Scene';
import { EAFCompType } from '../ECS/Const/CompType';
import { setFightHost } from '../rules/FightHost';
import { gameHost } from '../show/gameHost';
import { ECSCtrl } from './ECSCtrl';

GameConfig.init([common]);

/** The town has a long house across its middle, with a way around one end. */
const town = 1;
const field = 2;
const me = 77;
const size = 20;
const house = Array.from({ length: 15 }, (_, x) => ({ x, y: 10 }));
const born = { x: 10, y: 6 };
const smith = { x: 14, y: 6 };

const ground: TestFile = {
  ...emptyScene,
  nodes: [
    {
      name: 'root',
      children: [
        { name: 'helpers', children: [{ name: 'camera', at: [0, 0, 10], camera: true }] },
        {
          name: 'floor',
          extras: {
            components: [
              {
                type: 'PhysicsCollider',
                shapes: [{ type: 'BoxColliderShape', center: [0, -0.05, 0], size: [60, 0.05, 60] }],
              },
            ],
          },
        },
      ],
    },
  ],
};

class Fight extends BaseD3Scene {
  static readonly sceneType = 'Fight';
}

type Listener = (push: { data: object }) => void;
let pushes: Map<number, Listener>;
let asked: number[];
/** What the server answers to an entry: a result, or nothing at all. */
let entry: number | undefined;
let ctrl: ECSCtrl;

const hero = {
  heroatt: { hid: 5, hero_id: 1, att_list: [{ att_id: 11023, att_value: 4 }] },
  skill_items: [],
  p_skill_items: [],
};

function request(id: number, _payload: object, reply?: Listener, onTimeout?: () => void): void {
  asked.push(id);
  if (id === 10130001 && entry === undefined) onTimeout?.();
  else reply?.({ data: { res: { result: id === 10130001 ? entry : 1 }, war_heros: [hero] } });
}

beforeEach(async () => {
  await open3D();
  for (const level of ['i', 'w', 'e'] as const) vi.spyOn(ELog, level).mockImplementation(() => {});
  pushes = new Map();
  asked = [];
  entry = 1;
  const st = smallStore({
    cfg_map: { [town]: { mapUrl: 'town.ls' }, [field]: { mapUrl: 'field.ls' } },
    cfg_hero: { 1: { model_id: 1, radius: 0.5 } },
    cfg_mode: { 1: { url: 'man.lh' } },
    cfg_monster: {
      45150: { monstertype: 6 },
      44102: { monstername: '老铁', monstertype: 4, profession: 1, dialog: '再给我两天。', dialog_cd: 2 },
    },
  });
  Object.assign(m, {
    st,
    bossCommon_m: {},
    netMgr: { request, on: (id: number, listener: Listener) => pushes.set(id, listener) },
    YMain: {
      plyId: me,
      nickName: '甲',
      isPreloading: true,
      showChangeWait() {},
      hideChangeWait() {},
      updateWaitViewContent() {},
    },
    role_m: { onRoleUpGrade: new Signal(), getRoleById() {}, getEquipingIdByPos() {}, getRoleByIndex() {} },
    gene_m: { getRoleGeneUnlockID() {}, getRoleGeneUnlockIDByTalentLv() {} },
    epithet: { wear: {} },
    audioMgr: { effect: { clearSameLoopChannel() {}, isLooping: () => true } },
    battle_m: { isInField: false, close_cameraAround() {} },
  });
  setFightHost(gameHost);
  serve(mapPath(town), {
    mapId: town,
    mapWidth: size,
    mapHeight: size,
    itemData: { 40000: house, 45150: [born], 44102: [smith] },
  });
  serve(mapPath(field), { mapId: field, mapWidth: size, mapHeight: size, itemData: { 45150: [born] } });
  await load3D(m.yd3Mgr.getModelUrl('man'), figure('man'));
  for (const name of ['town.ls', 'field.ls']) await load3D(name, ground);
  for (const signal of Object.values(ECSWorld)) signal.removeAll?.();
  ctrl = new ECSCtrl(new TorvApp());
  Object.assign(m, { ecsCtrl: ctrl });
  await ctrl.initECS();
  return () => ctrl.world?.stop();
});

const enter = () => ctrl.onEnterSafeMap(town, false, [], ctrl.getLastSafePos(town));

/** Lets seconds of the game pass. */
const pass = (seconds: number): void => frames(seconds * 4, 250);

/** The cell in which the leader stands. */
const cell = (): readonly number[] => {
  const { x = 0, y = 0 } = ctrl.getLeaderPos() ?? {};
  return [Math.floor(-x), Math.floor(y)];
};

/** A place on the ground in cells, from the middle of the first one. */
const cellAt = ({ x, y }: IPos = { x: 0, y: 0 }): IPos => ({ x: -x - 0.5, y: y - 0.5 });

const onStage = ({ x, y }: IPos) => {
  const point = m.yd3Mgr.getCurShowScene()?.covertD3PointToD2Point(new Vector3(-x - 0.5, 0, y + 0.5));
  return [point?.x ?? 0, point?.y ?? 0] as const;
};

const textsIn = (node: Node): string[] =>
  node.visible
    ? [node instanceof Label ? node.text : '', ...node.children.flatMap(textsIn)].filter(Boolean)
    : [];

describe('in the town', () => {
  beforeEach(async () => {
    expect(await enter()).toBe(true);
    // all that is tapped has to be in sight
    Object.assign(m.yd3Mgr.getCurShowScene()?.getCamera() ?? {}, { fieldOfView: 60 });
    frames(3);
  });

  test('a tap behind a house leads round it; one on a button moves nobody', async () => {
    expect(cell()).toEqual([born.x, born.y]);
    await tap(...onStage({ x: 12, y: 13 }));
    const way: number[] = [];
    for (let i = 0; i < 24; i++) {
      pass(0.25);
      way.push(cell()[0] ?? 0);
    }
    expect([cell(), Math.max(...way) >= 14]).toEqual([[12, 13], true]);

    const button = stage.addChild(new Box());
    set(button, { width: stage.width, height: stage.height, hit: 'area' });
    await tap(...onStage({ x: 12, y: 16 }));
    button.destroy();
    pass(1);
    expect(cell()).toEqual([12, 13]);
  });

  test.each([
    ['over the edge', { x: 6, y: 6.5 }, '0,6'],
    ['over the far edge', { x: -24, y: 6.5 }, '19,6'],
    ['into the house', { x: -10.5, y: 10.9 }, '10,9'],
  ])('whoever is sent %s stops before it, and has arrived', (_where, to, end) => {
    const arrived = vi.fn();
    ctrl.gotoTarPos(to, arrived);
    pass(6);
    expect([cell().join(), arrived.mock.calls.length]).toEqual([end, 1]);
  });

  test('the stick leads where it points on the screen, and not into walls', async () => {
    await finger('down', 300, 900);
    await finger('move', 300, 820);
    pass(0.5);
    const [from, to] = [born, cellAt(ctrl.getLeaderPos())].map(onStage);
    expect(Math.abs((to?.[0] ?? 0) - (from?.[0] ?? 0))).toBeLessThan(12);
    expect(to?.[1]).toBeLessThan((from?.[1] ?? 0) - 40);
    pass(5);
    expect(house.some((wall) => wall.x === cell()[0] && wall.y === cell()[1])).toBe(false);
    expect(cell()[1]).toBeLessThan(10);
    await finger('up', 300, 820);
    const rest = ctrl.getLeaderPos();
    pass(0.5);
    expect(ctrl.getLeaderPos()).toEqual(rest);
  });

  test('whoever is tapped is visited, and speaks; a window on the way stops the walk', async () => {
    const visits = vi.fn();
    ctrl.onVisit.add(visits);
    const far = onStage(smith);
    await tap(far[0], far[1] - 40);
    pass(0.25);
    await m.uiMgr.showUI(SmallView);
    const rest = cell();
    pass(2);
    expect([cell(), visits.mock.calls]).toEqual([rest, []]);
    m.uiMgr.hideUI(SmallView);
    frames(2);
    const near = onStage(smith);
    await tap(near[0], near[1] - 40);
    pass(1.5);
    expect(visits.mock.calls).toEqual([[44102]]);
    expect(textsIn(ctrl.hudUIRoot)).toContain('再给我两天。');
  });

  test('of forty players the nearest six are drawn, under the names that they gave themselves', () => {
    const named = '<b>[color=#f00]x</b>';
    const roles = Array.from({ length: 40 }, (_, i) => ({
      uid: 100 + i,
      x: 19 - (i % 20),
      y: i < 20 ? 6 : 12,
      role_info: { hero_id: 1, nickname: i === 9 ? named : `p${i}`, hero_lv: 1, move_speed: 4 },
    }));
    pushes.get(10130002)?.({ data: { sence_roles: roles } });
    frames(6, 50);
    const drawn = () =>
      [...(ctrl.world?.getAllEntities().values() ?? [])].filter(
        (one) => one.node && one !== ctrl.getLeader() && one[EAFCompType.Motion],
      ).length;
    expect(drawn()).toBe(6);
    expect(textsIn(ctrl.hudUIRoot).sort()).toEqual(
      [named, 'p10', 'p11', 'p6', 'p7', 'p8', '甲', '老铁'].sort(),
    );
    pushes.get(10130006)?.({ data: { uid: 109 } });
    frames(6, 50);
    expect([drawn(), textsIn(ctrl.hudUIRoot).includes(named)]).toEqual([6, false]);
    pushes.get(10130002)?.({ data: { sence_roles: [] } });
    expect(drawn()).toBe(0);
  });

  test('whoever goes to fight and comes back stands where he left, and nothing is left behind', async () => {
    await tap(...onStage({ x: 8, y: 8 }));
    pass(2);
    const place = ctrl.getLeaderPos();
    const counts: unknown[] = [];
    for (let i = 0; i < 10; i++) {
      expect(await ctrl.onEnterBattleMap(Fight, field)).toBeTruthy();
      frames(2);
      expect(await enter()).toBe(true);
      frames(2);
      const nodesIn = ({ children }: Node): number => children.reduce((sum, one) => sum + nodesIn(one), 1);
      const timers = [gameClock, realClock].flatMap((clock) => [
        Reflect.get(clock, 'timers').length,
        Reflect.get(clock, 'frameCalls').length,
      ]);
      const sprites = m.yd3Mgr.getCurShowScene()?.getD3Scene()?.world.children.length;
      counts.push([nodesIn(stage), ctrl.world?.getEntityCount(), sprites, ...timers]);
    }
    expect(ctrl.getLeaderPos()).toEqual(place);
    expect(counts.at(-1)).toEqual(counts[1]);
  });
});

test('whoever comes, walks or goes while the map loads is there, elsewhere or gone when it shows', async () => {
  const role = (uid: number, x: number) => ({
    uid,
    x,
    y: 6,
    role_info: { hero_id: 1, nickname: `p${uid}`, hero_lv: 1, move_speed: 4 },
  });
  const told = [
    [10130002, { sence_roles: [role(me, 10), role(101, 8), role(102, 7)] }],
    [10130004, { sence_role: role(103, 12) }],
    [10130004, { pos: { uid: 101, x: 13, y: 6 } }],
    [10130006, { uid: 102 }],
  ] as const;
  vi.spyOn(m.YMain, 'updateWaitViewContent').mockImplementationOnce(() => {
    for (const [id, data] of told) pushes.get(id)?.({ data });
  });
  await enter();
  frames(6, 50);
  const names = textsIn(ctrl.hudUIRoot).filter((text) => text.startsWith('p'));
  expect([names.sort(), ctrl.otherPlayers.map(({ x }) => -x).sort()]).toEqual([
    ['p101', 'p103', 'p77'],
    [12, 13],
  ]);
  // where the leader has come in
  expect(asked.at(-1)).toBe(10130004);
});

test.each([
  ['refuses', 12],
  ['keeps silent', undefined],
] as const)('when the server %s, the player stays where he is', async (_name, result) => {
  await enter();
  frames(3);
  serve(mapPath(field), { mapId: field, mapWidth: 1, mapHeight: 1, itemData: { 45150: [{ x: 0, y: 0 }] } });
  entry = result;
  asked = [];
  expect(await ctrl.onEnterSafeMap(field)).toBe(false);
  expect([ctrl.curMapId, ctrl.isInMutiSafeMap]).toEqual([town, true]);
  // he has left, asked to be let in, and is back
  expect(asked).toEqual([10130005, 10130001, 10130001]);
  await tap(...onStage({ x: 8, y: 8 }));
  pass(2);
  expect(cell()).toEqual([8, 8]);
});

test('of entries that wait for one under way only the last one is made', async () => {
  const first = enter();
  await vi.waitFor(() => expect(asked).toContain(10130001));
  const others = [ctrl.onEnterBattleMap(Fight, field), enter(), ctrl.onEnterBattleMap(Fight, field)] as const;
  const [early, again, last] = await Promise.all(others);
  expect([await first, early, again, last instanceof Fight]).toEqual([true, null, false, true]);
  expect([ctrl.curMapId, ctrl.isInSafeMap]).toEqual([field, false]);
});
