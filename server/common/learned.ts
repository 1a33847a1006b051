import type { Lookups } from '#src/Bus/Store/Lookups';
import type { Pairs } from '#src/Its/Goods';

/** What a passive skill adds to its hero at a level. */
export function learned(st: Lookups, skill: number | undefined, level: number): Pairs {
  const gives = st.getSkillItem(skill)?.permanent_attribute ?? [];
  return gives.map(([id, value]) => [id, value * level]);
}
