import {
  Box,
  backOut,
  Image,
  Label,
  type Node,
  realClock,
  Shape,
  set,
  sineIn,
  sineInOut,
  stage,
  tween,
} from '#engine';

/** Above all layers. */
const aboveLayers = 1000;
/** Room between a long text and the edges of the screen. */
const margin = 24;
/** The strip of a short text covers the longer one of an earlier tip. */
const stripWidth = 640;

/** Tips live in real time: they have to be read while the game stands still. */
const clock = realClock;

type TipStyle = Partial<Pick<Label, 'color' | 'fontSize' | 'bold' | 'stroke'>>;

/** Red for refusals and warnings, green for all else; both can be read on the dark ground of the screens. */
const colorOf = (isWarning: boolean): string => (isWarning ? '#ff4a3d' : '#62e643');

/** One line that rises from the middle and fades; refusals are warnings. */
export function showTipsDownToUp(
  str = '',
  textFontSize = 24,
  isWarning = false,
  target: Node | null = stage,
): void {
  if (!target) {
    console.warn('tips target is null');
    return;
  }
  const style = { fontSize: textFontSize, color: colorOf(isWarning) };
  const tip = target.addChild(createMessage(str, style, target.width));
  showTipsBoxDownToUp(tip, () => tip.destroy(), 800, 500, 120);
}

/** Tells the player why not. */
export const refuse = (text: string): void => showTipsDownToUp(text, 26, true);

/** Tells the player what has come of it. */
export const tell = (text: string): void => showTipsDownToUp(text, 26);

/** Grows out of the middle and stays for a second. */
export function showTipsFromCenter(str = '', fontSize = 25, isWarning = false): void {
  scaleToSize(addTip(str, { fontSize, color: colorOf(isWarning) }), 0);
}

/** Shrinks onto the middle, in a red frame. */
export function showTipsBigToSmall(str = '', fontSize = 25, isWarning = false): void {
  const tip = stage.addChild(createMessage(str, { fontSize, color: colorOf(isWarning) }));
  addFrame(tip, colorOf(true));
  scaleToSize(tip, 4);
}

/** Comes in at one edge of the screen, stays for a second, and leaves at the other. */
export function showColorTipsLeftOrRight(
  str = '',
  fontSize = 25,
  color = '#fcf5f5',
  isFromeLeft = true,
): void {
  const tip = addTip(str, { fontSize, color, bold: false, stroke: 6 });
  const { x: middle, width } = tip;
  const [start, end] = isFromeLeft ? [0, stage.width] : [stage.width - width, -width];
  tip.x = start;
  tween.to(tip, { x: middle, alpha: 1 }, 250, { clock, ease: sineInOut });
  tween.to(tip, { x: end, alpha: 0 }, 250, { clock, ease: sineIn, delay: 1250, onEnd: () => tip.destroy() });
}

/** Raises and fades a box; the caller puts it back or away in `onEnd`. */
export function showTipsBoxDownToUp(
  box: Node,
  onEnd: () => void,
  fadeInTime = 800,
  fadeOutTime = 500,
  space = 100,
): void {
  box.visible = true;
  box.alpha = 0;
  tween.to(box, { y: box.y - space, alpha: 1 }, fadeInTime, { clock, ease: backOut });
  tween.to(box, { alpha: 0 }, fadeOutTime, { clock, delay: fadeInTime, onEnd });
}

export function showTipsLeftOrRight(str = '', fontSize = 25, isWarning = false, isFromeLeft = true): void {
  const tip = addTip(str, { fontSize, color: colorOf(isWarning) });
  const { x: middle, width } = tip;
  const [start, end, way] = isFromeLeft ? [-width, stage.width, 1] : [stage.width, -width, -1];
  set(tip, { x: start, alpha: 1 });
  tween.to(tip, { x: middle - way * 50 }, 300, { clock });
  tween.to(tip, { x: middle + way * 50 }, 500, { clock, delay: 300 });
  tween.to(tip, { x: end }, 300, { clock, ease: sineIn, delay: 800, onEnd: () => tip.destroy() });
}

function addTip(text: string, style: TipStyle): Label {
  return stage.addChild(createTip(text, style));
}

/** An invisible text on a dark strip, which lets it be read over anything; placed like `createTip`. */
export function createMessage(text: string, style?: TipStyle, width?: number): Box {
  const label = createTip(text, style, width);
  const { x, y, height, zOrder } = label;
  const message = set(new Box(), {
    x,
    y,
    width: label.width,
    height,
    zOrder,
    alpha: 0,
    touchable: false,
  });
  const side = -Math.max(80, (stripWidth - label.width) / 2);
  set(message.addChild(new Image()), {
    skin: 'uiRes/common2/ty_lab_tip_bg.png',
    grid: '0,84,0,84',
    left: side,
    right: side,
    top: -12,
    bottom: -12,
  });
  set(message.addChild(label), { x: 0, y: 0, alpha: 1 });
  return message;
}

/** An invisible label at mid-height, in the middle of a width; a text that is too long breaks. */
function createTip(text: string, style: TipStyle = {}, width = stage.width): Label {
  const tip = set(new Label(), {
    color: colorOf(false),
    bold: true,
    stroke: 4,
    align: 'center',
    valign: 'middle',
    ...style,
    text,
  });
  const room = stage.width - 2 * margin;
  if (tip.width > room) set(tip, { wordWrap: true, width: room, leading: 8 });
  return set(tip, {
    x: (width - tip.width) / 2,
    y: stage.height / 2,
    alpha: 0,
    zOrder: aboveLayers,
  });
}

function scaleToSize(tip: Node, from: number): void {
  tip.scaleX = tip.scaleY = from;
  tween.to(tip, { scaleX: 1, scaleY: 1, alpha: 1 }, 200, { clock });
  tween.to(tip, { alpha: 0 }, 500, { clock, delay: 1000, onEnd: () => tip.destroy() });
}

/** A line around a node, a little off it. */
function addFrame(node: Node, color: string): void {
  const edges = { left: -10, right: -10, top: -6, bottom: -6 };
  for (const sides of [
    { ...edges, bottom: null, height: 2 },
    { ...edges, top: null, height: 2 },
    { ...edges, right: null, width: 2 },
    { ...edges, left: null, width: 2 },
  ]) {
    set(node.addChild(new Shape()), { color, ...sides });
  }
}
