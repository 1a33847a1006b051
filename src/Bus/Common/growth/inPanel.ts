import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import type { Attributes } from './Ladder';
import { panelGains } from './panelValues';

/** Tells what a step makes of a hero: his class multiplies what all others gain alike. Nothing without a next step. */
export function inPanel(hid: number, now: Attributes, next: Attributes | undefined): string {
  const { role_id, attrlist } = m.role_m.getRoleById(hid) ?? {};
  if (!next || !attrlist) return '';
  const values = new Map(attrlist.map(({ att_id, att_value }) => [att_id, att_value]));
  // rounding may leave nothing
  const gains = panelGains(values, now, next).filter(([, more]) => more > 0);
  const texts = gains.map(([id, more]) => {
    const { name, val = '' } = returnAttrValItem(id, more);
    return `${name}+${val}`;
  });
  return texts.length > 0 ? `${m.st.getProfessionName(role_id)}实际提升：${texts.join('  ')}` : '';
}
