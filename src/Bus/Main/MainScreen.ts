import { MainViewState } from '#src/Const/MainViewState';
import type { BtnLocalType } from '#src/Const/mainButtons';
import { FUNC_OPEN_EVENT_KEY, type IFuncOpenEvent } from '#src/Const/playerEvents';
import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { LeftBtnConfig } from './BtnItem';
import { ButtonPlaces } from './ButtonPlaces';
import type { IdleIncome } from './IdleIncome';
import type { MainButtons } from './MainButtons';
import { openViewById } from './navigation';
import { ExpoolBtnId, PlayerNews } from './PlayerNews';
import type { RoleHeadData } from './UI/MainSquad';
import { TopFrameUIView } from './UI/MainUIView';

const MainCityBtnId = 1000;
const FieldBtnId = 1001;

/** The view of the main screen, which follows what the player stands before and what opens to him. */
export class MainScreen {
  /** Carries what the player stands before now. */
  readonly viewStateChange = new Signal<MainViewState>('viewStateChange');
  /** Whether a tap on a hero leads anywhere. */
  enableOpenEquip = false;
  readonly news: PlayerNews;
  private readonly places: ButtonPlaces;
  private _viewState: MainViewState | undefined;
  private _mainView: TopFrameUIView | undefined;
  private _leftBtnConfig: LeftBtnConfig | undefined;

  /** `onCreate` runs once, as soon as there is a view. */
  constructor(
    private readonly buttons: MainButtons,
    private readonly income: IdleIncome,
    private readonly onCreate: (view: TopFrameUIView) => void,
  ) {
    this.places = new ButtonPlaces(buttons);
    this.news = new PlayerNews(buttons, () => this._mainView);
  }

  /** Nothing before it was shown. */
  get view(): TopFrameUIView | undefined {
    return this._mainView;
  }

  /** What stands behind the main screen; nothing before it was shown. */
  get curViewState(): MainViewState | undefined {
    return this._viewState;
  }

  initModule(): void {
    const btnMap = new Map([
      [MainViewState.MAIN_CITY, this.buttons.get(MainCityBtnId)],
      [MainViewState.FIELD, this.buttons.get(FieldBtnId)],
    ]);
    this._leftBtnConfig = { btnMap, curBtnState: MainViewState.FIELD };
    this.news.listen();
    m.gEventMgr.on(FUNC_OPEN_EVENT_KEY, this.onFuncOpen, this);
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
    if (!this._mainView) {
      this._mainView = view;
      this.onCreate(view);
      this.news.tellAll(view);
    }
    this.places.drawAll(view);
    view.changeShowByState(state);
    this.viewStateChange.dispatch(state);
    const isHome = state !== MainViewState.NONE;
    this.enableOpenEquip = isHome;
    if (isHome) {
      view.updateLeftBtn(this._leftBtnConfig);
      m.task_m.mainTaskUI.onShow();
    } else m.task_m.mainTaskUI.onHide();
    m.netMgr.request(10130007, { map_type: isHome });
    this.income.compare(view);
    if (isHome) void m.role_m.offerNextRole();
  }

  /** The state stays: the same one again does not bring the main screen back. */
  hideMainView(): void {
    m.uiMgr.hideUI(TopFrameUIView);
  }

  /** Draws a place. With `refresh` its buttons may have changed, without it only what they show. */
  updateBtnByLocal(local: BtnLocalType, refresh = false): void {
    if (this._mainView) this.places.draw(this._mainView, local, refresh);
  }

  /** Leads to a hero's equipment, or from the free place to the next hero. */
  onRoleHeadClick(head: RoleHeadData | undefined): void {
    if (!this.enableOpenEquip || !head) return;
    const { UI_EQUIP } = UIViewOpenID;
    if (head.hid && !m.YMain.get_is_open(UI_EQUIP)) void openViewById(UI_EQUIP);
    else if (head.hid) void m.equip_m.showEquipUIByHeroId(head.hid);
    else void m.role_m.createNextRole();
  }

  /** The button of a view that has opened takes its place. */
  private onFuncOpen({ view_id }: IFuncOpenEvent): void {
    const button = this.buttons.get(m.st.getUIViewItem(view_id)?.btnId ?? 0);
    if (!button) return;
    this.buttons.unlock(button);
    if (button.id === ExpoolBtnId) this.news.showExperience();
    else this._mainView?.updateLeftBtn(this._leftBtnConfig);
  }
}
