import { FightLogUtil } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/FightLogUtil';
import type { TrialFight } from '../../server/fights/trialFight';
import { askReport } from './trialFight';

/** Plays any fight at all. The promise tells whether it could be staged. */
export async function openFight(fight: TrialFight): Promise<boolean> {
  const report = await askReport(fight);
  FightLogUtil.openLog = fight.log ?? false;
  const { map: mapId, place: mapPointIndex = 0, enemy } = fight;
  const common = {
    mapId,
    warHeros: report.war_heros,
    withFullScreenEffect: true,
    isMoveToStandBeforeReady: true,
    isShowLoading: false,
  };
  const isStaged = await ('classes' in enemy
    ? m.battle_m.initPvpCmdFight(common)
    : m.battle_m.initCommandFight({ ...common, kind: 8, mapPointIndex }));
  return isStaged && m.battle_m.startCommandFight(report);
}
