import { fightPower } from '#src/Bus/Common/growth/fightPower';
import { awakeSkills } from '#src/Bus/mecha/refining';
import type { Lookups } from '#src/Bus/Store/Lookups';
import type { Pairs } from '#src/Its/Goods';
import { learning } from '../../content/tables/kit/attributes';
import type { GoodsRecord } from '../game/PlayerRecord';

/** A piece of gear by what makes it its own. */
type Piece = Pick<GoodsRecord, 'base_id' | 'refine_attr' | 'high_arr'>;

/** What a piece gives whoever wears it. */
export function attributesOf(st: Lookups, { base_id, refine_attr, high_arr }: Piece): Pairs {
  const own = [...refine_attr, ...high_arr];
  return [
    ...(st.getEquipItem(base_id)?.base_attribute ?? []),
    ...own.map(({ attr_id, attr_val }): [number, number] => [attr_id, attr_val]),
  ];
}

/** Skills of a piece: its own, and those that refining has woken. */
export function skillsOf(st: Lookups, { base_id, refine_attr }: Piece): number[] {
  const refining = st.getItemEquipRefineData(base_id);
  const awake = refining ? awakeSkills(refining, refine_attr) : [];
  return [...(st.getEquipItem(base_id)?.equip_skill ?? []), ...awake];
}

/** What a piece is worth alone; heroes put on what is worth more. */
export function scoreOf(st: Lookups, piece: Piece): number {
  const attributes = attributesOf(st, piece);
  // it makes nobody stronger, but without points for it a pet would be worth less than none
  const taught = attributes.find(([id]) => id === learning)?.[1] ?? 0;
  return fightPower(attributes) + Math.round(taught / 100);
}
