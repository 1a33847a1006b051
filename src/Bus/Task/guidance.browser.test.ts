import { expect, it, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { smallStore } from '../../../test/smallStore';
import { goTo } from './guidance';
import { MainTasks } from './MainTasks';
import { TaskStatus } from './taskTypes';

it('ends a guide to what the player has done meanwhile', async () => {
  const task = { mis_line: 1, progress_detection: [1], guide_type: [4], guide_parameter: [[1800]] };
  const main = new MainTasks();
  const run = Promise.withResolvers<void>();
  const progress = (cur_num: number) =>
    vorlane_pt.Pt_task_doing.create({ t_id: 1, pt_cur: [{ type: 1, cur_num }] });
  const stop = vi.fn(() => run.resolve());
  Object.assign(m, {
    st: smallStore({ cfg_mission: { 1: task } }),
    YMain: {},
    main_m: {},
    nGuide: { runTasksByIds: () => run.promise, stop },
    task_m: { changed: main.changed, taskIsComplete: (id: number) => main.taskIsComplete(id) },
  });
  main.setMainTask(main.getMainTaskItem(1, TaskStatus.ACCEPT));
  const led = goTo(1);
  main.updateMainTask(progress(0));
  expect(stop).not.toHaveBeenCalled();
  main.updateMainTask(progress(1));
  await led;
  expect(stop).toHaveBeenCalledOnce();
});

it('tells the story of a task once, however often it is tapped', async () => {
  const told = Promise.withResolvers<void>();
  const request = vi.fn();
  const startup = vi.fn(async () => {
    story.isUnderWay = true;
  });
  const story = { isUnderWay: false, startup, finish: () => told.promise };
  Object.assign(m, {
    st: smallStore({ cfg_mission: { 1: { guide_type: [5], guide_parameter: [[7]] } } }),
    story_m: story,
    main_m: { showMainScene: () => {} },
    netMgr: { request },
  });
  const taps = [goTo(1), goTo(1)];
  told.resolve();
  await Promise.all(taps);
  expect([startup, request].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
