import type { Lookups } from '#src/Bus/Store/Lookups';
import type { IT_rankingAward } from '#tables';
import { surpassed } from '../../Common/people/surpassed';

/** `type` of the rows that belong to the ranking. */
const ofCorps = 1;

/** What a count brings, the first place at the beginning. */
export function tiersOf({ table }: Pick<Lookups, 'table'>, activity: number): IT_rankingAward[] {
  const rows = [...table.cfg_rankingAward.rows.values()];
  return rows.filter(({ type, activity_id }) => type === ofCorps && activity_id === activity);
}

/** Place in that list of what somebody gets who takes part. */
export function tierOf(tiers: readonly IT_rankingAward[], isFirst: boolean, rank: number): number {
  return isFirst ? 0 : tiers.findIndex(({ over }, place) => place > 0 && surpassed(rank) >= over);
}
