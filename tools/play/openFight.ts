import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { AutoFightAI } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/AutoFightAIV2';
import { FightLogUtil } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/FightLogUtil';
import { DeathWatch } from '#src/Bus/Battle/running/DeathWatch';
import { Rounds } from '#src/Bus/Battle/running/Rounds';
import type { AnyFight } from '../../server/fights/anyFight';
import { askReport } from './trialFight';

/**
 * Plays any fight at all. `isLocal`: the client fights it out itself, as it does with waves. The promise tells whether
 * it could be staged.
 */
export async function openFight(fight: AnyFight, isLocal = false): Promise<boolean> {
  const report = await askReport(fight);
  FightLogUtil.openLog = fight.log ?? false;
  const { map: mapId, place: mapPointIndex = 0, enemy } = fight;
  const common = {
    mapId,
    warHeros: report.war_heros,
    withFullScreenEffect: true,
    isMoveToStandBeforeReady: !isLocal,
    isShowLoading: false,
  };
  const isStaged = await ('classes' in enemy
    ? m.battle_m.initPvpCmdFight({ ...common, enemyTeamInfo: namedByClass(report.war_heros) })
    : m.battle_m.initCommandFight({ ...common, kind: 8, mapPointIndex }));
  if (!isStaged) return false;
  if (!isLocal) return m.battle_m.startCommandFight(report);
  fightItOut();
  return true;
}

const deaths = new DeathWatch();

/** Has those who stand ready decide for themselves, until one side is beaten or another fight begins. */
function fightItOut(): void {
  const { world } = m.ecsCtrl;
  const enemies = [...m.ecsCtrl.getEnemys()];
  const own = m.ecsCtrl.getSelfTeam().filter((hero) => !hero[EAFCompType.Fighter]?.isDead);
  let round = 0;
  const rounds = new Rounds(() => {
    const isOn = world && m.ecsCtrl.getEnemys()[0] === enemies[0];
    const left =
      isOn && AutoFightAI.brushFight([...own, ...enemies], own.length, enemies.length, world, round++);
    if (!left || left.selfTeamAllDead || left.remainEnemyCount === 0) rounds.stop();
  });
  deaths.start();
  m.battle_m.records.initBattleStat();
  rounds.start();
}

function namedByClass(heroes: Awaited<ReturnType<typeof askReport>>['war_heros']) {
  const named = heroes.flatMap(({ heroatt, hero_lvl: lvl }) =>
    heroatt ? [[heroatt.hid, { name: m.st.GetHeroData(heroatt.hero_id)?.name ?? '', lvl }] as const] : [],
  );
  return { playerInfo: { hid: 0 }, heroMap: new Map(named) };
}
