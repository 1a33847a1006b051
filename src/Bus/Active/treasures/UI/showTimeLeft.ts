import type { Label } from '#engine';
import { showDHMS } from '#src/Torv/TorvEngine/EngineUI/presentation/times';

interface TimeSign {
  readonly time: Label;
  readonly time_title: Label;
}

/** Shows how long the hunt still lasts, under `title`, or that it is over. */
export function showTimeLeft({ time, time_title }: TimeSign, title: string): void {
  const { left } = m.active_m.hunt;
  time_title.text = left > 0 ? title : '活动已结束';
  time.text = showDHMS(left);
}
