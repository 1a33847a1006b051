import { type Node, tween } from '#engine';
import { DailyTaskMainViewLayout } from '#layouts/Scenes/DailyTask/DailyTaskMainView';
import type { vorlane_pt } from '#messages';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { UE } from '#src/Const/UE';
import { ServerTime } from '#src/Sys/ServerTime';
import type { IT_missionDailyactive } from '#tables';
import { openItemsTip } from '../../Common/goods/detailTips';
import { methodOf } from '../../Common/opening/viewRows';
import { LiveView } from '../../Common/pages/LiveView';
import { Afterglow } from '../../Common/touch/Afterglow';
import { moveOn } from './moveOn';
import { coolDown, inOrder, shopOf, taskRow } from './taskRow';

const { atlas } = ResConfig.engineUIRes;
/** Middle of the light behind a box that can be opened. */
const glow = { x: 6, y: 4 };

/** The tasks of the day, and the boxes that their activity points open. */
export class DailyTaskMainView extends LiveView<DailyTaskMainViewLayout> {
  static readonly _name = 'DailyTaskMainView';
  static readonly layout = DailyTaskMainViewLayout;
  static readonly ress = [atlas.dailytask, atlas.goods, atlas.headicon];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.dailyTask_m.tasks.changed];
  private readonly boxes: readonly IT_missionDailyactive[] = [...m.st.getDailyActive().values()];
  /** In the order of the rows, which only a new record or a claim changes: nothing moves under the finger. */
  private tasks: readonly vorlane_pt.Pt_Daily_Task_Msg[] = [];
  private record: object | undefined;
  /** Rows that are on their way out. */
  private leaving = 0;
  /** Of a row that has made room for the next one. */
  private readonly afterglow = new Afterglow();
  /** What each row shows, as the server and the clock have it. */
  private drawnTasks: readonly string[] = [];
  /** The points and the opened boxes that show. */
  private drawnBoxes = '';

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { boxes, tasks } = this.ui;
    boxes.pointerHandler = ({ kind, node }, index) => {
      const box = this.boxes[index];
      if (kind === 'click' && box) this.openBox(node, box);
    };
    tasks.pointerHandler = ({ kind, target, node }, index) => {
      const task = this.tasks[index];
      if (kind === 'click' && task) this.tapTask(task, target, node);
    };
  }

  override afterShow(): void {
    super.afterShow();
    this.record = undefined;
    ServerTime.on(this.tick, this);
  }

  override afterHide(): void {
    ServerTime.off(this.tick, this);
    super.afterHide();
  }

  protected override load() {
    return m.dailyTask_m.tasks.load();
  }

  protected override draw(): void {
    this.drawBoxes();
    if (this.leaving === 0) this.drawTasks();
  }

  private drawBoxes(): void {
    const { total, bar, boxes, note } = this.ui;
    const { dailyTask_m, st } = m;
    const [[bonus] = []] = dailyTask_m.bonus;
    note.text = bonus
      ? `这几天，每个箱子里多一份${st.GetItemData(bonus)?.name}`
      : '每日5点刷新进度重置任务状态';
    const { total_active: points = 0, award_msg } = dailyTask_m.tasks.value ?? {};
    const state = `${points} ${award_msg?.award_ids}`;
    if (state === this.drawnBoxes) return;
    this.drawnBoxes = state;
    total.text = String(points);
    bar.value = this.shareOf(points);
    boxes.fill(
      this.boxes.map(({ id, vitality, active_award: [[item, count] = [0, 0]] }) => {
        const { rare = 1, src = '' } = st.GetItemData(item) ?? {};
        const isTaken = dailyTask_m.isReached(id) && dailyTask_m.isTaken(id);
        return {
          cell: { frame: rareFrameSrc[rare] ?? '', skin: src, num: `x${count}`, taken: isTaken },
          dot: dailyTask_m.isReached(id) && !isTaken,
          vitality: String(vitality),
        };
      }),
    );
    for (const [index, cell] of boxes.cells.entries()) {
      const { id = 0 } = this.boxes[index] ?? {};
      const isFull = dailyTask_m.isReached(id) && !dailyTask_m.isTaken(id);
      if (isFull) m.ueMgr.show(UE.UE_ROT_MC, cell, glow);
      else m.ueMgr.hide(UE.UE_ROT_MC, cell);
    }
  }

  /** Each box has an equal part of the bar, however many points it takes. */
  private shareOf(points: number): number {
    const parts = this.boxes.map(({ vitality }, index) => {
      const before = this.boxes[index - 1]?.vitality ?? 0;
      return Math.min(1, Math.max(0, (points - before) / (vitality - before)));
    });
    return parts.reduce((sum, part) => sum + part, 0) / parts.length;
  }

  private drawTasks(): void {
    const { value } = m.dailyTask_m.tasks;
    const all = value?.task_msg ?? [];
    const isNew = value !== this.record;
    this.record = value;
    const order = isNew
      ? inOrder(all)
      : this.tasks.flatMap(({ daily_id }) => all.find((task) => task.daily_id === daily_id) ?? []);
    this.tasks = order.filter(({ daily_id }) => m.st.getDailyTaskData(daily_id));
    const before = this.drawnTasks;
    this.drawnTasks = this.tasks.map((task) => `${JSON.stringify(task)} ${coolDown(task)}`);
    const { tasks } = this.ui;
    if (isNew || this.tasks.length !== tasks.length) {
      tasks.fill(this.tasks.flatMap((task) => taskRow(task) ?? []));
      return;
    }
    // news are about one task or two
    for (const [index, task] of this.tasks.entries()) {
      const row = this.drawnTasks[index] === before[index] ? undefined : taskRow(task);
      if (row) tasks.setRecord(index, row);
    }
  }

  private tick(): void {
    if (this.tasks.some((task) => task.cd_time > 0)) this.redraw();
  }

  /** Opens a box that is earned; of any other it tells what is in it. */
  private openBox(cell: Node, { id, active_award }: IT_missionDailyactive): void {
    const { dailyTask_m, common_popUp_m } = m;
    const [item] = active_award[0] ?? [];
    if (!dailyTask_m.isReached(id) || dailyTask_m.isTaken(id)) {
      if (item) void openItemsTip(item);
      return;
    }
    void this.press(cell, async () => {
      const items = [...active_award, ...dailyTask_m.bonus];
      const answer = await dailyTask_m.requestGetReward(id);
      if (answer.ok) void common_popUp_m.showGainGoods({ items });
      return answer;
    });
  }

  private tapTask(task: vorlane_pt.Pt_Daily_Task_Msg, { name }: Node, cell: Node): void {
    const row = m.st.getDailyTaskData(task.daily_id);
    const shown = taskRow(task);
    if (!row || !shown) return;
    const { take, go, add } = shown;
    if (name === 'add' && add) {
      const view = shopOf(row);
      if (view) methodOf(view, view.bugfunc)?.(() => m.dailyTask_m.requestDailyTaskInfo());
    } else if (name === 'take' && take) {
      void this.claim(task.daily_id, cell);
    } else if (name === 'go' && go) {
      if (!this.afterglow.swallows()) void m.task_m.goTo(row.mis_id, () => m.common_tab.hideETabView());
    } else m.dailyTask_m.showDialog(row);
  }

  /** Takes what a task has earned; its row makes room for the next one. */
  private claim(task: number, cell: Node): Promise<void> {
    return this.press(
      cell,
      async () => {
        this.leaving++;
        const answer = await m.dailyTask_m.requestDailyAvtive(task);
        if (answer.ok) {
          this.swell();
          await moveOn(cell, () => this.moveUp());
        } else this.leaving--;
        return answer;
      },
      0,
    );
  }

  private moveUp(): void {
    this.leaving--;
    this.record = undefined;
    this.afterglow.begin();
    this.drawTasks();
  }

  /** The points that have come draw the eye. */
  private async swell(): Promise<void> {
    const { total } = this.ui;
    await tween.to(total, { scaleX: 1.2, scaleY: 1.2 }, 200, { coverBefore: true }).ended;
    tween.to(total, { scaleX: 1, scaleY: 1 }, 100);
  }
}
