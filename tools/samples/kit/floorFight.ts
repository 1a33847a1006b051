import { Image, type Node, set } from '#engine';
import { loadPictures } from './show';

type Point = readonly [x: number, y: number];

/** Two digits as `setImgNum` writes them. */
export function writeDigits(view: Node, ref: string, text: string): void {
  const cell = view.findDeep(ref);
  for (const [i, child] of (cell?.children ?? []).entries()) {
    if (i > 1 || !(child instanceof Image)) continue;
    const letter = text[i];
    child.skin = letter ? `uiRes/neutralBossCopy/fclip_climb_${letter}.png` : '';
    if (i === 0 && text.length === 1) child.x = 20;
  }
}

export const digitPictures = Array.from(
  { length: 10 },
  (_, i) => `uiRes/neutralBossCopy/fclip_climb_${i}.png`,
);

/** Balls of light on their way from a dead monster to the experience. */
export async function flyingStars(from: Point, over: Point, to: Point, count = 9): Promise<readonly Node[]> {
  const skins = ['ball_blue/03.png', 'ball_green/06.png'];
  await loadPictures(skins);
  return Array.from({ length: count }, (_, i) => {
    const t = (i + 0.6) / count;
    const on = (axis: 0 | 1) =>
      (1 - t) ** 2 * from[axis] +
      2 * t * (1 - t) * over[axis] +
      t ** 2 * to[axis] +
      Math.sin(i * 5 + axis) * 16;
    const size = 0.26 + ((i * 7) % 5) * 0.1;
    const star = new Image();
    star.skin = skins[i % 2] ?? '';
    set(star, {
      anchorX: 0.5,
      anchorY: 0.5,
      x: on(0),
      y: on(1),
      scaleX: size,
      scaleY: size,
      rotation: i * 47,
    });
    return star;
  });
}

/** Gives the buttons at the right edge of a fight. */
export async function fillButtons(
  view: Node,
  ref: string,
  buttons: readonly (readonly [title: string, icon: string])[],
): Promise<void> {
  const records = buttons.map(([title, icon]) => ({ title, icon: `uiRes/${icon}.png`, cb: () => undefined }));
  await loadPictures(records);
  const list = view.findDeep(ref);
  if (list && 'setBtnList' in list && typeof list.setBtnList === 'function') list.setBtnList(records);
}
