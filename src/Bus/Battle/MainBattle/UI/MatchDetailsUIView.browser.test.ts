import { expect, test, vi } from 'vitest';
import common from '#src/Bus/Common/feature';
import { GameConfig } from '#src/GameConfig';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { smallStore } from '../../../../../test/smallStore';
import { letPass } from '../../../../../test/stage';
import { openViews } from '../../../../../test/views';

GameConfig.init([common]);

test('the next stage begins by itself, but not while the party asks whether the player is ready', async () => {
  await openViews();
  const party: { lessTime: number | undefined } = { lessTime: 20 };
  const startBattle = vi.fn();
  Object.assign(m, {
    st: smallStore({
      cfg_instanceplot: { 1: { boss: [] } },
      cfg_viplv: { 3: { auto_challenge: [1] } },
    }),
    battle_m: {
      curBattleIdChange: new Signal('stage'),
      getCurBattleId: () => 1,
      getCurBattleName: () => '',
      startBattle,
    },
    role_m: { onRoleUpGrade: new Signal('level'), getRolesArr: () => [] },
    team_m: { party },
    vip: { isOpen: true, vipGrade: 3, getAutoVipLv: () => 3 },
  });
  const { MatchDetailsUIView } = await import('./MatchDetailsUIView');
  await m.uiMgr.showUI(MatchDetailsUIView);
  await letPass(7000);
  expect(startBattle).not.toHaveBeenCalled();
  party.lessTime = undefined;
  await letPass(5000);
  expect(startBattle).toHaveBeenCalledOnce();
});
