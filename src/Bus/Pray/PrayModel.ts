import { ServerTime } from '#src/Sys/ServerTime';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import type { ReplyOf } from '#src/Torv/TorvCore/Net/INet';
import type { IT_wishingwell } from '#tables';
import { GetStatus } from './PrayConst';

/** The machine as the server last told of it; what the player has wished since then counts already. */
export class PrayModel extends Held<10490001> {
  /** The question under way. A wish waits for its answer, which would bring back the counts of before. */
  asked: Promise<Answer<ReplyOf<10490001>>> | undefined;

  /** In seconds since 1970, also while all else is unknown. */
  private endTime = Number.NaN;

  constructor() {
    super(10490001, { id: 1 });
  }

  get row(): IT_wishingwell | undefined {
    return m.st.table.cfg_wishingwell.rows.get('1');
  }

  /** Milliseconds left, below 0 after the end; not a number before the first answer. */
  get timeLeft(): number {
    return this.endTime * 1000 - ServerTime.serverTime;
  }

  get isOver(): boolean {
    return this.timeLeft <= 0;
  }

  /** Whether the next wish costs nothing, if it is a single one. */
  get isFree(): boolean {
    return (this.value?.free_draw_times ?? 0) > 0;
  }

  get hasReward(): boolean {
    return this.value?.lucky_reward.some(({ status }) => status === GetStatus.CAN_GET) ?? false;
  }

  override load(): Promise<Answer<ReplyOf<10490001>>> {
    this.asked ??= this.fetch().finally(() => {
      this.asked = undefined;
    });
    return this.asked;
  }

  override set(value?: ReplyOf<10490001>): void {
    this.endTime = value?.end_time ?? this.endTime;
    super.set(value);
  }

  /** Changes what is known; without anything known there is nothing to change. */
  edit(change: (value: ReplyOf<10490001>) => Partial<ReplyOf<10490001>>): void {
    if (this.value) this.set({ ...this.value, ...change(this.value) });
  }

  /** Wishes once or ten times. When that fails, only the server knows whether the next wish is free. */
  async sendPrayAction(times: 1 | 10): Promise<Answer<ReplyOf<10490002>>> {
    this.outdate();
    this.edit(({ draw_times, lucky_value, free_draw_times }) => ({
      draw_times: draw_times + times,
      lucky_value: lucky_value + times * (this.row?.vow_integral ?? 0),
      free_draw_times: times === 1 ? Math.max(0, free_draw_times - 1) : free_draw_times,
    }));
    const answer = await ask(10490002, { times });
    if (!answer.ok) {
      this.forget();
      return answer;
    }
    const { add_depot, per_log_list } = answer.data;
    m.bag_m.initNumByIdPrayStorageMap(add_depot);
    this.edit(({ log }) => ({ log: [...log, ...per_log_list] }));
    return answer;
  }

  /** Takes what so much luck brings; the server tells what is left to take. */
  claim(luck: number): Promise<Answer<unknown>> {
    return ask(10490003, { luck });
  }

  private async fetch(): Promise<Answer<ReplyOf<10490001>>> {
    const answer = await super.load();
    if (answer.ok) m.bag_m.initNumByIdPrayStorageMap(answer.data.depot);
    return answer;
  }
}
