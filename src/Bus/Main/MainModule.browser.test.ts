import { beforeEach, expect, test, vi } from 'vitest';
import { Label, type List, type Node, stage } from '#engine';
import common from '#src/Bus/Common/feature';
import { MainViewState } from '#src/Const/MainViewState';
import { BtnLocalType, BtnViewState } from '#src/Const/mainButtons';
import { GameConfig } from '#src/GameConfig';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { smallStore } from '../../../test/smallStore';
import { frames, tap } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { MainModule } from './MainModule_torv';
import { TopFrameUIView } from './UI/MainUIView';
import { YMainModule } from './YMainModule';

GameConfig.init([common]);

const left = { local: BtnLocalType.leftBaseFunc, show: BtnViewState.ALL, fixed: 1 } as const;
const bottom = { ...left, local: BtnLocalType.bottomFixedFunc } as const;

let level: number;
const arena = { open: vi.fn(), forge: vi.fn(), dot: vi.fn(() => 0) };

beforeEach(async () => {
  await openViews();
  level = 5;
  arena.open.mockClear();
  const st = smallStore({
    cfg_herolvl: { 20: {} },
    cfg_functionopen: { 1: { type: 1, lvl_num: [1, 1] }, 20: { type: 1, lvl_num: [1, 20] } },
    cfg_uiview: {
      390101: { name: '前哨', btnId: 1000 },
      390201: { name: '战斗', btnId: 1001, func_id: 1 },
      11: {
        name: '竞技场',
        btnId: 11,
        func_id: 1,
        module: 'arena_m',
        openfunc: 'open',
        openParam: [7],
        dotfunc: 'dot',
      },
      12: { name: '任务', btnId: 12, func_id: 1 },
      13: { name: '兵团', btnId: 13, func_id: 1 },
      14: { name: '锻造', btnId: 14, func_id: 20, module: 'arena_m', openfunc: 'forge' },
    },
    cfg_mainuibutton: {
      11: { ...left, name: '竞技场', sort: 2, view_id: 11 },
      12: { ...left, name: '任务', sort: 1, view_id: 12 },
      13: { ...left, name: '兵团', sort: 3, view_id: 13, show: BtnViewState.IN_MAIN, fixed: undefined },
      14: { ...bottom, name: '锻造', sort: 1, view_id: 14 },
      1000: { name: '前哨', local: 0, show: 2, sort: 1, view_id: 390101 },
      1001: { name: '战斗', local: 0, show: 2, sort: 2, view_id: 390201 },
    },
  });
  Object.assign(m, {
    st,
    arena_m: arena,
    netMgr: { request: vi.fn() },
    ueMgr: { show() {}, hide() {} },
    map: { onSmallMapShowChange() {} },
    bossCommon_m: { barChange: new Signal() },
    battle_m: {
      hangUpExpSpeedChange: new Signal(),
      getCurBattleId: () => 0,
      getCurBattleName: () => '',
      getHangUpExpSpeed() {},
      loadIdleTime: async () => false,
      hide() {},
    },
    task_m: { mainTaskUI: { onInit() {}, onShow() {}, onHide() {} } },
    role_m: {
      roleDataChange: new Signal(),
      nextRoleChange: new Signal(),
      tallestLevel: level,
      getRolesArr: () => [{ h_id: 1, role_id: 1, grade: level }],
      getAllHeroids: () => [1],
      offerNextRole() {},
    },
    YMain: new YMainModule(),
    main_m: new MainModule(new TorvApp()),
  });
  m.main_m.initModule();
  m.YMain.allFuncIsOpenInit();
  await m.main_m.showMainView(MainViewState.MAIN_CITY);
  frames();
});

const ui = () => {
  const view = m.uiMgr.getUI(TopFrameUIView);
  if (!view) throw new Error('no main screen');
  return view.ui;
};
const textIn = (node: Node | null, name: string): string => {
  const label = node?.getChildByName(name);
  return label instanceof Label ? label.text : '';
};
const namesIn = ({ cells }: Pick<List, 'cells'>): string[] => cells.map((cell) => textIn(cell, 'name'));

async function touch(node: Node | null | undefined): Promise<void> {
  const { x, y } = node?.toStage(node.width / 2, node.height / 2) ?? { x: 0, y: 0 };
  await tap(x, y);
  frames(2, 200);
}

test('open buttons stand where their rows say, in the city others than in the field', async () => {
  expect(namesIn(ui().left_btn_list)).toEqual(['任务', '竞技场', '兵团']);
  await m.main_m.showMainView(MainViewState.FIELD);
  frames();
  expect(namesIn(ui().left_btn_list)).toEqual(['任务', '竞技场']);
  expect(textIn(ui().maincity, 'name')).toBe('前哨');
});

test('a button opens its view; its dot goes when the feature says so', async () => {
  const cell = ui().left_btn_list.getCell(1);
  const dot = cell?.getChildByName('dot');
  await touch(cell);
  expect(arena.open).toHaveBeenCalledExactlyOnceWith(7);
  arena.dot.mockReturnValue(2);
  m.main_m.updateBtnById(11);
  frames();
  expect(dot?.visible).toBe(true);
  arena.dot.mockReturnValue(0);
  m.main_m.updateBtnById(11);
  frames();
  expect(dot?.visible).toBe(false);
});

test('a closed button says what opens it, and works from then on', async () => {
  const said = () =>
    stage.children.flatMap(({ children }) => children).map((node) => Reflect.get(node, 'text'));
  await touch(ui().gene);
  expect(said()).toContain('功能未开启，20级开启');
  level = 21;
  m.YMain.allFuncIsOpenInit();
  await touch(ui().gene);
  expect(arena.forge).toHaveBeenCalled();
});

test('what the player leaves closes before the next view opens, unless that is closed to him', async () => {
  const leave = vi.fn(() => expect(arena.open).not.toHaveBeenCalled());
  expect(await m.main_m.openViewById(14, leave)).toBe(false);
  expect(leave).not.toHaveBeenCalled();
  expect(await m.main_m.openViewById(11, leave)).toBe(true);
  expect([leave.mock.calls.length, arena.open.mock.calls.length]).toEqual([1, 1]);
});
