import { beforeEach, expect, test, vi } from 'vitest';
import { Box, Label, type Node, set } from '#engine';
import common from '#src/Bus/Common/feature';
import { TopCoinType } from '#src/Const/coins';
import { LayerType } from '#src/Const/LayerType';
import { GameConfig } from '#src/GameConfig';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { frames, tap } from '../../../test/stage';
import { hearBelow, openViews } from '../../../test/views';
import { TabViewType } from '../const/TabViewType';
import { CommonTabModule } from './CommonTabModule';
import { ETabUIView } from './ETabUIView';
import type { TabBtn } from './ETabViewConfig';
import { PageAbove } from './PageAbove';

GameConfig.init([common]);

/** What has happened to the pages, in its order. */
let log: string[] = [];
const taken = vi.fn();

beforeEach(async () => {
  await openViews();
  log = [];
  taken.mockClear();
  const getCurrencyItemByTypes = (types: readonly number[]) => types.map((type) => ({ type, num: 1 }));
  Object.assign(m, {
    st: { getCurrencyData: () => undefined },
    YMain: { coinItemChange: new Signal(), getCurrencyItemByTypes },
    common_tab: new CommonTabModule(new TorvApp()),
  });
  m.common_tab.afterStart();
  hearBelow(taken);
});

/** A tab that writes down what happens to its page. */
const tab = (uiKey: string, more: Partial<TabBtn> = {}): TabBtn => ({
  type: 'Bag',
  showName: uiKey,
  uiKey,
  onSelect: () => log.push(`show ${uiKey}`),
  onUnSelect: () => log.push(`hide ${uiKey}`),
  onClickBackBtn: () => log.push(`leave ${uiKey}`),
  ...more,
});

const open = (type = 'Bag', key?: string): Promise<void> => m.common_tab.showETabViewByType(type, key);
const isFree = async (): Promise<boolean> => {
  taken.mockClear();
  frames(2, 200);
  await tap(375, 600);
  return taken.mock.calls.length > 0;
};

function frame(): ETabUIView {
  const view = m.uiMgr.getUI(ETabUIView);
  if (!view) throw new Error('no frame');
  return view;
}

async function tapTab(index: number): Promise<void> {
  frames(2, 200);
  const cell = frame().ui.sub_btnList.getCell(index);
  const { x, y } = cell?.toStage(cell.width / 2, cell.height / 2) ?? { x: 0, y: 0 };
  await tap(x, y);
}

const textOf = (node: Node | null | undefined): string => (node instanceof Label ? node.text : '');

test('a frame whose files are missing leaves the game below free', async () => {
  m.common_tab.registETabBtn(tab('bag'));
  const files = vi.spyOn(m.resMgr, 'filterResUrls').mockReturnValue(['Scenes/gone.scene']);
  await open();
  expect([await isFree(), log]).toEqual([true, []]);
  files.mockRestore();
  await open();
  expect([await isFree(), log]).toEqual([false, ['show bag']]);
  m.uiMgr.hideUI(ETabUIView);
  expect(await isFree()).toBe(true);
});

test('a window that is closed before its page has come stays closed', async () => {
  m.common_tab.registETabBtn(tab('bag'));
  await open();
  m.common_tab.hideETabView();
  log = [];
  const opening = open();
  m.common_tab.hideETabView();
  await opening;
  expect([await isFree(), log]).toEqual([true, []]);
});

test('of two tabs tapped one after the other the second stays, however late the first page comes', async () => {
  let arrive = (): void => {};
  const onSelect = (): Promise<void> =>
    new Promise((settle) => {
      arrive = settle;
    });
  for (const btn of [tab('bag'), tab('slow', { onSelect }), tab('store')]) m.common_tab.registETabBtn(btn);
  await open();
  await tapTab(1);
  await tapTab(2);
  await tapTab(2);
  expect(log).toEqual(['show bag', 'hide bag', 'hide slow', 'show store']);
  arrive();
  await vi.waitFor(() => expect(log.at(-1)).toBe('hide slow'));
  expect(frame().curUIKey).toBe('store');
  m.common_tab.hideETabView();
  expect(log.at(-1)).toBe('leave store');
});

test('a page that fails can be tried again', async () => {
  const onSelect = vi.fn().mockRejectedValueOnce(new Error('no answer'));
  const report = vi.spyOn(globalThis, 'reportError').mockReturnValue();
  m.common_tab.registETabBtn(tab('bag', { onSelect }));
  await open();
  expect([report.mock.calls.length, frame().btnSelectIndex]).toEqual([1, -1]);
  await tapTab(0);
  expect([onSelect.mock.calls.length, frame().btnSelectIndex]).toEqual([2, 0]);
  report.mockRestore();
});

test('a story that clears the screen gives the open tab back, and the way out still works', async () => {
  for (const btn of [tab('bag'), tab('store')]) m.common_tab.registETabBtn(btn);
  await open('Bag', 'store');
  m.uiMgr.hideCurShowUI();
  expect(await isFree()).toBe(true);
  m.uiMgr.showLastCurShow();
  expect([await isFree(), frame().btnSelectIndex]).toEqual([false, 1]);
  const { goback } = frame().ui;
  const { x, y } = goback.toStage(goback.width / 2, goback.height / 2);
  await tap(x, y);
  expect([await isFree(), log]).toEqual([true, ['show store', 'leave store']]);
  await open('Bag', 'store');
  expect(log.at(-1)).toBe('show store');
});

test('a second tap on the way out reaches nothing below it', async () => {
  m.common_tab.registETabBtn(tab('bag'));
  await open();
  const { goback } = frame().ui;
  const { x, y } = goback.toStage(goback.width / 2, goback.height / 2);
  await tap(x, y);
  frames(1, 350);
  await tap(x, y);
  expect(taken).not.toHaveBeenCalled();
  expect(await isFree()).toBe(true);
});

test('the way back from a detour leads to the tab where it began, and from there out', async () => {
  for (const btn of [tab('bag'), tab('store'), tab('goods', { type: 'Shop' })])
    m.common_tab.registETabBtn(btn);
  const goBack = async (): Promise<void> => {
    const { goback } = frame().ui;
    const { x, y } = goback.toStage(goback.width / 2, goback.height / 2);
    await tap(x, y);
  };
  await open('Bag', 'store');
  await m.common_tab.showETabViewByType('Shop', 'goods', true);
  await goBack();
  await vi.waitFor(() => expect(frame().curUIKey).toBe('store'));
  frames(2, 200);
  await goBack();
  expect([await isFree(), log.at(-1)]).toEqual([true, 'leave store']);
});

test('shows each window with its title, money, tabs and dots', async () => {
  let report = (_answer: unknown): void => {};
  m.common_tab.registETabView({
    type: 'Bag',
    isShowTabBar: true,
    defaultTitle: '物品',
    defaultCoinTypes: [TopCoinType.diamond, TopCoinType.gold_coin, TopCoinType.diamond],
    tabBtns: [
      tab('背包', {
        isShowDot: (answer) => {
          report = answer;
        },
      }),
      tab('仓库', { viewTitle: '仓库', isShowDot: () => 3 }),
    ],
  });
  m.common_tab.registETabBtn({ type: TabViewType.Buff, showName: '增益' });
  await open();
  const { ui } = frame();
  const tabs = () =>
    ui.sub_btnList.cells.map(
      (cell) => `${textOf(cell.getChildByName('name'))}${cell.getChildByName('dot').visible}`,
    );
  expect([ui.view_title_l.text, ui.currencyList.length, ...tabs()]).toEqual([
    '物品',
    2,
    '背 包false',
    '仓 库true',
  ]);
  report(true);
  expect(tabs()).toEqual(['背 包true', '仓 库true']);

  await open(TabViewType.Buff);
  expect(log).toEqual(['show 背包', 'leave 背包']);
  m.YMain.coinItemChange.dispatch({ type: 1, icon: '', num: 5 });
  expect(ui.currencyList.visible).toBe(false);
});

/** A page and a popup, which say where they lie. */
class Page extends UIPanel {
  static readonly _name: string = 'Page';
  override ui = set(new Box(), { width: 750, height: 1334, hit: 'area' });
  override layerType = LayerType.UseCommonTabViewLayer;
}
class Popup extends Page {
  static override readonly _name = 'Popup';
  override ui = set(new Box(), { width: 750, height: 1334, hit: 'area' });
  override layerType = LayerType.TipsUILayer;
}

test('a page above a popup leads back to it; whoever goes elsewhere from there leaves both', async () => {
  Object.assign(m, { tip_m: { hideDetail() {} } });
  m.common_tab.registETabBtn(tab('bag'));
  const popup = await m.uiMgr.showUI(Popup);
  const touched = vi.fn();
  popup?.ui.on('click', touched, popup);
  const above: TabBtn = { type: 'Bag', showName: '充值', viewTitle: '充值' };
  await m.common_tab.showAbove(Page, above);
  frames(2, 200);
  await tap(375, 600);
  expect([m.uiMgr.isShowing(Page), m.uiMgr.isShowing(Popup), touched.mock.calls.length]).toEqual([
    true,
    true,
    0,
  ]);

  const { goback } = m.uiMgr.getUI(PageAbove)?.ui ?? {};
  const { x, y } = goback?.toStage(goback.width / 2, goback.height / 2) ?? { x: 0, y: 0 };
  await tap(x, y);
  frames(5, 200);
  await tap(375, 600);
  expect([m.uiMgr.isShowing(Page), m.uiMgr.isShowing(Popup), touched.mock.calls.length]).toEqual([
    false,
    true,
    1,
  ]);

  await m.common_tab.showAbove(Page, above);
  await open();
  expect([m.uiMgr.isShowing(Page), m.uiMgr.isShowing(Popup), log]).toEqual([false, false, ['show bag']]);
});
