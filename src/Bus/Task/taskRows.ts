import type { IT_mission } from '#tables';

/** The row of a task of any line. */
export const taskRow = (id: number): IT_mission | undefined => m.st.table.cfg_mission.rows.get(String(id));

export const taskName = (id: number): string => taskRow(id)?.mis_name ?? '';
