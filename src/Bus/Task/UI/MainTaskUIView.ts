import { Image, Label, type Node, RichText, set, Timeline } from '#engine';
import { AwardCoinName, TopCoinSkin } from '#src/Const/coins';
import { UE } from '#src/Const/UE';
import { escapeMarkup } from '#src/Torv/TorvEngine/utils/escapeMarkup';
import type { IT_mission } from '#tables';
import { busy, doubleTap } from '../../Common/touch/busy';
import { TaskStatus } from '../taskTypes';

const defaultIcon = 'uiRes/topFrame/icon_001.png';
const reached = '#5cb348';
const open = '#b24444';

interface Reward {
  readonly name: string | undefined;
  readonly icon: string | undefined;
  readonly amount: number;
}

/** The box on the main screen with the current main task; a tap on it does what is due. */
export class MainTaskUIView {
  private box: Node | undefined;
  private taskId = 0;
  private isShown = false;
  /** The task leads on by itself as soon as the box shows. */
  private needAutoGuide = false;
  private readonly goal = new RichText();

  /** Takes the box of the main screen, once. */
  onInit(box: Node): void {
    this.box = box;
    box.visible = false;
    box.on('click', this.clickTask, this);
    const host = box.findDeep('desc_box');
    if (host) {
      host.addChild(this.goal);
      set(this.goal, { width: host.width, height: host.height, touchable: false });
      this.goal.style.fontSize = 24;
    }
    m.task_m.changed.add(this.onChange, this);
    this.onChange();
  }

  onShow(): void {
    this.isShown = true;
    this.draw();
    this.guide();
  }

  onHide(): void {
    this.isShown = false;
    this.draw();
  }

  isShow(): boolean {
    return this.box?.visible ?? false;
  }

  private async clickTask(): Promise<void> {
    const { box } = this;
    if (!box || !m.task_m.mainTask) return;
    const task = async () => {
      this.needAutoGuide = false;
      this.setFocus(false);
      this.setComplete(false);
      await m.task_m.completeMainTask();
      // a refused reward still waits
      this.draw();
      return true;
    };
    // after a reward the next tap leads away
    const isDone = await busy(box, task, doubleTap);
    // the next task may have come meanwhile
    if (isDone) this.guide();
  }

  private onChange(): void {
    const { isAutoGuide = false, status, t_tabid = 0 } = m.task_m.mainTask ?? {};
    if (status === TaskStatus.ACCEPT) this.needAutoGuide = isAutoGuide && !m.task_m.wasGuided(t_tabid);
    this.draw();
    this.guide();
  }

  private guide(): void {
    if (this.needAutoGuide && this.isShow()) void this.clickTask();
  }

  private draw(): void {
    const { box } = this;
    const task = m.task_m.mainTask;
    const row = task && m.task_m.getOneTaskTabData(task.t_tabid);
    if (!box) return;
    box.visible = this.isShown && row !== undefined;
    if (!task || !row) return;
    const isDone = task.status === TaskStatus.COMPLETE;
    this.setComplete(isDone);
    if (this.taskId !== task.t_tabid) this.setFocus(Boolean(row.prompt) && task.status === TaskStatus.ACCEPT);
    this.taskId = task.t_tabid;
    this.drawReward(box, rewardOf(row));
    const color = task.cur_num >= task.target_num ? reached : open;
    const count = `<span style='color:${color}'>${task.cur_num}/${task.target_num}</span>`;
    this.goal.markup = row.mis_goal ? `${escapeMarkup(row.mis_goal)}(${count})` : '';
  }

  private drawReward(box: Node, { name, icon, amount }: Reward): void {
    const picture = box.findDeep('awards_skin');
    if (picture instanceof Image) picture.skin = icon || defaultIcon;
    const [title, number] = ['awardName', 'awardNum'].map((label) => box.findDeep(label));
    if (!(title instanceof Label) || !(number instanceof Label)) return;
    const isNamed = Boolean(name) && amount !== 0;
    set(title, { text: name ?? '', visible: isNamed });
    set(number, { text: `*${amount}`, x: title.width + 5, visible: isNamed });
  }

  /** Draws the eye to a task whose reward waits. */
  private setComplete(isComplete: boolean): void {
    const dot = this.box?.findDeep('dot');
    if (!dot || dot.visible === isComplete) return;
    dot.visible = isComplete;
    if (isComplete) m.ueMgr.show(UE.UE_ANI_FLASH, this.box);
    else m.ueMgr.hide(UE.UE_ANI_FLASH, this.box);
  }

  /** Frames a task that has just come. */
  private setFocus(isFocused: boolean): void {
    const frame = this.box?.findDeep('focusBox');
    if (!frame || frame.visible === isFocused) return;
    frame.visible = isFocused;
    const arrow = frame.findDeep('arrow');
    if (isFocused && arrow) bob(frame, arrow, arrow.y);
  }
}

/** Moves an arrow up and down for as long as its frame shows. */
function bob(frame: Node, arrow: Node, y: number): void {
  new Timeline()
    .to(arrow, { y: y + 15 }, 300)
    .to(arrow, { y }, 300)
    .play(() => {
      if (frame.visible) bob(frame, arrow, y);
    });
}

/** The first thing that a task gives. */
function rewardOf(row: IT_mission): Reward {
  const { award_gene, award_item, award_attribute, award_gold, award_exp = 0 } = row;
  if (award_gene?.[0]) {
    const gene = m.st.GetGeneItemData(award_gene[0][0]);
    return { name: gene?.name, icon: gene?.icon, amount: 1 };
  }
  if (award_item?.[0]) {
    const [id, amount] = award_item[0];
    return { name: m.st.GetItemName(id), icon: m.st.GetItemHeadIcon(id), amount };
  }
  if (award_attribute?.[0]) {
    const [id, amount] = award_attribute[0];
    return { name: m.st.getRoleSumAttr(id)?.att_name, icon: defaultIcon, amount };
  }
  if (award_gold?.[0]) {
    const [currency, amount] = award_gold[0];
    return { name: AwardCoinName[currency], icon: TopCoinSkin[currency], amount };
  }
  return { name: '经验值', icon: defaultIcon, amount: award_exp };
}
