import type { vorlane_pt } from '#messages';
import { AutoFightAI } from '../ECS/Systems/AutoFightSys/AutoFightAIV2';
import type { SpecialEfConfig } from '../rules/SpecialEfConfig';
import { type FighterShares, sharesOf } from '../running/healthShares';
import { Rounds, roundTime } from '../running/Rounds';
import { Rest } from '../running/rest';
import { SkillEffectPlayer } from '../skillEffects/SkillEffectPlayer';
import type { Sides } from './Sides';

export interface ReplayWatcher {
  readonly onHp?: ((shares: FighterShares) => void) | undefined;
  readonly onEnd: () => void;
}

/** Plays the rounds of a report. */
export class Replay {
  private round = 0;
  private readonly rest = new Rest();
  private readonly clock = new Rounds(() => this.battleFightLoopV2());

  constructor(
    private readonly sides: Sides,
    private readonly rounds: readonly vorlane_pt.Pt_b[],
    private readonly budget: SpecialEfConfig | undefined,
    private readonly watcher: ReplayWatcher,
  ) {}

  /** The first round comes after `delay` ms more. */
  start(delay?: number): void {
    this.clock.start(delay);
  }

  stop(): void {
    this.clock.stop();
  }

  private battleFightLoopV2(): void {
    const round = this.rounds[this.round];
    if (round) this.play(round);
    else if (this.rest.isOver(this.sides.heroes)) {
      ELog.i('战斗结束');
      this.stop();
      this.watcher.onEnd();
    }
  }

  private play(round: vorlane_pt.Pt_b): void {
    const { sides, budget, watcher } = this;
    const { world } = m.ecsCtrl;
    if (!world) return;
    if (budget) SkillEffectPlayer.coolDownSpecialEfCd(budget, roundTime);
    sides.createMonsterFighter(round.pch);
    AutoFightAI.playOnRoundV2(sides.fighters, sides.byNumber, round, this.round++, world, budget);
    watcher.onHp?.(sharesOf(sides.fighters));
  }
}
