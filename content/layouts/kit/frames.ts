import type { LayoutNode } from '#engine';
import { results } from '../../art/battle';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, cover, image, view } from './boxes';
import { closeButton, plainButton, primaryButton } from './buttons';
import { fill, middle, type Place } from './node';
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
  return image(ref, ui.popup, { ...middle, hit: 'area', ...place }, [
    accent(Math.round(props.width * 0.38)),
    ...(text === undefined ? [] : [title(titleRef, text, { left: 32, top: 32 })]),
    ...(close ? [closeButton(close, { right: 8, top: 8 })] : []),
    ...children,
  ]);
}

/** Under a window that a tap beside it closes. Its ground lets it be read over whatever shows there. */
export function closeHint(ref = '', place: Place = {}): LayoutNode {
  return image(ref, ui.toast, { centerX: 0, bottom: -68, width: 420, height: 48, ...place }, [
    caption('', '· 点击空白处返回 ·', { ...middle, color: color.text }),
  ]);
}

/**
 * A view that is a window over whatever shows: it comes up at every show, and closes by its cross or by a tap beside it.
 * Its class is a `PopupView`. `dim` is how strongly it darkens the rest; `more` stands over the window, on the screen.
 */
export function popupView(
  {
    ref = 'popView',
    close = 'close',
    dim,
    ...props
  }: Place & {
    readonly title: string;
    readonly width: number;
    readonly ref?: string;
    /** Reference of the cross. */
    readonly close?: string;
    readonly dim?: number;
  },
  children: readonly LayoutNode[],
  more: readonly LayoutNode[] = [],
): LayoutNode {
  const parts = { ...waysOut(close), title: { ref: 'title' } };
  const scripts = [{ path: 'Bus/Common/PopUpWindowComp', props: parts }];
  return view([
    cover('UImask', dim === undefined ? {} : { alpha: dim }),
    box(ref, { ...fill, hit: 'through', scripts }, [
      popup('contentBg', { titleRef: 'title', close, ...props }, [closeHint('closeTips'), ...children]),
    ]),
    ...more,
  ]);
}

/**
 * A view that shows off something new, in a window without a title; its class says what closing does:
 * `ui.popView.getScript(GetEquipPopWinComp).closeCb`. `dim` and `more` are those of `popupView`.
 */
export function revealView(
  { dim, ...props }: Place & { readonly width: number; readonly dim?: number },
  children: readonly LayoutNode[],
  more: readonly LayoutNode[] = [],
): LayoutNode {
  const scripts = [{ path: 'Bus/Common/GetEquipPopWinComp', props: waysOut('close') }];
  return view([
    box('popView', { ...fill, hit: 'through', scripts }, [
      cover('UImask', dim === undefined ? {} : { alpha: dim }),
      popup('', { close: 'close', ...props }, [closeHint('closeTips'), ...children]),
    ]),
    ...more,
  ]);
}

/** What closes a window, for its script: the cross, and a tap beside it while the hint shows. */
function waysOut(cross: string) {
  return { closeBtn: { ref: cross }, closeMask: { ref: 'UImask' }, closeTips: { ref: 'closeTips' } };
}

/** Name of a group, between panels or on one. */
export function groupTitle(text: string, place: Place): LayoutNode {
  return box('', { height: 34, ...place }, [
    image('', ui.mark, { left: 0, centerY: 0 }),
    heading('', text, { left: 40, centerY: 0, fontSize: 26 }),
  ]);
}

/** The amber line, from the cut corner on. */
function accent(width: number): LayoutNode {
  return image('', ui.accent, { left: 24, top: -2, width });
}

type NamedButton = readonly [ref: string, text: string];

/**
 * How a fight has ended: a banner over a window, for victory and defeat alike; the badge comes to rest above them. Its
 * view says what the buttons do: `getScript(VictoryPopWinComp).submitCb`.
 */
export function resultWindow(
  ref: string,
  {
    isWon,
    height,
    submit,
    cancel,
  }: {
    readonly isWon: boolean;
    readonly height: number;
    readonly submit: NamedButton;
    readonly cancel?: NamedButton;
  },
  children: readonly LayoutNode[],
): LayoutNode {
  const bg = `${ref}_bg`;
  const second = cancel && { cancelBtn: { ref: cancel[0] } };
  const parts = { bg: { ref: bg }, submitBtn: { ref: submit[0] }, ...second };
  const scripts = [{ path: 'Bus/Common/VictoryPopWinComp', props: parts }];
  return box(ref, { ...fill, hit: 'through', scripts }, [
    image(bg, isWon ? results.ty_flat_win : results.ty_flat_lose, { name: 'bg', left: 0, top: 420 }, [
      image('', isWon ? results.img_win_01 : results.img_lose_01, {
        name: '_title',
        ...middle,
      }),
    ]),
    image(`${ref}_box`, ui.popup, { centerX: 0, top: 606, width: 654, height, hit: 'area' }, [
      ...children,
      ...(cancel ? [plainButton(...cancel, { left: 52, bottom: 40, width: 240, height: 84 })] : []),
      primaryButton(...submit, {
        ...(cancel ? { right: 52 } : { centerX: 0 }),
        bottom: 40,
        width: 290,
        height: 84,
      }),
    ]),
  ]);
}
