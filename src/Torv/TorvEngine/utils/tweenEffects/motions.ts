import { backOut, type Node, set, tween } from '#engine';

// The endless ones go on until `tween.stop` of their node.

/** Swings a node between its height and `space` pixels below, for ever; each way takes `time` ms. */
export async function FlyObjEffect(target: Node | null, time: number, space = 50): Promise<void> {
  if (!target) return;
  for (;;) {
    await tween.to(target, { y: target.y + space }, time).ended;
    await tween.to(target, { y: target.y - space }, time).ended;
  }
}

/** Turns a node for ever, half a turn in `time` ms: anticlockwise for type 1, else clockwise. */
export async function spinTween(target: Node, type = 1, time = 750): Promise<void> {
  const step = type === 1 ? -180 : 180;
  for (let goal = step; ; goal += step) await tween.to(target, { rotation: goal }, time).ended;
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
  set(target, { scaleX: from, scaleY: from, visible: true });
  tween.to(target, { scaleX: to, scaleY: to }, time, { ease: model, onEnd: cb });
}

/** Turns a node by `offset` degrees one way and the other, in `nShake` ms. */
export async function shakeHead(node: Node, nShake: number, offset = 20): Promise<void> {
  await tween.to(node, { rotation: offset }, nShake / 2).ended;
  await tween.to(node, { rotation: -offset }, nShake / 2).ended;
  node.rotation = 0;
}
