import { beforeEach, expect, test, vi } from 'vitest';
import { Box, Panel, set } from '#engine';
import common from '#src/Bus/Common/feature';
import { LayerType } from '#src/Const/LayerType';
import { GameConfig } from '#src/GameConfig';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { getItem, setItem } from '#src/Torv/TorvCore/utils/localItems';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { frames, letPass, tap } from '../../../test/stage';
import { openViews } from '../../../test/views';
import type { GuideStep } from './guideSteps';
import { NewerGuide } from './NewerGuide';
import { GuideUIView } from './UI/GuideUIView';

GameConfig.init([common]);

const tapped = vi.fn();

function button(name: string, place: object): Box {
  const node = set(new Box(), { name, width: 100, height: 50, ...place });
  node.on('click', () => tapped(name), node);
  return node;
}

/** A button at the top, and one of twice its size that shows at 150, 500 in a panel that was scrolled. */
class PageUIView extends UIPanel<Box> {
  static readonly _name = 'PageUIView';
  override layerType = LayerType.PageLayer;
  override ui = new Box();

  override afterInit(): void {
    const list = this.ui.addChild(
      set(new Panel(), { name: 'list', x: 100, y: 400, width: 500, height: 300 }),
    );
    list.scroll = 'vertical';
    list.addChild(button('far', { x: 50, y: 300, scaleX: 2, scaleY: 2 }));
    list.addChild(set(new Box(), { y: 1000, width: 10, height: 10 }));
    this.ui.addChild(button('near', { x: 0, y: 0 }));
    frames();
    list.scrollBar.value = 200;
  }
}

let guide: NewerGuide;

beforeEach(async () => {
  await openViews();
  tapped.mockClear();
  guide = new NewerGuide(new TorvApp());
  await m.uiMgr.showUI(PageUIView);
});

const finger = (path: string, view = 'PageUIView'): GuideStep => ({ cmd: 'finger', args: ['0', view, path] });

/** Begins a run, which has ended when the result says so. */
async function begin(...steps: GuideStep[]): Promise<{ isOver: boolean }> {
  const run = { isOver: false };
  void guide.runTasks([{ name: '', steps, shipDelay: 0 }], 0, true, 1800).then(() => {
    run.isOver = true;
  });
  await vi.waitFor(() => expect(m.uiMgr.isShowing(GuideUIView)).toBe(true));
  await letPass(100);
  frames();
  return run;
}

test('a scaled control in a scrolled list takes the tap at its edge, and nothing beside it does', async () => {
  const run = await begin(finger('list/far'), finger('near'));
  for (const [x, y] of [
    [50, 25],
    [145, 550],
    [355, 550],
  ] as const)
    await tap(x, y);
  expect(tapped.mock.calls).toEqual([]);
  await tap(345, 595);
  await letPass(400);
  expect(tapped.mock.calls).toEqual([['far']]);
  await tap(50, 25);
  await letPass(100);
  expect(tapped.mock.calls).toEqual([['far'], ['near']]);
  expect(run.isOver).toBe(true);
  expect(getItem('hasShowOnceInMain')).toBe('1800');
});

test('whoever skips has the screen back, and sees no further step', async () => {
  setItem('hasShowOnceInMain', '1800');
  const run = await begin(finger('near'), finger('list/far'));
  await tap(665, 182);
  await letPass(100);
  expect(run.isOver).toBe(true);
  expect(getItem('hasShowOnceInMain')).toBe('0');
  await tap(250, 550);
  expect(tapped.mock.calls).toEqual([['far']]);
});

test('a step whose view does not come is left out', async () => {
  await begin(finger('any', 'MissingUIView'), finger('near'));
  await letPass(4200);
  frames();
  await tap(250, 550);
  await tap(50, 25);
  expect(tapped.mock.calls).toEqual([['near']]);
});

test('while something lies over the control, the guide is out of the way', async () => {
  const run = await begin(finger('near'));
  const message = set(button('message', {}), { width: 750, height: 300 });
  m.gLayerMgr.addNodeToLayer(message, LayerType.PopUpUILayer);
  frames(2);
  await tap(250, 550);
  await tap(50, 25);
  expect(tapped.mock.calls).toEqual([['far'], ['message']]);
  message.destroy();
  frames(2, 200);
  await tap(250, 550);
  await tap(50, 25);
  await letPass(100);
  expect(tapped.mock.calls.slice(2)).toEqual([['near']]);
  expect(run.isOver).toBe(true);
});
