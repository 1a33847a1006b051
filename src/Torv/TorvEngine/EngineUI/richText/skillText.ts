import type { TableRows } from '#src/Bus/Store/TableRows';
import { Language } from '#src/Const/Language';
import { FormulaUtil } from '#src/Torv/TorvCore/utils/FormulaUtil';

/**
 * A skill's description at a level and a gene star: "{lv}" and "{star}", then what it takes from the tables, then
 * its formulas.
 */
export function convertSkillDesByLv(text: string | null | undefined, level = 0, star = 0): string {
  if (!text) return m.st.getLanguage(Language.COM_NODES);
  let description = text;
  if (level !== 0) description = description.replaceAll('{lv}', String(level));
  const skillLevel = star >= 0 ? m.st.getGeneFuseItem(star)?.skill_lv : undefined;
  if (skillLevel !== undefined && skillLevel >= 0) {
    description = description.replaceAll('{star}', String(skillLevel));
  }
  return convertFormula(convertTable(description));
}

/** "#skillV2@icon-5#" as the field `icon` of row 5 of `cfg_skillV2`; nothing and a warning when there is none. */
export function convertTable<T>(text: T): T | string {
  if (typeof text !== 'string') return text;
  return text.replace(/#(\w+)@(\w+)-(\w+)#/g, (reference, name, field, id) => {
    const table: TableRows<object> | undefined = Reflect.get(m.st.table, `cfg_${name}`);
    const row = table?.rows.get(id);
    if (row && Object.hasOwn(row, field)) return String(Reflect.get(row, field));
    ELog.w(`No table holds "${reference}"`);
    return '';
  });
}

/** Each formula as its value, with two decimals at most. */
export function convertFormula<T>(text: T): T | string {
  if (typeof text !== 'string') return text;
  return text.replace(/`\$\{[^}]*\}`/g, (formula) =>
    String(Number(FormulaUtil.evalFormula(formula).toFixed(2))),
  );
}
