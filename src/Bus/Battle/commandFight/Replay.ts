import { gameClock, stage } from '#engine';
import type { vorlane_pt } from '#messages';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { AnimComp } from '../ECS/Comps/AnimComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { AutoFightAI } from '../ECS/Systems/AutoFightSys/AutoFightAIV2';
import { SkillEffectPlayer } from '../SkillEffectPlayer';
import type { SpecialEfConfig } from '../SpecialEfConfig';
import type { Sides } from './Sides';

/** Shares of their health that fighters have left, by hero or monster. */
export type FighterShares = Readonly<Record<string, number>>;

export interface ReplayWatcher {
  readonly onHp?: ((shares: FighterShares) => void) | undefined;
  readonly onEnd: () => void;
}

/** ms of a round. */
const roundTime = 100;
/** So many rounds long the squad may end what it does after the last blow. */
const mostRest = 11;

/** Plays the rounds of a report. They go by the time of the game: what a slow frame missed follows at once. */
export class Replay {
  private round = 0;
  private rest = 0;
  private isPlaying = false;

  /** `ms` is the time since the last round; below 0 the first one waits. */
  constructor(
    private readonly sides: Sides,
    private readonly rounds: readonly vorlane_pt.Pt_b[],
    private readonly budget: SpecialEfConfig | undefined,
    private readonly watcher: ReplayWatcher,
    private ms = 0,
  ) {}

  start(): void {
    this.isPlaying = true;
    gameClock.everyFrame(this, this.onFrame);
  }

  stop(): void {
    this.isPlaying = false;
    gameClock.clear(this, this.onFrame);
  }

  private onFrame(ms: number): void {
    this.ms += ms;
    while (this.isPlaying && this.ms >= roundTime) {
      this.ms -= roundTime;
      this.battleFightLoopV2();
    }
  }

  private battleFightLoopV2(): void {
    const round = this.rounds[this.round];
    if (round) this.play(round);
    else if (++this.rest >= mostRest || this.isAtRest()) {
      ELog.i('战斗结束');
      this.stop();
      this.watcher.onEnd();
    }
  }

  private play(round: vorlane_pt.Pt_b): void {
    const { sides, budget, watcher } = this;
    const { world } = m.ecsCtrl;
    if (!world) return;
    SkillEffectPlayer.coolDownSpecialEfCd(m.battle_m.specialEfConfig, roundTime);
    sides.createMonsterFighter(round.pch);
    AutoFightAI.playOnRoundV2(sides.fighters, sides.byNumber, round, this.round++, world, budget);
    watcher.onHp?.(sharesOf(sides.fighters));
  }

  /** Whether the squad has ended its last clips; a hidden page shows none. */
  private isAtRest(): boolean {
    return !stage.visible || this.sides.heroes.map(rest).every(Boolean);
  }
}

/** Somebody whose clip has ended stands still; true when he does. */
function rest({ [EAFCompType.Animation]: anim, [EAFCompType.Fighter]: fighter }: IEntity): boolean {
  if (!anim || anim.lastAnimName === anim.idleType) return true;
  if (!AnimComp.checkEndAnimType(anim, anim.lastAnimName)) return false;
  if (!fighter?.isDead) AnimComp.setAnimType(anim, anim.idleType);
  return true;
}

function sharesOf(fighters: readonly IEntity[]): FighterShares {
  return Object.fromEntries(
    fighters.flatMap((entity) => {
      const id = RoleInfoComp.getHeroId(entity);
      const data = entity[EAFCompType.Fighter]?.baseData;
      return id && data ? [[id, data.now_hp / data.hp]] : [];
    }),
  );
}
