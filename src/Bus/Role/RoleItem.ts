import type { vorlane_pt } from '#messages';

/** One hero of the player. What he wears and what that makes of him comes after the login. */
export interface RoleItem {
  /** Unique. */
  readonly h_id: number;
  /** Class. */
  readonly role_id: number;
  /** Place in the squad, from 0. */
  readonly index: number;
  grade: number;
  h_name: string;
  /** Fight power. */
  h_power?: number;
  attrlist?: readonly vorlane_pt.Pt_AttList[];
  equips?: readonly vorlane_pt.Pt_EquipList[];
  /** Top-grade attributes of all that he wears. */
  superNum?: number;
}

/** A hero as the login and the creation tell of him. */
export function toRoleItem({ id, hero_id, index_id, grade, hero_name }: vorlane_pt.Pt_HeroMsg): RoleItem {
  return { h_id: id, role_id: hero_id, index: index_id - 1, grade, h_name: hero_name };
}
