import { beforeEach, expect, it, vi } from 'vitest';
import { registerClass } from '#engine';
import { CustomEventType } from '#src/Const/CustomEventType';
import { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { Toast } from '#src/core/utils/Toast';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { smallStore } from '../../../../test/smallStore';
import { frames } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { EComboxComp } from '../../Common/EComboxComp';
import { TriggleBoxComp } from '../../Common/TriggleBoxComp';
import { VipControl } from '../VipControl';
import { VipFuntionTip } from './VipFuntionTip';

const player = { Diamond: 1000, goldCoin: 0, left: 5, get_is_open: () => true, getCopyChallengeNum: () => 0 };
const told = vi.fn();
const [warned, praised] = [vi.fn(), vi.fn()];

beforeEach(async () => {
  await openViews();
  registerClass('Bus/Common/TriggleBoxComp', TriggleBoxComp);
  registerClass('Bus/Common/EComboxComp', EComboxComp);
  const price = Array.from({ length: 6 }, (_, i): [number, number] => [i + 1, 10]);
  const st = smallStore({
    cfg_viplv: {
      0: { lvl: 0 },
      1: { lvl: 1, auto_inspire: [[ECopy.WorldBoss, ECopy.Dungeons]] },
      2: { lvl: 2, vip_challenge: [[ECopy.Dungeons, 3]], auto_inspire: [[ECopy.WorldBoss, ECopy.Dungeons]] },
    },
    cfg_inspire: { 1: { inspire1: price, property: [] }, 3: { inspire1: price, property: [] } },
  });
  Object.assign(st, { getLanguage: String });
  Object.assign(player, { Diamond: 1000, getCopyChallengeNum: () => player.left, left: 5 });
  Object.assign(m, { st, YMain: player, vip: new VipControl(new TorvApp()) });
  Object.assign(Toast, { Show: praised, showWarn: warned });
  for (const mock of [told, warned, praised]) mock.mockReset();
});

async function open(copyId: ECopy) {
  await m.vip.openVipFuntion(copyId, told);
  await frames(1);
  const { ui } = m.uiMgr.getUI(VipFuntionTip) ?? {};
  if (!ui) throw new Error('The popup does not show.');
  const isOn = (box: typeof ui.times_switch) => box.getScript(TriggleBoxComp)?.isTriggle;
  return { ui, isOn };
}

it('refuses what a higher grade opens, and has it as soon as that grade is reached', async () => {
  m.vip.set_vipGrade(1);
  const { ui, isOn } = await open(ECopy.Dungeons);
  ui.times_switch.emit('click');
  expect([isOn(ui.times_switch), ui.title2.visible, m.vip.getTimesChallengeStatus(ECopy.Dungeons)]).toEqual([
    false,
    true,
    0,
  ]);
  expect([warned, praised, told].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 0]);
  m.vip.set_vipGrade(2);
  m.gEventMgr.event(CustomEventType.VIP_GRADE_CHANGE, 2);
  ui.times_switch.emit('click');
  expect([isOn(ui.times_switch), ui.title2.visible, m.vip.getTimesChallengeStatus(ECopy.Dungeons)]).toEqual([
    true,
    false,
    3,
  ]);
  expect(told).toHaveBeenCalledWith(
    ECopy.Dungeons,
    expect.objectContaining({ isAutoAction: true, percent: 3 }),
  );
});

it('prices all entries of a fight, and one while none is left', async () => {
  m.vip.set_vipGrade(2);
  const { ui, isOn } = await open(ECopy.Dungeons);
  const cost = () => ui.inspireCost.text;
  const costs = [cost()];
  ui.times_switch.emit('click');
  costs.push(cost());
  player.left = 0;
  await open(ECopy.Dungeons);
  costs.push(cost());
  expect(costs).toEqual(['50', '150', '50']);
  praised.mockReset();
  for (let tap = 0; tap < 2; tap++) ui.times_switch.emit('click');
  expect([isOn(ui.times_switch), warned.mock.calls.length, praised.mock.calls.length]).toEqual([false, 1, 1]);
});

it('doesn’t encourage on credit, and keeps each instance to itself', async () => {
  m.vip.set_vipGrade(2);
  player.Diamond = 49;
  const { ui, isOn } = await open(ECopy.WorldBoss);
  expect([ui.box_times.visible, ui.line_one.visible]).toEqual([false, false]);
  ui.inspire_switch.emit('click');
  expect([isOn(ui.inspire_switch), told.mock.calls.length, warned.mock.calls.length]).toEqual([false, 0, 1]);
  player.Diamond = 50;
  ui.inspire_switch.emit('click');
  const paid = expect.objectContaining({ isAutoAction: true, percent: 5, countDiamonds: 5 });
  expect(told).toHaveBeenCalledWith(ECopy.WorldBoss, paid);
  await open(ECopy.Dungeons);
  expect(isOn(ui.inspire_switch)).toBe(false);
  await open(ECopy.WorldBoss);
  expect(isOn(ui.inspire_switch)).toBe(true);
});

it('stays shut before the player has come as far', async () => {
  Object.assign(m, { YMain: { ...player, get_is_open: () => false } });
  await m.vip.openVipFuntion(ECopy.Dungeons, told);
  expect(praised).toHaveBeenCalledWith(String(Language.SHOP_FUNC_OPEN_TIPS));
  expect(m.uiMgr.isShowing(VipFuntionTip)).toBe(false);
});
