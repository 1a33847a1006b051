import { FUNC_OPEN_EVENT_KEY } from '#src/Const/playerEvents';
import type { IT_functionopen } from '#tables';

/** Functions of this type open by the heroes' levels alone. */
const byLevel = 1;

/** Which views the player may open already. */
export class OpenFunctions {
  private readonly funcOpenMap = new Map<number, boolean>();

  get_is_open(viewId: number): boolean {
    return this.funcOpenMap.get(viewId) ?? false;
  }

  /** Opens or closes a view, and tells of an opening; no answer changes nothing. */
  set_is_open(viewId: number, isOpen: boolean | null | undefined): void {
    if (isOpen === null || isOpen === undefined || this.funcOpenMap.get(viewId) === isOpen) return;
    this.funcOpenMap.set(viewId, isOpen);
    if (isOpen) m.gEventMgr.event(FUNC_OPEN_EVENT_KEY, { view_id: viewId });
  }

  /** The same, and nobody hears of it. */
  set_view_open(viewId: number, isOpen: boolean): void {
    this.funcOpenMap.set(viewId, isOpen);
  }

  filterOpenViewIds(viewIds: readonly number[] | null | undefined): number[] {
    return viewIds?.filter((id) => this.get_is_open(id)) ?? [];
  }

  /** Whether enough heroes have reached a level; no answer before the heroes are known. */
  isLimit(lv: number, minMeetNum: number): boolean | undefined {
    const heroes = m.role_m.getRolesArr();
    return heroes && heroes.filter(({ grade }) => grade >= lv).length >= minMeetNum;
  }

  /** Whether a function opens by level. */
  isOpen(funcId: number): boolean | undefined {
    return this.meetsLevel(m.st.table.cfg_functionopen?.rows.get(String(funcId)));
  }

  /** The same for functions that also wait for a task; no answer until it is done. */
  isOpen2(funcId: number): boolean | undefined {
    const row = m.st.table.cfg_functionopen?.rows.get(String(funcId));
    const isMet = this.meetsLevel(row);
    return isMet && row?.task_id ? m.task_m.taskIsComplete(row.task_id) || undefined : isMet;
  }

  /** Works out for every view whether it is open; those that are switched by their feature stay as they are. */
  allFuncIsOpenInit(): void {
    for (const { id, func_id, switched } of m.st.table.cfg_uiview?.rows.values() ?? []) {
      if (switched) continue;
      if (!func_id) this.set_is_open(id, true);
      else if (m.st.table.cfg_functionopen?.rows.get(String(func_id))?.type === byLevel) {
        this.set_is_open(id, this.isOpen(func_id));
      } else this.set_is_open(id, this.isOpen2(func_id));
    }
  }

  private meetsLevel(row: IT_functionopen | undefined): boolean | undefined {
    if (!row?.lvl_num) return false;
    const [heroes, level] = row.lvl_num;
    return this.isLimit(level, heroes);
  }
}
