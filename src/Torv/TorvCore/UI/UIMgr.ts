import { UI_LOADED_EVENT_KEY, UI_LOADING_EVENT_KEY } from '#src/Torv/TorvEngine/EngineUI/UIEvents';
import type { UIBaseComp } from './UIBaseComp';
import { typeKeyOf, type ViewClass } from './ViewClass';

/** How far the files of a view class are. */
export enum UILoadStateType {
  UNLOAD,
  LOADING,
  LOADEND,
  /** At least one file failed; the next request tries again. */
  LOADERR,
}

type OnLoaded = (isOk: boolean) => void;

/** The view classes by their keys, and the files that each needs. */
export abstract class UIMgr<V extends UIBaseComp> {
  readonly compClassMap = new Map<string, ViewClass<V>>();
  readonly uiResLoadStateMap = new Map<string, UILoadStateType>();
  /** Who waits for the files of a key. */
  readonly resLoadListenerMap = new Map<string, OnLoaded[]>();

  /** A class of the same key takes the place of the earlier one. */
  registUI(type: ViewClass<V>): void {
    const key = typeKeyOf(type);
    if (!key) {
      ELog.e('必须定义 static _name:string = <界面类名字，如ExamplePage>或者 typeKey');
      return;
    }
    type.typeKey = key;
    this.compClassMap.set(key, type);
  }

  isState(type: string | ViewClass<V>, state = UILoadStateType.LOADEND): boolean {
    return this.uiResLoadStateMap.get(this._getUIName(type) ?? '') === state;
  }

  /** Loads the files of a class, once a run; `onLoaded` hears at once when they are there. */
  loadUIRes(key: string, onLoaded: OnLoaded): void {
    if (this.isState(key)) {
      onLoaded(true);
      return;
    }
    const waiting = this.resLoadListenerMap.get(key);
    if (waiting) {
      waiting.push(onLoaded);
      return;
    }
    const listeners = [onLoaded];
    this.resLoadListenerMap.set(key, listeners);
    this.uiResLoadStateMap.set(key, UILoadStateType.LOADING);
    const { layout, ress = [] } = this.compClassMap.get(key) ?? {};
    this.loadRess(key, [...(layout?.files ?? []), ...ress], (isOk) => {
      this.uiResLoadStateMap.set(key, isOk ? UILoadStateType.LOADEND : UILoadStateType.LOADERR);
      this.resLoadListenerMap.delete(key);
      for (const listener of listeners) listener(isOk);
    });
  }

  /** Hears how the files of a class load, or have loaded; once. */
  listenUIResLoaded(typeKey: string, cb: OnLoaded): void {
    if (this.isState(typeKey)) {
      cb(true);
      return;
    }
    const onLoaded = (event: GlobalEvents[typeof UI_LOADED_EVENT_KEY]): void => {
      if (event.typeKey !== typeKey) return;
      m.gEventMgr.off(UI_LOADED_EVENT_KEY, onLoaded);
      cb(event.isOk);
    };
    m.gEventMgr.on(UI_LOADED_EVENT_KEY, onLoaded);
  }

  /** Hears the progress of the files of a class, 0 to 1, up to its end. */
  listenUIResLoading(typeKey: string, cb: (progress: number) => void): void {
    if (this.isState(typeKey)) {
      cb(1);
      return;
    }
    const onProgress = (event: GlobalEvents[typeof UI_LOADING_EVENT_KEY]): void => {
      if (event.typeKey !== typeKey) return;
      if (event.progress >= 1) m.gEventMgr.off(UI_LOADING_EVENT_KEY, onProgress);
      cb(event.progress);
    };
    m.gEventMgr.on(UI_LOADING_EVENT_KEY, onProgress);
  }

  /** The next request loads the files again. */
  destroyUIRes(typeKey: string): void {
    if (this.isState(typeKey, UILoadStateType.LOADING)) {
      ELog.w(`UI资源正在加载:${typeKey}`);
      return;
    }
    if (!this.uiResLoadStateMap.has(typeKey)) ELog.w(`UI资源还未加载:${typeKey}`);
    this.uiResLoadStateMap.set(typeKey, UILoadStateType.UNLOAD);
  }

  protected abstract loadRess(key: string, ress: readonly string[], onLoaded: OnLoaded): void;

  protected _getUIName(type: string | ViewClass<V>): string | undefined {
    const key = typeof type === 'string' ? type : typeKeyOf(type);
    if (!key) ELog.e('必须定义 static typeKey:string = <界面类名字，如ExamplePage>');
    return key;
  }
}
