import { ArenaDailyRewardViewLayout } from '#layouts/Scenes/Arena/ArenaDailyRewardView';
import { ResConfig } from '#src/Config/ResConfig';
import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { ServerTime } from '#src/Sys/ServerTime';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { showHMS2 } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import { parseBBCode } from '#src/Torv/TorvEngine/EngineUI/richText/bbCode';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_arenamatching } from '#tables';
import { fly, middleOf } from '../../Common/goods/fly';
import { LiveView } from '../../Common/pages/LiveView';
import { owned } from '../../Common/prices/purse';
import { badgeOf, hideIconEff, showIconEff, showNotice } from '../ArenaConst';

const coin = 'uiRes/arena/icon_arena_01.png';
const coinsInAir = 5;

/** What a day pays in each tier, and the honour of yesterday. */
export class ArenaDailyRewardUIView extends LiveView<ArenaDailyRewardViewLayout> {
  static readonly _name = 'ArenaDailyRewardUIView';
  static readonly layout = ArenaDailyRewardViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.arena];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.arena_m.info.changed, m.YMain.coinItemChange];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_getReward, btn_rule, btn_shop, rank_list } = this.ui;
    rank_list.renderHandler = (cell, index) => {
      showIconEff(this.tiers[index]?.id ?? 0, cell.getChildByName('rank_icon'));
    };
    btn_getReward.on('click', () => void this.press(btn_getReward, () => this.handler_getReward()), this);
    btn_shop.on('click', () => void m.shop.showGeneShopView(), this);
    btn_rule.on('click', () => showNotice(Language.ARENA_LISTNOTICE_2), this);
  }

  override onLanguage(): void {
    this.ui.btn_rule.label = m.st.getLanguage(Language.ARENA_LISTNOTICE_2);
  }

  override afterShow(): void {
    super.afterShow();
    ServerTime.on(this.drawWait, this);
  }

  override afterHide(): void {
    ServerTime.off(this.drawWait, this);
    for (const cell of this.ui.rank_list.cells) hideIconEff(cell.getChildByName('rank_icon'));
    super.afterHide();
  }

  protected override load() {
    return m.arena_m.info.load();
  }

  protected override draw(): void {
    const { ui } = this;
    const { arena_m } = m;
    this.drawWait();
    const isDue = arena_m.displayRedDotGetAward();
    ui.lab_yesterday.text = String(arena_m.arenaItem.challengeDatas.arena_data?.yesterday_award ?? 0);
    ui.lab_reputation.text = String(owned(TopCoinType.honner));
    ui.btn_getReward.grey = !isDue;
    ui.getRedDot.visible = isDue;
    ui.rank_list.fill(
      this.tiers.map(({ id, name, ranking: [, end], award }) => ({
        selectImg: id === arena_m.arenaItem.id,
        rank_icon: badgeOf(id),
        rank_title: parseBBCode(name),
        rank_score: `${end + 1}分`,
        lab_cost: String(award),
      })),
    );
  }

  /** The highest first. */
  private get tiers(): IT_arenamatching[] {
    return [...m.st.table.cfg_arenamatching.rows.values()].reverse();
  }

  private drawWait(): void {
    this.ui.txt_wait.text = showHMS2(ServerTime.untilNewDay);
  }

  private async handler_getReward(): Promise<Answer<unknown> | undefined> {
    if (!m.arena_m.displayRedDotGetAward()) return undefined;
    const answer = await m.arena_m.send_Get_Yesterday_Award();
    if (answer.ok) {
      const { btn_getReward, box_reputation_coin } = this.ui;
      void fly(middleOf(btn_getReward), middleOf(box_reputation_coin), { skin: coin, count: coinsInAir });
      tell(m.st.getLanguage(Language.DUN_EXP_GETSUCCESS));
    }
    return answer;
  }
}
