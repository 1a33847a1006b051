/*
 * Shows the appraisal page and leads one deal from the start button to the award. The button asks
 * `Appraisal` for chests, the board lets them fly in, and a countdown runs while they flash. A tap
 * claims the chest, and a good answer resets the page for the next deal. `appraisal.isLottery` is
 * shared with the module and says whether a choice is still owed, which is why hiding the page in
 * the middle of a deal claims a chest at random.
 */
import { realClock } from '#engine';
import { AppraiseViewLayout } from '#layouts/Scenes/Appraise/AppraiseView';
import { TopCoinType } from '#src/Const/coins';
import { General } from '#src/Const/General';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { ServerTime } from '#src/Sys/ServerTime';
import { format } from '#src/Torv/TorvCore/utils/format';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import { showHMS2 } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import type { IT_identifyTreasures } from '#tables';
import { LiveView } from '../../../Common/pages/LiveView';
import { showRules } from '../../../Common/pages/showRules';
import { ChestBoard } from '../ChestBoard';

/** Seconds for which the chests flash. */
const flashes = 30;
/** ms for which the chosen chest shines before it gives. */
const opening = 1000;
const currencies: Readonly<Record<number, number>> = {
  [TopCoinType.diamond]: Language.COM_DIAMOND,
  [TopCoinType.gold_coin]: Language.COM_GOLD,
};

/** The trader's carpet: sixteen chests, of which the player may open one. */
export class AppraiseView extends LiveView<AppraiseViewLayout> {
  static readonly _name = 'AppraiseView';
  static readonly layout = AppraiseViewLayout;
  static readonly ress = ['res/atlas/uiRes/appraise.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  private board!: ChestBoard;
  /**
   * Stays filled after `clear` and `reset`, so only `isLottery` tells whether these chests can
   * still be claimed.
   */
  private chests: readonly IT_identifyTreasures[] = [];
  /** Seconds left in which the chests flash. */
  private count = flashes;

  static get data() {
    return m.active_m.appraisal.chances.value;
  }

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { main_box, btn_start, helpBtn } = this.ui;
    this.board = new ChestBoard(main_box, (place) => void this.open(place));
    btn_start.on('click', () => void this.press(btn_start, () => this.start()), this);
    helpBtn.on('click', () => showRules(Language.APPRAISE_RULE, Language.APPRAISE_RULE_DES_1), this);
  }

  override onLanguage(): void {
    const { ui } = this;
    const text = (id: number): string => m.st.getLanguage(id);
    ui.helpBtn.label = text(Language.DUN_RULE);
    ui.btn_title.text = text(Language.APPRAISE_START_TITLE);
    // The first pair of `value2` is currency and amount: [[2, 500]] gives currency 2 and amount
    // 500. Without a pair both are 0, and a currency that `currencies` lacks is named as gold.
    const [[currency = 0, amount = 0] = []] = m.st.generalCfgItem(General.appraisal)?.value2 ?? [];
    const name = text(currencies[currency] ?? Language.COM_GOLD);
    const title = format(text(Language.APPRAISE_TITLE), amount, name, flashes);
    ui.describe.markup = RichTxt.convertColor(title);
  }

  override afterShow(): void {
    super.afterShow();
    this.reset();
    ServerTime.on(this.showTime, this);
  }

  /** Whoever goes leaves the choice to chance. */
  override afterHide(): void {
    const { appraisal } = m.active_m;
    ServerTime.off(this.showTime, this);
    this.clear();
    // Gives an index from 0 to 15 for sixteen chests; before the first deal the list is empty and
    // `chest` is undefined.
    const chest = this.chests[Math.floor(Math.random() * this.chests.length)];
    // If a tapped chest is still being claimed, `reqGetAward` returns that claim and the random
    // chest is ignored. `shown` is left out, since nobody watches the chest open.
    if (appraisal.isLottery && chest) void appraisal.reqGetAward(chest.id, () => this.reset());
    super.afterHide();
  }

  /** Clears the carpet for the next deal. */
  reset(): void {
    const { ui } = this;
    m.active_m.appraisal.isLottery = false;
    this.clear();
    ui.btn_start.visible = true;
    ui.bg_box.visible = ui.time.visible = false;
    ui.num.text = `${m.st.getLanguage(Language.APPRAISE_NUM_TITLE)}${m.active_m.appraisal.chances.times}`;
    this.showTime();
  }

  protected override draw(): void {
    this.showTime();
  }

  private start() {
    return m.active_m.appraisal.reqDeal((chests) => this.deal(chests));
  }

  private deal(chests: readonly IT_identifyTreasures[]): void {
    const { ui } = this;
    // Kept for `open` and `afterHide`, which both turn a place into the id to claim.
    this.chests = chests;
    ui.bg_box.visible = true;
    ui.btn_start.visible = false;
    this.board.deal(chests, () => {
      this.count = flashes;
      ui.time.visible = true;
      // Called once by hand so that 30 shows at once; the loop brings 29 a second later.
      this.countDown();
      realClock.loop(1000, this, this.countDown);
    });
  }

  /** Each second; at its end the chests lie still, and wait. */
  private countDown(): void {
    const { time } = this.ui;
    // The number is shown before it is lowered, so 0 still stands for a full second: 30 at the
    // start, 0 after 30 seconds, and the end after 31.
    if (this.count >= 0) {
      time.text = String(this.count--);
      return;
    }
    time.visible = false;
    realClock.clear(this, this.countDown);
    this.board.calm();
  }

  private async open(place: number): Promise<void> {
    const chest = this.chests[place];
    if (!chest) return;
    const { appraisal } = m.active_m;
    // The module would only return the pending claim, but the board would already have lit a
    // second chest and dimmed the first.
    if (appraisal.isClaiming) return;
    this.board.open(place);
    // Starts together with the request, so the player waits for the longer of the two, not for
    // their sum: an answer after 300 ms still shows at 1000 ms, one after 1500 ms at 1500 ms.
    const shown = pause(opening, realClock);
    // On success `reset` has already cleared the board. On failure all chests turn bright again
    // and `isLottery` is still true, so another tap can follow.
    if (!(await appraisal.reqGetAward(chest.id, () => this.reset(), shown))) this.board.choose();
  }

  private clear(): void {
    realClock.clear(this, this.countDown);
    this.board.clear();
  }

  private showTime(): void {
    const { left } = m.active_m.appraisal.chances;
    const { APPRAISE_TIME_TITLE, PRAY_HAS_OVER } = Language;
    this.ui.time_title.text = m.st.getLanguage(left > 0 ? APPRAISE_TIME_TITLE : PRAY_HAS_OVER);
    this.ui.total_time.text = showHMS2(left);
  }
}
