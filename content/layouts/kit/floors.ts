import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { plainButton } from './buttons';
import { middle, type Place } from './node';
import { freeSign } from './signs';
import { heading, label, number } from './texts';

// What stands over fights that run against a clock: floors of the tower and the lair, nights at the wall.

/** Picture of a digit. */
export const digit = (value: number) => `uiRes/neutralBossCopy/fclip_climb_${value}.png`;

/** Two digits as pictures, 70 × 70: `showDigits` writes and centres them. */
export function twoDigits(ref: string, place: Place = {}, children: readonly LayoutNode[] = []): LayoutNode {
  return box(ref, { width: 70, height: 70, ...place }, [
    image('', digit(0), { x: 0, y: 13 }),
    image('', digit(0), { x: 35, y: 13 }),
    ...children,
  ]);
}

/** Minutes and seconds that are left. */
export function fightClock(place: Place = {}): LayoutNode {
  return image('_countdown', ui.glass, { width: 208, height: 72, ...place }, [
    twoDigits('_min', { left: 22, top: 1 }),
    heading('', ':', { centerX: 0, top: 14, fontSize: 34 }),
    twoDigits('_sec', { right: 20, top: 1 }),
  ]);
}

/** Counts down before a fight, above the names of the enemies; `_second` is the digit. */
export function readySign(place: Place = {}): LayoutNode {
  return box('_ready', { centerX: 0, top: 268, width: 300, height: 216, hit: 'through', ...place }, [
    image('', 'uiRes/common2/count_ground.png', { left: 60, top: 0, width: 180, height: 180 }),
    box('', { left: 150, top: 90, scaleX: 2.4, scaleY: 2.4, hit: 'through' }, [
      image('_second', digit(5), { x: 0, y: 0, anchorX: 0.5, anchorY: 0.5 }),
    ]),
    number('', '准备战斗', { centerX: 0, bottom: 0, fontSize: 28 }),
  ]);
}

/** What inspires give the squad. Hidden until there is one. */
export function inspireSign(place: Place = {}): LayoutNode {
  return image('inspire', ui.glass, { width: 216, height: 48, visible: false, ...place }, [
    image('', 'uiRes/headicon/ty_arrow_up.png', { left: 14, centerY: 0 }),
    label('', '', { name: '_txt', left: 42, centerY: 0, fontSize: 20, color: color.gain }),
  ]);
}

/** The way out of a fight, at the top right; `_txt` is its word. */
export function exitButton(ref: string, place: Place = {}): LayoutNode {
  return plainButton(ref, '', { right: 24, top: 24, width: 132, ...place }, [
    heading('', '退 出', { name: '_txt', ...middle, color: color.text }),
  ]);
}

/** A sign at the right edge that one may press during a fight, 88 × 96; `_txt` is its name. */
export function fightSign(ref: string, text: string, icon: string, place: Place = {}): LayoutNode {
  return box(ref, { right: 8, width: 88, height: 96, hit: 'area', ...place }, [
    ...freeSign(icon),
    number('', text, { name: '_txt', centerX: 0, bottom: 2, color: color.text }),
  ]);
}

/** A floor of the lair as a stop of its line: through, there, or still to come. */
export const lineStop = (): LayoutNode =>
  box('', { width: 56, height: 56 }, [
    image('', 'uiRes/expDungeon/ss_icon_nokill .png', { name: 'icon', left: 0, top: 0 }),
    image('', 'uiRes/expDungeon/mark_through.png', { name: 'yes', ...middle, visible: false }),
    image('', 'uiRes/expDungeon/mark_here.png', { name: 'front', ...middle, visible: false }),
  ]);

/**
 * The dial over the tower's lift, with the floor in digits; 232 × 172. Its hand points to the first floor at -90 degrees
 * and to the last one at 90.
 */
export function floorDial(ref: string, digits: string, hand: string, place: Place = {}): LayoutNode {
  return box(ref, { width: 232, height: 172, hit: 'through', ...place }, [
    image('', 'uiRes/dungeons/floor_dial.png', { left: 0, top: 0 }),
    image(hand, 'uiRes/dungeons/floor_hand.png', {
      x: 116,
      y: 106,
      anchorX: 0.5,
      anchorY: 0.86,
      rotation: -90,
    }),
    twoDigits(digits, { left: 81, top: 95 }),
  ]);
}
