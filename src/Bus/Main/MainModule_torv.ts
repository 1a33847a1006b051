import { FUNC_OPEN_EVENT_KEY, type IFuncOpenEvent } from '#src/Const/playerEvents';
import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { loaded } from '../Common/loaded';
import { MainViewState } from '../const/MainViewState';
import type { LeftBtnConfig } from './BtnItem';
import { MainScreen } from './MainScreen';
import type { RoleHeadData } from './UI/MainSquad';
import { TopFrameUIView } from './UI/MainUIView';

const MainCityBtnId = 1000;
const FieldBtnId = 1001;
const ExpoolBtnId = 1100;

/** The main screen: follows what opens and changes, and knows what the player stands before. */
export class MainModule extends MainScreen {
  static readonly _name = 'main_m';
  /** Stage whose idle income the player has seen last; 0 while it isn't known. */
  preBattleId = 0;
  /** Carries what the player stands before now. */
  readonly viewStateChange = new Signal<MainViewState>('viewStateChange');
  private _viewState: MainViewState | undefined;
  private _leftBtnConfig: LeftBtnConfig | undefined;
  /** Whether a tap on a hero leads anywhere. */
  private _enableOpenEquip = false;

  /** What stands behind the main screen; nothing before it was shown. */
  get curViewState(): MainViewState | undefined {
    return this._viewState;
  }

  set enableOpenEquip(isEnabled: boolean) {
    this._enableOpenEquip = isEnabled;
  }

  /** A new stage is open since the player last saw his idle income. */
  get isHandBossOver(): boolean {
    return (loaded('battle_m')?.getCurBattleId() ?? 0) > this.preBattleId;
  }

  initModule(): void {
    this.registerBtns();
    const btnMap = new Map([
      [MainViewState.MAIN_CITY, this._btnItemMap.get(MainCityBtnId)],
      [MainViewState.FIELD, this._btnItemMap.get(FieldBtnId)],
    ]);
    this._leftBtnConfig = { btnMap, curBtnState: MainViewState.FIELD };
    const { YMain, gEventMgr } = m;
    YMain.coinItemChange.add(this.updateCoinNumShow, this);
    YMain.poolExpChange.add((change) => this._mainView?.onExpChange(change));
    YMain.chat.changed.add(this.refreshShortChat, this);
    YMain.onSelfTeamHpChange.add((shares) => this._mainView?.onHeroHpChange(shares));
    YMain.fightPowerChange.add(({ now, old }) => this._mainView?.onPlayerPowerChange(now, old));
    loaded('battle_m')?.hangUpExpSpeedChange.add(() => this._mainView?.onHangUpExpChange());
    gEventMgr.on(FUNC_OPEN_EVENT_KEY, this.onFuncOpen, this);
  }

  override afterStart(): void {
    this.initChanelMap();
  }

  async afterLogin(): Promise<void> {
    const battle = loaded('battle_m');
    await battle?.GetBattleId();
    this.preBattleId = battle?.getCurBattleId() ?? 0;
  }

  /** Shows the main screen as it belongs to what stands behind it. */
  async showMainView(state: MainViewState): Promise<void> {
    if (state === this._viewState) return;
    if (state === MainViewState.UN_SHOW_ALL) {
      this.hideMainView();
      return;
    }
    const view = await m.uiMgr.showUI(TopFrameUIView);
    if (!view) return;
    this._viewState = state;
    if (!this._mainView) this.setUpView(view);
    this.drawPlaces();
    view.changeShowByState(state);
    this.viewStateChange.dispatch(state);
    const isHome = state !== MainViewState.NONE;
    this._enableOpenEquip = isHome;
    if (isHome) {
      view.updateLeftBtn(this._leftBtnConfig);
      this.showMainTaskGuide();
    } else this.hideMainTaskGuide();
    m.netMgr.request(10130007, { map_type: isHome });
    this.isShowHandIncome();
    if (isHome) void m.role_m.offerNextRole();
  }

  showNoneMainView(): void {
    void this.showMainView(MainViewState.NONE);
  }

  /** The state stays: the same one again does not bring the main screen back. */
  hideMainView(): void {
    m.uiMgr.hideUI(TopFrameUIView);
  }

  /** A tap on the player's advice to get stronger. */
  onStongerBtnClick(): void {
    loaded('dailyTask_m')?.openStongerGuideTip();
  }

  onChallengeBtnClick(): void {
    loaded('battle_m')?.onChallengeBtnClick();
  }

  /** Leads to a hero's equipment, or from the free place to the next hero. */
  onRoleHeadClick(head: RoleHeadData | undefined): void {
    if (!this._enableOpenEquip || !head) return;
    const { UI_EQUIP } = UIViewOpenID;
    if (head.hid && !m.YMain.get_is_open(UI_EQUIP)) void this.openViewById(UI_EQUIP);
    else if (head.hid) void m.equip_m.showEquipUIByHeroId(head.hid);
    else void m.role_m.createNextRole();
  }

  private setUpView(view: TopFrameUIView): void {
    this._mainView = view;
    view.setPresenter(this);
    m.task_m.mainTaskUI.onInit(view.ui.mainTask);
    this.showExperience();
    this.updateCoinNumShow();
    const { hp_perc, fightPower } = m.YMain;
    view.onHeroHpChange(hp_perc);
    if (fightPower !== undefined) view.onPlayerPowerChange(fightPower);
    view.onHangUpExpChange();
    this.refreshShortChat();
  }

  /** The button of a view that has opened takes its place. */
  private onFuncOpen({ view_id }: IFuncOpenEvent): void {
    const button = this._btnItemMap.get(m.st.getUIViewItem(view_id)?.btnId ?? 0);
    if (!button) return;
    this.unlock(button);
    if (button.id === ExpoolBtnId) this.showExperience();
    else this._mainView?.updateLeftBtn(this._leftBtnConfig);
  }

  /** In its pool, if that is open. */
  private showExperience(): void {
    this.draw(ExpoolBtnId, (item) => this._mainView?.updateExpPoolBtn(item));
    const { expPool } = m.YMain;
    if (expPool !== undefined) this._mainView?.onExpChange({ now: expPool });
  }

  /** Compares what the idle fight brings in with what it did before the last stage. */
  private isShowHandIncome(): void {
    if (!this.isHandBossOver) return;
    const current = loaded('battle_m')?.getCurBattleId();
    const [before, now] = [this.preBattleId, current].map((id) => m.st.getBattleItem(id));
    if (!current || !before || !now) return;
    this._mainView?.upDateIncome(before.drop_exp, now.drop_exp, before.drop_gold, now.drop_gold);
    this.showHandIncome();
    this.preBattleId = current;
  }
}

declare global {
  interface Registry {
    main_m: MainModule;
  }
}
