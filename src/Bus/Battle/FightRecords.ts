import type { FightKind } from './CopyType';
import { buffLog } from './ECS/Systems/AutoFightSys/buffs/buffLog';
import type { SpecialEfConfig } from './rules/SpecialEfConfig';

/** What a fighter has done in a fight. */
export interface IBattleStat {
  hurt: number;
  bear: number;
  heal: number;
}

/** What a won fight has brought. */
export interface GainedGoods {
  readonly coins: readonly (readonly [type: number, amount: number])[];
  readonly goods: readonly (readonly [item: number, count: number])[];
}

/** What is noted of the present fight, and of the last one that was won. */
export class FightRecords {
  readonly specialEfConfig: SpecialEfConfig = {
    canShow: false,
    max_sef_time: 0,
    now_sef_time: 0,
    sef_cd: 0,
    sef_now_cd: 0,
  };
  private readonly _battleStat = new Map<number, IBattleStat>();
  private curGainGood: GainedGoods = { coins: [], goods: [] };

  /** Counts anew for all who fight now. */
  initBattleStat(): void {
    this.clearBattleStat();
    for (const { id } of [...m.ecsCtrl.getSelfTeam(), ...m.ecsCtrl.getEnemys()]) {
      this._battleStat.set(id, { hurt: 0, bear: 0, heal: 0 });
    }
  }

  clearBattleStat(): void {
    this._battleStat.clear();
  }

  getStatByEntityId(id: number): IBattleStat | undefined {
    return this._battleStat.get(id);
  }

  setcurGainGood(coins: GainedGoods['coins'] = [], goods: GainedGoods['goods'] = []): void {
    this.curGainGood = { coins, goods };
  }

  getCurGainGood(): GainedGoods {
    return this.curGainGood;
  }

  /** Portraits of big skills show in the kinds whose row says so. */
  checkAndSetSpecialEfShow(kind: FightKind | undefined): void {
    this.specialEfConfig.canShow = Boolean(kind && m.st.getCopyOneData(kind)?.special_eff);
  }

  /** For those who look for a mistake: from now on the log tells what becomes of buffs. */
  enableBuffLog(): void {
    buffLog.enabled = true;
  }
}
