import { Language } from '#src/Const/Language';
import type { Attributes } from '../../Common/growth/Ladder';

/** What a drone gives all heroes, as rows of a page have it. */
export function droneGains(attributes: Attributes) {
  const everybody = m.st.getLanguage(Language.ASSASSIN_ALL_ROLE);
  return attributes.map(([id, value]) => ({
    name: everybody + (m.st.getRoleSumAttr(id)?.display_name ?? ''),
    add: ` +${value}`,
  }));
}
