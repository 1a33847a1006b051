import { backOut, elasticOut, type Label, linear, type Node, realClock, set, sineIn, tween } from '#engine';

const growths = [
  { time: 500, ease: elasticOut },
  { time: 500, ease: backOut },
  { time: 100, ease: linear },
];
let isPlaying = false;

/** Shrinks a node about its middle and lets it grow back, in one of three ways; one node at a time. */
export async function PlayEffect(node: Node, type = 1): Promise<void> {
  const growth = growths[type - 1];
  if (isPlaying || !growth) return;
  isPlaying = true;
  const shrunk = { offsetX: node.width / 4, offsetY: node.height / 4, scaleX: 0.5, scaleY: 0.5 };
  await tween.to(node, shrunk, 100, { ease: sineIn }).ended;
  await tween.to(node, { offsetX: 0, offsetY: 0, scaleX: 1, scaleY: 1 }, growth.time, { ease: growth.ease })
    .ended;
  isPlaying = false;
}

export async function PlayScaleEffect(node: Node): Promise<void> {
  await tween.to(node, { scaleX: 1.5, scaleY: 1.5 }, 1000).ended;
  set(node, { scaleX: 1, scaleY: 1 });
}

/** Types a text, one letter every `interval` ms. */
export function TyperEffect(label: Label, text: string, interval = 200): void {
  [...text].forEach((letter, i) => {
    const add = (): void => {
      label.text += letter;
    };
    realClock.once(i * interval, label, add);
  });
}

/** One letter of a wave; the box of all letters is hidden when the last one is back. */
export async function showBoxFontImg(
  node: Node,
  index: number,
  itemTime: number,
  itemInterval: number,
  itemRiskDistance: number,
  targetList: Node,
): Promise<void> {
  const { y } = node;
  await tween.to(node, { y: y - itemRiskDistance }, itemTime, { delay: index * itemInterval }).ended;
  await tween.to(node, { y }, itemTime).ended;
  if (node !== targetList.children.at(-1)) return;
  await tween.to(targetList, {}, 200).ended;
  targetList.visible = false;
}

export async function showBoxBigToSmall(node: Node, timer: number): Promise<void> {
  await tween.to(node, { scaleX: 1.5, scaleY: 1.5, alpha: 1 }, timer).ended;
  await tween.to(node, { scaleX: 1, scaleY: 1, alpha: 0 }, 500).ended;
  node.remove();
}

export async function showBoxBottomToTop(node: Node, timer: number): Promise<void> {
  await tween.to(node, { y: node.y - 30, alpha: 1 }, timer).ended;
  await tween.to(node, { alpha: 0 }, 500).ended;
  node.remove();
}
