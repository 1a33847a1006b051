import { stage } from '#engine';
import type { chatChannelType } from '#src/Const/chatChannels';
import { MainViewState } from '#src/Const/MainViewState';
import type { BtnLocalType } from '#src/Const/mainButtons';
import { Module } from '#src/Torv/TorvCore/Module';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import type { BtnItem } from './BtnItem';
import { ChatEntry } from './ChatEntry';
import { addPoolTab } from './experience';
import { IdleIncome } from './IdleIncome';
import { MainButtons } from './MainButtons';
import { MainScreen } from './MainScreen';
import { getViewRedDotById, onBtnClick, openViewById, showMainScene } from './navigation';
import type { RoleHeadData } from './UI/MainSquad';

const buffBtnId = 600;
const vipBtnId = 800;

/** The main screen: features change its buttons, open views by their numbers, and lead back to it. */
export class MainModule extends Module {
  static readonly _name = 'main_m';
  readonly buttons = new MainButtons((local, refresh) => this.screen.updateBtnByLocal(local, refresh));
  private readonly income = new IdleIncome();
  private readonly screen: MainScreen = new MainScreen(this.buttons, this.income, (view) => {
    view.setPresenter(this);
    m.task_m.mainTaskUI.onInit(view.ui.mainTask);
  });
  private readonly chat = new ChatEntry();

  // Its buttons
  readonly onBtnUpdate = this.buttons.onBtnUpdate;
  readonly activeBtn = (id: number) => this.buttons.activeBtn(id);
  readonly unActiveBtn = (id: number) => this.buttons.unActiveBtn(id);
  readonly isBtnActive = (id: number) => this.buttons.isBtnActive(id);
  readonly unLockBtnById = (id: number) => this.buttons.unLockBtnById(id);
  readonly lockBtnById = (id: number) => this.buttons.lockBtnById(id);
  readonly updateBtnById = (id: number) => this.buttons.updateBtnById(id);
  readonly updateBtns = (ids: Iterable<number>) => this.buttons.updateBtns(ids);
  readonly updateBtnByLocal = (local: BtnLocalType, refresh?: boolean) =>
    this.screen.updateBtnByLocal(local, refresh);
  readonly getBtnNodeById = (id: number) => this.buttons.getBtnNodeById(id);
  readonly getOpenBtnNode = (id: number) => this.buttons.getOpenBtnNode(id);
  readonly openStongerBtn = (id: number) => this.buttons.openStongerBtn(id);
  readonly closeStongerBtn = (id: number) => this.buttons.closeStongerBtn(id);
  readonly updateStongerRedDot = () => this.buttons.updateStongerRedDot();

  // The way between features
  readonly openViewById = openViewById;
  readonly getViewRedDotById = getViewRedDotById;
  readonly showMainScene = showMainScene;

  // What a tap on it does
  readonly onBtnClick = (item: BtnItem | undefined) => onBtnClick(item);
  readonly onVipBtnClick = () => void onBtnClick(this.buttons.get(vipBtnId));
  readonly onBuffBtnClick = () => void onBtnClick(this.buttons.get(buffBtnId));
  readonly onStongerBtnClick = () => m.dailyTask_m.openStongerGuideTip();
  readonly onChallengeBtnClick = () => m.battle_m.onChallengeBtnClick();
  readonly onRoleHeadClick = (head: RoleHeadData | undefined) => this.screen.onRoleHeadClick(head);

  // What it shows
  readonly afterLogin = () => this.income.afterLogin();
  readonly viewStateChange = this.screen.viewStateChange;
  /** Something has opened over the main screen, or closed. */
  readonly popupChange = new Signal('popupChange');
  readonly showMainView = (state: MainViewState) => this.screen.showMainView(state);
  readonly showNoneMainView = () => void this.screen.showMainView(MainViewState.NONE);
  readonly hideMainView = () => this.screen.hideMainView();
  readonly updateCoinNumShow = () => this.screen.news.updateCoinNumShow();
  readonly updateHandUpInfoShow = () => this.screen.view?.updateHandUpInfoShow();
  readonly showMainChallengeBtn = (isChapterEnd: boolean) => this.screen.view?.showChallengeBtn(isChapterEnd);
  readonly hideMainChallengeBtn = () => this.screen.view?.hideChallengeBtn();
  /** Places a view of another feature on the main screen. */
  readonly setTipsUI = (view: UIPanel) => this.screen.view?.setTipsUI(view);
  readonly showMainTaskGuide = () => m.task_m.mainTaskUI.onShow();
  readonly hideMainTaskGuide = () => m.task_m.mainTaskUI.onHide();
  readonly showFinishDownToUp = () => this.screen.view?.showFinish();
  readonly showHandIncome = () => this.screen.view?.showHandIncome();
  readonly getHandAwardCallBack = () => this.screen.view?.getHandAwardCallBack();
  readonly initAwardBox = () => this.screen.view?.initAwardBox();

  // The chat
  readonly chatChanelMap = this.chat.chatChanelMap;
  readonly initChanelMap = () => this.chat.initChanelMap();
  readonly openChatChanel = (channel: chatChannelType) => this.chat.openChatChanel(channel);
  readonly closeChatChanel = (channel: chatChannelType) => this.chat.closeChatChanel(channel);
  readonly openChatView = (posY?: number | null, chanel?: chatChannelType, itemId?: number, msg?: string) =>
    this.chat.openChatView(posY, chanel, itemId, msg);
  readonly refreshShortChat = () => this.screen.news.refreshShortChat();
  readonly setShortChatVisible = (isVisible: boolean) => this.screen.view?.setShortChatVisible(isVisible);

  get curViewState(): MainViewState | undefined {
    return this.screen.curViewState;
  }

  set enableOpenEquip(isEnabled: boolean) {
    this.screen.enableOpenEquip = isEnabled;
  }

  /** More buttons lie over the main screen, or what the idle fight yields. */
  get hasPopup(): boolean {
    return this.screen.view?.hasPopup ?? false;
  }

  /** Between which distances from the left edge of the stage no column of buttons stands. */
  get buttonEdges(): { readonly left: number; readonly right: number } {
    return this.screen.view?.buttonEdges ?? { left: 0, right: stage.width };
  }

  get isHandBossOver(): boolean {
    return this.income.isHandBossOver;
  }

  initModule(): void {
    this.buttons.registerBtns();
    this.screen.initModule();
  }

  override afterStart(): void {
    this.chat.initChanelMap();
    addPoolTab();
  }
}

declare global {
  interface Registry {
    main_m: MainModule;
  }
}
