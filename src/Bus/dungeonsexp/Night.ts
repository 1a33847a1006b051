import type { IT_instanceBrushMonster } from '#tables';
import { nextRating, ratingExperience, ratingOf } from './ratings';

/** A night at the wall as the client counts it: its kills, and what they bring. */
export class Night {
  kills = 0;
  /** What kills alone have brought. */
  private killed = 0;
  /** What the server has paid; nothing before it has. */
  private paid: number | undefined;
  /** The best run before this one. */
  old_max_exp = 0;

  constructor(
    readonly layer: IT_instanceBrushMonster,
    /** Entries that it has taken: it pays as often. */
    readonly several = 1,
  ) {}

  get total_exp(): number {
    return this.paid ?? this.several * (this.killed + ratingExperience(this.layer.layer_timeexp, this.kills));
  }

  get isNewRecord(): boolean {
    return this.paid !== undefined && this.old_max_exp < this.paid;
  }

  /** Place in `letters`. */
  get rating(): number {
    return ratingOf(this.layer.layer_timeexp, this.kills);
  }

  get next() {
    const next = nextRating(this.layer.layer_timeexp, this.kills);
    return next && { ...next, experience: this.several * next.experience };
  }

  /** Counts somebody who has fallen; `percent` is the player's bonus on kills, which counts above 100. */
  addExp(experience: number, percent: number): void {
    this.kills++;
    this.killed += experience * Math.max(1, percent / 100);
  }

  /** Takes over what the server has paid. */
  settle(total: number, old: number): void {
    this.paid = total;
    this.old_max_exp = old;
  }
}
