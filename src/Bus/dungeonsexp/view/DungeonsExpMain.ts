import { DungeonsExpMainLayout } from '#layouts/Scenes/DungeonsExp/DungeonsExpMain';
import { Colors } from '#src/Const/Colors';
import { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { format } from '#src/Torv/TorvCore/utils/format';
import { showHMS3 } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import type { IT_instanceBrushMonster } from '#tables';
import { showRewards } from '../../Common/goods/showRewards';
import { TierPage } from '../../Common/pages/TierPage';
import { formatExp } from '../DungeonsExpConst';
import { letters, nextRating, ratingExperience, ratingOf } from '../ratings';

/** The wall at night: its layers, one's best rating, and what the next one brings. */
export class DungeonsExpMain extends TierPage<DungeonsExpMainLayout> {
  static readonly _name = 'DungeonsExpMain';
  static readonly layout = DungeonsExpMainLayout;
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.dungeons_exp_m.info.changed, m.equip_m.buffs.world.changed];
  protected override readonly title = Language.DUN_EXP_TITLE;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_challenge, btn_add, btn_vip } = this.ui;
    btn_challenge.on('click', () => void this.challenge(), this);
    btn_add.on('click', () => void m.dungeons_exp_m.popupBuyDialog(), this);
    btn_vip.visible = m.vip.hasVipFunc(ECopy.DungeonsExp);
    btn_vip.on('click', () => m.dungeons_exp_m.entries.choose(() => this.redraw()), this);
  }

  override onLanguage(): void {
    this.ui.btn_vip.label = m.st.getLanguage(Language.COM_VIP);
    this.ui._notice.text = m.st.getLanguage(Language.DUN_EXP_LISTNOTICE);
  }

  override afterHide(): void {
    super.afterHide();
    DateUtil.countdownClearAll(this);
  }

  protected override get tiers(): readonly IT_instanceBrushMonster[] {
    return [...m.st.table.cfg_instanceBrushMonster.rows.values()];
  }

  protected override load() {
    return [m.dungeons_exp_m.info.load(), m.equip_m.buffs.world.load()];
  }

  protected override draw(): void {
    const { ui, layer } = this;
    const { entries, info } = m.dungeons_exp_m;
    const { challenge_num, challenge_total } = entries.counts;
    ui._surplus.text = format(m.st.getLanguage(Language.DUN_SURPLUS), challenge_num, challenge_total);
    if (layer) this.drawRecord(layer, info.value?.best_kills ?? 0);
    this.drawChallenge();
  }

  private get layer(): IT_instanceBrushMonster | undefined {
    return this.tiers[this.current];
  }

  private drawRecord({ layer_timeexp: bands, afk_monster }: IT_instanceBrushMonster, kills: number): void {
    const { ui } = this;
    const best = ratingOf(bands, kills);
    const next = nextRating(bands, kills);
    ui.best_rating.text = kills > 0 ? (letters[best] ?? '') : '';
    ui.best_kills.text = kills > 0 ? `击杀${kills}只` : '还没守过';
    ui.next_rating.text = next
      ? `再杀${next.missing}只升到${letters[best + 1]}，+${formatExp(next.experience)}经验`
      : '已是最高评级';
    ui.ratings.fill(
      letters.map((letter, i) => ({
        letter: { text: letter, ...(kills > 0 && i === best && { color: Colors.YELLOW }) },
        reached: kills > 0 && i <= best,
      })),
    );
    const most = bands.at(-1)?.[1] ?? 0;
    const one = m.st.getMoster(afk_monster[0]?.[1])?.monsterexp ?? 0;
    const killed = most * one * Math.max(1, m.equip_m.killMonsterExpPer / 100);
    showRewards(ui.awardList, { experience: Math.round(killed + ratingExperience(bands, most)) });
  }

  /** What the button does now: it waits while the wall is closed. */
  private drawChallenge(): void {
    const { ui } = this;
    const { entries, coolTime } = m.dungeons_exp_m;
    const { several, price } = entries;
    const { DUN_EXP_CHALLENGE, DUN_EXP_DOUBLE_CHALLENGE, DUN_EXP_ENTERTIME } = Language;
    const text = m.st.getLanguage(several > 1 ? DUN_EXP_DOUBLE_CHALLENGE : DUN_EXP_CHALLENGE);
    ui._txt.text = format(text, several);
    ui._txt2.text = price ? `${price}钻石` : '';
    DateUtil.countdownClearAll(this);
    const showWait = (left: number): void => {
      const isClosed = left > 0;
      ui._enterTime.visible = ui.btn_challenge.grey = isClosed;
      ui._txt2.visible = !isClosed;
      ui._enterTime.text = format(m.st.getLanguage(DUN_EXP_ENTERTIME), showHMS3(left));
    };
    const end = DateUtil.serverTime + coolTime * DateUtil.MS_PER_SECOND;
    if (coolTime > 0) DateUtil.countdownTo(this, end, showWait);
    else showWait(-1);
  }

  private async challenge(): Promise<void> {
    const { dungeons_exp_m } = m;
    const { layer } = this;
    if (!layer || !(await dungeons_exp_m.entries.getReady()) || !this.isShow()) return;
    await this.press(this.ui.btn_challenge, () => dungeons_exp_m.enter(layer));
  }
}
