import { gameClock } from '#engine';
import { ON_ENEMY_DEAD } from '#src/Const/fightEvents';
import { General } from '#src/Const/General';

/** Seconds for which the squad stands ready. */
const countDown = 3;

/** Plays a layer of the experience dungeon, as far as it is a fight. */
export class WaveRehearsal {
  kills = 0;

  constructor(
    /** Row of `cfg_instanceBrushMonster`. */
    private readonly layer: number,
    /** Until it ends, when that isn't the layer's own time. */
    private readonly seconds?: number,
  ) {}

  /** False when it could not be set up. */
  async start(): Promise<boolean> {
    const { battle_m, gEventMgr, st, YMain } = m;
    const row = st.table.cfg_instanceBrushMonster.rows.get(String(this.layer));
    if (!row) throw new Error(`There is no layer ${this.layer}.`);
    const waves = row.afk_monster.map(([, monster, count]) => [monster, count] as const);
    const onHp = (shares: Parameters<typeof YMain.set_hp_perc>[0]) => YMain.set_hp_perc(shares);
    const isReady = await battle_m.brushFight.init(waves, row.map_afk, onHp, st.generalCfg(General.nextWave));
    if (!isReady) return false;
    gEventMgr.on(ON_ENEMY_DEAD, this.count, this);
    battle_m.showFightCountDown(countDown, () => void this.fight(this.seconds ?? row.challenge_time));
    return true;
  }

  /** Back to the idle field, at any time. */
  async leave(): Promise<void> {
    m.gEventMgr.off(ON_ENEMY_DEAD, this.count, this);
    gameClock.clear(this, this.stop);
    this.stop();
    m.battle_m.brushFight.exitFight();
    await m.battle_m.showMatchUI();
  }

  private async fight(seconds: number): Promise<void> {
    gameClock.once(1000 * seconds, this, this.stop);
    const isFought = await m.battle_m.brushFight.start();
    console.log(isFought ? `${this.kills} kills` : 'no fight');
    await this.leave();
  }

  private stop(): void {
    m.battle_m.brushFight.stopFight();
  }

  private count({ mIds = [] }: { readonly mIds?: readonly number[] | undefined }): void {
    this.kills += mIds.length;
  }
}
