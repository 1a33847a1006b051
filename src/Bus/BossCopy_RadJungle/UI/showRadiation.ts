import type { Image, Label } from '#engine';
import { ECopy } from '#src/Const/ECopy';
import { barWidth } from '../../BossCommon/contest/barWidth';

/** Width of the full bar. */
const full = 139;

/** Shows how much radiation the player has taken up. */
export function showRadiation({
  rad_bar,
  rad_num,
}: {
  readonly rad_bar: Image;
  readonly rad_num: Label;
}): void {
  const limit = m.st.getCopyRadLimit(ECopy.RedJungle) ?? 0;
  const { rb_radNum } = m.RadJungle_m;
  rad_num.text = `${Math.min(rb_radNum, limit)}/${limit}`;
  rad_bar.width = barWidth(rb_radNum, limit, full);
}
