import type { vorlane_pt } from '#messages';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { Currencies } from './Currencies';

/** A value before and after; `old` is absent the first time. */
export interface Change {
  readonly old: number | undefined;
  readonly now: number;
}

/** Share of its health that each hero has, 0 to 1, by the hero's id. */
export type HpShares = Readonly<Record<string, number>>;

/** The player who is logged in. */
export class PlayerState extends Currencies {
  /** At each report, also when the power is the same. */
  readonly fightPowerChange = new Signal<Change>('fightPowerChange');
  readonly poolExpChange = new Signal<Change>('poolExpChange');
  readonly onSelfTeamHpChange = new Signal<HpShares>('onSelfTeamHpChange');
  /** Where a head picture is missing. */
  readonly default_skin = 'uiRes/headicon/head_icon.png';

  private headicon_id = 0;
  private nickname = '';
  private ply_id: number | undefined;
  private _fightPower: number | undefined;
  private exp_pool: number | undefined;
  private _hp_perc: HpShares = {};

  /** Unique; absent until the player is logged in. */
  get plyId(): number | undefined {
    return this.ply_id;
  }

  get nickName(): string {
    return this.nickname;
  }

  get headiconId(): number {
    return this.headicon_id;
  }

  get fightPower(): number | undefined {
    return this._fightPower;
  }

  /** Experience that no hero has taken yet. */
  get expPool(): number | undefined {
    return this.exp_pool;
  }

  get hp_perc(): HpShares {
    return this._hp_perc;
  }

  initPlayer(roleInfo: vorlane_pt.Pt_RoleInfo | null): void {
    if (!roleInfo) return;
    this.set_headiconId(roleInfo.headicon_id);
    this.set_nickName(roleInfo.nickname);
    this.setCurrencies(roleInfo.asset);
    this.set_fightPower(roleInfo.fighting);
    m.role_m.rolesMapInit(roleInfo.hero_list);
    this.resetHp();
    this.ply_id = roleInfo.role_id;
    m.setting_m.checkPlayerCache();
  }

  set_headiconId(id: number): void {
    this.headicon_id = id;
  }

  set_nickName(name: string): void {
    this.nickname = name;
  }

  _listenPowerChange(): void {
    m.netMgr.on(10010006, ({ data }) => this.set_fightPower(data.fighting));
  }

  set_fightPower(now: number): void {
    const old = this._fightPower;
    this._fightPower = now;
    this.fightPowerChange.dispatch({ old, now });
  }

  set_expPool(now: number): void {
    const old = this.exp_pool;
    this.exp_pool = now;
    this.poolExpChange.dispatch({ old, now });
  }

  /** Most experience that the pool holds; nothing for a level without a row. */
  getExpPoolMax(): number | undefined {
    return m.st.GetRoleRankLimit(m.role_m.tallestLevel);
  }

  /** At least 80 %. */
  checkExpPoolisFull(): boolean {
    return this.isPoolFilled(0.8);
  }

  checkExpPoolisFull2(): boolean {
    return this.isPoolFilled(1);
  }

  set_hp_perc(shares: HpShares): void {
    this._hp_perc = shares;
    this.onSelfTeamHpChange.dispatch(shares);
  }

  /** Every hero has his full health again. */
  resetHp(): void {
    this.set_hp_perc(Object.fromEntries(m.role_m.getAllHeroids()?.map((hid) => [hid, 1]) ?? []));
  }

  /** False once nobody can grow any more: there would be no way to empty it. */
  private isPoolFilled(share: number): boolean {
    const most = this.getExpPoolMax();
    if (most === undefined || this.exp_pool === undefined || this.exp_pool < most * share) return false;
    return m.role_m.getRolesArr()?.some(({ grade }) => m.st.GetRoleRankData(grade + 1)) ?? false;
  }
}
