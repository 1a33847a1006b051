import { realClock, set } from '#engine';
import { GuildMissionViewLayout } from '#layouts/Scenes/Guild/GuildMissionView';
import type { vorlane_pt } from '#messages';
import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { showHMS2 } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import { openItemsTip } from '../../Common/goods/detailTips';
import { itemThing } from '../../Common/goods/things';
import { PopupView } from '../../Common/pages/PopupView';
import { showRules } from '../../Common/pages/showRules';
import { isShort } from '../../Common/prices/purse';
import { coverWhile } from '../../Common/touch/coverWhile';
import { tapRows } from '../../Common/touch/tapRows';
import { comradeNote } from '../comradeNote';
import { canTake, mostBounties } from '../dots';
import { BountyAct, BountyState } from '../GuildConst';
import { guildPictures } from '../guildPictures';
import { starsOf } from '../starsOf';

type Bounty = vorlane_pt.Pt_task_list;

const [gain, pale] = ['#62E643', '#E5E5E5'];
const second = 1000;

/** The bounty board: what a member has others do, and what waits for him. */
export class GuildMissionView extends PopupView<GuildMissionViewLayout> {
  static readonly _name = 'GuildMissionView';
  static readonly layout = GuildMissionViewLayout;
  static readonly ress = guildPictures;
  protected override readonly follows = [m.guild_m.model.bounties.changed, m.YMain.coinItemChange];
  private shown: readonly Bounty[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { bounties } = m.guild_m;
    const { btn_free, btn_pay, list, rule_tips } = this.ui;
    rule_tips.on('click', () => showRules(Language.GUILD_RULE, Language.CORPS_DES_4), this);
    btn_free.on('click', () => void this.press(btn_free, () => bounties.refresh(false)), this);
    const payForNew = async () => {
      const { price } = this;
      return price > 0 && !isShort([[TopCoinType.gold_coin, price]]) ? bounties.refresh(true) : undefined;
    };
    btn_pay.on('click', () => void this.press(btn_pay, payForNew), this);
    tapRows(
      list,
      () => this.shown,
      (bounty, target) => {
        const { task_state, task_id } = bounty;
        const rewards = rewardsOf(task_id);
        if (target.name === 'award1') openItemsTip(rewards[0]?.[0] ?? 0);
        else if (target.name === 'award2') openItemsTip(rewards[1]?.[0] ?? 0);
        else if (target.name === 'btn_help') {
          void this.press(target, () => bounties.act(BountyAct.callForHelp, bounty));
        } else if (target.name === 'btn_drop' || target.name === 'btn_leave') {
          void m.common_tips.showTipsDialog({
            content: '确定放弃任务？',
            sureBtn: {
              btnName: '放 弃',
              cb: () => void this.press(target, () => bounties.act(BountyAct.giveUp, bounty)),
            },
            cancelBtn: {},
          });
        } else if (target.name === 'btn_take') {
          const isDone = task_state === BountyState.done;
          const act = () => (isDone ? bounties.claim(bounty) : bounties.act(BountyAct.take, bounty));
          void this.press(target, act);
        }
      },
    );
  }

  override afterShow(): void {
    super.afterShow();
    realClock.loop(second, this, this.redraw);
  }
  override afterHide(): void {
    realClock.clear(this, this.redraw);
    super.afterHide();
  }

  protected override load() {
    return coverWhile(m.guild_m.model.bounties.load());
  }

  /** Gold for a new board: so much for each that nobody has taken. */
  private get price(): number {
    const { value } = m.guild_m.model.bounties;
    const offered = value?.task_list.filter(({ task_state }) => task_state === BountyState.offered) ?? [];
    return offered.length * (m.st.getGuildReward(value?.hall_lv)?.gold_cost[0]?.[1] ?? 0);
  }

  protected override draw(): void {
    const { ui } = this;
    const { model } = m.guild_m;
    const { value } = model.bounties;
    if (!value) return;
    set(
      ui.help_note,
      comradeNote(value.latest, (task) => `${m.st.getGuildMission(task)?.name ?? ''}，我顺路`),
    );
    ui.hall_lv.text = `Lv.${value.hall_lv}`;
    ui.my_contribute.text = numTranfer(model.contribution) ?? '';
    ui.pay_num.text = numTranfer(this.price) ?? '';
    ui.btn_free.disabled = value.remain_free_times <= 0;
    ui.btn_pay.disabled = this.price === 0;
    this.shown = value.task_list;
    ui.nothing.visible = this.shown.length === 0;
    ui.list.fill(this.shown.map(rowOf));
  }
}

const rewardsOf = (task: number) => m.st.getGiftContItem(m.st.getGuildMission(task)?.award_drop_id[0]) ?? [];

function rewardCell(reward: readonly [id: number, amount: number] | undefined) {
  const [thing] = reward ? itemThing(reward) : [];
  return thing ? { visible: true, frame: thing.frame, skin: thing.skin, num: thing.num } : false;
}

function rowOf(bounty: Bounty) {
  const { task_id, task_state, accelerate_times } = bounty;
  const { name = '', star = 0, time = 0, frequency = [] } = m.st.getGuildMission(task_id) ?? {};
  const [first, other] = rewardsOf(task_id);
  const left = m.guild_m.bounties.left(bounty);
  const { offered, runs, waits, done, callsForHelp } = BountyState;
  const isRunning = task_state === runs || task_state === callsForHelp;
  const isFree = canTake(m.guild_m.model, task_state);
  const most = frequency.findLast(([grade]) => grade <= m.vip.vipGrade)?.[1] ?? 0;
  const says: Readonly<Record<number, string>> = {
    [offered]: `耗时：${showHMS2(time)}`,
    [waits]: '等待执行中',
    [done]: '已完成',
  };
  return {
    head: { name, stars: starsOf(star) },
    award1: rewardCell(first),
    award2: rewardCell(other),
    time: {
      text: isRunning ? `剩余完成时间：${showHMS2(left)}` : (says[task_state] ?? ''),
      color: isRunning || isFree ? gain : pale,
    },
    bar: isRunning && { visible: true, value: time > 0 ? 1 - left / time : 1 },
    speed: isRunning ? `已被加速${accelerate_times}/${most}` : '',
    cap: task_state === offered && !isFree && { visible: true, text: capText() },
    btn_leave: task_state === runs,
    btn_help: task_state === runs,
    btn_drop: task_state === waits || task_state === callsForHelp,
    btn_take: (task_state === done || isFree) && {
      visible: true,
      label: task_state === done ? '领  取' : '接  取',
    },
  };
}

/** Why no more bounties can be taken. */
function capText(): string {
  const { model } = m.guild_m;
  const next = m.st.getGuildReward((model.bounties.value?.hall_lv ?? 0) + 1);
  if (!next || next.reward_num <= mostBounties(model)) return '(任务已接满)';
  return `(大厅${next.sect_lvl}级可接取${next.reward_num}个任务)`;
}
