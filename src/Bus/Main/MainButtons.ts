import type { Node } from '#engine';
import { BtnLocalType, BtnViewState } from '#src/Const/mainButtons';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { IT_mainuibutton } from '#tables';
import type { DotQuery } from '../Common/opening/askDot';
import { methodOf } from '../Common/opening/viewRows';
import { type BtnGroup, BtnItem } from './BtnItem';

/** The buttons of the main screen: which there are, which are open, and in what order they stand at their places. */
export class MainButtons {
  /** Carries the button whose feature has told of a change. */
  readonly onBtnUpdate = new Signal<number>('onBtnUpdate');
  private readonly _btnItemMap = new Map<number, BtnItem>();
  private readonly _btnItemTypeMap = new Map<BtnLocalType, BtnGroup>();

  /** `draw` shows a place: with `refresh` its buttons may have changed, without it only what they show. */
  constructor(private readonly draw: (local: BtnLocalType, refresh?: boolean) => void) {}

  /** All buttons of the tables, locked as yet. */
  registerBtns(): void {
    for (const row of m.st.table.cfg_mainuibutton.rows.values())
      this._btnItemMap.set(row.id, new BtnItem(row, dotOf(row)));
  }

  get(id: number): BtnItem | undefined {
    return this._btnItemMap.get(id);
  }

  groupOf(local: BtnLocalType): BtnGroup | undefined {
    return this._btnItemTypeMap.get(local);
  }

  /** The closed buttons of a place, the next to open first. */
  lockedOf(local: BtnLocalType): BtnItem[] {
    const items = [...this._btnItemMap.values()];
    return items.filter(({ cfg, isLock }) => cfg.local === local && isLock).sort(byPlace);
  }

  /** Lists a button at its place. */
  activeBtn(id: number): void {
    const item = this.get(id);
    if (!item) return;
    const group = this.groupOf(item.cfg.local) ?? {};
    this._btnItemTypeMap.set(item.cfg.local, group);
    for (const list of listsOf(item.cfg)) {
      const items = group[list] ?? [];
      if (!items.includes(item)) group[list] = [...items, item].sort(byPlace);
      item.isActive = true;
    }
    this.draw(item.cfg.local, true);
  }

  unActiveBtn(id: number): void {
    const item = this.get(id);
    if (!item) {
      ELog.w(`按钮不存在:id${id}`);
      return;
    }
    const group = this.groupOf(item.cfg.local) ?? {};
    for (const list of listsOf(item.cfg)) group[list] = group[list]?.filter((one) => one !== item);
    item.isActive = false;
    this.draw(item.cfg.local, true);
  }

  isBtnActive(id: number): boolean {
    return this.get(id)?.isActive ?? false;
  }

  /** Opens a button and its view. */
  unLockBtnById(id: number): void {
    const item = this.get(id);
    if (!item) return;
    m.YMain.set_view_open(item.cfg.view_id, true);
    this.unlock(item);
  }

  lockBtnById(id: number): void {
    const item = this.get(id);
    if (!item) return;
    item.isLock = true;
    m.YMain.set_view_open(item.cfg.view_id, false);
    this.unActiveBtn(id);
  }

  /** Has the red dots at a button's place asked again; a feature calls it when something has changed there. */
  updateBtnById(id: number): void {
    this.updateBtns([id]);
  }

  /** The same for several: each place is drawn once. */
  updateBtns(ids: Iterable<number>): void {
    const items = [...ids].flatMap((id) => this.get(id) ?? []);
    for (const local of new Set(items.map(({ cfg }) => cfg.local))) this.draw(local);
    for (const { id } of items) this.onBtnUpdate.dispatch(id);
  }

  /** What shows a button now. */
  getBtnNodeById(id: number): Node | undefined {
    return this.get(id)?.node;
  }

  /** The same for a button that leads somewhere already. */
  getOpenBtnNode(id: number): Node | undefined {
    const item = this.get(id);
    return item && m.YMain.get_is_open(item.cfg.view_id) ? item.node : undefined;
  }

  /** Shows the button that leads to advice; its lock stands for that. */
  openStongerBtn(id: number): void {
    this.setStonger(id, true);
  }

  closeStongerBtn(id: number): void {
    this.setStonger(id, false);
  }

  updateStongerRedDot(): void {
    this.draw(BtnLocalType.stongerBtn, true);
  }

  /** Those on call wait until their feature lists them. */
  unlock(item: BtnItem): void {
    item.isLock = false;
    const { local, onCall } = item.cfg;
    if (local !== BtnLocalType.none && !onCall) this.activeBtn(item.id);
  }

  private setStonger(id: number, isShown: boolean): void {
    const item = this.get(id);
    if (!item || item.isLock === isShown) return;
    item.isLock = isShown;
    this.updateStongerRedDot();
  }
}

/** Locked buttons come first. */
const byPlace = (a: BtnItem, b: BtnItem): number =>
  Number(b.isLock) - Number(a.isLock) || a.cfg.sort - b.cfg.sort;

/** The lists of its place in which a button stands. */
function listsOf({ show, fixed }: IT_mainuibutton): (keyof BtnGroup)[] {
  const lists: (keyof BtnGroup)[] = [];
  if (show === BtnViewState.IN_MAIN || show === BtnViewState.ALL) {
    lists.push('main');
    if (fixed) lists.push('fixed_main');
  }
  if (show === BtnViewState.IN_FIELD || show === BtnViewState.ALL) {
    lists.push('field');
    if (fixed) lists.push('fixed_field');
  }
  return lists;
}

/** How a button's feature tells whether something waits there. */
function dotOf({ name, view_id }: IT_mainuibutton): DotQuery | undefined {
  const view = m.st.getUIViewItem(view_id);
  if (!view) {
    ELog.e(`【主界面模块】按钮:${name}，uiview 表找不到配置 :${view_id}`);
    return undefined;
  }
  const dot = methodOf(view, 'getActiveNum') ?? methodOf(view, view.dotfunc);
  if (!dot && view.dotfunc && view.module && view.module in m) {
    ELog.w(`【主界面模块】按钮:${name}注册，红点方法不存在:${view_id},方法名:${view.dotfunc}`);
  }
  return dot;
}
