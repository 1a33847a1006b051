/*
 * Tests the campaign maps on an engine stage: the drawing shared by the large and small map, the
 * way shown after a victory, and the opening of the next chapter. beforeEach builds a small
 * campaign, replaces the battle and main modules with plain objects and opens the idle field, so a
 * test starts with the chapter map loaded but hidden. Tests move the player by writing
 * `battle.stage`, let the animations pass and look at nodes and calls.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Box, Image, type Node, set, stage } from '#engine';
import { FIELD_VIEW_ID } from '#src/Const/homeViews';
import { MainViewState } from '#src/Const/MainViewState';
import { FUNC_OPEN_EVENT_KEY } from '#src/Const/playerEvents';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { smallStore } from '../../../test/smallStore';
import { letPass } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { Map_Chapter } from './Map_Chapter';
import { Map_World } from './Map_World';
import { MapModule } from './MapModule';

/** Three chapters of three stages. */
const rows = Array.from({ length: 9 }, (_, i) => [
  i + 1,
  {
    chapter: Math.floor(i / 3) + 1,
    section: (i % 3) + 1,
    point: 1,
    pos: [100 + i * 300, 800],
    name: `关${i + 1}`,
    map_afk: Math.floor(i / 3) + 1,
  },
]);
const chapter = (name: string) => ({ name, pos: [300, 500], worldmap_src: '', detail: '' }) as const;

/**
 * Shared by all tests, which change it freely; beforeEach puts stage and chapterEnd back. Stages
 * 3, 6 and 9 end the chapters.
 */
const battle = {
  stage: 1,
  chapterEnd: false,
  getCurBattleId: () => battle.stage,
  GetBattleId: async () => {},
  stopBattleFight: vi.fn(async () => {}),
  goNextChapter: vi.fn(async () => {}),
};
const main = { isHandBossOver: false, curViewState: MainViewState.FIELD };
/**
 * Receives the ids of effects started with `play`; `show` and `hide` leave no trace here.
 */
const played = vi.fn();
let mapBox: Node;

beforeEach(async () => {
  vi.clearAllMocks();
  await openViews();
  Object.assign(battle, { stage: 1, chapterEnd: false });
  Object.assign(main, { isHandBossOver: false, curViewState: MainViewState.FIELD });
  Object.assign(m, {
    st: smallStore({
      cfg_instanceplot: Object.fromEntries(rows),
      cfg_worldmap: { 1: chapter('甲'), 2: chapter('乙'), 3: chapter('丙') },
      cfg_map: { 2: { mapUrl: 'second.ls' } },
    }),
    battle_m: battle,
    main_m: main,
    active_m: { reqRank: async () => false },
    netMgr: { request: vi.fn() },
    ueMgr: { show() {}, hide() {}, play: async (id: number) => void played(id) },
    map: new MapModule(new TorvApp()),
  });
  // It has no child named 'miniMap', so takeMiniMap uses the box itself as the frame.
  mapBox = stage.addChild(set(new Box(), { width: 184, height: 104 }));
  m.map.afterStart();
  await m.map.onSmallMapShowChange(mapBox);
  m.gEventMgr.event(FUNC_OPEN_EVENT_KEY, { view_id: FIELD_VIEW_ID });
  // The opening runs on unawaited, through GetBattleId and the loading of the chapter map. The
  // call above came before there was a drawing, so the child appears when onFuncOpen itself calls
  // takeMiniMap.
  await vi.waitFor(() => expect(mapBox.children).toHaveLength(1));
});

const chapterMap = () => {
  const view = m.uiMgr.getUI(Map_Chapter);
  if (!view) throw new Error('no map');
  return view.ui;
};
/**
 * Looks one level below the children of node_layer, since the road's lines are grouped in a node
 * there.
 */
const litLines = () => {
  const { length } = chapterMap()
    .node_layer.children.flatMap(({ children }) => children)
    .filter((node) => node instanceof Image && node.skin.includes('line_01'));
  return length;
};

test('the small map is the drawing of the large one, which takes it and gives it back', async () => {
  const { node_layer, parent_box } = chapterMap();
  expect([node_layer.parent, node_layer.scaleX]).toEqual([mapBox, 0.3]);
  m.map.show_chapter();
  // The main screen asks for the drawing while the large map shows: takeMiniMap returns early and
  // leaves it there.
  await m.map.onSmallMapShowChange(mapBox);
  expect([node_layer.parent, node_layer.scaleX]).toEqual([parent_box, 1]);
  // Hiding redraws before the small map takes over. From stage 1 to stage 3 there are two lines to
  // light.
  battle.stage = 3;
  m.map.hide_chapter();
  expect([node_layer.parent, node_layer.scaleX, litLines()]).toEqual([mapBox, 0.3, 2]);
});

test('after a victory the way to the next stage lights up, then the fight is left, once', async () => {
  Object.assign(main, { isHandBossOver: true, curViewState: MainViewState.NONE });
  // The drawing still stands at stage 1, so draw returns that stage and leaveFight has a way to
  // show.
  battle.stage = 2;
  m.map.show_chapter();
  const { btn_close } = chapterMap();
  // The line's 1300 ms are over by now, but the marker still has its rest of 1200 ms after the
  // flight, and the buttons stay hidden until then.
  await letPass(1400);
  expect([litLines(), btn_close.visible]).toEqual([1, false]);
  expect(battle.stopBattleFight).not.toHaveBeenCalled();
  await letPass(1600);
  // Hiding the map draws it once more, but a hidden map doesn't count as won, so leaveFight isn't
  // started again.
  expect(battle.stopBattleFight).toHaveBeenCalledOnce();
  expect([btn_close.visible, m.uiMgr.isShowing(Map_Chapter)]).toEqual([true, false]);
});

test('at the end of every chapter the next one opens, and leads on however often the map is closed', async () => {
  const unlocked = async (last: number) => {
    Object.assign(battle, { stage: last, chapterEnd: true });
    // Makes the last number returned the effects of this showing alone.
    played.mockClear();
    await m.uiMgr.showUI(Map_World);
    await letPass(4000);
    const { map_name, btn_go, mask_box, left_cloud } = m.uiMgr.getUI(Map_World)?.ui ?? {};
    m.map.hide_world();
    return [map_name?.text, btn_go?.visible, mask_box?.visible, left_cloud?.alpha, played.mock.calls.length];
  };
  const load = vi.spyOn(m.resMgr, 'load');
  expect(await unlocked(3)).toEqual(['乙', true, false, 0, 3]);
  // Row 2 of cfg_map has this file, and the stages of the second chapter name that row in map_afk.
  expect(load).toHaveBeenCalledWith('second.ls');
  // Shown again for the same chapter, the window still leads on, but no effect is played a second
  // time.
  expect(await unlocked(3)).toEqual(['乙', true, false, 0, 0]);
  expect(await unlocked(6)).toEqual(['丙', true, false, 0, 3]);
});

test('behind the last chapter there is nothing to open, so windows close', async () => {
  // Stage 9 ends the third chapter, and cfg_worldmap has no fourth.
  Object.assign(battle, { stage: 9, chapterEnd: true });
  const view = await m.uiMgr.showUI(Map_World);
  await letPass(1000);
  expect([view?.ui.left_cloud.alpha, view?.ui.win_box.visible]).toEqual([0, false]);
  // No window opened by itself, so one is opened by hand for a chapter already passed, which has
  // no button to go on.
  view?.showWin(m.st.table.cfg_worldmap.rows.get('3') ?? expect.fail());
  expect([view?.ui.map_tips.text, view?.ui.btn_go.visible]).toEqual(['已通关', false]);
  view?.hideWin();
  expect(view?.ui.win_box.visible).toBe(false);
});
