import { PrayLuckyPopViewLayout } from '#layouts/Scenes/Pray/PrayLuckyPopView';
import type { vorlane_pt } from '#messages';
import { ResConfig } from '#src/Config/ResConfig';
import { ColorGroup, Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { format } from '#src/Torv/TorvCore/utils/format';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { parseBBCode } from '#src/Torv/TorvEngine/EngineUI/richText/bbCode';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { PopupView } from '../../Common/pages/PopupView';
import { tapRows } from '../../Common/touch/tapRows';
import { GetStatus } from '../PrayConst';
import { PrayGetAwardTip } from './PrayGetAwardTip';
import { showPrizes } from './showPrizes';

const { common2, goods, headicon } = ResConfig.engineUIRes.atlas;

/** What luck brings to whoever has enough of it. */
export class PrayLuckyPopView extends PopupView<PrayLuckyPopViewLayout> {
  static readonly _name = 'PrayLuckyPopView';
  static readonly layout = PrayLuckyPopViewLayout;
  static readonly ress = [common2, goods, headicon];
  protected override readonly follows = [m.pray_m.model.changed];
  /** What can be claimed lies on top, what has been claimed at the end. */
  private rewards: readonly vorlane_pt.Pt_lucky_reward[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { activity_list } = this.ui;
    activity_list.renderHandler = (cell) =>
      showPrizes(cell.getChildByName('list_item'), m.pray_m.model.row?.luck_award);
    tapRows(
      activity_list,
      () => this.rewards,
      (reward, { name }) => {
        if (name !== 'activity_go') return;
        if (reward.lucky > this.luck) refuse(m.st.getLanguage(Language.PRAY_LACK_LUCK));
        else void this.press(activity_list, () => this.claim(reward));
      },
    );
  }

  protected override draw(): void {
    const { text_res, activity_list } = this.ui;
    const rewards = m.pray_m.model.value?.lucky_reward ?? [];
    this.rewards = rewards.toSorted((a, b) => a.status - b.status || a.lucky - b.lucky);
    text_res.text = String(this.luck);
    activity_list.fill(this.rewards.map((reward) => this.recordOf(reward)));
  }

  private get luck(): number {
    return m.pray_m.model.value?.lucky_value ?? 0;
  }

  private recordOf({ lucky, status }: vorlane_pt.Pt_lucky_reward) {
    const { PRAY_LUCK_LEVEL, PRAY_GET, PRAY_NOT_GET } = Language;
    const isReached = this.luck >= lucky;
    const color = isReached ? ColorGroup.FRONT_GREEN : ColorGroup.COLOR_RED;
    return {
      activity_res: parseBBCode(format(m.st.getLanguage(PRAY_LUCK_LEVEL), color, `${this.luck}/${lucky}`)),
      finish: status === GetStatus.HAS_GET,
      activity_go: {
        visible: status !== GetStatus.HAS_GET,
        skin: `uiRes/common2/ty_btn_${isReached ? 'yellow' : 'gray'}_small.png`,
        _txt: {
          text: m.st.getLanguage(isReached ? PRAY_GET : PRAY_NOT_GET),
          color: isReached ? Colors.ON_AMBER : Colors.WHITE_BRIGHT,
        },
      },
      redDot: isReached && status === GetStatus.CAN_GET,
    };
  }

  private async claim({ lucky }: vorlane_pt.Pt_lucky_reward) {
    const answer = await m.pray_m.model.claim(lucky);
    const award = m.pray_m.model.row?.luck_award ?? [];
    if (answer.ok) {
      void openWith(
        PrayGetAwardTip,
        award.map(([base_id, num]) => ({ base_id, num })),
      );
    }
    return answer;
  }
}
