import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { TopCoinType } from '../const/coins';
import { BtnLocalType } from '../const/mainButtons';
import type { BtnGroup, BtnItem } from './BtnItem';
import { MainChat } from './MainChat';
import type { TopFrameUIView } from './UI/MainUIView';

/** Buttons that stand alone at their places. */
const vipBtnId = 800;
const stongerBtnId = 902;
const friendsBtnId = 1200;
const mailBtnId = 1300;

type Draw = (view: TopFrameUIView, group: BtnGroup, refresh: boolean) => void;

/** What features have the main screen show. Before it has come up there is nothing to show. */
export abstract class MainScreen extends MainChat {
  protected _mainView: TopFrameUIView | undefined;
  /** Something has opened over the main screen, or closed. */
  readonly popupChange = new Signal('popupChange');

  /** How each place is drawn. */
  private readonly places: { readonly [local in BtnLocalType]?: Draw } = {
    [BtnLocalType.bottomFixedFunc]: (view, { fixed_main = [] }) =>
      // a place whose button is still closed shows the next one that opens
      view.updateBottomBtns([...fixed_main, ...this.lockedOf(BtnLocalType.bottomFixedFunc)]),
    [BtnLocalType.rightActivityFunc]: (view, group, refresh) =>
      view.updateRightOrLeftBtnList(group, true, refresh),
    [BtnLocalType.leftBaseFunc]: (view, group, refresh) =>
      view.updateRightOrLeftBtnList(group, false, refresh),
    [BtnLocalType.bottomCultivateFunc]: (view, { fixed_main = [] }, refresh) =>
      view.updateCultivateBtnList(fixed_main, refresh),
    [BtnLocalType.midFloatBtn]: (view, group, refresh) => view.updateFloatBtnList(group, refresh),
    [BtnLocalType.vipBtn]: (view) => this.draw(vipBtnId, (item) => view.updateVipBtn(item)),
    [BtnLocalType.firendBtn]: (view) => this.draw(friendsBtnId, (item) => view.updateFirendBtn(item)),
    [BtnLocalType.mailBtn]: (view) => this.draw(mailBtnId, (item) => view.updateMailBtn(item)),
    [BtnLocalType.stongerBtn]: (view) => this.draw(stongerBtnId, (item) => view.updateStongerBtn(item)),
  };

  override updateBtnByLocal(local: BtnLocalType, refresh = false): void {
    if (this._mainView) this.places[local]?.(this._mainView, this.groupOf(local) ?? {}, refresh);
  }

  /** More buttons lie over the main screen, or what the idle fight yields. */
  get hasPopup(): boolean {
    return this._mainView?.hasPopup ?? false;
  }

  updateCoinNumShow(): void {
    const coins = m.YMain.getCurrencyItemByTypes([TopCoinType.gold_coin, TopCoinType.diamond]);
    this._mainView?.updateCoinNumShow(coins.filter((coin) => coin !== undefined));
  }

  updateHandUpInfoShow(): void {
    this._mainView?.updateHandUpInfoShow();
  }

  showMainChallengeBtn(isChapterEnd: boolean): void {
    this._mainView?.showChallengeBtn(isChapterEnd);
  }

  hideMainChallengeBtn(): void {
    this._mainView?.hideChallengeBtn();
  }

  /** Places a view of another feature on the main screen. */
  setTipsUI(view: UIPanel): void {
    this._mainView?.setTipsUI(view);
  }

  /** Shows the last lines of all channels. */
  refreshShortChat(): void {
    this._mainView?.refreshShortChat(m.YMain.chat.getTotalChanelTxt());
  }

  setShortChatVisible(isVisible: boolean): void {
    this._mainView?.setShortChatVisible(isVisible);
  }

  showMainTaskGuide(): void {
    m.task_m.mainTaskUI.onShow();
  }

  hideMainTaskGuide(): void {
    m.task_m.mainTaskUI.onHide();
  }

  showFinishDownToUp(): void {
    this._mainView?.showFinish();
  }

  showHandIncome(): void {
    this._mainView?.showHandIncome();
  }

  getHandAwardCallBack(): void {
    this._mainView?.getHandAwardCallBack();
  }

  initAwardBox(): void {
    this._mainView?.initAwardBox();
  }

  /** Draws all places, and has the new buttons take theirs. */
  protected drawPlaces(): void {
    for (const local of Object.keys(this.places)) this.updateBtnByLocal(Number(local), true);
  }

  protected draw(id: number, show: (item: BtnItem) => void): void {
    const item = this._btnItemMap.get(id);
    if (item) show(item);
  }
}
