import { Language } from '#src/Const/Language';
import { format } from '#src/Torv/TorvCore/utils/format';

/** Says which level a hero lacks, by his military rank and the level in it. */
export function lacksLevel(level: number): string {
  const { name = '', rank_lvl = level } = m.st.GetRoleRankData(level) ?? {};
  const { COM_LACKLEVEL, COM_GRADE } = Language;
  return format(m.st.getLanguage(COM_LACKLEVEL), name + format(m.st.getLanguage(COM_GRADE), rank_lvl));
}
