import { loader, realClock } from '#engine';
import { Module } from '#src/Torv/TorvCore/Module';
import { Handlers } from '#src/Torv/TorvCore/utils/Handlers';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { isNullString } from '#src/Torv/TorvCore/utils/TypeUtil';
import type { LoadingViewClass } from '../EngineUI/LUIMgr';

type Urls = string | readonly string[];
type OnComplete = (progress: 1) => void;
type OnProgress = (progress: number, resName: string) => void;
type OnError = (url: string) => void;

/** A view that covers the screen while files load. */
export interface LoadingView {
  /** At a progress of 1 its bar runs to the end, and `onLoadingAnimEnd` follows. */
  onUpdateUI(update: { readonly progress?: number; readonly resName?: string }): void;
}

/** Loads files, and releases those that are counted some time after their last use. */
export class LResMgr extends Module {
  static readonly _name = 'resMgr';
  /** Sent by a loading view whose bar has reached its end. */
  static readonly onLoadingAnimEnd = new Signal<LoadingView>('onLoadingAnimEnd');

  /** How many users each counted url has. */
  private readonly _resRel = new Map<string, number>();
  /** Urls that their last user has left, and when. */
  private readonly _gcWait = new Map<string, number>();
  private readonly _gcCb = new Map<string, Handlers>();
  private readonly _notGcMap = new Set<string>();
  /** ms that a released url waits at least, and between two collections. */
  private _gcDelay = 0;

  override afterStart(): void {
    this._gcDelay = 10_000;
  }

  override stop(): void {
    realClock.clear(this, this.collect);
  }

  /** Completes also when files failed; each of them goes to `errorCb` at once. */
  async load(
    url: Urls | null | undefined,
    completeCb?: OnComplete,
    progressCb?: OnProgress,
    errorCb?: OnError,
  ): Promise<void> {
    if (isNullString(url)) {
      ELog.i('url is null , can`t preload res');
      return;
    }
    const onProgress = (done: number, path: string) => progressCb?.(Math.ceil(done * 1000) / 1000, path);
    await loader.load([url].flat(), onProgress, (path) => {
      ELog.i(`加载出错：${path}`);
      errorCb?.(path);
    });
    completeCb?.(1);
  }

  /** Loads behind a view of the given class, and completes when that view's bar has reached its end. */
  async loadWithShow(
    urls: Urls,
    completeCb?: OnComplete,
    loadingUI?: LoadingViewClass,
    errorCb?: OnError,
    progressCb?: OnProgress,
  ): Promise<void> {
    const view = loadingUI && (await m.uiMgr.showUIAsync(loadingUI));
    if (!view) return this.load(urls, completeCb, progressCb, errorCb);

    const onEnd = (ended: LoadingView): void => {
      if (ended !== view) return;
      LResMgr.onLoadingAnimEnd.remove(onEnd);
      completeCb?.(1);
      // one frame later: until whoever has waited goes on, the screen would be empty
      realClock.once(1, view, () => m.uiMgr.freeUI(view));
    };
    LResMgr.onLoadingAnimEnd.add(onEnd);
    const onProgress: OnProgress = (progress, resName) => {
      progressCb?.(progress, resName);
      view.onUpdateUI({ progress, resName });
    };
    return this.load(urls, () => view.onUpdateUI({ progress: 1, resName: '' }), onProgress, errorCb);
  }

  /** The same with its arguments in the order in which views are loaded. */
  loadWithShowV2(
    urls: Urls,
    completeCb?: OnComplete,
    progressCb?: OnProgress,
    errorCb?: OnError,
    loadingUI?: LoadingViewClass,
  ): Promise<void> {
    return this.loadWithShow(urls, completeCb, loadingUI, errorCb, progressCb);
  }

  /** What is loaded; never loads. */
  getRes<T>(url: string): T | undefined {
    if (isNullString(url)) {
      ELog.i('url is null , can`t get res');
      return undefined;
    }
    const resource = loader.get<T>(url);
    if (resource !== null) return resource;
    ELog.i(`res not in cache , preload res :${url}`);
    return undefined;
  }

  /** The urls that are not loaded yet. */
  filterResUrls(urls: readonly string[] | null | undefined): string[] {
    return urls?.filter((url) => loader.get(url) === null) ?? [];
  }

  /** Counts one more user. */
  retainRes(url: string): void {
    this._resRel.set(url, (this._resRel.get(url) ?? 0) + 1);
    this._gcWait.delete(url);
  }

  /** Counts one user less; a url that was never counted is left alone. */
  releaseRes(url: string): void {
    const count = this._resRel.get(url);
    if (count === undefined) return;
    this._resRel.set(url, Math.max(0, count - 1));
    if (count > 1) return;
    if (this._gcDelay === 0) this.destroyRes(url);
    else this._gcWait.set(url, realClock.now);
  }

  /** Forgets a file, and tells those who asked for it. */
  destroyRes(url: string): void {
    if (isNullString(url)) {
      ELog.i('url is null , can`t destroy res');
    } else if (this._notGcMap.has(url)) {
      ELog.i(`not gc:${url}`);
    } else {
      ELog.i('destroyRes', url);
      this._gcWait.delete(url);
      loader.drop(url);
      this._gcCb.get(url)?.run(url);
    }
  }

  /** Adds a callback for each time that the url is destroyed, or removes it. */
  gcCb(url: string, callback: (url: string) => void, add = true): void {
    const callbacks = this._gcCb.get(url) ?? Handlers.create();
    if (add) callbacks.add(callback);
    else callbacks.remove(callback);
    this._gcCb.set(url, callbacks);
  }

  hasGcCb(url: string): boolean {
    return this._gcCb.has(url);
  }

  /** From now on, released urls are destroyed once they have waited long enough. */
  startGc(): void {
    if (this._gcDelay > 0) realClock.loop(this._gcDelay, this, this.collect);
  }

  /** Destroys all released urls at once. */
  gc(): void {
    for (const url of this._gcWait.keys()) this.destroyRes(url);
  }

  /** The url is never destroyed. */
  notGc(url: string): void {
    this._notGcMap.add(url);
  }

  getCacheMap(): ReadonlyMap<string, number> {
    return this._resRel;
  }

  /** As the progress callback of a load: fetches files ahead without keeping their pictures in graphics memory. */
  readonly releasePreload: OnProgress = (_progress, resName) => loader.freeTexture(resName);

  private collect(): void {
    for (const [url, since] of this._gcWait) {
      if (realClock.now - since >= this._gcDelay) this.destroyRes(url);
    }
  }
}

declare global {
  interface Registry {
    resMgr: LResMgr;
  }
}
