import { Label, type Node } from '#engine';
import { Tween } from '../../Tween/Tween';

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
  await Tween.to(node, { scaleX: 1.5, scaleY: 1.5 }, 50);
  await Tween.to(node, { scaleX: 1, scaleY: 1 }, 500);
}

/** Rocks a node for ever. */
export async function RockObj(node: Node, time: number, space = 20): Promise<void> {
  for (let angle = space; ; angle = -angle) await Tween.to(node, { rotation: angle }, time);
}

const rotating = new Set<Node>();

/** Turns a node, once in `duration` ms, until `RemoveRotationEffect`. */
export async function RotationEffect(node: Node | null, duration = 1000): Promise<void> {
  if (!node) ELog.i('对象未定义或者为null');
  if (!node || rotating.has(node)) return;
  rotating.add(node);
  while (rotating.has(node)) {
    node.rotation = 0;
    await Tween.to(node, { rotation: 360 }, duration);
  }
}

export function RemoveRotationEffect(node: Node): void {
  rotating.delete(node);
}

function shake(node: Node, time: number, moves: readonly Move[]): void {
  const { x, y } = node;
  for (const [start, dx, dy] of moves) {
    Tween.to(node, { x: x + dx, y: y + dy }, time, null, null, null, start);
  }
}
