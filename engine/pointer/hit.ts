import { pointerKinds } from '../events/Emitter';
import { fromParent, type Point } from '../nodes/coordinates';
import type { Node } from '../nodes/Node';
import { settle } from '../nodes/settling';

/** Buttons shrink under the finger: this share of a pressed node's size still counts on each side of it. */
const pressedRoom = 1 / 8;

const point: Point = { x: 0, y: 0 };

/**
 * The topmost node at a point of the stage; the stage itself where no other is.
 * Nodes of the press under way count as touchable until it ends.
 */
export function hitNode(stage: Node, x: number, y: number, pressed: readonly Node[] = []): Node {
  settle();
  return search(stage, x, y, pressed) ?? stage;
}

/** From the top down in drawing order; children come before their parent and may lie outside of it. */
function search(node: Node, x: number, y: number, pressed: readonly Node[]): Node | null {
  const { clip } = node;
  if (clip && !(x >= clip.x && y >= clip.y && x < clip.x + clip.width && y < clip.y + clip.height)) {
    return null;
  }
  const children = node.drawn;
  for (let i = children.length - 1; i >= 0; i--) {
    const child = children[i];
    if (!child?.visible || child.scaleX === 0 || child.scaleY === 0) continue;
    if (!child.touchable && !pressed.includes(child)) continue;
    point.x = x;
    point.y = y;
    fromParent(child, point);
    const hit = search(child, point.x, point.y, pressed);
    if (hit) return hit;
  }
  return takes(node, x, y, node === pressed[0] ? pressedRoom : 0) ? node : null;
}

function takes(node: Node, x: number, y: number, room: number): boolean {
  if (node.hit === 'through') return false;
  if (node.hit === 'auto' && !node.reactsAt(x, y) && !pointerKinds.some((kind) => node.has(kind)))
    return false;
  if (node.hitTest) return node.hitTest(x, y);
  const { settledWidth: width, settledHeight: height } = node;
  const beside = width * room;
  const above = height * room;
  return x >= -beside && y >= -above && x < width + beside && y < height + above;
}
