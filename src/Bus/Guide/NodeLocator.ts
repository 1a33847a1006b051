import { Box, LayoutRoot, List, type Node, set, stage } from '#engine';
import { type GuideStep, GuideTarget } from './guideSteps';

const usualSize = 100;

/** Finds what a step of the guide points at. */
export class NodeLocator {
  /** The names of a path; nothing for an empty one. */
  parsePath(path: string | undefined): string[] | undefined {
    if (path?.trim()) return path.split('/');
    ELog.e('【NodeLocator】路径解析出错，路径为空');
    return undefined;
  }

  /** A control of a view, a cell of a list, or a place on the screen: a box without a parent. */
  locateNode(
    viewKey: string,
    step: GuideStep,
    path: string | undefined,
    root: Node = stage,
  ): Node | undefined {
    const [kind, , , , cell, rectangle] = (step.args ?? []).map(String);
    const view = viewKey ? m.uiMgr.sigUICache.get(viewKey) : undefined;
    if (viewKey && !view) {
      ELog.e(`不存在界面:${viewKey}`);
      return undefined;
    }
    if (kind === GuideTarget.RECTANGLE) return placeOf(rectangle);
    const [first = '', ...names] = this.parsePath(path) ?? [];
    if (!first) {
      ELog.e('路径异常，解析有误', path);
      return undefined;
    }
    const start = view?.ui ?? root;
    const field = start instanceof LayoutRoot ? start.ref(first) : null;
    let node: Node | null = field ?? start.getChildByName(first);
    if (kind === GuideTarget.CELL) {
      if (node instanceof List) node = node.getCell(Math.max(0, Number(cell ?? node.selectedIndex) || 0));
      else ELog.e(`这个节点不是列表:${viewKey},${path}`);
    }
    return (names.length > 0 ? node?.find(names.join('/')) : node) ?? undefined;
  }
}

/** "x,y,w,h"; what is missing is the middle of the screen, and the usual size. */
function placeOf(text = ''): Node {
  const [x, y, width, height] = text.split(',').map((part) => (part.trim() ? Number(part) : undefined));
  return set(new Box(), {
    x: x ?? stage.width / 2,
    y: y ?? stage.height / 2,
    width: width ?? usualSize,
    height: height ?? usualSize,
  });
}
