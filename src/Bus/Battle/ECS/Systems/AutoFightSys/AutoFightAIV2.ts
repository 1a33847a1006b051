import type { vorlane_pt } from '#messages';
import { host } from '#src/Bus/Battle/rules/FightHost';
import type { SpecialEfConfig } from '#src/Bus/Battle/rules/SpecialEfConfig';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { EAFCompType } from '../../Const/CompType';
import { FightLogUtil } from './FightLogUtil';
import { atOnce } from './rounds/atOnce';
import { beginRound, dealFighterDead } from './rounds/begin';
import { playCommand } from './rounds/command';
import { _checkAllFighterLifeInfo, type FightLifeInfo } from './rounds/deaths';
import { dealSkillHit, decide } from './rounds/decide';

const { Fighter } = EAFCompType;

/** Plays fights, 100 ms a round: what fighters decide here, or what a report has them do. */
export class AutoFightAI {
  /** A round of the idle field, where own heroes are up again at once. Enemies come first in the list. */
  static fieldFight(
    fighters: readonly IEntity[],
    world: ECSWorld,
    round: number,
    budget?: SpecialEfConfig,
  ): FightLifeInfo {
    playLocalRound(fighters, world, round, true, budget);
    const own = fighters.filter((entity) => entity[Fighter]?.campType === 1).length;
    return _checkAllFighterLifeInfo(fighters, own, fighters.length - own, true);
  }

  /** A round against waves of monsters, where the fallen stay down. */
  static brushFight(
    fighters: readonly IEntity[],
    selfCount: number,
    enemyCount: number,
    world: ECSWorld,
    round: number,
    budget?: SpecialEfConfig,
  ): FightLifeInfo {
    playLocalRound(fighters, world, round, false, budget);
    return _checkAllFighterLifeInfo(fighters, selfCount, enemyCount, false);
  }

  /** A round of a report; `byNumber` has its fighters by their numbers. */
  static playOnRoundV2(
    fighters: readonly IEntity[],
    byNumber: ReadonlyMap<number, IEntity>,
    { r, pcs }: vorlane_pt.Pt_b,
    round: number,
    world: ECSWorld,
    budget?: SpecialEfConfig,
    ms = 100,
  ): void {
    host.random.seed = r;
    FightLogUtil.beginRound(round, byNumber);
    const { stood, living } = beginRound(fighters, ms);
    for (const [i, command] of pcs.entries()) {
      const place = `round:${round},commandIndex:${i}`;
      playCommand(command, { world, fighters, byNumber, living, budget, place });
      FightLogUtil.compare(command.fight_log, byNumber);
    }
    AutoFightAI.dealCmdDeadFighter(stood);
    FightLogUtil.endRound(round);
  }

  /** Cleans up after those who died in a round, and tells of the enemies among them. */
  static dealCmdDeadFighter(fighters: readonly IEntity[]): void {
    const enemies = dealFighterDead(fighters).filter((entity) => entity[Fighter]?.campType === 2);
    if (enemies.length > 0) host.show.fallen(enemies);
  }
}

/** Each fighter decides in turn, and acts; the hits that are due land before or after the dead are cleaned up. */
function playLocalRound(
  fighters: readonly IEntity[],
  world: ECSWorld,
  round: number,
  hitsFirst: boolean,
  budget?: SpecialEfConfig,
): void {
  const { stood, living } = beginRound(fighters);
  const acts = atOnce(living, world, budget);
  for (const fighter of living) decide(fighter, living, world, round, acts);
  if (hitsFirst) dealSkillHit(living, acts);
  dealFighterDead(stood);
  if (!hitsFirst) dealSkillHit(living, acts);
}
