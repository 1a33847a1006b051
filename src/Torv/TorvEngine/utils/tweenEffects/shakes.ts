import { Label, type Node, tween } from '#engine';

/** When a move begins, in ms, and where to: pixels from the place at rest. */
type Move = readonly [start: number, x: number, y: number];

export function ShakeObjEffect(node: Node): void {
  const moves: Move[] = [
    [0, -10, 0],
    [160, 10, 0],
    [240, -10, 0],
    [320, 10, 0],
    [400, 0, 0],
  ];
  shake(node, 80, moves);
}

export function ShakeEffect(node: Node, type = 1): void {
  const moves: Move[] = [
    [0, -10, 0],
    [80, 10, 0],
    [120, type === 1 ? -10 : 10, type === 1 ? 0 : 15],
    [160, 10, type === 1 ? 0 : -5],
    [200, 0, type === 1 ? 0 : 5],
    [240, 0, 0],
  ];
  shake(node, 40, moves);
}

export async function ShakeEffectFront(node: Node): Promise<void> {
  if (node instanceof Label) node.fontSize = 18;
  await tween.to(node, { scaleX: 1.5, scaleY: 1.5 }, 50).ended;
  await tween.to(node, { scaleX: 1, scaleY: 1 }, 500).ended;
}

/** Rocks a node for ever. */
export async function RockObj(node: Node, time: number, space = 20): Promise<void> {
  for (let angle = space; ; angle = -angle) await tween.to(node, { rotation: angle }, time).ended;
}

const rotating = new Set<Node>();

/** Turns a node, once in `duration` ms, until `RemoveRotationEffect`. */
export async function RotationEffect(node: Node | null, duration = 1000): Promise<void> {
  if (!node) ELog.i('对象未定义或者为null');
  if (!node || rotating.has(node)) return;
  rotating.add(node);
  while (rotating.has(node)) {
    node.rotation = 0;
    await tween.to(node, { rotation: 360 }, duration).ended;
  }
}

export function RemoveRotationEffect(node: Node): void {
  rotating.delete(node);
}

function shake(node: Node, time: number, moves: readonly Move[]): void {
  const { x, y } = node;
  for (const [start, dx, dy] of moves) {
    tween.to(node, { x: x + dx, y: y + dy }, time, { delay: start });
  }
}
