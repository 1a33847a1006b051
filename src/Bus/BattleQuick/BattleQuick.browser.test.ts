import { beforeEach, expect, test } from 'vitest';
import common from '#src/Bus/Common/feature';
import { GameConfig } from '#src/GameConfig';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { smallStore } from '../../../test/smallStore';
import { letPass } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { BattleQuickModel } from './BattleQuickModel';
import { BattleQuickDialog } from './view/BattleQuickDialog';

GameConfig.init([common]);

const [info, fight] = [10320001, 10320002];

interface Asked {
  readonly id: number;
  readonly answer: (data: object) => void;
  readonly keepSilent: () => void;
}

let asked: Asked[];
let questions: number;
const ids = (): number[] => asked.map(({ id }) => id);

/** Two battles a day: the first is free, the second costs 20 of 30 diamonds. */
beforeEach(async () => {
  await openViews();
  asked = [];
  questions = 0;
  const request = (id: number, _: object, reply: (told: object) => void, keepSilent: () => void): void => {
    const answer = (data: object): void => reply({ data: { res: { result: 1 }, ...data } });
    asked.push({ id, answer, keepSilent });
  };
  Object.assign(m, {
    st: smallStore({
      cfg_item: { 1: { src: '', rare: 1 } },
      cfg_quickbattle: {
        1: {
          time: 7200,
          time_limit: 10_800,
          use_num: [[0, 2]],
          buff_add: [],
          use_cost: [
            [1, 0],
            [2, 20],
          ],
        },
      },
    }),
    netMgr: { request },
    vip: { vipGrade: 0 },
    bag_m: { beginDraw: () => () => {} },
    common_tips: { showTipsDialog: () => questions++ },
    YMain: {
      coinItemChange: new Signal('coinItemChange'),
      getCurrencyItemByType: () => ({ num: 30 }),
      checkExpPoolisFull: () => false,
    },
  });
  Object.assign(m, { battle_q: new BattleQuickModel() });
});

test('one battle is fought at a time, and after a silent one the next waits for its price', async () => {
  const view = await m.uiMgr.showUI(BattleQuickDialog);
  const { btn_ok, btnprice, remianNum } = view?.ui ?? {};
  const press = (): Promise<void> => {
    btn_ok?.emit('click');
    return letPass(150);
  };
  const answer = (data: object): Promise<void> => {
    asked.at(-1)?.answer(data);
    return letPass(150);
  };
  await answer({ innum: 0, total: 5 });
  expect([btn_ok?.label, btnprice?.visible, remianNum?.text]).toEqual(['免费', false, '2']);

  for (let tap = 0; tap < 3; tap++) await press();
  expect(ids()).toEqual([info, fight]);
  asked.at(-1)?.keepSilent();
  await letPass(150);
  await press();
  expect(ids()).toEqual([info, fight, info]);
  // it was fought all the same
  await answer({ innum: 1, total: 6 });
  expect([btn_ok?.label, btnprice?.visible, remianNum?.text]).toEqual(['', true, '1']);

  // nobody pays a price that has just come up under his finger
  await press();
  expect(ids()).toHaveLength(3);
  await letPass(600);
  await press();
  await answer({ err_type: 2, innum: 1 });
  expect(questions).toBe(1);
  await letPass(300);
  await press();
  expect(ids()).toEqual([info, fight, info, fight, fight]);
});
