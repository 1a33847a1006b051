import {
  type FrameAnimation,
  frameSets,
  type Handler,
  type List,
  type Node,
  type PointerInfo,
  type PointerKind,
} from '#engine';

type Missing = null | undefined;

/** With `args` first and the event last; binding the same handler and caller again keeps one binding. */
type Bind = (
  target: Node | Missing,
  clickFunc: Handler | Missing,
  caller: object,
  isOnce?: boolean,
  args?: readonly unknown[] | null,
  isCheck?: boolean,
) => void;

/** Binds handlers to pointer events of nodes; a missing node or handler leaves a warning. */
export class EngineUtil {
  static readonly bindClickEvent = binder('click');
  static readonly bindDownEvent = binder('down');
  static readonly bindOutEvent = binder('out');
  static readonly bindUpEventEx = binder('up');
  static readonly bindMouseMoveEvent = binder('move');
  static readonly bindDragStartEvent = binder('dragStart', '拖拽');
  static readonly bindDragMoveEvent = binder('dragMove', '拖拽');
  static readonly bindDragEndEvent = binder('dragEnd', '拖拽');

  /** `isCheck` also removes what others have bound. */
  static readonly removeClickEvent = remover('click');
  static readonly removeDownEvent = remover('down');
  static readonly removeUpEvent = remover('up');
  static readonly removeOutEvent = remover('out');
  static readonly removeMouseMoveEvent = remover('move');
  static readonly removeDragStartEvent = remover('dragStart');
  static readonly removeDragMoveEvent = remover('dragMove');
  static readonly removeDragEndEvent = remover('dragEnd');

  /** Takes the arguments before `isOnce`, unlike the others. */
  static bindUpEvent(
    target: Node | Missing,
    clickFunc: Handler | Missing,
    caller: object,
    args?: readonly unknown[] | null,
    isOnce?: boolean,
    isCheck?: boolean,
  ): void {
    EngineUtil.bindUpEventEx(target, clickFunc, caller, isOnce, args, isCheck);
  }

  /** A function that passes on events, of one kind when that is given, and only the first with `once`. */
  static createEventHandler<E>(
    caller: object,
    method: (event: E, args?: readonly unknown[]) => void,
    once = true,
    eventKey?: PointerKind,
    args?: readonly unknown[],
  ): (event: E) => void {
    let isReleased = false;
    return (event) => {
      if (isReleased) return;
      isReleased = once;
      if (!eventKey || isOfKind(event, eventKey)) method.call(caller, event, args);
    };
  }

  /** Makes a horizontal list as wide as `len` items, up to the width of `maxLen` items without their gaps. */
  static resetListWidth(len: number, list: List, maxLen = 5, defaultWidth = 92): void {
    if (len > maxLen) return;
    const itemWidth = list.cellWidth || defaultWidth;
    const width = len * itemWidth + (len - 1) * list.gapX;
    list.width = Math.min(Math.max(0, width), maxLen * itemWidth);
  }

  static getChild(target: Node, name: string): Node | null {
    return target.getChildByName(name);
  }

  static playFrameAnim(
    anim: FrameAnimation,
    url: string,
    start: number | string = 0,
    interval = 0,
    isloop = false,
    cb?: () => void,
  ): void {
    if (!m.resMgr.getRes(url)) {
      ELog.w(`资源没有加载${url}`);
      cb?.();
      return;
    }
    if (interval > 0) anim.interval = interval;
    anim.loop = isloop;
    anim.source = url;
    anim.play(start);
    if (cb) anim.on('complete', cb, EngineUtil);
  }

  static preloadFrameAnim(_anim: FrameAnimation, url: string, cb?: () => void): void {
    m.resMgr.load(url, cb);
  }

  static detroyAnimTemplate(url: string): void {
    frameSets.drop(url);
  }
}

function binder(kind: PointerKind, what = '点击'): Bind {
  return (target, clickFunc, caller, isOnce = false, args) => {
    if (!target || !clickFunc) ELog.w(`绑定失效,目标:${target},${what}回调:${clickFunc}`);
    else if (isOnce) target.once(kind, clickFunc, caller, args ?? []);
    else target.on(kind, clickFunc, caller, args ?? []);
  };
}

function remover(kind: PointerKind): Bind {
  return (target, clickFunc, caller, _isOnce, _args, isCheck = false) => {
    if (!target || !clickFunc) {
      ELog.w(`绑定失效,目标:${target},移除事件回调:${clickFunc}`);
      return;
    }
    target.off(kind, clickFunc, caller);
    if (isCheck && kind === 'click') target.offAll(kind);
  };
}

function isOfKind(event: unknown, kind: PointerKind): event is PointerInfo {
  return typeof event === 'object' && event !== null && 'kind' in event && event.kind === kind;
}
