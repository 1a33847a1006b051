import type { Node } from '#engine';
import { PrayViewLayout } from '#layouts/Scenes/Pray/PrayView';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { ServerTime } from '#src/Sys/ServerTime';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { parseBBCode } from '#src/Torv/TorvEngine/EngineUI/richText/bbCode';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { showCampaignTime } from '../../Common/opening/showCampaignTime';
import { LiveView } from '../../Common/pages/LiveView';
import { dressButton } from '../../Common/touch/smallButton';
import { PrayGetAwardTip } from './PrayGetAwardTip';
import { PrayLuckyPopView } from './PrayLuckyPopView';
import { isTooDear, showCost } from './prices';
import { pulse } from './pulse';
import { showPrizes } from './showPrizes';
import { showWinners, type Winner } from './showWinners';

const { common1, common2, goods, headicon } = ResConfig.engineUIRes.atlas;

/** Opacity of the records that don't show. */
const unchosen = 0.5;

/** The machine with what it can give, and what others have won. */
export class PrayUIView extends LiveView<PrayViewLayout> {
  static readonly _name = 'PrayUIView';
  static readonly layout = PrayViewLayout;
  static readonly ress = [common1, common2, goods, headicon];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.pray_m.model.changed, m.YMain.coinItemChange];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_getOne, btn_getTen, allRecord, playerRecord, luckBtn } = this.ui;
    btn_getOne.on('click', () => void this.press(btn_getOne, () => this.wish(1)), this);
    btn_getTen.on('click', () => void this.press(btn_getTen, () => this.wish(10)), this);
    allRecord.on('click', this.select_AllRecord, this);
    playerRecord.on('click', this.select_SelfRecord, this);
    luckBtn.on('click', () => void m.uiMgr.showUI(PrayLuckyPopView), this);
    this.showMachine();
  }

  override onLanguage(): void {
    this.ui.title.markup = parseBBCode(m.st.getLanguage(Language.PRAY_SUB_TITLE));
  }

  override afterShow(): void {
    super.afterShow();
    ServerTime.on(this.showTime, this);
    // whoever wishes won't wait for the window with the prizes
    void m.uiMgr.loadUIAsync(PrayGetAwardTip, true);
  }

  override afterHide(): void {
    ServerTime.off(this.showTime, this);
    super.afterHide();
  }

  protected override load() {
    return m.pray_m.model.load();
  }

  /** While nobody knows how the machine stands, the page stays as it is. */
  protected override draw(): void {
    const { ui } = this;
    const { value, row, isFree } = m.pray_m.model;
    if (!value) return;
    ui.curSignNum.text = String(value.draw_times);
    ui.delaySignNum.text = String(value.lucky_value);
    ui.getRedDot.visible = m.pray_m.showLuckDot();
    ui.getRedDot1.visible = isFree;
    ui.one_txt.text = m.st.getLanguage(isFree ? Language.PRAY_FREE_ONE : Language.PRAY_GET_ONE);
    this.dress(isFree);
    showCost(ui.one_consume, isFree ? undefined : row?.vow1);
    showCost(ui.ten_consume, row?.vow2);
    this.showTime();
    this.select_AllRecord();
  }

  /** The free wish stands out, without one the ten at once. */
  private dress(isFree: boolean): void {
    const { btn_getOne, btn_getTen, one_txt, ten_txt } = this.ui;
    const [bright, plain] = isFree ? [btn_getOne, btn_getTen] : [btn_getTen, btn_getOne];
    dressButton(bright, 'yellow', '');
    dressButton(plain, 'blue', '');
    one_txt.color = isFree ? Colors.ON_AMBER : Colors.WHITE;
    ten_txt.color = isFree ? Colors.WHITE : Colors.ON_AMBER;
  }

  private showMachine(): void {
    const { list_item_special, list_item_normal, one_consume, ten_consume } = this.ui;
    const { awards_show1, awards_show2, vow1, vow2 } = m.pray_m.model.row ?? {};
    showCost(one_consume, vow1);
    showCost(ten_consume, vow2);
    list_item_special.renderHandler = (cell) => {
      m.ueMgr.show(UE.UE_PRAY_ICON_1, cell, { x: cell.width / 2, y: cell.height / 2 });
      m.ueMgr.show(UE.UE_PRAY_ICON_2, cell.getChildByName('effPos2'));
    };
    showPrizes(list_item_special, awards_show1);
    showPrizes(list_item_normal, awards_show2);
  }

  private showTime(): void {
    showCampaignTime(this.ui.countDownDate, Math.ceil(m.pray_m.model.timeLeft / 1000));
  }

  /** Who has won the best prizes of late. */
  private select_AllRecord(): void {
    this.showRecords(m.pray_m.model.value?.server_log, this.ui.allRecord);
  }

  /** What the player himself has won. */
  private select_SelfRecord(): void {
    this.showRecords(m.pray_m.model.value?.log, this.ui.playerRecord);
  }

  private showRecords(records: readonly Winner[] = [], chosen: Node): void {
    const { list_record, allRecord, playerRecord } = this.ui;
    for (const choice of [allRecord, playerRecord]) choice.alpha = choice === chosen ? 1 : unchosen;
    showWinners(list_record, records);
  }

  private async wish(times: 1 | 10) {
    const { model } = m.pray_m;
    const { row } = model;
    if (!model.value || !row) return model.load();
    const { isFree } = model;
    await model.asked;
    // the player has to see what it costs before he pays
    if (times === 1 && isFree !== model.isFree) return undefined;
    if (model.isOver) {
      refuse(m.st.getLanguage(Language.PRAY_HAS_OVER));
      return undefined;
    }
    if (!(times === 1 && isFree) && isTooDear(row, times)) return undefined;
    // the machine moves before it gives
    const [answer] = await Promise.all([model.sendPrayAction(times), pulse(this.ui.crystal)]);
    if (answer.ok && this.isShow()) void openWith(PrayGetAwardTip, answer.data.add_depot);
    return answer;
  }
}
