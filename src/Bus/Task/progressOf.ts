/** How far a promotion task has come, and how pages write it. Only the present one has progress. */
export function progressOf(id: number): { readonly text: string; readonly isEnough: boolean } {
  const { curMtTaskData: task, doingMtTaskData: doing } = m.military;
  const needed = m.st.getMissonItem(id)?.progress_detection[0];
  if (!needed) return { text: '', isEnough: false };
  const isPresent = task?.t_id === id && doing?.t_id === id;
  const count = (isPresent && doing.pt_cur[0]?.cur_num) || 0;
  return { text: `(${count}/${needed})`, isEnough: count >= needed };
}
