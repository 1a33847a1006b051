import type { vorlane_pt } from '#messages';
import { AchievementCondition } from '#src/Its/Deed';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import type { IT_achievement } from '#tables';

type Progress = vorlane_pt.Pt_achievement;

/** An achievement, and how far the player is with it. */
export interface AchievementEntry {
  /** Its place in the category, from 0. */
  readonly index: number;
  readonly info: Progress;
  readonly cfg: IT_achievement;
}

export interface AchievementCategory {
  /** From 1. */
  readonly index: number;
  /** Something can be claimed. */
  readonly hasRed: boolean;
  readonly data: readonly AchievementEntry[];
}

const categories = [1, 2, 3, 4];

/** The count that a goal asks for; a certain stage is won, or not. */
export const targetOf = ({ condition, condition_para }: IT_achievement): number =>
  condition === AchievementCondition.stage ? 1 : condition_para;

const isClaimable = ({ num, flag }: Progress, row: IT_achievement): boolean => !flag && num >= targetOf(row);

/** The present step of each chain of achievements, as the server counts it. */
export class AchievementModel {
  readonly steps = new Held(10460001, { id: 1 });
  /** The server has told that something can be claimed, but not yet what. */
  private hasNews = false;

  /** The four categories. */
  get achievementItem(): AchievementCategory[] {
    return categories.map((type) => this.getAchievementDataByType(type));
  }

  getAchievementDataByType(type: number): AchievementCategory {
    const rows = [...m.st.table.cfg_achievement.rows.values()].filter((row) => row.type === type);
    const data = rows.map((cfg, index) => ({ index, info: this.getAchievedOne(cfg.id), cfg }));
    return { index: type, hasRed: data.some(({ info, cfg }) => isClaimable(info, cfg)), data };
  }

  /** What the server doesn't name is claimed, or not yet begun. */
  getAchievedOne(achieve_id: number): Progress {
    const known = this.steps.value?.achieve_list.find((step) => step.achieve_id === achieve_id);
    return { achieve_id, num: known?.num ?? 0, flag: known?.flag ?? true };
  }

  displayRedDotGetAward(): boolean {
    const { steps } = this;
    return (
      this.hasNews ||
      (steps.value?.achieve_list ?? []).some((step) => {
        const row = m.st.table.cfg_achievement.rows.get(String(step.achieve_id));
        return row !== undefined && isClaimable(step, row);
      })
    );
  }

  /** The push doesn't say what can be claimed, so the steps are asked for. */
  listenAchievementChange(): void {
    hear(10460003, () => {
      this.hasNews = true;
      this.steps.set();
      void this.send_Get_Achieved();
    });
  }

  async send_Get_Achieved(): Promise<Answer<unknown>> {
    const answer = await this.steps.load();
    this.endNews(answer);
    return answer;
  }

  /** Claims a step; the next one of its chain takes its place. */
  async send_Get_Achieve_Award(achieve_id: number): Promise<Answer<vorlane_pt.Sc_10460002>> {
    const answer = await ask(10460002, { achieve_id });
    const step = this.steps.value?.achieve_list.find((known) => known.achieve_id === achieve_id);
    if (answer.ok && step) Object.assign(step, answer.data.next_achieve_item ?? { flag: true });
    this.endNews(answer);
    return answer;
  }

  private endNews({ timedOut }: Answer<unknown>): void {
    if (!timedOut) this.hasNews = false;
    this.steps.set();
  }
}
