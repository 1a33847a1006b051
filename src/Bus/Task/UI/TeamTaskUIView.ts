import { TeamTaskViewLayout } from '#layouts/Scenes/Task/TeamTaskView';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { TopCoinSkin } from '#src/Const/coins';
import { LayerType } from '#src/Const/LayerType';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { popIn } from '#src/Torv/TorvEngine/utils/popIn';
import type { IT_mission } from '#tables';
import { CtrlListComp } from '../../Common/CtrlListComp';
import { LiveView } from '../../Common/pages/LiveView';
import { TaskGuideType, TaskStatus } from '../taskTypes';

const picture = (name: string) => `uiRes/team-task/${name}.png`;

const emblem = picture('icon_Silver team');
/** By level, from 1. */
const teamBadgeName = ['', '0', '', '2', '3', '4'].map((number) => picture(`img_team_rank${number}`));
const teamBadgeNameStr = ['', '青铜特权', '白银特权', '黄金特权', '铂金特权', '钻石特权'];
const newMember = '新增一位战队成员';

const experience = 'uiRes/goods/experience.png';
const moneyNames: Readonly<Record<number, string>> = { 1: '钻 石', 2: '金 币' };

/** The level of the squad with its tasks, and on a second page what each level brings. */
export class TeamTaskUIView extends LiveView<TeamTaskViewLayout> {
  static readonly _name = 'TeamTaskUIView';
  static readonly layout = TeamTaskViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.team, ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.task_m.squad.changed];
  private isPreview = false;
  private tasks: readonly IT_mission[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { taskList, teamUpgradeBtn, gotoUpgradeView } = this.ui;
    taskList.pointerHandler = ({ kind, target }, index) => {
      const task = this.tasks[index];
      if (kind !== 'click' || !task) return;
      if (target.name === 'accept') void m.task_m.goTo(task.id, () => m.common_tab.hideETabView());
      if (target.name === 'finishBtn') void this.press(target, () => m.task_m.completeTeamTask(task.id));
    };
    teamUpgradeBtn.on('click', this.upgrade, this);
    gotoUpgradeView.on('click', () => m.task_m.showTasks(), this);
    this.pages?.onForcus((page) => {
      this.ui.pagePrivilegeL.text = teamBadgeNameStr[page + 1] ?? '';
    });
  }

  override onUpdateUI(isPreview: boolean): void {
    this.isPreview = isPreview;
    this.redraw();
    if (!isPreview) return;
    this.pages?.setListData(
      [...m.task_m.teamLvInfoMap.values()].map(({ id, team_dec }) => ({
        emblem,
        ribbon: teamBadgeName[id] ?? '',
        awards_desc: RichTxt.convertColor(team_dec),
      })),
    );
    this.pages?.forcusIndex(m.task_m.getCurTeamLv() - 1);
  }

  protected override load() {
    return m.task_m.squad.load();
  }

  protected override draw(): void {
    const { ui, isPreview } = this;
    ui.upgradePage.visible = !isPreview;
    ui.previewPage.visible = isPreview;
    this.drawLevel();
    this.drawProgress();
    this.tasks = m.task_m.levelTasks.flatMap((id) => m.task_m.getOneTaskTabData(id) ?? []);
    ui.taskList.fill(this.tasks.map(recordOf));
  }

  private get pages(): CtrlListComp | null {
    return this.ui.privilegeList.getScript(CtrlListComp);
  }

  private drawLevel(): void {
    const { ui } = this;
    const level = m.task_m.getCurTeamLv();
    const next = m.task_m.getOneTeamtaskByRank(level + 1);
    // what the next level brings; on the highest one, what it has brought
    const shown = next ? level + 1 : level;
    ui.cur_badge.skin = ui.badge.skin = emblem;
    ui.cur_badge_name.skin = teamBadgeName[level] ?? '';
    ui.badge_name.skin = teamBadgeName[shown] ?? '';
    ui.next.visible = ui.arrow.visible = next !== undefined;
    ui.max.visible = !next;
    ui.privilegeL.text = teamBadgeNameStr[shown] ?? '';
    ui.awardsL.text = newMember;
    ui.awards_desc.markup = RichTxt.convertColor(m.task_m.getOneTeamtaskByRank(shown)?.team_dec ?? '');
  }

  private drawProgress(): void {
    const { ui } = this;
    const { canUpgrade, lv_prog, next_teamName } = m.task_m;
    const { cur, aim } = lv_prog;
    const isHighest = aim === 0;
    for (const box of ['task_progress', 'team_progress'] as const) {
      ui[`${box}_bar`].value = aim && cur / aim;
      ui[`${box}_num`].text = `${cur}/${aim}`;
    }
    ui.task_progress.visible = ui.toUpgrade.visible = !isHighest;
    ui.taskList.visible = !canUpgrade && !isHighest;
    ui.photo.visible = isHighest;
    const heroes = isHighest ? [0, 1, 2, 3, 4].flatMap((place) => m.role_m.getRoleByIndex(place) ?? []) : [];
    ui.members.fill(heroes.map(({ role_id }) => ({ skin: m.st.getHeroBodyPic(role_id) ?? '' })));
    ui.teamUpgradeBtn.visible = canUpgrade;
    const left = `再完成${aim - cur}个任务可升至${next_teamName}`;
    ui.prog_tips_label.text = isHighest ? '已经满级' : canUpgrade ? `可以升至${next_teamName}` : left;
  }

  private upgrade(): void {
    const { teamUpgradeBtn, cur_badge_name } = this.ui;
    void this.press(teamUpgradeBtn, async () => {
      const answer = await m.task_m.upgradeTeamLv();
      if (answer.ok) popIn(cur_badge_name);
      return answer;
    });
  }
}

function recordOf(row: IT_mission) {
  const { status = TaskStatus.UNACCEPT, cur_num = 0 } = m.task_m.getOneTeamtask_NET(row.id) ?? {};
  const aim = row.progress_detection[0] ?? 0;
  const isClosed = status === TaskStatus.UNACCEPT;
  const { skin, name, amount } = rewardOf(row);
  const isNamed = !isClosed && name !== '' && amount > 0;
  return {
    award: { skin: !isClosed && skin, lock: isClosed },
    desc: row.mis_goal,
    line: {
      progL: { text: `(${cur_num}/${aim})`, color: cur_num >= aim ? Colors.GREEN : Colors.RED },
      awardNameL: isNamed && name,
      awardNumL: isNamed && `x${amount}`,
    },
    tips: isClosed && { visible: true, text: m.task_m.getUnMeetTips(row) ?? '', color: Colors.RED },
    accept: status === TaskStatus.ACCEPT && {
      visible: true,
      label: row.guide_type?.[0] === TaskGuideType.GET_METHOD ? '获得途径' : '前往',
    },
    finishBtn: status === TaskStatus.COMPLETE,
    finish: status === TaskStatus.GET,
  };
}

/** What a row names of its reward: money, or else experience. */
function rewardOf({ award_gold, award_exp = 0 }: IT_mission) {
  const [money] = award_gold ?? [];
  if (!money) return { skin: award_exp > 0 && experience, name: '经 验', amount: award_exp };
  const [currency, amount] = money;
  return { skin: TopCoinSkin[currency] ?? false, name: moneyNames[currency] ?? '', amount };
}
