import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, hbox, image } from './boxes';
import { grid } from './lists';
import type { Place } from './node';
import { caption, heading, label, number } from './texts';

/** A caption, and the reference of what stands behind it, with its text until code writes one. */
type Line = readonly [caption: string, ref: string, text?: string];

/** Where and for how long somebody fought: one line, 34 high. */
export function fightLine(place: Line, time: Line, props: Place): LayoutNode {
  return box('', { height: 34, ...props }, [
    hbox('', { left: 0, height: 34, gap: 4 }, [
      ...(place[0] ? [caption('', place[0], { centerY: 0 })] : []),
      heading(place[1], place[2] ?? '', { centerY: 0, color: color.gold }),
    ]),
    hbox('', { right: 0, height: 34, gap: 4 }, [
      caption('', time[0], { centerY: 0 }),
      label(time[1], time[2] ?? '', { centerY: 0, fontSize: 26, bold: true, color: color.value }),
    ]),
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
  const thing = box('', { width: 287, height: 76 }, [
    image('', '', { name: 'frame', left: 0, top: 0, width: 76, height: 76 }),
    image('', '', { name: 'skin', left: 3, top: 3, width: 70, height: 70 }),
    hbox('', { name: 'line', left: 88, top: 22, height: 32, gap: 0 }, [
      label('', '', { name: 'name', centerY: 0, fontSize: 22 }),
      label('', '', { name: 'num', centerY: 0, fontSize: 22, color: color.value }),
    ]),
  ]);
  return grid(ref, thing, { width: 590, repeatX: 2, gapX: 16, gapY: 14, scroll: 'vertical', ...props });
}
