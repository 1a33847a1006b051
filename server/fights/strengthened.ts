import type { Pairs } from '#src/Its/Goods';
import {
  attack,
  attackRate,
  baseAttack,
  baseHp,
  hp,
  hpRate,
  nowHp,
} from '../../content/tables/kit/attributes';
import type { Member } from '../common/squad';

/** What each rate raises of what a hero has in the end, and of what buffs reckon it from anew. */
const raised = new Map([
  [hpRate, [hp, nowHp, baseHp]],
  [attackRate, [attack, baseAttack]],
]);

/** A hero as he is for one fight, with rates in 1/10000 on top, each so many times. */
export function strengthened(member: Member, rates: Pairs, times = 1): Member {
  const attributes = new Map(member.attributes);
  for (const [rate, value] of rates) {
    for (const id of raised.get(rate) ?? []) {
      attributes.set(id, Math.round((attributes.get(id) ?? 0) * (1 + (value * times) / 10_000)));
    }
  }
  return { ...member, attributes };
}
