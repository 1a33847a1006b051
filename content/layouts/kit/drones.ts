import type { LayoutNode } from '#engine';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { rulesButton } from './buttons';
import { fill, middle } from './node';
import { chosenFrame, redDot } from './signs';
import { strip } from './strip';
import { heading, label, number } from './texts';
import { modelBox } from './widgets';

/** A drone to choose, with the rail on which it waits. */
const drone = box('', { width: 96, height: 96, hit: 'area' }, [
  image('', ui.emptyCell, { name: 'itemQuality', ...fill }),
  image('', '', { name: 'itemIcon', left: 8, right: 8, top: 6, bottom: 10 }),
  image('', '', { name: 'slotSort', left: 4, top: 4, width: 30, height: 30 }, [
    number('', '', { name: 'slotNum', ...middle }),
  ]),
  chosenFrame('', { name: 'selectFrame', ...fill }),
  redDot('', { name: 'itemRedDot', right: 0, top: 0 }),
]);

/** All drones, and the chosen one in the tube through which they leave, with its name and `state` below it. */
export const droneStage = (picture: string, state: string): LayoutNode[] => [
  image('', picture, { left: 0, centerY: -170, hit: 'through' }),
  ...strip(drone, 148),
  modelBox(
    'box_model',
    'model_texture',
    { left: 0, right: 0, centerY: -154, height: 430 },
    { size: 1240, y: 8, cameraPos: [0.1, 1, 7.5], cameraField: 35 },
  ),
  image('', ui.pill, { left: 24, top: 268, width: 380, height: 60 }, [
    heading('label_name', '', { left: 20, centerY: 0 }),
    label(state, '', { right: 20, centerY: 0, fontSize: 22 }),
  ]),
  rulesButton('helpBtn', { right: 24, top: 264 }),
];

/** What a drone gives all heroes. Records fill `name` and `add`. */
export const droneGain = (children: readonly LayoutNode[], width: number): LayoutNode =>
  box('', { width, height: 38 }, children);
