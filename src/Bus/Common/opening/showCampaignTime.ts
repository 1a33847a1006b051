import { type Label, set } from '#engine';
import { ColorGroup } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';

/** Writes how long a campaign goes on, or that it is over. */
export function showCampaignTime(label: Label, secondsLeft: number): void {
  const { COLOR_GREEN, COLOR_RED } = ColorGroup;
  const text = DateUtil.getFormatBySecond(secondsLeft, DateUtil.TIME_FORMAT_5, 4);
  const over = { text: m.st.getLanguage(Language.PRAY_HAS_OVER), color: COLOR_RED };
  set(label, secondsLeft > 0 ? { text, color: COLOR_GREEN } : over);
}
