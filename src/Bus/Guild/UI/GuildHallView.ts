import { set } from '#engine';
import { GuildHallViewLayout } from '#layouts/Scenes/Guild/GuildHallView';
import { Language } from '#src/Const/Language';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { PaidTask } from '../../Common/pages/LiveView';
import { PopupView } from '../../Common/pages/PopupView';
import { showRules } from '../../Common/pages/showRules';
import { isShort } from '../../Common/prices/purse';
import { paidTap } from '../../Common/touch/busy';
import { comradeNote } from '../comradeNote';
import { canRaiseHall } from '../dots';
import { GuildTip, Office } from '../GuildConst';
import { guildPictures } from '../guildPictures';
import { yardOf } from './GuildSystemView';
import { showGuildTip } from './GuildTipDialog';

const [inGold, inDiamonds] = [1, 2] as const;
type Gift = typeof inGold | typeof inDiamonds;

/** The hall, where members give gold and diamonds, and from which the guild grows. */
export class GuildHallView extends PopupView<GuildHallViewLayout> {
  static readonly _name = 'GuildHallView';
  static readonly layout = GuildHallViewLayout;
  static readonly ress = guildPictures;
  protected override readonly follows = [
    m.guild_m.model.hall.changed,
    m.guild_m.model.system.changed,
    m.YMain.coinItemChange,
  ];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { model } = m.guild_m;
    const { btn_gold, btn_daimond, btn_hall_up, rule_tips } = this.ui;
    rule_tips.on('click', () => showRules(Language.GUILD_RULE, Language.CORPS_DES_2), this);
    btn_gold.on('click', () => this.give(inGold), this);
    btn_daimond.on('click', () => this.give(inDiamonds), this);
    btn_hall_up.on(
      'click',
      () => {
        if (model.office > Office.deputy) refuse('权限不足');
        else if (this.hall) showGuildTip(GuildTip.hallUp);
      },
      this,
    );
  }

  private give(kind: Gift): void {
    const { btn_gold, btn_daimond } = this.ui;
    const button = kind === inGold ? btn_gold : btn_daimond;
    const donate = () => this.donate(kind);
    // the price of the next one is another, or has just come to be known
    if (!this.hall || this.isFree(kind)) void this.press(button, donate, paidTap);
    else void this.climb(button, donate);
  }

  /** One too many is refused, whatever it would cost. */
  private async donate(kind: Gift): ReturnType<PaidTask> {
    const { hall, row } = this;
    const { model } = m.guild_m;
    // an answer was lost, and with it the price
    if (!hall || !row) return model.hall.load();
    const [given, most, price] =
      kind === inGold
        ? [hall.currency_times, row.gold_num, row.gold_cost]
        : [hall.diamond_times, row.diamond_num, row.diamond_cost];
    return this.isFree(kind) || given >= most || !isShort(price) ? model.donate(kind) : undefined;
  }

  /** The first gift in gold each day. */
  private isFree(kind: Gift): boolean {
    return kind === inGold && this.hall?.currency_times === 0;
  }

  protected override load() {
    return m.guild_m.model.hall.load();
  }

  private get hall() {
    return m.guild_m.model.hall.value?.hall_list[0];
  }
  private get row() {
    return m.st.getGuildLvInfo(this.hall?.lv);
  }

  protected override draw(): void {
    const { ui, hall, row } = this;
    const { model } = m.guild_m;
    this.drawPrices();
    if (!hall || !row) return;
    const { funds } = model;
    const hasNext = m.st.getGuildLvInfo(hall.lv + 1) !== undefined;
    ui.title.text = row.name;
    ui.yard.skin = yardOf(hall.lv);
    ui.hall_lv.text = String(hall.lv);
    ui.guild_dedication.text = numTranfer(model.contribution) ?? '';
    ui.hall_exp_label.visible = hasNext;
    ui.hall_exp_label.text = `${numTranfer(funds)}/${numTranfer(row.sect_money_cost)}`;
    ui.hall_exp_bar.scaleX = hasNext ? Math.min(1, funds / row.sect_money_cost) : 1;
    ui.up_dot.visible = canRaiseHall(model);
    set(
      ui.gift_note,
      comradeNote(model.hall.value?.latest, (kind) => (kind === inGold ? '捐了一袋金币' : '捐了一箱钻石')),
    );
    ui.gold_times.markup = timesLeft(row.gold_num - hall.currency_times);
    ui.daimond_times.markup = timesLeft(row.diamond_num - hall.diamond_times);
    ui.get_dedication.text = `+${row.diamond_contribution[0]?.[1] ?? 0}`;
    ui.get_funds.text = `+${row.diamond_sect_money}`;
  }

  /** There are none while nobody knows whether the next gift is free. */
  private drawPrices(): void {
    const { ui, row } = this;
    const isFree = this.isFree(inGold);
    ui.free.visible = isFree;
    ui.free_dot.visible = isFree;
    ui.gold_icon.visible = !isFree;
    ui.gold_num.visible = !isFree;
    ui.gold_num.text = row ? (numTranfer(row.gold_cost[0]?.[1] ?? 0) ?? '') : '';
    ui.daimond_num.text = String(row?.diamond_cost[0]?.[1] ?? '');
  }
}

function timesLeft(left: number): string {
  const color = left > 0 ? '#E5E5E5' : '#FD3F3F';
  return `剩余次数:&nbsp;<span color="${color}">${Math.max(0, left)}</span>`;
}
