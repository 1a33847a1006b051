import type { Node, Point } from '#engine';
import { MainViewLayout } from '#layouts/Scenes/MainView';
import type { CurrencyItem } from '#src/Const/coins';
import { LayerType } from '#src/Const/LayerType';
import { MainViewState } from '#src/Const/MainViewState';
import { BtnLocalType } from '#src/Const/mainButtons';
import { ServerTime } from '#src/Sys/ServerTime';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { EngineUtil } from '#src/Torv/TorvEngine/utils/EngineUtil';
import type { BtnGroup, BtnItem, LeftBtnConfig } from '../BtnItem';
import type { ChatLine } from '../ChatStore';
import type { MainModule } from '../MainModule_torv';
import type { Change, HpShares } from '../PlayerState';
import { ButtonList } from './buttons/ButtonList';
import { CityButton } from './buttons/CityButton';
import { MoreBox } from './buttons/MoreBox';
import { PlacedButtons } from './buttons/PlacedButtons';
import { SideButtons } from './buttons/SideButtons';
import { ChallengeButton } from './idle/ChallengeButton';
import { IdleBox } from './idle/IdleBox';
import { IdleStrip } from './idle/IdleStrip';
import { Loot } from './idle/Loot';
import { MainSquad } from './MainSquad';
import { MainStatus } from './MainStatus';
import { Rising } from './Rising';
import { ShortChat } from './ShortChat';

/** The main screen: it stands before the city or the field. Nothing of it shows before other scenes. */
export class TopFrameUIView extends UIPanel<MainViewLayout> {
  static readonly _name = 'TopFrameUIView';
  static readonly layout = MainViewLayout;
  /** Signs of the chat's channels. */
  static readonly ress = ['res/atlas/uiRes/chat.atlas'];
  override layerType = LayerType.PageLayer;

  private _ps!: MainModule;
  private status!: MainStatus;
  private squad!: MainSquad;
  private rising!: Rising;
  private chat!: ShortChat;
  private strip!: IdleStrip;
  private idleBox!: IdleBox;
  private loot!: Loot;
  private challenge!: ChallengeButton;
  private city!: CityButton;
  private sides!: SideButtons;
  private placed!: PlacedButtons;
  private floating!: ButtonList;
  private more!: MoreBox;

  // The player
  readonly updateCoinNumShow = (coins: readonly CurrencyItem[]) => this.status.updateCoinNumShow(coins);
  readonly onPlayerPowerChange = (now: number, old?: number) => this.status.onPlayerPowerChange(now, old);
  readonly onExpChange = (change: Partial<Change>) => this.status.onExpChange(change);
  readonly onHeroHpChange = (shares: HpShares) => this.squad.onHeroHpChange(shares);

  // The idle fight
  readonly updateHandUpInfoShow = () => this.strip.showStage();
  readonly updataOutPut = () => this.strip.showYield();
  readonly offOutPut = () => this.strip.close();
  readonly onHangUpExpChange = () => this.strip.showSpeed();
  readonly RefreshAward = () => this.idleBox.draw();
  readonly initAwardBox = () => this.idleBox.draw();
  readonly getHandAwardCallBack = () => this.idleBox.draw();
  readonly effectOnDeath = (places: readonly Point[], count?: number) => this.loot.flyFrom(places, count);
  readonly showChallengeBtn = (isChapterEnd: boolean) => this.challenge.show(isChapterEnd);
  readonly hideChallengeBtn = () => this.challenge.hide();
  readonly upDateIncome = (pre1: number, now1: number, pre2: number, now2: number) =>
    this.rising.upDateIncome(pre1, now1, pre2, now2);
  readonly showHandIncome = () => this.rising.showHandIncome();
  readonly showFinish = () => this.rising.showFinish();

  // The buttons
  readonly updateLeftBtn = (config?: LeftBtnConfig) => this.city.show(this._ps.curViewState, config);
  readonly updateExpPoolBtn = (item: BtnItem) => this.placed.showExpPool(item);
  readonly updateBottomBtns = (items: readonly BtnItem[]) => this.placed.showBottom(items);
  readonly updateFirendBtn = (item: BtnItem) => this.placed.friends.show(item);
  readonly updateMailBtn = (item: BtnItem) => this.placed.mail.show(item);
  readonly updateStongerBtn = (item: BtnItem) => this.placed.showStronger(item);
  readonly updateVipBtn = (item: BtnItem) => this.placed.showVip(item);
  readonly updateCultivateBtnList = (items: readonly BtnItem[], refresh = true) =>
    this.more.show(items, refresh);
  readonly updateRightOrLeftBtnList = (group: BtnGroup, isRight: boolean, refresh = true) =>
    this.sides.show(group, this._ps.curViewState, isRight, refresh);
  readonly closeMoreBox = () => this.more.close();

  readonly refreshShortChat = (lines: readonly ChatLine[]) => this.chat.show(lines);

  setPresenter(presenter: MainModule): void {
    this._ps = presenter;
  }

  override afterInit(): void {
    const { ui } = this;
    const tap = (item: BtnItem | undefined): void => void this._ps.onBtnClick(item);
    const onPopup = (): void => this._ps.popupChange.dispatch();
    this.status = new MainStatus(ui);
    this.squad = new MainSquad(ui, (head) => this._ps.onRoleHeadClick(head));
    this.rising = new Rising(ui);
    this.chat = new ShortChat(ui, () => void this._ps.openChatView());
    this.strip = new IdleStrip(ui, onPopup);
    this.idleBox = new IdleBox(ui);
    this.loot = new Loot(ui.hand_award);
    this.challenge = new ChallengeButton(ui, () => this._ps.onChallengeBtnClick());
    this.city = new CityButton(ui.maincity, tap);
    this.sides = new SideButtons(ui, tap, () => this._ps.updateBtnByLocal(BtnLocalType.leftBaseFunc, true));
    this.placed = new PlacedButtons(ui, tap, {
      stronger: () => this._ps.onStongerBtnClick(),
      vip: () => this._ps.onVipBtnClick(),
      buff: () => this._ps.onBuffBtnClick(),
    });
    this.floating = new ButtonList(ui.flostBtnList, tap);
    this.more = new MoreBox(ui, (item) => this._ps.onBtnClick(item), onPopup);
    void this.idleBox.load();
  }

  override afterShow(): void {
    super.afterShow();
    ServerTime.on(this.onServerTimer, this);
    this.onServerTimer();
  }

  override afterHide(): void {
    super.afterHide();
    ServerTime.off(this.onServerTimer, this);
  }

  /** Shows what belongs to a state. */
  changeShowByState(state: MainViewState): void {
    const { ui } = this;
    const isHome = state !== MainViewState.NONE;
    const isInField = state === MainViewState.FIELD;
    ui.visible = isHome;
    for (const part of [ui.map, ui.mapBox, ui.goChallenge_box]) part.visible = isInField;
    ui.previewBtn.visible = false;
    this.loot.follow(isInField);
    this.closeMoreBox();
    if (isHome) this._ps.updateBtnByLocal(BtnLocalType.stongerBtn);
    this.updateHandUpInfoShow();
    m.YMain.resetHp();
  }

  get buttonEdges(): { readonly left: number; readonly right: number } {
    return this.ui.visible ? this.sides.edges : { left: 0, right: this.ui.width };
  }

  get hasPopup(): boolean {
    return this.ui.moreBox.visible || this.ui.output.visible;
  }

  updateFloatBtnList({ fixed_main = [] }: BtnGroup, refresh = true): void {
    this.floating.show(fixed_main);
    if (refresh) EngineUtil.resetListWidth(fixed_main.length, this.ui.flostBtnList);
  }

  /** Places a view of another feature on the main screen. */
  setTipsUI(view: UIPanel): void {
    view.onShow();
    this.ui.tipsRoot.addChild(view.ui);
  }

  setShortChatVisible(isVisible: boolean): void {
    this.ui.chat_area_short.visible = isVisible;
  }

  /** For the guide: an open button by its id, wherever it stands now, or the place of the next hero. */
  locateNode(path: string): Node | undefined {
    if (path === 'nextHero') return this.squad.placeOfNext;
    const id = Number(path);
    return this.more.cellOf(id) ?? this._ps.getOpenBtnNode(id);
  }

  private onServerTimer(): void {
    this.status.showTime();
    this.idleBox.draw();
  }
}
