import { type Image, type Label, type Node, tween } from '#engine';
import { Colors } from '#src/Const/Colors';

export const GREEN_COLOR = Colors.GREEN;
export const RED_COLOR = Colors.RED;

type Maybe<T> = T | null | undefined;

/** Shows the first stars of a box; with no stars, the box goes. */
export function showStar(box: Maybe<Node>, count: Maybe<number>): void {
  if (!box) return;
  box.visible = Boolean(count);
  for (const [i, star] of box.children.entries()) star.visible = i < (count ?? 0);
}

/** Recolours a label, and gives it another text if there is one. */
export function changeTxtColor(label: Maybe<Label>, color: Maybe<string>, text?: string | number): void {
  if (!label || !color) return;
  label.color = color;
  if (text !== undefined) label.text = text;
}

/** Green when there is enough, else red. */
export function changeColorBySize(
  label: Maybe<Label>,
  current: number,
  needed: number,
  text?: string | number,
): void {
  changeTxtColor(label, ifNumEnough(current, needed) ? GREEN_COLOR : RED_COLOR, text);
}

export function ifNumEnough(current: number, needed: number): boolean {
  return current >= needed;
}

/** Gives an image another size; what is absent stays. */
export function refreshImg(image: Maybe<Image>, width?: number, height?: number): void {
  if (!image) return;
  if (width !== undefined) image.width = width;
  if (height !== undefined) image.height = height;
}

/** The same, little by little. */
export function refreshImg_time(image: Maybe<Image>, width: number, time: number): void {
  if (image) tween.to(image, { width }, time);
}

export function changeSkin(image: Maybe<Image>, skin: string, width?: number, height?: number): void {
  refreshImg(image, width, height);
  if (image) image.skin = skin;
}

/** Places and ids of the marks "id=7#" in a text. */
export function findID(text: string): { index: number; id: number }[] {
  return [...text.matchAll(/id=(\d+)#/g)].map(({ index, 1: id }) => ({ index, id: Number(id) }));
}
