import { beforeEach, expect, it } from 'vitest';
import { vorlane_pt } from '#messages';
import { FUNC_OPEN_EVENT_KEY, type IFuncOpenEvent } from '#src/Const/playerEvents';
import { LEventMgr } from '#src/Torv/TorvEngine/Event/LEventMgr';
import { smallStore } from '../../../test/smallStore';
import { Heroes } from '../Role/Heroes';
import { OpenFunctions } from './OpenFunctions';

/** What is open to a player whose heroes have these levels. */
function functionsFor(...levels: number[]): OpenFunctions {
  m.role_m.rolesMapInit(levels.map((grade, id) => vorlane_pt.Pt_HeroMsg.create({ id, grade })));
  return new OpenFunctions();
}

/** Views in the order in which they have opened. */
let opened: number[];

beforeEach(() => {
  const st = smallStore({
    cfg_uiview: {
      1: {},
      2: { func_id: 20 },
      3: { func_id: 30 },
      4: { func_id: 40 },
      5: { switched: 1 },
      6: { func_id: 60 },
    },
    cfg_functionopen: {
      20: { type: 1, lvl_num: [2, 30] },
      30: { type: 1, lvl_num: [1, 40] },
      40: { type: 2, lvl_num: [1, 10], task_id: 5 },
      60: { type: 2, lvl_num: [1, 10] },
    },
  });
  const gEventMgr = new LEventMgr();
  opened = [];
  gEventMgr.on(FUNC_OPEN_EVENT_KEY, ({ view_id }: IFuncOpenEvent) => opened.push(view_id));
  Object.assign(m, {
    st,
    gEventMgr,
    role_m: new Heroes(),
    task_m: { taskIsComplete: () => false },
  });
});

it('opens what the heroes are strong enough for, and tells of it once', () => {
  const functions = functionsFor(35, 30, 12);
  functions.allFuncIsOpenInit();
  functions.allFuncIsOpenInit();
  expect(opened).toEqual([1, 2, 6]);
  expect(functions.filterOpenViewIds([6, 5, 4, 3, 2])).toEqual([6, 2]);
});

it('leaves alone what waits for a task or is switched by its feature', () => {
  const functions = functionsFor(35);
  functions.set_view_open(4, true);
  functions.set_is_open(5, true);
  functions.allFuncIsOpenInit();
  expect(functions.filterOpenViewIds([4, 5])).toEqual([4, 5]);
  expect(opened).toEqual([5, 1, 6]);
});

it('has no answer before the heroes are known', () => {
  const functions = new OpenFunctions();
  functions.allFuncIsOpenInit();
  expect([functions.isLimit(1, 1), opened]).toEqual([undefined, [1]]);
});
