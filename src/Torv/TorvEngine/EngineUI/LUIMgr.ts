import { stage } from '#engine';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import type { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { UILoadStateType, UIMgr } from '#src/Torv/TorvCore/UI/UIMgr';
import type { ViewClass as AnyViewClass } from '#src/Torv/TorvCore/UI/ViewClass';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { TorvEventType } from '../Event/TorvEventType';
import type { LoadingView } from '../ResMgr/LResMgr';
import { AwaitedViews } from './AwaitedViews';
import { UI_LOADED_EVENT_KEY, UI_LOADING_EVENT_KEY } from './UIEvents';
import type { UIPanel } from './UIPanel';

export type ViewClass<V extends UIPanel = UIPanel> = AnyViewClass<V>;
export type LoadingViewClass = ViewClass<UIPanel & LoadingView>;
/** A view class or its key. */
export type ViewType = keyof Views | ViewClass;
type ViewOf<T> = T extends keyof Views ? Views[T] : T extends ViewClass ? InstanceType<T> : never;
/** Holds a class to a `layout` that is the one of its `ui`. */
export type Checked<T> = T extends keyof Views ? T : ViewClass<ViewOf<T>>;
/** What a view shows, as its `onUpdateUI` takes it. */
export type DataOf<T> = Parameters<ViewOf<T>['onUpdateUI']>;

/** `hideCurShowUI` leaves it on the screen. */
const loadingViewKey = 'LoadingUIViewV2';

/**
 * Shows, fills and hides every screen, window and head-up display. Most classes have one view, which is kept; views
 * that are needed several times at once come from a pool.
 */
export class LUIMgr extends UIMgr<UIPanel> implements AppModule {
  static readonly _name = 'uiMgr';

  /** The kept views, in the order in which they were made. */
  readonly sigUICache = new Map<string, UIPanel>();
  /** 1 for keys that were hidden before they had a view: a show that is under way ends without one. */
  readonly hideBeforLoadedMap = new Map<string, 0 | 1>();
  /** Kept views that show as soon as their files are there. */
  readonly awaited = new AwaitedViews();
  /** Views that `hideCurShowUI` has hidden. */
  lastCurShow: string[] = [];
  /** Whether loads cover the screen with the loading view that they name. */
  showWithLoadingUI = true;
  readonly viewScale = 1;
  stageWidth = 0;
  stageHeight = 0;
  /** The loading view that the last load of each key has named. */
  private readonly _loadingUIMap = new Map<string, LoadingViewClass>();

  constructor(readonly app: TorvApp) {
    super();
  }

  start(): void {}

  afterStart(): void {
    this.readStageSize();
    m.gEventMgr.on(TorvEventType.RESIZE_STAGE, this.onResize, this);
  }

  stop(): void {}

  /** The stage in units of the views. */
  get disWidth(): number {
    return this.stageWidth / this.viewScale;
  }
  get disHeight(): number {
    return this.stageHeight / this.viewScale;
  }

  /** Completes with the shown view, or with nothing when it was hidden meanwhile or could not be loaded. */
  showUI<T extends ViewType>(
    type: T & Checked<T>,
    loadingUI?: LoadingViewClass | null,
    initData?: unknown,
  ): Promise<ViewOf<T> | undefined> {
    return this.loadUIAsync(type, true, loadingUI, initData, true);
  }

  /** The same with a view from the pool. */
  showUIAsync<T extends ViewType>(
    type: T,
    loadingUI?: LoadingViewClass | null,
    initData?: unknown,
  ): Promise<ViewOf<T> | undefined> {
    return this.loadUIAsync(type, false, loadingUI, initData, true);
  }

  /** A view from the pool, shown only when asked. */
  createUIAsync<T extends ViewType>(
    type: T,
    autoShow: boolean,
    loadingUI?: LoadingViewClass | null,
    onGetArg?: unknown,
  ): Promise<ViewOf<T> | undefined> {
    return this.loadUIAsync(type, false, loadingUI, onGetArg, autoShow);
  }

  /**
   * Loads the files of a class and makes the view: the kept one, or one from the pool. When the files are there
   * already, the view is there within the call.
   */
  loadUIAsync<T extends ViewType>(
    type: T,
    sigUI: boolean,
    loadingUI?: LoadingViewClass | null,
    initData?: unknown,
    autoShow?: boolean,
  ): Promise<ViewOf<T> | undefined>;
  async loadUIAsync(
    type: ViewType,
    sigUI: boolean,
    loadingUI?: LoadingViewClass | null,
    initData?: unknown,
    autoShow = false,
  ): Promise<UIPanel | undefined> {
    const key = this._getUIName(type);
    ELog.i('loadUI', key);
    if (key && !this.compClassMap.has(key) && typeof type !== 'string') this.registUI(type);
    if (!key || !this.compClassMap.has(key)) {
      ELog.w('请先注册UI，或者传UI类的构造函数:', type);
      return undefined;
    }
    if (sigUI) this.hideBeforLoadedMap.set(key, 0);
    const take = (): UIPanel | undefined => this.take(key, sigUI, initData, autoShow);
    if (this.isState(key)) return take();

    if (this.isState(key, UILoadStateType.LOADING)) ELog.w(`【UI管理器】正在加载中:${key}`);
    else if (loadingUI) this._loadingUIMap.set(key, loadingUI);
    if (sigUI && autoShow) this.awaited.add(key);
    return gPromise((settle) =>
      this.loadUIRes(key, (isOk) => {
        this.hideLoadingUI(key);
        if (isOk) this.awaited.remove(key);
        else this.awaited.fail(key);
        if (!isOk) ELog.e(`【UI管理器】UI:${key}，资源加载失败`);
        else if (sigUI && this.hideBeforLoadedMap.get(key) === 1) ELog.e(`【UI管理器】UI:${key}，已经关闭了`);
        else return settle(take());
        settle(undefined);
      }),
    );
  }

  /** The kept view, or one from the pool; only for a class whose files are loaded. */
  getUIIns(key: string, sigUI: boolean, initData?: unknown): UIPanel | undefined {
    if (!sigUI) {
      if (!m.gPoolMgr.hasCreateFunc(key)) m.gPoolMgr.createByFunc(key, () => this.insUI(key, initData));
      return m.gPoolMgr.get<UIPanel>(key);
    }
    let view = this.sigUICache.get(key);
    if (!view) {
      view = this.insUI(key, initData);
      if (view) this.sigUICache.set(key, view);
    }
    return view;
  }

  /** Makes a view. Its root bears the key as its name, by which the guide finds it. */
  insUI(key: string, initData?: unknown): UIPanel | undefined {
    const type = this.compClassMap.get(key);
    if (!type) return undefined;
    const view = new type();
    if (type.layout) view.ui = new type.layout();
    view.onInit(initData);
    view.ui.name = key;
    return view;
  }

  /** Gives data to the kept view. What comes before the view is there is lost: see `openWith`. */
  updateUI<T extends ViewType>(type: T, ...data: DataOf<T>): void {
    const key = this._getUIName(type);
    if (!key || !this.isState(key)) return;
    const view = this.sigUICache.get(key);
    if (view) Reflect.apply(view.onUpdateUI, view, data);
    else ELog.w(` updateUI typeKey:${key},该UI没有加载`);
  }

  /** Hides the kept view, or cancels its show while the files load. */
  hideUI(type: ViewType): void {
    const key = this._getUIName(type);
    if (!key) {
      ELog.w('!!!uiName is null');
      return;
    }
    const view = this.sigUICache.get(key);
    if (view) {
      view.onHide();
    } else {
      this.hideBeforLoadedMap.set(key, 1);
      this.awaited.remove(key);
      ELog.w(`${key} 没实例化`);
    }
  }

  /** Hides a view whose time is over, so that not even `showLastCurShow` brings it back. */
  closeUI(type: ViewType): void {
    this.hideUI(type);
    const key = this._getUIName(type);
    this.lastCurShow = this.lastCurShow.filter((hidden) => hidden !== key);
  }

  /** The kept view; null when there is none yet. */
  getUI<T extends ViewType>(type: T | null | undefined): ViewOf<T> | null;
  getUI(type: ViewType | null | undefined): UIPanel | null {
    if (!type) return null;
    const key = this._getUIName(type);
    if (!key) {
      ELog.w('!!!UIType is null');
      return null;
    }
    const view = this.sigUICache.get(key);
    if (!view) ELog.w(`getUI typeKey:${key},该UI没有加载`);
    return view?.getUIFace() ?? null;
  }

  isShowing(type: ViewType): boolean {
    const key = this._getUIName(type);
    if (!key) ELog.w('!!!typeKey is null');
    return this.sigUICache.get(key ?? '')?.isShow() ?? false;
  }

  /** Gives a view back to its pool. */
  freeUI(view: UIPanel | null | undefined): void {
    if (view?.poolSign) m.gPoolMgr.free(view);
    else ELog.e('ui: 对象池标志为空或UI对象为空', view);
  }

  /** Clears the screen, for a scene of the story; the loading view stays. */
  hideCurShowUI(): void {
    for (const [key, view] of this.sigUICache) {
      if (key === loadingViewKey || !view.isShow()) continue;
      this.lastCurShow.push(key);
      view.onHide();
    }
  }

  /** Shows again what `hideCurShowUI` has hidden. */
  showLastCurShow(): void {
    for (const key of this.lastCurShow.splice(0)) {
      const type = this.compClassMap.get(key);
      if (type) void this.showUI(type);
    }
  }

  /** Whether a load runs that named this loading view. */
  isLoadingUIRun(loadingUI: ViewClass): boolean {
    for (const [key, named] of this._loadingUIMap) {
      if (named === loadingUI && this.isState(key, UILoadStateType.LOADING)) return true;
    }
    return false;
  }

  onResize(): void {
    this.readStageSize();
    for (const view of this.sigUICache.values()) this.resizeUI(view);
  }

  resizeUI(view: UIPanel): void {
    view.resizeUI();
  }

  destroyUI(type: ViewType, destroyRes = false): void {
    const key = this._getUIName(type) ?? '';
    const view = this.sigUICache.get(key);
    if (!view) ELog.w(`destroyUI typeKey:${key},该UI没有加载`);
    view?.onDestroyUI();
    this.sigUICache.delete(key);
    if (destroyRes) this.destroyUIRes(key);
  }

  destroyUIByIns(view: UIPanel, destroyRes?: boolean): void {
    const type = this.compClassMap.get(view.ui.name);
    if (type) this.destroyUI(type, destroyRes);
  }

  protected override loadRess(
    typeKey: string,
    ress: readonly string[],
    onLoaded: (isOk: boolean) => void,
  ): void {
    let isOk = true;
    const end = (): void => {
      onLoaded(isOk);
      if (ress.length > 0) m.gEventMgr.event(UI_LOADED_EVENT_KEY, { typeKey, isOk });
    };
    const missing = m.resMgr.filterResUrls(ress);
    if (missing.length === 0) {
      end();
      return;
    }
    m.resMgr.loadWithShowV2(
      missing,
      end,
      (progress) => m.gEventMgr.event(UI_LOADING_EVENT_KEY, { progress, typeKey }),
      () => {
        isOk = false;
      },
      this.showWithLoadingUI ? this._loadingUIMap.get(typeKey) : undefined,
    );
  }

  /** The view of a loaded class; nothing when its own code fails. */
  private take(key: string, sigUI: boolean, initData: unknown, autoShow: boolean): UIPanel | undefined {
    try {
      const view = this.getUIIns(key, sigUI, initData);
      if (autoShow) view?.onShow();
      return view;
    } catch (error) {
      ELog.e(`【UI管理器】UI:${key}，创建失败`);
      reportError(error);
      return undefined;
    }
  }

  /** Takes the loading view of the start-up away when the last load that named it has ended. */
  private hideLoadingUI(key: string): void {
    const loadingUI = this._loadingUIMap.get(key);
    if (loadingUI && !this.isLoadingUIRun(loadingUI)) this.hideUI(loadingUI);
  }

  private readStageSize(): void {
    this.stageWidth = stage.width;
    this.stageHeight = stage.height;
  }
}

declare global {
  /** Views by their keys. One that other features open by its key declares its line. */
  interface Views {}

  interface Registry {
    uiMgr: LUIMgr;
  }
}
