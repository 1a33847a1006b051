import type { Node } from '../nodes/Node';
import { realClock } from '../time/clocks';
import { pressedNode } from './focus';
import { hitNode } from './hit';
import { endHover, hoverOver } from './hover';
import { type PointerPlace, pathOf, send } from './PointerInfo';
import { Press } from './Press';

/** Two clicks within this time are a double click. */
const doubleClickTime = 300;

/** Two taps of one finger lie at most so many stage units apart. */
const doubleTapDistance = 40;

interface Click {
  readonly node: Node;
  readonly place: PointerPlace;
  readonly time: number;
}

/** Turns the browser's pointer events into those of nodes. */
export class Pointers {
  private readonly presses = new Map<number, Press>();
  private lastClick: Click | null = null;

  /** `toPlace` gives a browser event's place on the stage. */
  constructor(
    private readonly stage: Node,
    private readonly canvas: HTMLCanvasElement,
    private readonly toPlace: (event: PointerEvent | WheelEvent) => PointerPlace,
  ) {
    canvas.addEventListener('pointerdown', this.onDown);
    window.addEventListener('pointermove', this.onMove);
    window.addEventListener('pointerup', this.onUp);
    window.addEventListener('pointercancel', this.onCancel);
    canvas.addEventListener('wheel', this.onWheel, { passive: false });
    for (const kind of ['contextmenu', 'mousedown', 'touchstart', 'selectstart', 'dragstart']) {
      canvas.addEventListener(kind, keepFromBrowser, { passive: false });
    }
    document.addEventListener('pointerleave', this.onLeave);
  }

  /** Whether a finger is down. */
  get isPressed(): boolean {
    return this.presses.size > 0;
  }

  private readonly onDown = (event: PointerEvent): void => {
    if (event.button > 0) return;
    const place = this.toPlace(event);
    const target = this.hit(place);
    pressedNode(target);
    const press = new Press(pathOf(target.onStage ? target : this.hit(place)), place);
    const path = press.audible(press.path);
    this.presses.set(place.pointerId, press);
    hoverOver(path, place);
    send('down', path, place);
  };

  private readonly onMove = (event: PointerEvent): void => {
    const press = this.presses.get(event.pointerId);
    if (!press && event.target !== this.canvas) return;
    if (press && event.buttons === 0) {
      this.onCancel(event);
      return;
    }
    const place = this.toPlace(event);
    press?.move(place);
    const hit = pathOf(this.hit(place));
    const path = press?.audible(hit) ?? hit;
    hoverOver(path, place);
    send('move', path, place);
  };

  private readonly onUp = (event: PointerEvent): void => {
    const ended = this.endPress(event);
    if (!ended) return;
    const { press, path, place } = ended;
    hoverOver(path, place);
    if (event.pointerType !== 'mouse') endHover(event.pointerId);
    send('up', path, place);
    if (press.canClick) this.click(press, path, place);
  };

  private readonly onCancel = (event: PointerEvent): void => {
    const ended = this.endPress(event);
    if (!ended) return;
    const { path, place } = ended;
    hoverOver([], place);
    endHover(event.pointerId);
    send('up', path, place);
  };

  private readonly onWheel = (event: WheelEvent): void => {
    event.preventDefault();
    const sideways = Math.abs(event.deltaX) > Math.abs(event.deltaY) || event.shiftKey;
    const distance = sideways ? event.deltaX || event.deltaY : event.deltaY;
    const scrollers = pathOf(this.hit(this.toPlace(event))).map(({ scroller }) => scroller);
    const along = (axis: 'x' | 'y') => scrollers.find((scroller) => scroller?.canScroll(axis, 'wheel'));
    // most mice have no wheel for what only goes sideways
    const scroller = sideways ? along('x') : (along('y') ?? along('x'));
    // as far as any page would move
    scroller?.turnWheel((distance * this.stage.width) / this.canvas.clientWidth);
  };

  private readonly onLeave = (event: PointerEvent): void => {
    // a finger leaves whenever it is lifted
    if (event.pointerType !== 'mouse') return;
    hoverOver([], this.toPlace(event));
    this.stage.emit('pointerLeave');
  };

  /** Ends the press of a pointer, if there is one; `path` are the nodes under it that hear of the end. */
  private endPress(event: PointerEvent) {
    const press = this.presses.get(event.pointerId);
    if (!press) return null;
    const place = this.toPlace(event);
    const path = press.audible(pathOf(this.hit(place)));
    this.presses.delete(event.pointerId);
    press.end(place);
    return { press, path, place };
  }

  private hit(place: PointerPlace): Node {
    return hitNode(this.stage, place.stageX, place.stageY, this.presses.get(place.pointerId)?.path);
  }

  /** The click starts at the deepest node that holds both press and release. */
  private click(press: Press, path: readonly Node[], place: PointerPlace): void {
    const common = path.findIndex((node) => press.path.includes(node));
    const [node] = common < 0 ? [] : path.slice(common, common + 1);
    if (!node) return;
    const shared = path.slice(common);
    const time = realClock.instant();
    const first = this.lastClick && time - this.lastClick.time <= doubleClickTime ? this.lastClick : null;
    const isDouble = first?.node === node;
    const isStray = !isDouble && first !== null && this.isGone(first, place);
    // what nobody hears opens and closes nothing
    const isHeard = shared.some((above) => above !== this.stage && (above.reacts || above.has('click')));
    this.lastClick = isHeard && !isDouble && !isStray ? { node, place, time } : null;
    if (isStray) return;
    send('click', shared, place);
    if (isDouble) send('doubleClick', shared, place);
  }

  /** Whether the first half of a double tap has opened or closed something; the second must not hit what came. */
  private isGone({ node, place: { stageX, stageY } }: Click, second: PointerPlace): boolean {
    const distance = Math.hypot(second.stageX - stageX, second.stageY - stageY);
    return distance <= doubleTapDistance && !pathOf(hitNode(this.stage, stageX, stageY)).includes(node);
  }
}

/** A touch that scrolls the page already can't be kept. */
function keepFromBrowser(event: Event): void {
  if (event.cancelable) event.preventDefault();
}
