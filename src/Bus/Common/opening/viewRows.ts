import type { IT_uiview } from '#tables';

type Method = (...args: readonly unknown[]) => unknown;

/** A method of the module that a view belongs to; nothing when there is no such module or method. */
export function methodOf({ module }: IT_uiview, name: string | undefined): Method | undefined {
  const feature: unknown = module && Reflect.get(m, module);
  const method: unknown = feature && name && Reflect.get(Object(feature), name);
  return typeof method === 'function' ? (...args) => Reflect.apply(method, feature, args) : undefined;
}

/** When a view that is still closed will open; empty when no level opens it. Views that their feature opens ask that. */
export function openingOf(row: IT_uiview | undefined): string {
  const text = levelText(row);
  return text && `，${text}`;
}

/** The same as a note of its own. */
export function levelText(row: IT_uiview | undefined): string {
  if (!row) return '';
  const [, byFunction] = m.st.table.cfg_functionopen.rows.get(String(row.func_id))?.lvl_num ?? [];
  const level = byFunction ?? Number(methodOf(row, 'getOpenLevel')?.());
  return level && m.st.GetRoleRankData(level) ? `${level}级开启` : '';
}
