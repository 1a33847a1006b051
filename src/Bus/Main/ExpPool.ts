import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { Change } from './PlayerState';

/** Experience that no hero has taken yet. */
export class ExpPool {
  readonly poolExpChange = new Signal<Change>('poolExpChange');
  private exp_pool: number | undefined;

  get expPool(): number | undefined {
    return this.exp_pool;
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

  /** Experience that it still takes; without end once nobody can grow any more, and nobody minds what is lost. */
  getExpPoolRoom(): number {
    const most = this.getExpPoolMax();
    if (most === undefined || this.exp_pool === undefined || !this.isOfUse) return Infinity;
    return Math.max(0, most - this.exp_pool);
  }

  /** At least 80 %. */
  checkExpPoolisFull(): boolean {
    return this.isFilled(0.8);
  }

  checkExpPoolisFull2(): boolean {
    return this.isFilled(1);
  }

  /** Whether it is nearly full, or somebody can follow the best hero for nothing. */
  hasDot(): boolean {
    const isFree = ({ grade }: { readonly grade: number }): boolean =>
      grade < m.role_m.tallestLevel && m.st.GetRoleRankExp(grade) === 0;
    return this.checkExpPoolisFull() || (m.role_m.getRolesArr()?.some(isFree) ?? false);
  }

  /** False once nobody can grow any more: there would be no way to empty it. */
  private isFilled(share: number): boolean {
    const most = this.getExpPoolMax();
    if (most === undefined || this.exp_pool === undefined || this.exp_pool < most * share) return false;
    return this.isOfUse;
  }

  /** Some hero can still grow. */
  private get isOfUse(): boolean {
    return m.role_m.getRolesArr()?.some(({ grade }) => m.st.GetRoleRankData(grade + 1)) ?? false;
  }
}
