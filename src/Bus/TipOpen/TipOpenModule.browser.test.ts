import { beforeEach, expect, test, vi } from 'vitest';
import common from '#src/Bus/Common/feature';
import { FUNC_OPEN_EVENT_KEY, LOGIN_END_EVENT } from '#src/Const/playerEvents';
import { GameConfig } from '#src/GameConfig';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { smallStore } from '../../../test/smallStore';
import { frames, letPass, tap } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { OpenWithIconView } from './OpenWithIconView';
import { TipOpenModule } from './TipOpenModule';

GameConfig.init([common]);

beforeEach(async () => {
  await openViews();
  vi.spyOn(AudioManager.ins, 'playEffect').mockReturnValue();
  const st = smallStore({
    cfg_uiview: { 1: { func_id: 1, btnId: 1 }, 2: { func_id: 2 }, 3: { func_id: 3 }, 4: {} },
    cfg_functionopen: {
      1: { name: '锻造', open_type: 2 },
      2: { name: '聊天', open_type: 2 },
      3: { name: '邮件', open_type: 1 },
    },
    cfg_mainuibutton: { 1: { local: 1, sort: 3 } },
  });
  const tip_open_m = new TipOpenModule(new TorvApp());
  Object.assign(m, { st, tip_open_m, ueMgr: { show() {} }, YMain: { isLoginEnd: false } });
  tip_open_m.afterStart();
});

const open = (...ids: number[]): void => {
  for (const view_id of ids) m.gEventMgr.event(FUNC_OPEN_EVENT_KEY, { view_id });
};

/** The function on the card that shows. */
const shown = (): string | undefined => {
  const view = m.uiMgr.sigUICache.get(OpenWithIconView._name);
  return view instanceof OpenWithIconView && view.isShow() ? view.ui.open_name.text : undefined;
};

test('functions that open together are announced one after the other, once the player is in the game', async () => {
  open(1);
  m.gEventMgr.event(LOGIN_END_EVENT);
  open(4, 3, 1, 2, 1);
  await vi.waitFor(() => expect(shown()).toBe('锻造'));
  frames(20, 100);
  await vi.waitFor(() => expect(shown()).toBe('聊天'));
  frames(20, 100);
  expect(shown()).toBeUndefined();
});

test('the icon flies to where the button stands; a tap ends the notice at once, and the next one starts anew', async () => {
  m.gEventMgr.event(LOGIN_END_EVENT);
  open(1, 2);
  await vi.waitFor(() => expect(shown()).toBe('锻造'));
  const { showImg, popView } = m.uiMgr.getUI(OpenWithIconView)?.ui ?? {};
  // a third of its way
  frames(13, 100);
  expect(showImg?.x).toBeCloseTo(370 + (390 + 55 - 370) / 3);
  expect(showImg?.y).toBeCloseTo(515 + (1230 + 55 - 515) / 3);
  await tap(375, 100);
  await vi.waitFor(() => expect(shown()).toBe('聊天'));
  expect([showImg?.x, showImg?.y, popView?.alpha, popView?.visible]).toEqual([370, 515, 1, true]);
});

test.each(['resolve', 'reject'] as const)(
  'what opens on an occasion is announced after it: %s',
  async (end) => {
    m.gEventMgr.event(LOGIN_END_EVENT);
    const { promise, ...ends } = Promise.withResolvers<void>();
    m.tip_open_m.waitFor(promise);
    open(1);
    await letPass(100);
    expect(shown()).toBeUndefined();
    ends[end]();
    await vi.waitFor(() => expect(shown()).toBe('锻造'));
  },
);
