import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { windowFrame } from '../../art/windowFrame';
import { box, hbox, image } from './boxes';
import { fill, type Place } from './node';
import { caption, label } from './texts';

/** A picture at the head of a window, in a frame with cut corners, and what stands on it. */
export const pictureHead = (
  picture: string,
  place: Place & { readonly height?: number },
  children: readonly LayoutNode[] = [],
): LayoutNode =>
  box('', { height: 190, ...place }, [image('', picture, fill), image('', windowFrame, fill), ...children]);

/** A comrade's word on such a picture: who helped, gave or asked. Hidden until code shows it. */
export const comradeNote = (ref: string, place: Place): LayoutNode =>
  image(ref, ui.glass, { height: 64, visible: false, ...place }, [
    image('', ui.heroFrame, { left: 8, centerY: 0, width: 48, height: 48 }),
    image('', '', { name: 'head', left: 10, centerY: 0, width: 44, height: 44 }),
    label('', '', { name: 'who', left: 66, top: 8, fontSize: 20, color: color.value }),
    caption('', '', { name: 'word', left: 66, bottom: 8, fontSize: 21 }),
  ]);

/** The name of a bounty and behind it its stars, 50 wide each before they are scaled; code hides those that it lacks. */
export const bountyName = (place: Place): LayoutNode =>
  hbox('', { name: 'head', height: 32, gap: 8, ...place }, [
    label('', '', { name: 'name', centerY: 0, fontSize: 26, bold: true, color: color.value }),
    box('', { name: 'stars', centerY: 0, width: 69, height: 23 }, [
      ...[1, 2, 3].map((star) =>
        image('', 'uiRes/common2/icon_star_light-.png', {
          name: `star${star}`,
          x: (star - 1) * 23,
          width: 50,
          height: 50,
          scaleX: 0.46,
          scaleY: 0.46,
        }),
      ),
    ]),
  ]);
