import type { ListOf } from '#engine';
import { type Button, type Image, type Label, type Node, quarticOut, tween } from '#engine';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { Tools } from '#src/core/utils/Tools';
import { LiveView } from '../../Common/pages/LiveView';
import type { BossHpInitData, BossHpUpdateData } from '../BossHpUIView';

type Row = [Node, { mine: Image; txt_rank: Label; txt_name: Label; txt_hurt: Label }];

/** What the kit's `hurtRanking` has in it, and the way out. */
interface RaceLayout extends Node {
  readonly btn_exit: Button;
  readonly img_unblod: Image;
  readonly btn_unfold: Image;
  readonly list_bg: Image;
  readonly list_rank: ListOf<Row>;
  readonly box_myhurt: Image;
  readonly txt_myhurt: Label;
}

/** Somebody who hits the boss: a player, or a whole guild. */
export interface Racer {
  readonly id: number | string;
  readonly name: string;
  readonly hurt: number;
}

/** Who did most is first; equals stay as they were told. */
export const byHurt = <R extends Pick<Racer, 'hurt'>>(racers: readonly R[]): R[] =>
  [...racers].sort((a, b) => b.hurt - a.hurt);

/** Where one's own damage stands below the ranking, and without it. */
const [below, alone] = [176, 59];
/** ms in which a row overtakes another. */
const overtaking = 300;

/** Over a fight in which the damage counts: the boss's life, who has done how much, and the way out. */
export abstract class BossRaceView<L extends RaceLayout> extends LiveView<L> {
  override layerType = LayerType.OverPageUILayer;
  /** What leaving costs, as a question. */
  protected abstract readonly question: string;
  /** Who leaves all the same presses this. */
  protected readonly yes: string = m.st.getLanguage(Language.COM_CONFIRM);
  private isFolded = false;
  /** Who stood where, from the first place on. */
  private places: readonly Racer['id'][] = [];

  /** In the server's order. */
  protected abstract get racers(): readonly Racer[];
  /** Which of them is the player's own. */
  protected abstract get own(): Racer['id'] | undefined;
  /** Whose life shows; undefined for a boss without a bar. */
  protected abstract get boss(): BossHpInitData | undefined;
  protected abstract get life(): BossHpUpdateData;
  protected abstract leave(): unknown;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_exit, img_unblod } = this.ui;
    btn_exit.on('click', this.askToLeave, this);
    img_unblod.on('click', this.fold, this);
  }

  override afterShow(): void {
    super.afterShow();
    const { btn_exit, list_rank, txt_myhurt } = this.ui;
    btn_exit.visible = true;
    this.places = [];
    list_rank.fill([]);
    txt_myhurt.text = '0';
    void this.showBar();
  }

  override afterHide(): void {
    super.afterHide();
    m.bossCommon_m.hideBossHpUI();
  }

  /** The boss has fallen: nobody leaves before he has seen the result. */
  hideExitBtn(): void {
    this.ui.btn_exit.visible = false;
  }

  protected override draw(): void {
    m.bossCommon_m.updateBossHpBar(this.life);
    const ranking = byHurt(this.racers);
    if (ranking.length === 0) return;
    const { list_rank, txt_myhurt } = this.ui;
    const { own } = this;
    list_rank.fill(
      ranking.map(({ id, name, hurt }, i) => {
        const color = id === own ? Colors.YELLOW : Colors.WHITE_BRIGHT;
        return {
          mine: id === own,
          txt_rank: String(i + 1),
          txt_name: { text: name, color },
          txt_hurt: { text: Tools.formatMillonKeepFourDigit(hurt), color },
        };
      }),
    );
    const mine = ranking.find(({ id }) => id === own);
    if (mine) txt_myhurt.text = Tools.formatMillonKeepFourDigit(mine.hurt);
    const places = ranking.map(({ id }) => id);
    if (own !== undefined && places.indexOf(own) !== this.places.indexOf(own))
      list_rank.reveal(places.indexOf(own));
    this.overtake(places);
  }

  /** Has rows come from where they stood. */
  private overtake(places: readonly Racer['id'][]): void {
    const { list_rank } = this.ui;
    for (const cell of list_rank.cells) {
      const before = this.places.indexOf(places[cell.index] ?? '');
      if (before < 0 || before === cell.index) continue;
      tween.stop(cell);
      cell.offsetY = (before - cell.index) * cell.height;
      tween.to(cell, { offsetY: 0 }, overtaking, { ease: quarticOut });
    }
    this.places = places;
  }

  private async showBar(): Promise<void> {
    const { boss } = this;
    if (!boss) return;
    await m.bossCommon_m.showBossHpUI(boss);
    if (this.isShow()) m.bossCommon_m.updateBossHpBar(this.life);
    else m.bossCommon_m.hideBossHpUI();
  }

  private fold(): void {
    const { list_bg, list_rank, btn_unfold, box_myhurt } = this.ui;
    this.isFolded = !this.isFolded;
    list_bg.visible = list_rank.visible = !this.isFolded;
    btn_unfold.rotation = this.isFolded ? 180 : 0;
    box_myhurt.y = this.isFolded ? alone : below;
  }

  private askToLeave(): void {
    void m.common_tips.showTipsDialog({
      content: this.question,
      sureBtn: { btnName: this.yes, cb: () => this.leave() },
      cancelBtn: {},
    });
  }
}
