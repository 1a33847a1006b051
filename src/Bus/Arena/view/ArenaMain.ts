import { circularInOut, tween } from '#engine';
import { ArenaMainLayout } from '#layouts/Scenes/Arena/ArenaMain';
import { ResConfig } from '#src/Config/ResConfig';
import { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { format } from '#src/Torv/TorvCore/utils/format';
import { LUEMgr } from '#src/Torv/TorvEngine/EngineUI/LUEMgr';
import { parseBBCode } from '#src/Torv/TorvEngine/EngineUI/richText/bbCode';
import { LiveView } from '../../Common/pages/LiveView';
import { badgeOf, datesOf, hideIconEff, showIconEff, showNotice, tierOf } from '../ArenaConst';

/** How far the badge floats up and down, and the ms of one way. */
const [reach, floatTime] = [10, 3000];

/** The arena's home: where the player stands, and the way to the next fight. */
export class ArenaMain extends LiveView<ArenaMainLayout> {
  static readonly _name = 'ArenaMain';
  static readonly layout = ArenaMainLayout;
  static readonly ress = [
    ResConfig.engineUIRes.atlas.arena,
    ...['arena_eddy', 'arena_beam'].map((light) => format(LUEMgr.URL, `${light}.atlas`)),
  ];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.arena_m.info.changed];
  /** Where the badge rests. */
  private _orignY = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_add, btn_vip, btn_challenge, _notice, loading_icon } = this.ui;
    this._orignY = loading_icon.y;
    btn_add.on('click', () => void m.arena_m.popupBuyDialog(), this);
    btn_vip.visible = m.vip.hasVipFunc(ECopy.Arena);
    btn_vip.on('click', () => m.arena_m.entries.choose(() => this.redraw()), this);
    btn_challenge.on('click', this.handler_Match, this);
    _notice.on('click', () => showNotice(Language.ARENA_LISTNOTICE_1), this);
  }

  override onLanguage(): void {
    this.ui.btn_vip.label = m.st.getLanguage(Language.COM_VIP);
    this.ui._notice.label = m.st.getLanguage(Language.ARENA_LISTNOTICE_1);
  }

  override afterShow(): void {
    super.afterShow();
    const { eddPos, beamPos, loading_icon } = this.ui;
    m.ueMgr.show(UE.UE_ARENA_EDDY, eddPos);
    m.ueMgr.show(UE.UE_ARENA_BEAM, beamPos);
    tween.stop(loading_icon);
    loading_icon.y = this._orignY;
    this.FloatTween();
  }

  override afterHide(): void {
    const { eddPos, beamPos, loading_icon } = this.ui;
    m.ueMgr.hide(UE.UE_ARENA_EDDY, eddPos);
    m.ueMgr.hide(UE.UE_ARENA_BEAM, beamPos);
    hideIconEff(loading_icon);
    tween.stop(loading_icon);
    super.afterHide();
  }

  protected override load() {
    return m.arena_m.info.load();
  }

  protected override draw(): void {
    const { ui } = this;
    const { info, openDate, closeDate, arenaItem, entries } = m.arena_m;
    const { challenge_num, challenge_total, race_data, arena_data } = arenaItem.challengeDatas;
    ui.rateDate.text = datesOf(openDate, closeDate);
    ui.rateNum.text = String(race_data?.race_time ?? 0);
    ui.rateVicNum.text = String(race_data?.race_vic_time ?? 0);
    ui.txt_place.text = arena_data?.rank_num
      ? String(arena_data.rank_num)
      : m.st.getLanguage(Language.NOT_ON_RANK);
    ui._surplus.text = `${challenge_num}/${challenge_total}`;
    ui.btn_challenge.label =
      entries.several > 1
        ? format(m.st.getLanguage(Language.DUN_EXP_DOUBLE_CHALLENGE), entries.several)
        : m.st.getLanguage(Language.ARENA_CHALLENGE);
    ui.getRedDot.visible = challenge_num > 0;
    ui.btn_challenge.grey = info.value !== undefined && entries.isOut;
    this.drawTier(arenaItem.id, arena_data?.rank_score ?? 0);
  }

  private drawTier(tier: number, score: number): void {
    const { ui } = this;
    ui.loading_icon.skin = badgeOf(tier);
    showIconEff(tier, ui.loading_icon);
    const row = tierOf(tier);
    if (!row) return;
    const [, end] = row.ranking;
    ui.loading_tip.markup = parseBBCode(row.name);
    ui.loading_progress.text = `${score}/${end}`;
    ui.loading_img.value = score / end;
    const next = tierOf(tier + 1);
    ui.img_next.visible = next !== undefined;
    ui.txt_next.markup = next
      ? `再得${next.ranking[0] - score}分，升到${parseBBCode(next.name)}`
      : '最高段位';
    if (next) ui.img_next.skin = badgeOf(next.id);
  }

  /** Up and down without end. */
  private FloatTween(): void {
    const { loading_icon } = this.ui;
    const ease = circularInOut;
    const sink = (): void =>
      void tween.to(loading_icon, { y: this._orignY + reach, alpha: 1 }, floatTime, {
        ease,
        onEnd: () => this.FloatTween(),
      });
    tween.to(loading_icon, { y: this._orignY - reach, alpha: 0.9 }, floatTime, { ease, onEnd: sink });
  }

  private async handler_Match(): Promise<void> {
    const { arena_m } = m;
    if (arena_m.isBattleing) return;
    if (!arena_m.info.value) {
      // nobody knows yet whether there are any entries left
      explain(await arena_m.info.load());
      return;
    }
    if ((await arena_m.entries.getReady()) && this.isShow()) await arena_m.match();
  }
}
