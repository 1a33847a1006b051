import type { List, Node, Point, Stage } from '#engine';

/** What a finger looks for. */
export interface Wanted {
  /** A name in the layouts, or what is written on the thing. */
  readonly name: string;
  /** Which of several alike, or which cell of a list, from 1 on; 0 for the uppermost. */
  readonly place: number;
  /** Whether a touch must reach it. */
  readonly isTouched: boolean;
  /** How long to wait, in ms. */
  readonly patience: number;
}

/**
 * Waits until a thing shows; one to touch must also stand still with nothing above it that takes the touch. The result
 * is its place on the page, or what was in the way until the end. It runs in the page, and knows nothing but the
 * client's globals.
 */
export async function locate({ name, place, isTouched, patience }: Wanted): Promise<Point | string> {
  const isStage = (node: Node): node is Stage => 'reaches' in node;
  const isSettled = ({ visible, scaleX, scaleY }: Node) => visible && scaleX === 1 && scaleY === 1;
  const isList = (node: Node): node is List => 'getCell' in node;
  /** Short words are drawn with a gap between their characters, long ones on two lines. */
  const plain = (text: string) => text.replaceAll(/\s/g, '');
  const textOf = (node: Node) => plain(String(Reflect.get(node, 'text') || Reflect.get(node, 'label') || ''));
  const isWanted = (node: Node) =>
    node.name === name || textOf(node) === plain(name) || String(Reflect.get(node, 'markup')).includes(name);
  const pathOf = (node: Node): Node[] => [node, ...(node.parent ? pathOf(node.parent) : [])];

  const middleOf = (node: Node) => node.toStage(node.width / 2, node.height / 2);
  const isInView = (stage: Stage, node: Node) => {
    const { x, y } = middleOf(node);
    return x >= 0 && y >= 0 && x < stage.width && y < stage.height;
  };
  const reaches = (stage: Stage, node: Node, { x, y }: Point) =>
    pathOf(node).every(({ touchable }) => touchable) && stage.reaches(node, x, y);
  /** A text or picture without a use of its own belongs to what it lies on. */
  const takerOf = (node: Node): Node | undefined =>
    pathOf(node).find((above) => above.parent && (above.reacts || above.has('click')));

  let before: Point | undefined;
  let obstacle = 'the client has not started';

  /** The place of a thing that can be had now; else notes what is in the way. */
  const look = (stage: Stage, canvas: HTMLCanvasElement): Point | undefined => {
    const shown: Node[] = [stage];
    for (const node of shown) shown.push(...node.children.filter(isSettled));
    const alike = shown.filter(isWanted);
    const uppermost = alike.findLast((one) => isInView(stage, one)) ?? alike.at(-1);
    const list = alike.find(isList);
    const node = place ? (list ? list.getCell(place - 1) : alike[place - 1]) : uppermost;
    if (!node) {
      const texts = shown.map(textOf).filter(Boolean);
      obstacle = `there are only ${[...new Set(texts)].slice(-60).join(', ')}`;
      return undefined;
    }
    const middle = middleOf(node);
    const { left, top, width } = canvas.getBoundingClientRect();
    const scale = width / stage.width;
    const point = { x: left + middle.x * scale, y: top + middle.y * scale };
    if (!isTouched) return point;

    const isStill = before?.x === point.x && before.y === point.y;
    before = point;
    const taker = takerOf(node);
    if (taker?.silent) obstacle = 'it is disabled';
    else if (!canvas.parentElement?.contains(document.elementFromPoint(point.x, point.y))) {
      obstacle = 'the page covers it';
    } else if (![node, taker].some((one) => one && reaches(stage, one, middle))) {
      const above = shown.findLast((other) => reaches(stage, other, middle)) ?? stage;
      const names = pathOf(above).flatMap((part) => part.name || []);
      obstacle = `the touch goes to ${names.reverse().join('/') || 'the ground'}`;
    } else if (isStill) {
      // something may come over it before the finger does
      const isReached = () => [node, taker].some((one) => one && reaches(stage, one, middle));
      Reflect.deleteProperty(globalThis, 'isReached');
      const hear = () => Object.assign(globalThis, { isReached: isReached() });
      addEventListener('pointerdown', hear, { capture: true, once: true });
      return point;
    } else obstacle = 'it moves';
    return undefined;
  };

  const pause = (ms: number) => new Promise((settle) => setTimeout(settle, ms));
  const end = performance.now() + patience;
  while (performance.now() < end) {
    const stage = 'm' in globalThis && m.gLayerMgr?.root;
    const canvas = document.querySelector('canvas');
    if (stage && canvas && isStage(stage)) {
      const point = look(stage, canvas);
      if (point) return point;
      // the next picture, if there is one
      const drawn = new Promise<void>((settle) => void stage.once('afterDraw', settle, settle));
      await Promise.race([drawn, pause(2000)]);
    } else await pause(50);
  }
  return obstacle;
}
