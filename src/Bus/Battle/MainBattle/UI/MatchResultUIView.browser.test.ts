import { expect, test, vi } from 'vitest';
import common from '#src/Bus/Common/feature';
import { closeWindows } from '#src/Bus/Common/pages/closeWindows';
import { WarRes } from '#src/Const/warResults';
import { GameConfig } from '#src/GameConfig';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { smallStore } from '../../../../../test/smallStore';
import { openViews } from '../../../../../test/views';
import { MatchResultUIView } from './MatchResultUIView';

GameConfig.init([common]);

test('whoever goes elsewhere from the result has left the fight, too', async () => {
  await openViews();
  Object.assign(m, {
    st: smallStore({ cfg_instanceplot: { 1: {} } }),
    battle_m: { warRes: WarRes.lost, getCurBattleId: () => 1 },
    vip: {},
    ueMgr: { show() {}, hide() {} },
    common_tab: { hideETabView() {} },
  });
  const turnBackCb = vi.fn();
  await openWith(MatchResultUIView, { turnBackCb });
  expect(turnBackCb).not.toHaveBeenCalled();
  closeWindows();
  closeWindows();
  expect(turnBackCb).toHaveBeenCalledOnce();
});
