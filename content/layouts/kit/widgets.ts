import type { LayoutNode } from '#engine';
import type { Picture } from '../../art/kit/Drawing';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { plainButton } from './buttons';
import { grid } from './lists';
import { fill, middle, node, type Place, type Props } from './node';
import { freeSign, pageDots } from './signs';
import { label, number } from './texts';

// Controls that scripts of the client make out of plain ones: `ui.box.getScript(EComboxComp)`.

type Parts = Readonly<Record<string, { readonly ref: string } | boolean | number | readonly number[]>>;

const script = (name: string, props: Parts) => [{ path: `Bus/Common/${name}`, props }];

/** References of parts, of which a layout may hold several. */
const refsOf = <K extends string>(ref: string, ...names: readonly K[]) => {
  const entries = names.map((name) => [name, { ref: `${ref}_${name}` }]);
  return Object.fromEntries(entries) as Record<K, { ref: string }>;
};

interface ComboBox extends Place {
  readonly width?: number;
  /** Choices that show at once. */
  readonly rows?: number;
  readonly isUpward?: boolean;
}

/** The present choice, and the list of all choices that opens under it, or over it with `isUpward`. */
export function comboBox(
  ref: string,
  { width = 220, rows = 5, isUpward = false, ...place }: ComboBox = {},
): LayoutNode {
  const parts = refsOf(ref, 'list', 'selectBox');
  const scripts = script('EComboxComp', { ...parts, isOpenInDown: !isUpward });
  const row = box('', { width, height: 72 }, [label('', '', { name: 'label', left: 22, centerY: 0 })]);
  const list: Props<'List'> = {
    name: 'list',
    repeatX: 1,
    gapY: 0,
    width,
    height: 72 * rows,
    scroll: 'vertical',
  };
  return box(ref, { width, height: 72, ...place, scripts }, [
    image('', ui.input, fill),
    box(parts.selectBox.ref, { name: 'selectBox', left: 0, right: 48, top: 0, bottom: 0 }, [
      label('', '', { name: 'label', left: 22, centerY: 0, color: color.value }),
    ]),
    image('', ui.unfold, { name: 'openBtn', anchorX: 0.5, anchorY: 0.5, x: width - 30, y: 36 }),
    grid(parts.list.ref, row, { ...list, ...(isUpward ? { bottom: 76 } : { top: 76 }) }, [
      image('', ui.tip, { name: 'bg', ...fill, hit: 'area' }),
    ]),
  ]);
}

/** A number, and over it the keys to type one. */
export function numberInput(
  ref: string,
  { width = 180, maxNum = 9999, ...place }: Place & { width?: number; maxNum?: number } = {},
): LayoutNode {
  const parts = refsOf(ref, 'numLabel', 'inputBox', 'btnsBox');
  const size = { width: 88, height: 76 };
  const keys = ['7', '8', '9', '4', '5', '6', '1', '2', '3', 'c', '0', 'ok'].map((name, index) =>
    plainButton('', name.toUpperCase(), {
      ...size,
      name,
      x: (index % 3) * (size.width + 8),
      y: Math.floor(index / 3) * (size.height + 8),
    }),
  );
  return box(ref, { width, height: 72, ...place, scripts: script('NumInputComp', { ...parts, maxNum }) }, [
    image('', ui.input, fill),
    label(parts.numLabel.ref, '0', { ...middle, color: color.value, fontSize: 26 }),
    image(
      parts.inputBox.ref,
      ui.tip,
      { centerX: 0, bottom: 80, width: 308, height: 356, hit: 'area', visible: false },
      [box(parts.btnsBox.ref, { left: 14, top: 14 }, keys)],
    ),
  ]);
}

/** A box with a tick. */
export function tickBox(ref: string, place: Place = {}): LayoutNode {
  const { skin, states } = ui.checkBox;
  const parts = refsOf(ref, 'checkState');
  const look = { skin, states, ...middle };
  return box(ref, { width: 72, height: 72, ...place, scripts: script('CheckBoxComp', parts) }, [
    node('Button', '', look),
    node('Button', parts.checkState.ref, { ...look, name: 'check', selected: true, touchable: false }),
  ]);
}

/** A switch that says what it is: "ON" or "OFF". */
export function onOffBox(ref: string, place: Place = {}): LayoutNode {
  const { skin, states } = ui.switch;
  const parts = refsOf(ref, 'checkOn', 'checkOnLabel', 'checkOff', 'checkOffLabel');
  const button: Props<'Button'> = { skin, states, right: 0, centerY: 0, touchable: false };
  const word: Props<'Label'> = { right: 92, centerY: 0, fontSize: 22 };
  return box(
    ref,
    { width: 150, height: 72, hit: 'area', ...place, scripts: script('TriggleBoxComp', parts) },
    [
      node('Button', parts.checkOff.ref, button),
      node('Button', parts.checkOn.ref, { ...button, selected: true }),
      label(parts.checkOffLabel.ref, 'OFF', { ...word, color: color.caption }),
      label(parts.checkOnLabel.ref, 'ON', { ...word, color: color.gold }),
    ],
  );
}

/** One record at a time, as wide as the cell; arrows at the sides and dots below turn the pages. */
export function pagedList(
  ref: string,
  cell: LayoutNode,
  { width, height, ...place }: Place & { readonly width: number; readonly height: number },
): LayoutNode {
  const parts = refsOf(ref, 'list', 'leftBtn', 'rightBtn', 'dots');
  const arrow = (name: string, side: Place, turn: number) =>
    box(name, { width: 72, height: 72, centerY: -20, ...side }, [
      image('', 'uiRes/common2/ty_btn_arrow_01.png', {
        anchorX: 0.5,
        anchorY: 0.5,
        x: 36,
        y: 36,
        rotation: turn,
      }),
    ]);
  return box(ref, { width, height: height + 40, ...place, scripts: script('CtrlListComp', parts) }, [
    grid(parts.list.ref, cell, { name: 'list', repeatY: 1, gapX: 0, width, height, scroll: 'horizontal' }),
    arrow(parts.leftBtn.ref, { left: -10 }, 180),
    arrow(parts.rightBtn.ref, { right: -10 }, 0),
    pageDots(parts.dots.ref, 1, { centerX: 0, bottom: 0 }),
  ]);
}

interface ModelView {
  /** Of the square picture, which is larger than what stands in its middle. */
  readonly size: number;
  /** From the middle of the box to that of the picture. */
  readonly x?: number;
  readonly y?: number;
  /** Degrees by which new models are turned. */
  readonly turn?: number;
  /** Whether a finger turns them. */
  readonly enableCtrlModel?: boolean;
  readonly cameraPos?: readonly [x: number, y: number, z: number];
  readonly cameraField?: number;
}

/** A place for models: `ui.hero_show_box.getScript(UID3ModelShowComp)`. */
export function modelBox(
  ref: string,
  picture: string,
  place: Place,
  { size, x = 0, y = 0, ...stage }: ModelView,
): LayoutNode {
  const parts = { renderTarget: { ref: picture }, enableCtrlModel: true, ...stage };
  return box(ref, { ...place, scripts: script('UID3ModelShowComp', parts) }, [
    image(picture, '', { centerX: x, centerY: y, width: size, height: size, hit: 'through' }),
  ]);
}

/** A bar of life or energy that runs to its new value; a loss stays in sight for a moment. */
export function lifeBar(
  ref: string,
  picture: Picture,
  { width, height, ...place }: Place & { readonly width: number; readonly height: number },
  children: readonly LayoutNode[] = [],
): LayoutNode {
  const inside: Props<'Image'> = { x: 1, y: 1, width: width - 2, height: height - 2 };
  const { skin, grid: parts } = ui.lifeGround;
  return node(
    'Image',
    ref,
    { class: 'Bus/Common/EProgressBarRuntime', skin, grid: parts, width, height, ...place },
    [
      image('', ui.buffer, { name: 'buf_bar', visible: false, ...inside }),
      image('', picture, { name: 'bar', ...inside }),
      ...children,
    ],
  );
}

/** Several bars one over the other, whose pictures the view gives. */
export function segmentBar(
  ref: string,
  { width, height, ...place }: Place & { readonly width: number; readonly height: number },
): LayoutNode {
  return box(ref, { class: 'Bus/Common/EProgressBarRuntime', width, height, ...place }, [
    image('', ui.buffer, { name: 'buf_bar', x: 0, y: 0, width, height, visible: false }),
    image('', '', { name: 'bar', x: 0, y: 0, width, height, grid: '6,4,6,4' }),
  ]);
}

/** Buttons at the right edge of a fight, from top to bottom. */
export function fightButtons(ref: string, props: Props<'List'> = {}): LayoutNode {
  const cell = box('', { width: 88, height: 96 }, [
    box('', { name: 'click', left: 0, right: 0, top: 0, height: 72 }, freeSign('', 'icon')),
    number('', '', { name: 'title', centerX: 0, bottom: 2, color: color.text }),
  ]);
  return grid(ref, cell, { class: 'Bus/Common/BattleRightListRunTime', repeatX: 1, gapY: 8, ...props });
}
