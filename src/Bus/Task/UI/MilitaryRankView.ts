import { set } from '#engine';
import { MilitaryRankViewLayout } from '#layouts/Scenes/Task/MilitaryRankView';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { TopCoinSkin } from '#src/Const/coins';
import { LayerType } from '#src/Const/LayerType';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { LiveView, type PaidTask } from '../../Common/pages/LiveView';
import { isShort, owned } from '../../Common/prices/purse';
import { progressOf } from '../progressOf';
import { TaskStatus } from '../taskTypes';
import { TaskProgressUIView } from './TaskProgressUIView';

/** Places of the rank that is left, alone and beside the next one. */
const [alone, beside] = [197, 14];
const defaultSkill = 'uiRes/gene/icon_jyz_01.png';
const { advanced, gene, topFrame, common1 } = ResConfig.engineUIRes.atlas;

/** What the button says in each state of the task; without words it doesn't show. */
const words: Readonly<Record<TaskStatus, string>> = {
  [TaskStatus.NONE]: '',
  [TaskStatus.UNACCEPT]: '接受任务',
  [TaskStatus.ACCEPT]: '前往完成',
  [TaskStatus.COMPLETE]: '已完成',
  [TaskStatus.GET]: '晋升',
};

/** The military ranks with what they give, and the task on the way to the next one. */
export class MilitaryRankView extends LiveView<MilitaryRankViewLayout> {
  static readonly _name = 'MilitaryRankView';
  static readonly layout = MilitaryRankViewLayout;
  static readonly ress = [advanced, gene, topFrame, common1];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.military.changed, m.role_m.roleDataChange, m.YMain.coinItemChange];
  private selectLevel = 1;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { accept, task_progress } = this.ui;
    task_progress.on('click', () => openWith(TaskProgressUIView, this.selectLevel), this);
    accept.on('click', () => this.press(accept, this.onClickAccept), this);
  }

  override afterShow(): void {
    super.afterShow();
    this.selectLevel = m.military.showTabs();
  }

  override onUpdateUI(level: number): void {
    this.selectLevel = level;
    this.redraw();
  }

  protected override draw(): void {
    const { ui, selectLevel } = this;
    const isFirst = selectLevel === 1;
    this.drawRank('font', isFirst ? 1 : selectLevel - 1);
    if (!isFirst) this.drawRank('behind', selectLevel);
    ui.font_box.x = isFirst ? alone : beside;
    ui.behind_box.visible = ui.arrow.visible = !isFirst;
    this.drawTask();
  }

  private drawRank(box: 'font' | 'behind', rank: number): void {
    const { ui } = this;
    const row = m.st.getArmyRankItem(rank);
    ui[`${box}_rank_icon`].skin = ResConfig.militRank[rank] ?? '';
    ui[`${box}_bg`].skin = ResConfig.militBanner[rank] ?? '';
    ui[`${box}_title_bg`].skin = ResConfig.militTitleBg[rank] ?? '';
    ui[`${box}_name`].text = row?.name ?? '';
    ui[`${box}_level`].text = `Lv${rank}`;
    ui[`${box}_skill`].visible = Boolean(row?.skill_id);
    ui[`${box}_icon`].skin = (row?.skill_id && m.st.getSkillSkin(row.skill_id)) || defaultSkill;
    const before = new Map(box === 'behind' ? m.st.getArmyRankItem(rank - 1)?.attribute : []);
    const gains = (row?.attribute ?? []).map(([id, value]) => {
      const more = value - (before.get(id) ?? value);
      const name = m.st.getRoleSumAttr(id)?.display_name ?? '';
      return { name, val: ` + ${value}`, more: more > 0 && `↑${more}` };
    });
    ui[`${box}_attr`].fill(gains);
    const levels = [...m.st.table.cfg_herolvl.rows.values()].filter((level) => level.rank === rank);
    ui[`${box}_cap`].text = `${levels.at(-1)?.id ?? 0}级`;
  }

  private drawTask(): void {
    const { ui } = this;
    const { curMtTaskData: task, maxRank } = m.military;
    const isReached = this.selectLevel <= maxRank;
    ui.had_acheive.visible = isReached;
    ui.no_acheive.visible = !isReached && task !== undefined;
    ui.unlock_tips.visible = false;
    ui.behind_rays.visible = !isReached && task?.status === TaskStatus.GET && task.t_id > 0;
    if (isReached) return;
    if (!task) {
      this.showTip('没有任务');
      return;
    }
    this.drawDetails(task.t_id || (m.st.getArmyRankItem(maxRank)?.need_mis?.[0] ?? 0));
    this.drawButton(task.t_id, task.status);
  }

  private drawDetails(id: number): void {
    const row = m.st.getMissonItem(id);
    if (!row) return;
    const { ui } = this;
    const { text, isEnough } = progressOf(id);
    ui.task_name.text = row.mis_name;
    ui.desc.text = m.military.getMosterName(row.mis_goal ?? '');
    set(ui.cur_num, { text, color: isEnough ? Colors.GREEN : Colors.RED });
    const [currency, amount] = row.need_gold?.[0] ?? [0, 0];
    ui.coin_skin.skin = TopCoinSkin[currency] ?? '';
    const canPay = !currency || owned(currency) >= amount;
    set(ui.coin_num, { text: String(amount), color: canPay ? Colors.WHITE : Colors.RED });
  }

  private drawButton(id: number, status: TaskStatus): void {
    const { accept, dot } = this.ui;
    const { isEnough } = progressOf(id);
    const isOpen = id !== 0 && status !== TaskStatus.NONE;
    accept.visible = isOpen;
    accept.label = words[status === TaskStatus.COMPLETE && !isEnough ? TaskStatus.ACCEPT : status];
    dot.visible = status === TaskStatus.GET || (status === TaskStatus.COMPLETE && isEnough);
    if (isOpen) return;
    const rank = status === TaskStatus.NONE && m.st.getArmyRankItem(this.selectLevel);
    this.showTip(rank ? `${rank.name}${rank.open_level}级解锁军衔晋升` : '角色等级不足');
  }

  private showTip(text: string): void {
    set(this.ui.unlock_tips, { text, visible: true });
  }

  /** Does what is due: accepts the task, leads to it, hands it in, or promotes. */
  private readonly onClickAccept: PaidTask = async () => {
    const { military } = m;
    const { t_id, status = TaskStatus.NONE } = military.curMtTaskData ?? {};
    if (!t_id) return undefined;
    if (status === TaskStatus.UNACCEPT) {
      return isShort(m.st.getMissonItem(t_id)?.need_gold ?? []) ? undefined : military.acceptMtRankTask(t_id);
    }
    if (status === TaskStatus.GET) return military.sendUpgrade();
    if (status === TaskStatus.COMPLETE || progressOf(t_id).isEnough) return military.sendFinishRankTask(t_id);
    await m.task_m.goTo(t_id, () => m.common_tab.hideETabView());
    return undefined;
  };
}
