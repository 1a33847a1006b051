import { backOut, type Node } from '#engine';
import { Tween } from '../../Tween/Tween';

// The endless ones go on until `Tween.clearTween` of their node.

/** Swings a node between its height and `space` pixels below, for ever; each way takes `time` ms. */
export async function FlyObjEffect(target: Node | null, time: number, space = 50): Promise<void> {
  if (!target) return;
  for (;;) {
    await Tween.to(target, { y: target.y + space }, time);
    await Tween.to(target, { y: target.y - space }, time);
  }
}

/** Turns a node for ever, half a turn in `time` ms: anticlockwise for type 1, else clockwise. */
export async function spinTween(target: Node, type = 1, time = 750): Promise<void> {
  const step = type === 1 ? -180 : 180;
  for (let goal = step; ; goal += step) await Tween.to(target, { rotation: goal }, time);
}

/** Makes a node visible and scales it. */
export function showBoxTweemScale(
  target: Node,
  from = 0.5,
  to = 1,
  time = 500,
  cb?: () => void,
  model = backOut,
): void {
  Object.assign(target, { scaleX: from, scaleY: from, visible: true });
  Tween.to(target, { scaleX: to, scaleY: to }, time, null, model, cb);
}

/** Turns a node by `offset` degrees one way and the other, in `nShake` ms. */
export async function shakeHead(node: Node, nShake: number, offset = 20): Promise<void> {
  await Tween.to(node, { rotation: offset }, nShake / 2);
  await Tween.to(node, { rotation: -offset }, nShake / 2);
  node.rotation = 0;
}
