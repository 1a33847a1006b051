import type { vorlane_pt } from '#messages';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { Currencies } from './Currencies';

/** A value before and after; `old` is absent the first time. */
export interface Change {
  readonly old: number | undefined;
  readonly now: number;
}

/** Share of its health that each hero has, 0 to 1, by the hero's id. */
export type HpShares = Readonly<Record<string, number>>;

/** The player who is logged in, and how he and his heroes do. */
export class PlayerState {
  /** At each report, also when the power is the same. */
  readonly fightPowerChange = new Signal<Change>('fightPowerChange');
  readonly onSelfTeamHpChange = new Signal<HpShares>('onSelfTeamHpChange');
  /** Unique; absent until the player is logged in. */
  plyId: number | undefined;
  nickName = '';
  headiconId = 0;
  private _fightPower: number | undefined;
  private _hp_perc: HpShares = {};

  constructor(private readonly coins: Pick<Currencies, 'setCurrencies'>) {}

  get fightPower(): number | undefined {
    return this._fightPower;
  }

  get hp_perc(): HpShares {
    return this._hp_perc;
  }

  /** Takes over what the login tells. */
  initPlayer(roleInfo: vorlane_pt.Pt_RoleInfo | null): void {
    if (!roleInfo) return;
    this.headiconId = roleInfo.headicon_id;
    this.nickName = roleInfo.nickname;
    m.vip.set_vipGrade(roleInfo.vip_grade);
    m.vip.set_vipExp(roleInfo.vip_exp);
    this.coins.setCurrencies(roleInfo.asset);
    this.set_fightPower(roleInfo.fighting);
    m.role_m.rolesMapInit(roleInfo.hero_list);
    this.resetHp();
    this.plyId = roleInfo.role_id;
    m.setting_m.checkPlayerCache();
  }

  _listenPowerChange(): void {
    hear(10010006, ({ fighting }) => this.set_fightPower(fighting));
  }

  set_fightPower(now: number): void {
    const old = this._fightPower;
    this._fightPower = now;
    this.fightPowerChange.dispatch({ old, now });
  }

  set_hp_perc(shares: HpShares): void {
    this._hp_perc = shares;
    this.onSelfTeamHpChange.dispatch(shares);
  }

  /** Every hero has his full health again. */
  resetHp(): void {
    this.set_hp_perc(Object.fromEntries(m.role_m.getAllHeroids()?.map((hid) => [hid, 1]) ?? []));
  }
}
