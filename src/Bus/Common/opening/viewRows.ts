import type { IT_uiview } from '#tables';

type Method = (...args: readonly unknown[]) => unknown;

/** A method of the module that a view belongs to; nothing when there is no such module or method. */
export function methodOf({ module }: IT_uiview, name: string | undefined): Method | undefined {
  const feature: unknown = module && Reflect.get(m, module);
  const method: unknown = feature && name && Reflect.get(Object(feature), name);
  return typeof method === 'function' ? (...args) => Reflect.apply(method, feature, args) : undefined;
}

/** When a function that is still closed will open; empty when no level opens it. */
export function openingOf({ func_id }: IT_uiview): string {
  const [, level] = m.st.table.cfg_functionopen.rows.get(String(func_id))?.lvl_num ?? [];
  return level && m.st.GetRoleRankData(level) ? `，${level}级开启` : '';
}
