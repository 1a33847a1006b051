import { beforeEach, expect, it } from 'vitest';
import { GameConfig } from '#src/GameConfig';
import { smallStore } from '../../../test/smallStore';
import { frames, tap } from '../../../test/stage';
import { openViews } from '../../../test/views';
import common from '../Common/feature';
import { EquipMeltUIView } from './EquipMeltUIView';
import { EquipModule } from './EquipModule';

const blade = 1;
const pieces = [1, 2, 3].map((id) => ({ id, item_id: blade }));
const sent: object[] = [];
/** What the server says to the next melting. */
let result = 1;

beforeEach(async () => {
  await openViews();
  GameConfig.init([common]);
  sent.length = 0;
  result = 1;
  const answers: Record<number, object> = {
    10060004: { melting_lvl: 1, melting_exp: 90, item_list: pieces },
    10060005: { melting_lvl: 2, melting_exp: 10, item_list: pieces.slice(0, 1) },
  };
  Object.assign(m, {
    st: smallStore({
      cfg_item: { [blade]: { rare: 1, src: '', sort: [0, 0] } },
      cfg_itemequip: { [blade]: { melting: 10 } },
      cfg_melting: { 1: { melting: 100 }, 2: { melting: 500 }, 3: { melting: 0 } },
    }),
    audioMgr: { effectOn: false },
    netMgr: {
      request: (id: number, request: object, onReply: (reply: object) => void) => {
        sent.push(request);
        onReply({ data: { res: { result: id === 10060005 ? result : 1 }, ...answers[id] } });
      },
    },
  });
  Object.assign(m, { equip_m: new EquipModule() });
});

it('melts what keeps its tick, and says before how far that leads', async () => {
  const view = await m.uiMgr.showUI(EquipMeltUIView);
  if (!view) throw new Error('The furnace is closed.');
  const { goodsList, addExpNum, add_rank, melt_sure, melt_lvl } = view.ui;
  const touch = async (index: number): Promise<void> => {
    const place = goodsList.getCell(index)?.toStage(46, 46);
    if (place) await tap(place.x, place.y);
    frames(2);
  };
  await expect.poll(() => frames(30, 50) ?? addExpNum.text).toContain('30');
  expect([add_rank.visible, add_rank.text]).toEqual([true, '+1']);
  for (const index of [0, 1, 2]) await touch(index);
  expect([addExpNum.text, add_rank.visible]).toEqual(['本次回收值：0', false]);
  await touch(1);
  const { x, y } = melt_sure.toStage(50, 40);
  const only = { item_list: [{ id: 2, item_id: blade }] };
  // a refusal has the pieces asked for again, and leaves the player's choice
  result = 2;
  await tap(x, y);
  await expect.poll(() => frames(30, 50) ?? sent.slice(-2)).toEqual([only, { melting: 1 }]);
  expect(addExpNum.text).toBe('本次回收值：10');
  result = 1;
  await tap(x, y);
  frames(2);
  expect(sent.at(-1)).toEqual(only);
  await expect.poll(() => frames(2) ?? melt_lvl.text).toContain('2');
});
