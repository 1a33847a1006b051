import type { LayoutNode } from '#engine';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { lifeBar } from './widgets';

/** Life and energy of a fighter. They end above the head, which is where the view stands. */
export function fightBars(width: number): LayoutNode {
  return box('fightStatBox', { x: -width / 2, y: -24, width, height: 24 }, [
    lifeBar('hpBox', ui.life, { left: 0, top: 0, width, height: 14 }),
    lifeBar('apBox', ui.energy, { left: 0, top: 15, width, height: 8 }, [
      image('fullEf', ui.energyGlow, { left: -3, right: -3, top: -3, bottom: -3, visible: false }),
    ]),
  ]);
}
