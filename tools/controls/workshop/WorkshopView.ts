/*
 * Shows how a page of the game handles payments, rewards and menus, with the sample purse in place
 * of a server. Paid actions share one path: check the price, await the purse, change a counter,
 * and return the answer to the helper that called. They return undefined when nothing was sent to
 * the purse. The texts and the bar are drawn from the purse and the private counters, and the
 * purse's coin signal is what the view follows.
 */
import { WorkshopLayout } from '#layouts/Dev/Workshop';
import { fly } from '#src/Bus/Common/goods/fly';
import { showRewards } from '#src/Bus/Common/goods/showRewards';
import { LiveView } from '#src/Bus/Common/pages/LiveView';
import { isShort } from '#src/Bus/Common/prices/purse';
import { HoldRepeat } from '#src/Bus/Common/touch/HoldRepeat';
import { OperatView } from '#src/Bus/CommonPopUp/OperatView';
import { TopCoinSkin, TopCoinType } from '#src/Bus/const/coins';
import { LayerType } from '#src/Const/LayerType';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { alloy, crystals, diamonds, gears, gold } from '../../../content/tables/kit/goods';
import { purse } from './Purse';

const levelPrice = 120;
const chargePrice = 5;
const fullCharge = 30;
const gains = [
  [diamonds, 50],
  [gold, 12_000],
  [alloy, 1],
  [gears, 24],
  [crystals, 12],
  [30002, 2],
] as const;

/** What pages are made of: paid presses, held buttons, rewards, questions and menus. */
export class WorkshopView extends LiveView<WorkshopLayout> {
  static readonly _name = 'WorkshopView';
  static readonly layout = WorkshopLayout;
  override layerType = LayerType.PageLayer;
  protected override readonly follows = [purse.coinItemChange];
  private presses = 0;
  private level = 1;
  private charge = 0;
  private won = 0;

  override afterInit(): void {
    const { btn_up, btn_charge, btn_win, btn_gold, btn_short, open_floor } = this.ui;
    btn_up.on('click', () => this.press(btn_up, () => this.levelUp()), this);
    new HoldRepeat(this, btn_charge, { waits: [400, 400, 400, 100], from: 'reply' }, () => this.chargeUp());
    btn_win.on('click', this.win, this);
    // The purse starts with 3000 gold, far below this price, so the button shows what happens when
    // money is short.
    btn_gold.on('click', () => isShort([[gold, 100_000]]), this);
    btn_short.on('click', () => isShort([[alloy, 9]]), this);
    open_floor.on('click', this.openMenu, this);
    // Starts the list with one reward, so it is not empty before the first click.
    this.win();
  }

  protected override draw(): void {
    const { txt_gold, txt_level, bar_charge } = this.ui;
    txt_gold.text = `金币 ${purse.goldCoin}`;
    txt_level.text = `等级 ${this.level}`;
    bar_charge.value = this.charge / fullCharge;
  }

  private async levelUp(): Promise<Answer<unknown> | undefined> {
    // Checked before the press is counted, so a press without enough gold does not move the count
    // that decides on refusals.
    if (isShort([[gold, levelPrice]])) return undefined;
    // Each third payment is refused: presses 1 and 2 raise the level, press 3 costs nothing and
    // leaves it as it was.
    const answer = await purse.pay(levelPrice, 900, ++this.presses % 3 === 0);
    if (answer.ok) this.level++;
    // The purse announces the payment before the level is raised, so the new level needs a redraw
    // of its own.
    this.redraw();
    return answer;
  }

  private async chargeUp(): Promise<Answer<unknown> | undefined> {
    // A full bar takes no more gold: filling it costs 30 * 5 = 150, and further calls end here.
    if (this.charge === fullCharge || isShort([[gold, chargePrice]])) return undefined;
    const answer = await purse.pay(chargePrice, 30);
    this.charge++;
    const { txt_gold, bar_charge } = this.ui;
    // The coin lands where the filled part ends: at charge 15 of 30 that is half the width of the
    // bar.
    const end = bar_charge.toStage(bar_charge.width * (this.charge / fullCharge), 6);
    void fly(txt_gold.toStage(0, 10), end, { skin: TopCoinSkin[TopCoinType.gold_coin] ?? '', ms: 400 });
    return answer;
  }

  /** One thing more each time. */
  private win(): void {
    // Runs from 1 to 6 and starts over, as 6 % 6 + 1 = 1, so at least one reward is shown.
    this.won = (this.won % gains.length) + 1;
    showRewards(this.ui.list_reward, { items: gains.slice(0, this.won) });
  }

  private openMenu(): void {
    const { txt_choice } = this.ui;
    const entries = ['私聊', '加为好友', '切磋', '从黑名单移除'].map((title, index) => ({
      title,
      skin: index === 0 ? 1 : 2,
      cb: () => {
        txt_choice.text = title;
      },
    }));
    void openWith(OperatView, entries);
  }
}
