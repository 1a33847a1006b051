import type { LayoutNode } from '#engine';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { closeButton } from './buttons';
import type { Place } from './node';
import { caption, heading, title } from './texts';

interface Titled {
  readonly title?: string;
  /** Reference of the title, for views that write it. */
  readonly titleRef?: string;
}

/** Ground of a page's content, with the amber line on its upper edge. */
export function panel(ref: string, props: Place, children: readonly LayoutNode[]): LayoutNode {
  return image(ref, ui.panel, props, [accent(254), ...children]);
}

/** Window over a page: centred, with its title and, when `close` names one, a button that closes it. */
export function popup(
  ref: string,
  props: Place & Titled & { readonly width: number; readonly close?: string },
  children: readonly LayoutNode[],
): LayoutNode {
  const { title: text, titleRef = '', close, ...place } = props;
  return image(ref, ui.popup, { centerX: 0, centerY: 0, hit: 'area', ...place }, [
    accent(Math.round(props.width * 0.38)),
    ...(text === undefined ? [] : [title(titleRef, text, { left: 32, top: 32 })]),
    ...(close ? [closeButton(close, { right: 8, top: 8 })] : []),
    ...children,
  ]);
}

/**
 * Popup that comes up at every show, and closes by its cross or by a tap beside it. It stands over `cover('UImask')`,
 * and its view says what closing does: `popView.getScript(PopUpWindowComp).closeCb`.
 */
export function popWindow(
  ref: string,
  props: Place & { readonly title: string; readonly width: number },
  children: readonly LayoutNode[],
): LayoutNode {
  const parts = {
    closeBtn: { ref: 'close' },
    closeMask: { ref: 'UImask' },
    closeTips: { ref: 'closeTips' },
    title: { ref: 'title' },
  };
  const scripts = [{ path: 'Bus/Common/PopUpWindowComp', props: parts }];
  return box(ref, { left: 0, right: 0, top: 0, bottom: 0, hit: 'through', scripts }, [
    popup('contentBg', { titleRef: 'title', close: 'close', ...props }, [
      caption('closeTips', '· 点击空白处返回 ·', { centerX: 0, bottom: -56 }),
      ...children,
    ]),
  ]);
}

/** Name of a group, between panels or on one, with a short note at its right end. */
export function groupTitle(text: string, place: Place, note = '', ref = ''): LayoutNode {
  return box('', { height: 34, ...place }, [
    image('', ui.mark, { left: 0, centerY: 0 }),
    heading(ref, text, { left: 40, centerY: 0, fontSize: 26 }),
    caption('', note, { right: 0, centerY: 0 }),
  ]);
}

/** Strip at the head of a page with its name. */
export function titleBar(
  ref: string,
  text: string,
  props: Place = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  return image('', ui.titleBar, { left: 0, right: 0, top: 0, ...props }, [
    title(ref, text, { left: 26, centerY: 0, fontSize: 36 }),
    ...children,
  ]);
}

/** The amber line, from the cut corner on. */
function accent(width: number): LayoutNode {
  return image('', ui.accent, { left: 24, top: -2, width });
}
