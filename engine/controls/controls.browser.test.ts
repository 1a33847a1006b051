import { beforeEach, expect, test, vi } from 'vitest';
import {
  Box,
  Button,
  Check,
  FrameAnimation,
  frameSets,
  gameClock,
  ProgressBar,
  Slider,
  set,
  stage,
  Tab,
} from '#engine';
import { drag, frames, openStage, tap } from '../../test/stage';

beforeEach(openStage);

const place = { x: 100, y: 100, width: 200, height: 60 };

test('a disabled button is silent and covers what lies under it; a grey one answers', async () => {
  const below = set(stage.addChild(new Box()), { width: 750, height: 1334 });
  const closed = vi.fn();
  below.on('click', closed, below);
  const button = set(stage.addChild(new Button()), place);
  const pressed = vi.fn();
  button.on('click', pressed, button);
  button.disabled = true;
  await tap(150, 130);
  expect([closed.mock.calls.length, pressed.mock.calls.length, button.display.grey]).toEqual([0, 0, true]);
  button.disabled = false;
  button.grey = true;
  await tap(150, 130);
  expect(pressed).toHaveBeenCalledTimes(1);
  button.touchable = false;
  await tap(150, 130);
  expect(closed).toHaveBeenCalledTimes(1);
});

test('a check tells taps, and is already flipped then; code is silent', async () => {
  const check = set(stage.addChild(new Check()), place);
  const told: boolean[] = [];
  check.on('change', () => told.push(check.selected), check);
  check.selected = true;
  await tap(150, 130);
  expect(told).toEqual([false]);
});

test('a slider holds to range and steps, tells real changes, and follows the finger', async () => {
  const slider = set(stage.addChild(new Slider()), place);
  const told: number[] = [];
  slider.on('change', () => told.push(slider.value), slider);
  slider.step = 5;
  slider.value = 31;
  slider.value = 30;
  slider.max = 20;
  slider.value = Number.NaN;
  expect(told).toEqual([30, 20, 0]);
  await drag([110, 130], [150, 130], [200, 130]);
  expect(slider.value).toBe(10);
});

test('a progress bar shows a share, whatever it is given', () => {
  const bar = new ProgressBar();
  const given: unknown[] = [0.3, 7, -1, 'x', null];
  expect(given.map((value) => Object.assign(bar, { value }).value)).toEqual([0.3, 1, 0, 0, 0]);
});

test('a tab tells each change once, by tap and by code', async () => {
  const tab = set(stage.addChild(new Tab()), { count: 3, gap: 10 });
  for (const item of tab.children) set(item, { width: 90, height: 60 });
  const told: number[] = [];
  tab.on('change', (index: number) => told.push(index), tab);
  tab.selectedIndex = 1;
  frames();
  await tap(150, 30);
  await tap(250, 30);
  tab.selectedIndex = -1;
  expect(told).toEqual([1, 2, -1]);
});

test('an animation ends once on its last frame; a manual one moves by its owner alone', async () => {
  frameSets.make('three', ['a.png', 'b.png', 'c.png']);
  const animation = stage.addChild(new FrameAnimation());
  set(animation, { interval: 10, loop: false, source: 'three' });
  const ended = vi.fn();
  animation.on('complete', ended, animation);
  animation.play();
  await vi.waitFor(() => expect(animation.playing).toBe(true));
  gameClock.pause();
  frames(5);
  expect(animation.index).toBe(0);
  gameClock.resume();
  frames(10);
  expect([ended.mock.calls.length, animation.index]).toEqual([1, 2]);
  animation.manual = true;
  animation.play();
  frames(5);
  animation.step();
  expect(animation.index).toBe(1);
});

test('an animation that is destroyed off the stage stands still', () => {
  frameSets.make('two', ['a.png', 'b.png']);
  const animation = set(new FrameAnimation(), { interval: 10, source: 'two' });
  animation.play();
  expect(animation.playing).toBe(true);
  animation.destroy();
  frames(1, 10);
  expect(animation.index).toBe(0);
});
