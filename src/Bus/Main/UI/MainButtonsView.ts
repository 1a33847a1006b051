import { exponentialOut, Image, type Node, tween } from '#engine';
import { UE } from '#src/Const/UE';
import { EngineUtil } from '#src/Torv/TorvEngine/utils/EngineUtil';
import { loaded } from '../../Common/loaded';
import { MainViewState } from '../../const/MainViewState';
import { BtnLocalType } from '../../const/mainButtons';
import type { BtnGroup, BtnItem, LeftBtnConfig } from '../BtnItem';
import { ButtonBox } from './ButtonBox';
import { ButtonList, recordOf } from './ButtonList';
import { MainIdle } from './MainIdle';
import { MoreBox } from './MoreBox';
import { SideColumn } from './SideColumn';

const picture = (name: string): string => `uiRes/main-view/${name}.png`;
const left_lock_img = picture('btn_maincity_leftdown_lock-');
const left_unlock_img = picture('btn_maincity_leftdown');
const right_lock_img = picture('btn_maincity_rightdown_lock-');
const padlock = 'uiRes/common2/ty_icon_lock.png';

const digit = (value: number): string => `uiRes/common2/ty_fclip_VIP_${value}.png`;

/** Where the highlight of new buttons turns, in the right and the left column. */
const rightGlow = { x: -1, y: -1 };
const leftGlow = { x: 6, y: 4 };

/** The buttons of the main screen. Which there are, and what a tap does, is up to the presenter. */
export abstract class MainButtonsView extends MainIdle {
  private more!: MoreBox;
  private left!: SideColumn;
  private right!: SideColumn;
  private floating!: ButtonList;
  private _midMenuBoxs!: readonly ButtonBox[];
  private expPool!: ButtonBox;
  private friends!: ButtonBox;
  private mail!: ButtonBox;
  private stonger!: ButtonBox;
  private vip!: ButtonBox;
  private city: LeftBtnConfig | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { ui } = this;
    const tap = (item: BtnItem | undefined): void => void this._ps.onBtnClick(item);
    this.more = new MoreBox(ui, tap, () => this._ps.popupChange.dispatch());
    this.floating = new ButtonList(ui.flostBtnList, tap);
    // further columns grow away from the edge
    ui.right_btn_list.init(true);
    ui.left_btn_list.init(false);
    this.right = new SideColumn(this.columnOf(ui.right_btn_list, rightGlow));
    this.left = new SideColumn(this.columnOf(ui.left_btn_list, leftGlow), (hasDot) => {
      ui.left_open_dot.visible = hasDot;
    });
    this._midMenuBoxs = [ui.gene, ui.role, ui.sect].map((box) => new ButtonBox(box, tap, drawBottom));
    this.expPool = new ButtonBox(ui.exp_pool, tap);
    this.friends = new ButtonBox(ui.firendBtn, tap);
    this.mail = new ButtonBox(ui.mailBtn, tap);
    this.stonger = new ButtonBox(ui.be_stonger, () => this._ps.onStongerBtnClick());
    this.vip = new ButtonBox(ui.vipBtn, () => this._ps.onVipBtnClick());
    ui.buffBtn.on('click', () => this._ps.onBuffBtnClick(), this);
    ui.left_open.on('click', this.foldLeft, this);
    ui.maincity.on('click', this._onMainCityClick, this);
  }

  /** The way between city and field. */
  updateLeftBtn(config = this.city): void {
    this.city = config;
    const state = this._ps.curViewState;
    const isInCity = state === MainViewState.MAIN_CITY;
    if (!config || !(isInCity || state === MainViewState.FIELD)) return;
    config.curBtnState = isInCity ? MainViewState.FIELD : MainViewState.MAIN_CITY;
    const button = config.btnMap.get(config.curBtnState);
    if (!button) return;
    const { name, icon } = button.cfg;
    this.ui.maincity.data = {
      frame: button.isLock ? left_lock_img : left_unlock_img,
      skin: { skin: icon, visible: !button.isLock },
      name,
    };
  }

  updateExpPoolBtn(item: BtnItem): void {
    const { exp_pool, exp_tank, expPerL } = this.ui;
    this.expPool.show(item);
    const frame = exp_pool.getChildByName('frame');
    if (frame instanceof Image) frame.skin = (item.isLock ? right_lock_img : item.cfg.icon) ?? '';
    exp_tank.visible = expPerL.visible = !item.isLock;
  }

  updateBottomBtns(items: readonly BtnItem[]): void {
    for (const [index, box] of this._midMenuBoxs.entries()) box.show(items[index]);
  }

  updateCultivateBtnList(items: readonly BtnItem[], refresh = true): void {
    this.more.show(items, refresh);
  }

  updateRightOrLeftBtnList(group: BtnGroup, isRight: boolean, refresh = true): void {
    (isRight ? this.right : this.left).show(group, this._ps.curViewState, refresh);
    if (!isRight && refresh) this.placeArrow();
  }

  updateFloatBtnList({ fixed_main = [] }: BtnGroup, refresh = true): void {
    this.floating.show(fixed_main);
    if (refresh) EngineUtil.resetListWidth(fixed_main.length, this.ui.flostBtnList);
  }

  updateFirendBtn(item: BtnItem): void {
    this.friends.show(item);
  }

  updateMailBtn(item: BtnItem): void {
    this.mail.show(item);
  }

  /** It shows while it is locked: its lock stands for a defeat. */
  updateStongerBtn(item: BtnItem): void {
    this.stonger.show(item);
    this.ui.be_stonger.visible = item.isLock;
  }

  updateVipBtn(item: BtnItem): void {
    const grade = loaded('vip')?.vipGrade ?? 0;
    const { one, two } = this.ui;
    two.visible = grade >= 10;
    one.skin = digit(grade < 10 ? grade : Math.floor((grade % 100) / 10));
    two.skin = two.visible ? digit(grade % 10) : '';
    this.vip.show(item);
  }

  /** For the guide: an open button by its id, wherever it stands now, or the place of the next hero. */
  locateNode(path: string): Node | undefined {
    if (path === 'nextHero') return this.placeOfNext;
    const id = Number(path);
    return this.more.cellOf(id) ?? this._ps.getOpenBtnNode(id);
  }

  closeMoreBox(): void {
    this.more.close();
  }

  /** Buttons in a column; new offers shine until they are tapped. */
  private columnOf(list: ButtonList['list'], glow: { x: number; y: number }): ButtonList {
    const buttons = new ButtonList(list, (item, cell) => {
      void this._ps.onBtnClick(item);
      item.isFirst = true;
      m.ueMgr.hide(UE.UE_ROT_MC, cell);
    });
    buttons.onCell = (cell, { cfg, isFirst }) => {
      if (cfg.effect && !isFirst) m.ueMgr.show(UE.UE_ROT_MC, cell, glow);
      else m.ueMgr.hide(UE.UE_ROT_MC, cell);
    };
    return buttons;
  }

  /** The arrow that folds the left column stands below its buttons, if there is something to fold. */
  private placeArrow(): void {
    const { left_open, left_box } = this.ui;
    left_open.visible = this.left.canFold && this._ps.curViewState !== MainViewState.NONE;
    left_open.top = (left_box.top ?? 0) + this.left.bottom;
  }

  private async foldLeft(): Promise<void> {
    const { left } = this;
    const { left_open_arrow: arrow } = this.ui;
    left.isOpen = !left.isOpen;
    const rotation = left.isOpen ? 90 : 180;
    tween.to(arrow, { rotation }, 500, { ease: exponentialOut, coverBefore: true });
    if (!left.isOpen) await left.fold();
    this._ps.updateBtnByLocal(BtnLocalType.leftBaseFunc, true);
    if (left.isOpen) left.unfold();
  }

  private _onMainCityClick(): void {
    if (this.city) void this._ps.onBtnClick(this.city.btnMap.get(this.city.curBtnState));
  }
}

/** A closed button shows a padlock. */
function drawBottom(item: BtnItem): void {
  const { name, skin } = recordOf(item);
  if (item.node) item.node.data = { name, skin: item.isLock ? padlock : skin };
}
