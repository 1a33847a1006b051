import { CopyType } from '../CopyType';
import type { FightTurns } from '../running/FightTurns';
import type { BossFightSetup } from './BossBattle';
import { SingleBossBattle } from './PersonBossFight';
import { MutiPlayerBossBattle, type SharedBossFightSetup } from './WorldBossBattle';

export type OnHpUpdate = BossFightSetup['onHpUpdate'];

/** Where the boss of a copy waits; the first one is the boss. */
interface BossCopy {
  readonly map_boss_id: number;
  readonly boss_id: readonly number[];
}

/**
 * Fights against bosses, which fall when their features say so. All starts tell whether the fight goes on; whoever
 * begins one leads back from it too.
 */
export class BossFights {
  /** Fights in which others take part. */
  readonly shared: MutiPlayerBossBattle;
  readonly single: SingleBossBattle;

  constructor(turns: FightTurns) {
    this.shared = new MutiPlayerBossBattle(turns);
    this.single = new SingleBossBattle(turns);
  }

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
    return this.shared.startFight({ mapId, bossId, svrUpdateHp, onHpUpdate });
  }

  async startPersonBB(copyId: number, onHpUpdate?: OnHpUpdate): Promise<boolean> {
    const copy = m.st.table.cfg_instanceBossPerson.rows.get(String(copyId));
    const [bossId] = copy?.monster_id ?? [];
    if (!copy || bossId === undefined) {
      ELog.e(`没有这个首领副本:${copyId}`);
      return false;
    }
    const { map_boss_id: mapId } = copy;
    return this.single.startFight({ mapId, bossId, kind: CopyType.PERSON_BB, onHpUpdate });
  }

  startSingleBossFight(mapId: number, bossId: number, onHpUpdate?: OnHpUpdate): Promise<boolean> {
    return this.single.startFight({ mapId, bossId, onHpUpdate });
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
    return this.shared.startFight({ mapId: copy.map_boss_id, bossId, ...mode });
  }
}
