import { type Button, type Image, type Label, type Node, nextFrame, set } from '#engine';
import type { Goods } from '#src/Its/Goods';
import type { ComboListRuntime } from '../../Common/ComboListRunTime';
import { LiveView } from '../../Common/pages/LiveView';
import { saysOf } from './saysOf';
import { type DropsLayout, showDrops } from './showDrops';

/** What all pages of bosses have in them. */
export interface BossListLayout extends Node, DropsLayout {
  readonly bossList: ComboListRuntime;
  readonly detailsBox: Node;
  readonly boss_pic: Image;
  readonly boss_says: Label;
  readonly startBtn: Button;
}

/** A boss of a page, by the tables. */
export interface BossRow {
  readonly id: number;
  /** Drops, of which the first is shown. */
  readonly award: readonly number[];
}

/**
 * A page of bosses, one of whom stands in his place with what he drops. Rows never come or go while it is open: each
 * second brings them new values only.
 */
export abstract class BossList<L extends BossListLayout, Row extends BossRow> extends LiveView<L> {
  /** The bosses of the page that is open, in the order of their rows. */
  protected abstract get rows(): readonly Row[];
  protected abstract bossOf(row: Row): number | undefined;
  /** Writes how all bosses are now. */
  protected abstract drawRows(rows: readonly Row[]): void;
  /** Writes what only this kind of boss tells of itself. */
  protected drawDetails?(row: Row): void;
  /** Leads into the fight. */
  protected abstract fight(row: Row): unknown;
  /** Somebody else was chosen. */
  protected onChoice?(index: number, row: Row): void;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { bossList, detailsBox, startBtn } = this.ui;
    set(bossList, { combox: detailsBox, space: -10 });
    bossList.judgeFunc = (index) => {
      const row = this.rows[index];
      if (row) this.onChoice?.(index, row);
      if (row) this.redraw();
      return true;
    };
    startBtn.on('click', () => this.chosen && this.fight(this.chosen), this);
  }

  /** The boss whose box is open. */
  protected get chosen(): Row | undefined {
    return this.rows[this.ui.bossList.selectedIndex];
  }

  /** Shows the bosses of a page anew, with one chosen. */
  protected open(index: number): void {
    const { bossList } = this.ui;
    bossList.clearSelection();
    this.drawRows(this.rows);
    bossList.forceSelect(index);
    const row = this.rows[index];
    if (row) this.onChoice?.(index, row);
    nextFrame(this, this.redraw);
  }

  protected override draw(): void {
    this.drawRows(this.rows);
    const { chosen, ui } = this;
    if (!chosen) return;
    const boss = this.bossOf(chosen);
    ui.boss_pic.skin = m.st.getMonsterBodyPic(boss) ?? '';
    ui.boss_says.text = saysOf(boss);
    showDrops(ui, this.dropsOf(chosen));
    this.drawDetails?.(chosen);
  }

  /** What a boss may leave. */
  protected dropsOf({ award: [drop] }: Row): Goods {
    const { items = [], genes = [] } = m.st.getGiftAllItemsAndGenes(drop);
    return { items, genes: genes.map(([gene, star, level, classId]) => [gene, star, level, 1, classId]) };
  }
}
