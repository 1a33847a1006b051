import { set } from '#engine';
import { TaskProgressViewLayout } from '#layouts/Scenes/Task/TaskProgressView';
import { Colors } from '#src/Const/Colors';
import { PopupView } from '../../Common/pages/PopupView';
import { progressOf } from '../progressOf';

const done = 'uiRes/common2/ty_btn_work_bule.png';
const open = 'uiRes/common2/ty_btn_work_gary.png';
/** Length of the bar from one task to the next. */
const stretch = 250;

/** Which of the tasks on the way to a rank is due, and how far it has come. */
export class TaskProgressUIView extends PopupView<TaskProgressViewLayout> {
  static readonly _name = 'TaskProgressUIView';
  static readonly layout = TaskProgressViewLayout;
  protected override readonly follows = [m.military.changed];
  private curLevel: number | undefined;

  /** Without a rank it is the next one. */
  override onUpdateUI(level?: number): void {
    this.curLevel = level;
    this.redraw();
  }

  protected override draw(): void {
    const { ui } = this;
    const { maxRank, curMtTaskData } = m.military;
    const id = curMtTaskData?.t_id || (m.st.getArmyRankItem(maxRank)?.need_mis?.[0] ?? 0);
    const tasks = m.st.getArmyRankItem((this.curLevel ?? maxRank + 1) - 1)?.need_mis;
    const place = tasks?.indexOf(id) ?? -1;
    const row = m.st.getMissonItem(id);
    const { text, isEnough } = progressOf(id);
    ui.task_index.text = `任务${tasks ? place + 1 : 1}`;
    ui.task_name.text = row?.mis_name ?? '';
    ui.task_desc.text = m.military.getMosterName(row?.mis_goal ?? '');
    set(ui.cur_num, { text, color: isEnough ? Colors.GREEN : Colors.RED });
    ui.progress_bar.width = Math.max(0, place) * stretch;
    for (const [step, mark] of [ui.t1, ui.t2, ui.t3].entries()) mark.skin = place > step ? done : open;
  }
}
