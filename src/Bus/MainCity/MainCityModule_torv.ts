import { General } from '#src/Const/General';
import { FIELD_VIEW_ID, MAIN_CITY_VIEW_ID } from '#src/Const/homeViews';
import { MainViewState } from '#src/Const/MainViewState';
import { FUNC_OPEN_EVENT_KEY, type IFuncOpenEvent } from '#src/Const/playerEvents';
import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import { Module } from '#src/Torv/TorvCore/Module';
import type { BaseD3Scene } from '../D3/D3Scenes/BaseD3Scene';

/** The outpost, where players meet. */
export const MAP_ID = 401001;
/** The yard before its gate, which newcomers have for themselves. */
export const NEWER_MAP_ID = 0;
/** Setting that names the task which ends the time in the yard. */
export const GOTOMainTaskIdCfgId = General.villageEnd;

/** Raised when the player stands in the city. */
export const HAD_SHOW_MAIN_CITY = 'hadShowMainCity';

/** Whoever sells something opens his shop when he is visited. */
const shops = new Map<number, number>([
  [44104, UIViewOpenID.UI_SHOP],
  [44105, UIViewOpenID.MYSTERY_SHOP],
]);

/** Takes the player into the city between his fights: as a newcomer into the yard before it. */
export class MainCityModule extends Module {
  static readonly _name = 'maincity_m';
  private _isNewerScene = false;
  private _loadingScene = false;
  /** Nobody has left since the entry was asked for. */
  private isWanted = false;
  private isInit = false;
  private hadShowScene = false;
  /** Stays loaded while the player is away. */
  private d3Scene: BaseD3Scene | null = null;
  private _newerEndTaskId: number | null = null;

  get isFuncOpened(): boolean {
    return m.YMain.get_is_open(MAIN_CITY_VIEW_ID);
  }

  /** Whether the player is in the city, or in the yard. */
  get isShowing(): boolean {
    return this.hadShowScene;
  }

  /** Newcomers begin in the yard, until a certain task is done. */
  checkNewerScene(): void {
    if (this.isInYardTime()) this.enableNewerScene();
  }

  enableNewerScene(): void {
    this._isNewerScene = true;
  }

  destroyNewerScene(): void {
    this._isNewerScene = false;
    if (this.d3Scene) this.d3Scene.lock = false;
    this.d3Scene = null;
  }

  /** Nothing when no task ends the time in the yard. */
  getNewerEndTaskId(): number | null {
    this._newerEndTaskId ||= m.st.generalCfgItem(GOTOMainTaskIdCfgId)?.value ?? null;
    return this._newerEndTaskId;
  }

  /** A call while an entry is under way adds nothing to it. */
  async show(): Promise<void> {
    if (!this.isFuncOpened) return;
    this.isWanted = true;
    if (this._loadingScene) return;
    this._loadingScene = true;
    try {
      await this.enter();
    } finally {
      this._loadingScene = false;
    }
  }

  /** Whoever calls it takes the player to a scene of his own. */
  hide(): void {
    this.isWanted = false;
    this.hadShowScene = false;
    void m.main_m.showMainView(MainViewState.NONE);
    m.gEventMgr.off(FUNC_OPEN_EVENT_KEY, this.onFieldFightOpen, this);
  }

  /** The idle fight goes on while the player is in the city. */
  async onFieldFightOpen({ view_id }: IFuncOpenEvent): Promise<void> {
    if (view_id !== FIELD_VIEW_ID) return;
    m.gEventMgr.off(FUNC_OPEN_EVENT_KEY, this.onFieldFightOpen, this);
    await m.battle_m.startBackFieldFight();
  }

  private async enter(): Promise<void> {
    // its end may have come while nobody listened
    if (this._isNewerScene && !this.isInYardTime()) this.destroyNewerScene();
    const isNewer = this._isNewerScene;
    this.listen(isNewer);
    const isIn = await this.enterMap(isNewer);
    if (!this.isWanted) return;
    // the gate has opened on the way into the yard
    if (isNewer && !this._isNewerScene) return this.enter();
    if (isIn === false) {
      // the main screen was hidden for this way
      await m.main_m.openViewById(FIELD_VIEW_ID);
      return;
    }
    await m.main_m.showMainView(MainViewState.MAIN_CITY);
    if (!this.isWanted) return;
    this.hadShowScene = true;
    this.d3Scene ??= m.yd3Mgr.getCurShowScene();
    if (this.d3Scene) this.d3Scene.lock = true;
    if (m.YMain.get_is_open(FIELD_VIEW_ID)) await m.battle_m.startBackFieldFight();
    if (this.isWanted) m.gEventMgr.event(HAD_SHOW_MAIN_CITY);
  }

  private isInYardTime(): boolean {
    const task = m.task_m.mainTask?.t_tabid;
    return Boolean(task && task <= (this.getNewerEndTaskId() ?? 0));
  }

  /** False when the player was not let in. */
  private enterMap(isNewer: boolean): Promise<boolean | undefined> {
    const { ecsCtrl } = m;
    if (isNewer) return ecsCtrl.onEnterSingleMap(NEWER_MAP_ID, ecsCtrl.getLastSafePos(NEWER_MAP_ID));
    return ecsCtrl.onEnterSafeMap(MAP_ID, false, [], ecsCtrl.getLastSafePos(MAP_ID));
  }

  private listen(isNewer: boolean): void {
    if (this.isInit) return;
    this.isInit = true;
    if (!m.YMain.get_is_open(FIELD_VIEW_ID)) m.gEventMgr.on(FUNC_OPEN_EVENT_KEY, this.onFieldFightOpen, this);
    if (isNewer) m.task_m.onTaskComplete.add(this.onTaskComplete, this);
    m.ecsCtrl.onVisit.add(this.onVisit, this);
  }

  /** The gate opens. Whoever stands before it goes in; whoever is elsewhere keeps his screen. */
  private onTaskComplete(id: number): void {
    if (id !== this.getNewerEndTaskId()) return;
    m.task_m.onTaskComplete.remove(this.onTaskComplete, this);
    const { hadShowScene } = this;
    if (hadShowScene) this.hide();
    this.destroyNewerScene();
    if (hadShowScene) void this.show();
  }

  private onVisit(npcId: number): void {
    const shop = shops.get(npcId);
    if (shop && m.YMain.get_is_open(shop)) void m.main_m.openViewById(shop);
  }
}

declare global {
  interface GlobalEvents {
    [HAD_SHOW_MAIN_CITY]: undefined;
  }
  interface Registry {
    maincity_m: MainCityModule;
  }
}
