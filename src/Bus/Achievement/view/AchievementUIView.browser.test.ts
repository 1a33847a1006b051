import { expect, test, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { smallStore } from '../../../../test/smallStore';
import { frames, letPass, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { AchievementModule } from '../AchievementModule';

const res = vorlane_pt.ResData.create({ result: 1 });
const step = (achieve_id: number, num: number) => vorlane_pt.Pt_achievement.create({ achieve_id, num });

test('a step takes the place of the last one, and a tap that was meant for that leads nowhere', async () => {
  await openViews();
  let steps = [step(1, 0), step(3, 5)];
  const openViewById = vi.fn();
  const showGainGoods = vi.fn(async (_goods: object, _closed: () => void) => {});
  const row = { type: 1, condition: 1002, condition_para: 5, target: 7 };
  Object.assign(m, {
    netMgr: {
      request: vi.fn((id: number, _payload: object, answer: (message: object) => void) => {
        const next = { res, achieve_id: 3, next_achieve_item: step(4, 5) };
        const data = id === 10460002 ? vorlane_pt.Sc_10460002.create(next) : undefined;
        answer({ data: data ?? vorlane_pt.Sc_10460001.create({ res, achieve_list: steps }) });
      }),
    },
    main_m: { openViewById },
    common_popUp_m: { showGainGoods },
    st: smallStore({
      cfg_achievement: {
        1: { ...row, des: 'a' },
        3: { ...row, des: 'b' },
        4: { ...row, des: 'c', pre_achieve: 3, condition_para: 9 },
      },
    }),
  });
  Object.assign(m, { achievement_m: new AchievementModule() });
  const { AchievementUIView } = await import('./AchievementUIView');
  const view = await m.uiMgr.showUI(AchievementUIView);
  if (!view) throw new Error('The page does not show.');
  const settle = async (ms = 500) => {
    await letPass(ms);
    frames(2);
  };
  const titles = () => view.ui.achieveList.cells.map((cell) => cell.getChildByName('title').text);
  const press = () => {
    const { x, y } = view.ui.achieveList.cells[0]?.toStage(556, 98) ?? { x: 0, y: 0 };
    return tap(x, y);
  };
  await settle();
  expect(titles()).toEqual(['b', 'a']);

  await press();
  await press();
  await settle();
  expect(titles()).toEqual(['c', 'a']);
  showGainGoods.mock.lastCall?.[1]();
  await press();
  expect(openViewById).not.toHaveBeenCalled();

  steps = [step(1, 5), step(4, 6)];
  await m.achievement_m.model.send_Get_Achieved();
  await settle(1000);
  expect(titles()).toEqual(['c', 'a']);
  await press();
  expect(openViewById).toHaveBeenCalledOnce();
});
