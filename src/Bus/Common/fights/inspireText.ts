/** What inspires by a row of `cfg_inspire` give the squad, "生命、攻击+30%"; empty without any. */
export function inspireText(row: number, count: number): string {
  const { property = [] } = m.st.getInspireData(row) ?? {};
  if (count === 0 || property.length === 0) return '';
  const names = property.slice(0, 2).map(([id]) => m.st.getRoleSumAttr(id)?.display_name.slice(0, 2) ?? '');
  return `${names.join('、')}+${count}0%`;
}
