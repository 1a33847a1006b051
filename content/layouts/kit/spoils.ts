import type { LayoutNode } from '#engine';
import type { Picture } from '../../art/kit/Drawing';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, hbox, image } from './boxes';
import { grid } from './lists';
import type { Place, Props } from './node';
import { caption, heading, label, number } from './texts';

/** A caption, and the reference of what stands behind it, with its text until code writes one. */
type Line = readonly [caption: string, ref: string, text?: string];

/** Where and for how long somebody fought, beside a picture; 104 high. */
export function fightHead(picture: Picture | string, place: Line, time: Line, props: Place): LayoutNode {
  const line = ([text, ref, start = '']: Line, top: number, look: Props<'Label'>) =>
    hbox('', { left: 124, top, height: 36, gap: 4 }, [
      ...(text ? [caption('', text, { centerY: 0 })] : []),
      heading(ref, start, { centerY: 0, ...look }),
    ]);
  return box('', { height: 104, ...props }, [
    image('', picture, { left: 0, top: 0, width: 104, height: 104 }),
    line(place, 14, { color: color.gold }),
    line(time, 56, { fontSize: 26 }),
  ]);
}

/** Experience and gold side by side, 92 high. */
export function incomeTiles(
  experience: Line,
  gold: Line,
  { width, ...place }: Place & { readonly width: number },
): LayoutNode {
  const half = (width - 14) / 2;
  const tile = ([name, ref, text = '']: Line, skin: string, tint: string, x: number) =>
    image('', ui.glass, { x, width: half, height: 92 }, [
      image('', skin, { left: 12, centerY: 0, width: 72, height: 72 }),
      caption('', name, { left: 96, top: 14 }),
      number(ref, text, { left: 96, bottom: 12, fontSize: 30, color: tint }),
    ]);
  return box('', { width, height: 92, ...place }, [
    tile(experience, 'uiRes/goods/experience.png', color.value, 0),
    tile(gold, 'uiRes/goods/gold.png', color.gold, half + 14),
  ]);
}

/** Things with their names in two columns; `showSpoils` fills it. */
export function spoilsGrid(ref: string, props: Place & { readonly height: number }): LayoutNode {
  const thing = box('', { width: 287, height: 72 }, [
    image('', '', { name: 'frame', left: 0, top: 0, width: 72, height: 72 }),
    image('', '', { name: 'skin', left: 3, top: 3, width: 66, height: 66 }),
    hbox('', { name: 'line', left: 80, top: 20, height: 32, gap: 0 }, [
      label('', '', { name: 'name', centerY: 0, fontSize: 21 }),
      label('', '', { name: 'num', centerY: 0, fontSize: 21, color: color.value }),
    ]),
  ]);
  const look = { width: 590, repeatX: 2, gapX: 16, gapY: 14, scroll: 'vertical' } as const;
  return grid(ref, thing, { ...look, ...props }, [
    image('', ui.panelShade, { name: 'more', left: 0, right: 0, bottom: 0, zOrder: 1, touchable: false }),
  ]);
}
