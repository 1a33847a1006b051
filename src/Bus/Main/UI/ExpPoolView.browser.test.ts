import { expect, test, vi } from 'vitest';
import { realClock } from '#engine';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { smallStore } from '../../../../test/smallStore';
import { frames, letPass, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';

/** Level at which a rank ends. */
const last = 10;

test('whoever taps on at the end of a rank stays on the page; a calm tap leads to the next rank', async () => {
  await openViews();
  const hero = { h_id: 1, role_id: 1, index: 0, h_name: '铁壁', grade: last - 3 };
  const roleDataChange = new Signal('hero');
  const showMilitaryView = vi.fn();
  const levels = Array.from({ length: last + 1 }, (_, i) => [i + 1, { exp: i + 1 === last ? 0 : 5 }]);
  Object.assign(m, {
    st: smallStore({ cfg_herolvl: Object.fromEntries(levels) }),
    YMain: { poolExpChange: new Signal('pool'), expPool: 100, getExpPoolMax: () => 100 },
    ueMgr: { show() {} },
    military: { showMilitaryView },
    role_m: {
      roleDataChange,
      nextRoleChange: new Signal('next'),
      getRolesArr: () => [hero],
      getRoleEquipBySlot: () => undefined,
      squadRoom: 1,
      get tallestLevel() {
        return hero.grade;
      },
      async RoleUpateRank() {
        hero.grade++;
        roleDataChange.dispatch();
        // the news of the level comes before the answer
        await pause(100, realClock);
        return true;
      },
    },
  });
  const { ExpPoolUIView } = await import('./ExpPoolView');
  const view = await m.uiMgr.showUI(ExpPoolUIView);
  frames();
  const button = view?.ui.list_hero.cells[0]?.getChildByName('btn');
  const { x, y } = button?.toStage(90, 40) ?? { x: 0, y: 0 };
  for (let taps = 0; taps < 10; taps++) {
    await tap(x, y);
    await letPass(250);
    frames();
  }
  expect([hero.grade, button?.label, showMilitaryView.mock.calls.length]).toEqual([last, '前往进阶', 0]);
  await letPass(1000);
  await tap(x, y);
  expect(showMilitaryView).toHaveBeenCalledOnce();
});
