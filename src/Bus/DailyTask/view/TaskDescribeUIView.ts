import { TaskDescribeLayout } from '#layouts/Scenes/DailyTask/TaskDescribe';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import type { IT_missionDaily } from '#tables';
import { showRewards } from '../../Common/goods/showRewards';
import { PopupView } from '../../Common/pages/PopupView';

const { atlas } = ResConfig.engineUIRes;

/** What a daily task is about. */
export class TaskDescribeUIView extends PopupView<TaskDescribeLayout> {
  static readonly _name = 'TaskDescribeUIView';
  static readonly layout = TaskDescribeLayout;
  static readonly ress = [atlas.goods, atlas.headicon];
  private task: IT_missionDaily | undefined;

  override onUpdateUI(task: IT_missionDaily): void {
    this.task = task;
    this.redraw();
  }

  protected override draw(): void {
    const { task, ui } = this;
    if (!task) return;
    const lines = [
      [Language.TASK_DAILY_ACTIVE_TITLE_1, task.time],
      [Language.TASK_DAILY_ACTIVE_TITLE_2, task.form],
      [Language.TASK_DAILY_ACTIVE_TITLE_3, task.condition],
      [Language.TASK_DAILY_ACTIVE_TITLE_4, task.describe],
    ] as const;
    ui.task_name.text = task.title;
    ui.describe.markup = lines
      .map(([title, text]) => `${m.st.getLanguage(title)}:&nbsp;${RichTxt.HtmlDivFont(text)}`)
      .join('<br>');
    showRewards(ui.rewards, { items: task.award });
  }
}
