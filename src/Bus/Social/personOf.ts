import type { Person } from '../Common/people/Person';

/** What the lists of this feature have in common. */
interface Entry {
  readonly role_id: number;
  readonly role_nickname: string;
  readonly hero_id: number;
  readonly role_lv: number;
  readonly role_state?: number;
}

export const personOf = ({ role_id, role_nickname, hero_id, role_lv, role_state }: Entry): Person => ({
  role_id,
  name: role_nickname,
  hero_id,
  level: role_lv,
  ...(role_state !== undefined && { away: role_state }),
});
