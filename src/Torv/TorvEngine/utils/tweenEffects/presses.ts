import { elasticOut, type Image, type Node, set, tween } from '#engine';

/** Scales a button to `scale` and back, in `dur` ms; once at a time. */
export async function BtnScaleTween(btn: Node, scale: number, dur?: number): Promise<void> {
  if (btn.inScaleTween) return;
  btn.inScaleTween = true;
  btn.scaleX = btn._oscaleX ||= btn.scaleX;
  btn.scaleY = btn._oscaleY ||= btn.scaleY;
  const rest = { scaleX: btn.scaleX, scaleY: btn.scaleY };
  const half = (dur || 100) / 2;
  tween.stop(btn);
  await tween.to(btn, { scaleX: scale, scaleY: scale }, half).ended;
  await tween.to(btn, rest, half).ended;
  btn.inScaleTween = false;
}

/** Makes buttons shrink about their middle while they are pressed. */
export function AllBtnControl(arr: readonly Node[]): void {
  for (const btn of arr) {
    centerPivot(btn);
    btn.on('down', BtnMouseDownAni, btn, [btn]);
    for (const kind of ['up', 'out', 'dragEnd'] as const) btn.on(kind, BtnMouseUpAni, btn, [btn]);
  }
}

export function BtnMouseDownAni(btn: Node): void {
  tween.to(btn, { scaleX: 0.9, scaleY: 0.9 }, 100);
}

export function BtnMouseUpAni(btn: Node): void {
  tween.to(btn, { scaleX: 1, scaleY: 1 }, 100, { ease: elasticOut });
}

/** Makes a node turn and scale about its middle, where it has no such point yet; it stays where it is. */
function centerPivot(node: Node): void {
  const [x, y] = [Math.floor(node.width / 2), Math.floor(node.height / 2)];
  if (node.pivotX === 0) set(node, { pivotX: x, x: node.x + x });
  if (node.pivotY === 0) set(node, { pivotY: y, y: node.y + y });
}

/** Buttons of which one is chosen, with their normal pictures. */
const TopbtnArr = new Map<Image, string>();

export function TopBtnControl(buttons: readonly Image[]): void {
  AllBtnControl(buttons);
  for (const button of buttons) TopbtnArr.set(button, button.skin);
}

/** Gives the chosen button its picture and takes its touches; the others get theirs back. */
export function TopCurBtn(chosen: Image, skin: string): void {
  for (const [button, normal] of TopbtnArr) {
    button.skin = button === chosen ? skin : normal;
    button.touchable = button !== chosen;
  }
}

declare module '../../../../../engine/nodes/Node' {
  interface Node {
    /** A bounce of this button runs. */
    inScaleTween?: boolean;
    /** Scale of this button at rest. */
    _oscaleX?: number;
    _oscaleY?: number;
  }
}
