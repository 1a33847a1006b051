/*
 * Drives the number pad, the combo box and the paged list through real layouts, with taps and
 * drags at stage positions. Each test starts from a fresh stage with the inputs layout on it,
 * fetches the script of a node with `getScript`, hooks spies to its callbacks and compares what
 * they were told with what is shown.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { loader, type Node, stage } from '#engine';
import { InputsLayout } from '#layouts/Dev/Inputs';
import { ListsLayout } from '#layouts/Dev/Lists';
import { GameConfig } from '#src/GameConfig';
import { drag, frames, openStage, tap } from '../../../test/stage';
import { CtrlListComp } from './CtrlListComp';
import { EComboxComp } from './EComboxComp';
import common from './feature';
import { NumInputComp } from './NumInputComp';

GameConfig.init([common]);

let ui: InputsLayout;

beforeEach(async () => {
  await openStage();
  await loader.load([...InputsLayout.files, ...ListsLayout.files]);
  ui = stage.addChild(new InputsLayout());
  frames();
});

async function tapOn(node: Node | null | undefined): Promise<void> {
  if (!node) throw new Error('nothing to tap');
  const { x, y } = node.toStage(node.width / 2, node.height / 2);
  await tap(x, y);
  // Frames have to pass after each tap, so that what it opened or closed is in place before the
  // next step looks at it.
  frames(2, 200);
}

test('keys type a number up to its limit, and a new one after they were closed', async () => {
  const { num_power: field, num_power_btnsBox: keys, num_power_numLabel: label } = ui;
  const input = field.getScript(NumInputComp);
  const [typed, done] = [vi.fn(), vi.fn()];
  Object.assign(input ?? {}, { inputCb: typed, okCb: done });
  const press = async (names: string): Promise<void> => {
    for (const name of names.split(' ')) await tapOn(keys.getChildByName(name));
  };
  await tapOn(field);
  await press('0 7 2 3 4 5');
  // The 7 replaces the leading 0, and 72345 would pass the limit, so 9999 is told instead.
  expect(typed.mock.calls.flat()).toEqual([0, 7, 72, 723, 7234, 9999]);
  await press('ok');
  expect([done.mock.lastCall, keys.parent?.visible]).toEqual([[9999], false]);
  await tapOn(field);
  await press('5');
  // After `ok` the next key starts a new number and does not add to 9999.
  expect(label.text).toBe('5');
  await tapOn(ui.txt_boss);
  // A tap elsewhere closes the keys too, but without another call of `okCb`.
  expect([keys.parent?.visible, done.mock.calls.length]).toEqual([false, 1]);
});

test('a choice is made once unless it may be repeated, and none while the box is switched off', async () => {
  const { combo_percent: box, combo_percent_list: list, combo_percent_selectBox: shown } = ui;
  const combo = box.getScript(EComboxComp);
  if (!combo) throw new Error('no script');
  const chosen = vi.fn();
  combo.init(chosen);
  combo.datas = [10, 20, 30].map((percent) => ({ label: `${percent}%` }));
  // The same row is picked twice; the second pick closes the list, yet `chosen` hears only of the
  // first.
  for (const index of [1, 1]) {
    await tapOn(box);
    expect(list.height).toBe(3 * 72);
    await tapOn(list.getCell(index));
    expect(list.visible).toBe(false);
  }
  expect(chosen.mock.calls).toEqual([[{ label: '20%' }, 1]]);
  expect(shown.getChildByName('label')).toMatchObject({ text: '20%' });
  combo.isRepeatable = true;
  await tapOn(box);
  await tapOn(list.getCell(1));
  expect(chosen).toHaveBeenCalledTimes(2);
  await tapOn(box);
  // Switching off closes the list that was just opened, and the tap that follows can't open it
  // again.
  combo.enable = false;
  await tapOn(box);
  expect(list.visible).toBe(false);
});

test('pages turn by finger, arrow and code, and each is told once', async () => {
  ui.remove();
  const { letters, letters_rightBtn, letters_dots } = stage.addChild(new ListsLayout());
  const pages = letters.getScript(CtrlListComp);
  const seen: number[] = [];
  pages?.onForcus((page) => seen.push(page));
  pages?.setListData(['a', 'b', 'c', 'd'].map((title) => ({ title })));
  frames();
  const { x, y } = letters.toStage(320, 90);
  await drag([x, y], [x - 60, y], [x - 120, y]);
  frames(4, 50);
  await tapOn(letters_rightBtn);
  pages?.forcusIndex(9);
  frames(4, 50);
  // The drag leads to page 1, the arrow to 2, and index 9 is held to the last page, 3. With pages
  // 640 wide, that one starts at 1920.
  expect(seen).toEqual([0, 1, 2, 3]);
  expect([letters_dots.selectedIndex, pages?.getList()?.scrollBar.value]).toEqual([3, 1920]);
});
