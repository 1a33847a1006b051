import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import type { AttrPairs } from '../ECS/Comps/SkillState';
import { FightDataUtil } from '../fightData/FightDataUtil';
import type { FightTurns } from '../running/FightTurns';
import { FIGHT_STATE } from '../running/fightState';
import type { FighterShares } from '../running/healthShares';
import { Inspiration } from './Inspiration';
import { WaveField } from './WaveField';

const { NONE, INIT_FIGHT_START, INIT_FIGHT_END, FIGHTING, FIGHT_END } = FIGHT_STATE;

/** The squad against wave after wave of monsters, until it has fallen or somebody stops it. */
export class BrushMonsterBattle {
  private fightState = NONE;
  private readonly setUps = new Latest();
  private readonly inspiration = new Inspiration();
  private readonly field: WaveField;
  private fightEndResolve: (() => void) | undefined;

  constructor(turns: FightTurns) {
    this.field = new WaveField(turns, () => this.onGone());
  }

  /**
   * Has the squad stand on a map and wait for the start; false when there is no such fight. A wave is [monster, count];
   * the next one comes when no more than `nextWaveLimitEnemyNum` enemies live, and the last one again and again.
   */
  async init(
    allWaveMids: readonly (readonly [number, number])[],
    mapId: number,
    onHpUpdate?: (shares: FighterShares) => void,
    nextWaveLimitEnemyNum = 2,
  ): Promise<boolean> {
    if (this.fightState === INIT_FIGHT_START) return false;
    const waves = allWaveMids.flatMap((wave) => (wave[1] > 0 && FightDataUtil.buildMonsterData(wave)) || []);
    if (waves.length === 0) {
      ELog.e('刷怪副本没有怪物');
      return false;
    }
    const isLatest = this.setUps.begin();
    this.fightState = INIT_FIGHT_START;
    const { inspiration } = this;
    const plan = { waves, nextWaveLimitEnemyNum, onHpUpdate, inspiration };
    let isReady = false;
    try {
      isReady = await this.field.startFight({ mapId, ...plan });
    } finally {
      if (isLatest()) this.fightState = isReady ? INIT_FIGHT_END : NONE;
    }
    return isReady;
  }

  /** Settles with true when the fight has ended, whoever ended it; with false at once when none waits for its start. */
  async start(): Promise<boolean> {
    if (this.fightState !== INIT_FIGHT_END) {
      ELog.w(`当前状态: ${FIGHT_STATE[this.fightState]}, 不能进入战斗`);
      return false;
    }
    this.fightState = FIGHTING;
    const isOver = new Promise<void>((settle) => {
      this.fightEndResolve = settle;
    });
    this.field.waves?.start(() => this.stopFight());
    await isOver;
    return true;
  }

  /** Adds [attribute, value] to each hero from the next wave on, until the end of the fight. */
  inspire(att: AttrPairs): void {
    this.inspiration.add(att);
  }

  /** Ends the fight at once; the fighters stay until `exitFight`. */
  stopFight(): void {
    ELog.i('刷怪战斗结束');
    this.inspiration.clear();
    this.field.waves?.halt();
    this.fightState = FIGHT_END;
    this.settle();
  }

  /** Takes the fight away, after it was stopped. */
  exitFight(): void {
    if (this.fightState !== FIGHT_END) {
      ELog.e('刷怪副本重复退出战斗');
      return;
    }
    this.setUps.end();
    this.fightState = NONE;
    void this.field.stopFight();
  }

  /** Also when another fight has taken its place. */
  private onGone(): void {
    if (this.fightState !== INIT_FIGHT_START) this.fightState = NONE;
    this.settle();
  }

  private settle(): void {
    const { fightEndResolve } = this;
    this.fightEndResolve = undefined;
    fightEndResolve?.();
  }
}
