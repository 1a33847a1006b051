import type { LayoutNode } from '#engine';
import { angles, reach } from '../../art/energyStones';
import { around } from '../../art/kit/light';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { fill, middle, type Place } from './node';
import { redDot } from './signs';
import { number } from './texts';

/** Middle of the receiver. */
const [x, y] = [351, 322];

/** A hole of the receiver: shut, free, or with its stone. */
function hole(
  ref: string,
  [left, top]: readonly [number, number],
  size: number,
  whileChosen: readonly LayoutNode[] = [],
): LayoutNode {
  const half = size / 2;
  return box(ref, { x: left - half, y: top - half, width: size, height: size, hit: 'area' }, [
    box('', { name: 'stone_frame', ...fill }, [
      image('', 'uiRes/common2/ty_icon_add.png', { name: 'stone_islock', ...middle, width: 44, height: 44 }),
    ]),
    image(
      '',
      'uiRes/energyStone/chosen.png',
      { name: 'img_select', ...middle, width: size * 1.2, height: size * 1.2, visible: false },
      whileChosen,
    ),
    image('', '', { name: 'stone_icon', ...middle, width: size * 0.84, height: size * 0.84, visible: false }),
    image('', ui.pill, { name: 'stone_bg', centerX: 0, bottom: -8, width: 58, height: 30, visible: false }),
    number('', '', { name: 'stone_lv', centerX: 0, bottom: -5, color: color.gold, visible: false }),
    redDot('', { name: 'red_dot', right: 2, top: 2 }),
  ]);
}

/** The wave between a hole and the next: lights up once both have their stones. */
const light = (angle: number, index: number) => {
  const [left, top] = around(x, y, angle + 20, reach);
  return image(`wave${index + 1}`, 'uiRes/energyStone/wave.png', {
    anchorX: 0.5,
    anchorY: 0.5,
    x: left,
    y: top,
    rotation: angle + 20,
    hit: 'through',
    visible: false,
  });
};

/** Current that runs from the middle into the chosen hole. */
const charge = (angle: number) => {
  const [left, top] = around(60, 60, angle + 180, 98);
  return image('', 'uiRes/energyStone/charge.png', {
    anchorX: 0.5,
    anchorY: 0.5,
    x: left,
    y: top,
    rotation: angle,
    hit: 'through',
  });
};

/**
 * The ten holes of a hero, `box10` in the middle and the others around it, with `wave1` to `wave9` between them.
 * `isCharging` sends current into the one that is chosen.
 */
export function receiver(place: Place, { isCharging = false } = {}): LayoutNode {
  return box('', { left: 24, width: 702, height: 644, ...place }, [
    ...angles.map(light),
    image('', 'uiRes/energyStone/receiver.png', { centerX: 0, top: 0, zOrder: -1 }),
    ...angles.map((angle, i) =>
      hole(`box${i + 1}`, around(x, y, angle, reach), 100, isCharging ? [charge(angle)] : []),
    ),
    hole('box10', [x, y], 146),
  ]);
}
