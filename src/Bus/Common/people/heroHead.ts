import type { RoleItem } from '../../Role/RoleItem';

/** A hero's head as cells show it, with his military rank and the level within it. */
export function heroHead({ role_id, grade }: Pick<RoleItem, 'role_id' | 'grade'>) {
  const level = m.st.GetRoleRankData(grade);
  return {
    skin: m.st.GetHeroHeadRes(role_id) ?? m.YMain.default_skin,
    rank_bg: level ? m.st.getRankRes(level.rank) : '',
    lv: String(level?.rank_lvl ?? ''),
  };
}
