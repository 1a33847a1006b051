import { beforeEach, expect, test, vi } from 'vitest';
import { loader, stage } from '#engine';
import { MainViewLayout } from '#layouts/Scenes/MainView';
import common from '#src/Bus/Common/feature';
import { MainViewState } from '#src/Const/MainViewState';
import { GameConfig } from '#src/GameConfig';
import { frames } from '../../../../../test/stage';
import { openViews } from '../../../../../test/views';
import { BtnItem } from '../../BtnItem';
import { SideButtons } from './SideButtons';

GameConfig.init([common]);

let ui: MainViewLayout;

beforeEach(async () => {
  await openViews();
  Object.assign(m, { ueMgr: { show() {}, hide() {} } });
  await loader.load(MainViewLayout.files);
  ui = stage.addChild(new MainViewLayout());
});

const button = (id: number, fixed: 0 | 1) =>
  new BtnItem({ id, name: `${id}`, fixed, view_id: id, local: 3, show: 2, sort: id }, () => !fixed);

test('a folded column keeps the fixed buttons, and tells what waits behind the others', async () => {
  const main = [button(1, 1), button(2, 1), button(3, 0)];
  const draw = (): void => sides.show({ main }, MainViewState.MAIN_CITY, false, true);
  const sides = new SideButtons(ui, () => {}, draw);
  draw();
  const { left_btn_list, left_open, left_open_dot } = ui;
  left_open.emit('click');
  await vi.waitFor(() => {
    frames(1, 100);
    expect(left_btn_list.cells).toHaveLength(2);
  });
  expect(left_open_dot.visible).toBe(true);
  left_open.emit('click');
  expect([left_btn_list.cells.length, left_open_dot.visible]).toEqual([3, false]);
});

test('buttons that need two columns stand in one as soon as the screen is long enough', () => {
  const main = Array.from({ length: 9 }, (_, i) => button(i + 1, 1));
  const draw = (): void => sides.show({ main }, MainViewState.MAIN_CITY, false, true);
  const sides = new SideButtons(ui, () => {}, draw);
  const columns = [1334, 1667].map((height) => {
    Object.assign(ui, { width: 750, height });
    frames();
    if (height === 1334) draw();
    return ui.left_btn_list.repeatX;
  });
  expect(columns).toEqual([2, 1]);
});
