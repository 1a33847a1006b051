import type { BossFightSetup } from './BossFight/BossBattle';
import { SingleBossBattle } from './BossFight/PersonBossFight';
import type { EnteringPlayer, PushedPlayer } from './BossFight/players';
import { MutiPlayerBossBattle, type SharedBossFightSetup } from './BossFight/WorldBossBattle';
import { CopyType } from './CopyType';
import { TaskFights } from './MainBattle/TaskFights';

type OnHpUpdate = BossFightSetup['onHpUpdate'];

/** Where the boss of a copy waits; the first one is the boss. */
interface BossCopy {
  readonly map_boss_id: number;
  readonly boss_id: readonly number[];
}

/**
 * Fights against bosses, which fall when their features say so. All starts tell whether the fight goes on; whoever
 * begins one leads back from it too.
 */
export abstract class BossFights extends TaskFights {
  private readonly mpBossBattle = new MutiPlayerBossBattle(this.turns);
  private readonly singleBossBattle = new SingleBossBattle(this.turns);

  startWorldBossFight(copyId: number): Promise<boolean> {
    const copy = m.st.getBossWorldOneData(copyId);
    return this.startCopy(copyId, copy, { kind: CopyType.WORLD_BB, svrUpdateHp: true });
  }

  startRadJunglBossFight(copyId: number): Promise<boolean> {
    const copy = m.st.table.cfg_instanceBossRadiation.rows.get(String(copyId));
    return this.startCopy(copyId, copy, { kind: CopyType.RADJUNGLE_COPY, svrUpdateHp: true });
  }

  startDpsBossFight(copyId: number, onHpUpdate?: OnHpUpdate): Promise<boolean> {
    const copy = m.st.getNeutralCopyItem(copyId);
    return this.startCopy(copyId, copy, { kind: CopyType.WORLD_BB, onHpUpdate });
  }

  /** `svrUpdateHp`: the server has the squad's health; else the fallen are up again at once. */
  startMutiPlayerBossFight(
    mapId: number,
    bossId: number,
    svrUpdateHp = true,
    onHpUpdate?: OnHpUpdate,
  ): Promise<boolean> {
    void this.stopAllFieldFight();
    return this.mpBossBattle.startFight({ mapId, bossId, svrUpdateHp, onHpUpdate });
  }

  /** Settles before the fight is set up: the boss's clock runs already. */
  async startPersonBB(copyId: number, onHpUpdate?: OnHpUpdate): Promise<void> {
    const copy = m.st.table.cfg_instanceBossPerson.rows.get(String(copyId));
    const [bossId] = copy?.monster_id ?? [];
    if (!copy || bossId === undefined) {
      ELog.e(`没有这个首领副本:${copyId}`);
      return;
    }
    const fieldIsLeft = this.stopAllFieldFight();
    const { map_boss_id: mapId } = copy;
    void this.singleBossBattle.startFight({ mapId, bossId, kind: CopyType.PERSON_BB, onHpUpdate });
    await fieldIsLeft;
  }

  startSingleBossFight(mapId: number, bossId: number, onHpUpdate?: OnHpUpdate): Promise<boolean> {
    void this.stopAllFieldFight();
    return this.singleBossBattle.startFight({ mapId, bossId, onHpUpdate });
  }

  /** What the server tells each second: of the player's own squad, and of all others by their ids. */
  onBossFightPlayersUpdate(
    own: PushedPlayer | null | undefined,
    others: ReadonlyMap<number, PushedPlayer>,
  ): void {
    this.mpBossBattle.onPlayerUpdate(own, others);
  }

  onBossFightPlayerEnter(players: readonly EnteringPlayer[]): void {
    this.mpBossBattle.onPlayerEnter(players);
  }

  onBossFightPlayerLeave(playId: number): void {
    this.mpBossBattle.onPlayerExit(playId);
  }

  /** Lets the boss fall; settles when the player has seen it. */
  onMutiPlayerBossDead(): Promise<void> {
    return this.mpBossBattle.onBossDead();
  }

  onDpsBossDead(): Promise<void> {
    return this.mpBossBattle.onBossDead();
  }

  onPersonBossDead(): Promise<void> {
    return this.singleBossBattle.onBossDead();
  }

  onSingleBossDead(): Promise<void> {
    return this.singleBossBattle.onBossDead();
  }

  /** Takes the fight away, after so many ms. */
  stopMpBossFight(delay?: number): Promise<void> {
    return this.mpBossBattle.stopFight(delay);
  }

  stopDpsBossFight(): Promise<void> {
    return this.mpBossBattle.stopFight();
  }

  stopPBFight(): Promise<void> {
    return this.singleBossBattle.stopFight();
  }

  stopSingleBossFight(delay?: number): Promise<void> {
    return this.singleBossBattle.stopFight(delay);
  }

  /** Without a row the player stays where he is. */
  private async startCopy(
    copyId: number,
    copy: BossCopy | undefined,
    mode: Omit<SharedBossFightSetup, 'mapId' | 'bossId'>,
  ): Promise<boolean> {
    const [bossId] = copy?.boss_id ?? [];
    if (!copy || bossId === undefined) {
      ELog.e(`没有这个首领副本:${copyId}`);
      return false;
    }
    void this.stopAllFieldFight();
    return this.mpBossBattle.startFight({ mapId: copy.map_boss_id, bossId, ...mode });
  }
}
