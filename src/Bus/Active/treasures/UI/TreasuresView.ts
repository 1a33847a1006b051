import type { Node } from '#engine';
import { TreasuresViewLayout } from '#layouts/Scenes/Treasures/TreasuresView';
import { ResConfig } from '#src/Config/ResConfig';
import { General } from '#src/Const/General';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { ServerTime } from '#src/Sys/ServerTime';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { popIn } from '#src/Torv/TorvEngine/utils/popIn';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_treasurefever } from '#tables';
import { openItemsTip } from '../../../Common/goods/detailTips';
import { LiveView } from '../../../Common/pages/LiveView';
import { showRules } from '../../../Common/pages/showRules';
import { outlastTap } from '../../../Common/touch/outlastTap';
import { ticket } from '../Board';
import { topPrizes } from '../prizes';
import { Hatches, type Prize } from './Hatches';
import { showAllRewards } from './showAllRewards';
import { showTimeLeft } from './showTimeLeft';
import { TopPrizes } from './TopPrizes';

const [shownSkin, otherSkin] = ['uiRes/common2/ty_btn_04.png', 'uiRes/common2/ty_btn_02_bg.png'];

/** The prize board: the player hides four prizes among the others, and opens one hatch after the other. */
export class TreasuresView extends LiveView<TreasuresViewLayout> {
  static readonly _name = 'TreasuresView';
  static readonly layout = TreasuresViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.active_m.hunt.treasuresData.changed, m.bag_m.item_num_change];
  private readonly board = m.active_m.hunt.board;
  private layer = 1;
  /** Prizes chosen for a layer that hasn't begun, by their slots. */
  private readonly own = new Map<number, Prize>();
  /** Hatches that were tapped and still show their cover. */
  private readonly covered = new Set<number>();
  /** The hatches are on their way to where they meet. */
  private isGathering = false;
  /** Whether the second layer was open when the page was last drawn; unknown before. */
  private wasOpen: boolean | undefined;
  private hatches!: Hatches;
  private top!: TopPrizes;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { ui } = this;
    this.hatches = new Hatches(ui.puzzle, ui.puzzle_effect);
    this.top = new TopPrizes(ui, {
      open: () => this.cover(),
      choose: (slot, prize) => this.choose(slot, prize),
    });
    for (const [place, hatch] of this.hatches.cells.entries()) {
      hatch.on('click', () => this.touch(place, hatch), this);
    }
    ui.level1.on('click', () => this.showLayer(1), this);
    ui.level2.on('click', () => this.isSecondOpen && this.showLayer(2), this);
    ui.btn_start.on('click', this.begin, this);
    ui.all_reward.on('click', this.showRewards, this);
    ui.win_mask.on('click', this.closeWindows, this);
    ui.win_close.on('click', this.closeWindows, this);
    ui.helpBtn.on('click', () => showRules(Language.TREASURES, Language.TREASURES_DES_2), this);
  }

  override afterShow(): void {
    super.afterShow();
    this.wasOpen = undefined;
    this.showLayer(1);
    ServerTime.on(this.countDown, this);
    this.countDown();
  }

  override afterHide(): void {
    ServerTime.off(this.countDown, this);
    this.hatches.rest();
    super.afterHide();
  }

  protected override draw(): void {
    const { ui, board, layer, hasBegun, isSecondOpen, seen } = this;
    ui.level1.skin = layer === 1 ? shownSkin : otherSkin;
    ui.level2.skin = layer === 2 ? shownSkin : otherSkin;
    ui.lock.visible = !isSecondOpen;
    ui.level2_title.visible = isSecondOpen;
    if (isSecondOpen && this.wasOpen === false) {
      m.ueMgr.show(UE.UE_TREASURE_UNLOCK, ui.level2, { x: 152, y: 25 });
    }
    this.wasOpen = isSecondOpen;

    const chosen = hasBegun ? byPlace(board.chosen(layer)) : this.own;
    const found = [...chosen.keys()].filter((slot) => hasBegun && board.isFound(layer, slot, seen));
    this.top.fill(board.prizes(layer), chosen, found);
    this.hatches.fill(hasBegun ? byPlace(seen) : this.plan);
    ui.board_note.text = this.note;
    ui.top_note.visible = layer === 1;
    ui.btn_start.visible = !hasBegun;
    ui.ticket_box.visible = hasBegun;
    ui.coin_icon.skin = m.st.GetItemData(ticket)?.src ?? '';
    ui.times1.text = `${m.bag_m.getBagNumByItemId(ticket)}/1`;
    ui.times2.text = `${m.st.generalCfg(General.boardTickets) ?? 0}张）`;
  }

  /** Hatches can be opened. It begins to show where the hatches meet. */
  private get hasBegun(): boolean {
    return this.board.hasBegun(this.layer) && !this.isGathering;
  }

  private get note(): string {
    if (!this.hasBegun) return '挑好头奖，和这些一起藏到门后';
    return this.board.isDug(this.layer) ? '都打开了，一件没落下' : '每扇门后都有东西，点一扇看看';
  }

  /** What was found and can be seen. */
  private get seen() {
    return this.board.found(this.layer).filter(({ place }) => !this.covered.has(place));
  }

  private get isSecondOpen(): boolean {
    return this.board.isFound(1, 0, this.layer === 1 ? this.seen : undefined);
  }

  /** What is to lie on the layer: the player's own prizes first. */
  private get plan(): ReadonlyMap<number, Prize> {
    const { others } = this.board.prizes(this.layer);
    const rest = others.map(({ reward }, i) => [i + topPrizes, prizeOf(reward)] as const);
    return new Map([...this.own, ...rest]);
  }

  private showLayer(layer: number): void {
    this.layer = layer;
    this.own.clear();
    this.covered.clear();
    this.isGathering = false;
    this.hatches.rest();
    this.closeWindows();
    this.redraw();
  }

  private choose(slot: number, { reward }: IT_treasurefever): void {
    if (!this.hasBegun) {
      this.own.set(slot, prizeOf(reward));
      this.closeWindows();
      this.redraw();
      return;
    }
    void this.press(this.ui.prize_list, async () => {
      const answer = await this.board.exchange(this.layer, slot, reward[0]);
      if (answer.ok) this.closeWindows();
      return answer;
    });
  }

  private begin(): void {
    const { layer, own, board, ui } = this;
    if (own.size < topPrizes) {
      refuse('请把头部奖励全部选择好');
      return;
    }
    const chosen = [...own].map(([place, prize]) => ({ place, ...prize }));
    void this.press(ui.btn_start, async () => {
      const answer = await board.begin(layer, chosen);
      if (answer.ok && this.isShow() && layer === this.layer) this.mix();
      return answer;
    });
  }

  private mix(): void {
    this.isGathering = true;
    void this.hatches.mix(() => {
      this.isGathering = false;
      this.own.clear();
      this.draw();
    });
  }

  private touch(place: number, hatch: Node): void {
    if (this.hatches.isBurning(place)) return;
    const prize = (this.hasBegun ? byPlace(this.seen) : this.plan).get(place);
    if (prize && (this.hasBegun || place >= topPrizes)) void openItemsTip(prize.type_id);
    else if (this.hasBegun && !this.covered.has(place)) void this.press(hatch, () => this.open(place));
  }

  /** The cover stays until the find is known, and burns in its colour. */
  private async open(place: number): Promise<Answer<unknown>> {
    const { layer, board, covered } = this;
    covered.add(place);
    const endDraw = m.bag_m.beginDraw();
    const answer = await board.open(layer, place);
    const reveal = (): void => {
      covered.delete(place);
      endDraw();
      this.redraw();
    };
    if (answer.ok && this.isShow() && layer === this.layer) void this.burn(answer.data, reveal);
    else reveal();
    return answer;
  }

  private async burn(
    { place, type_id, number }: Prize & { place: number },
    reveal: () => void,
  ): Promise<void> {
    const rare = this.board.rareOf(this.layer, type_id);
    await this.hatches.burn(place, rare, reveal);
    if (rare >= 0 && this.isShow()) void m.common_popUp_m.showGainGoods({ items: [[type_id, number]] });
  }

  private showRewards(): void {
    const { ui, board, layer } = this;
    this.cover();
    showAllRewards(ui.award_list, board.prizes(layer).all, this.seen);
    ui.popWin.visible = true;
    popIn(ui.popWin);
  }

  /** A window opens: the second half of a double tap isn't for it. */
  private cover(): void {
    this.ui.win_mask.visible = true;
    outlastTap();
  }

  private closeWindows(): void {
    const { win_mask, awardWin, popWin } = this.ui;
    if (win_mask.visible) outlastTap();
    win_mask.visible = awardWin.visible = popWin.visible = false;
  }

  private countDown(): void {
    showTimeLeft(this.ui, '剩余');
  }
}

const byPlace = <P extends { readonly place: number }>(prizes: readonly P[]): ReadonlyMap<number, P> =>
  new Map(prizes.map((prize) => [prize.place, prize]));

const prizeOf = ([type_id, number]: readonly [number, number]): Prize => ({ type_id, number });
