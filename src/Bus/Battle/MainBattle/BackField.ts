import { gameClock } from '#engine';
import type { vorlane_pt } from '#messages';
import { ask } from '#src/Torv/TorvCore/Net/ask';

/** ms until a wave is asked for again that didn't come. */
export const retryAfter = 3000;

/** The squad's fight while the player is elsewhere: nothing but the time that each wave takes. */
export class BackField {
  private isRunning = false;

  start(wave: vorlane_pt.Pt_hangup_bout): void {
    this.isRunning = true;
    gameClock.once(wave.run_time + wave.fight_time, this, this.onWaveEnd);
  }

  stop(): void {
    this.isRunning = false;
    gameClock.clear(this, this.onWaveEnd);
  }

  private async onWaveEnd(): Promise<void> {
    const { data, timedOut } = await ask(10040005, { type: 1 });
    if (!this.isRunning) return;
    if (data?.hb) {
      this.start(data.hb);
      return;
    }
    if (timedOut) ELog.e('自动挂机请求下一波超时');
    else ELog.e('请求挂机数据有误', data);
    gameClock.once(retryAfter, this, this.onWaveEnd);
  }
}
