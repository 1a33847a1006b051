import { elite } from '../../../art/battle';
import { box, color, fightBars, image, number, view } from '../../kit';

/** What floats over the head of an elite. */
export default {
  ...view([
    box('infoBox', { x: 0, y: 0 }, [
      image('', elite.lab_blood_elite, { x: 0, y: -70, anchorX: 0.5, anchorY: 0.5 }),
      fightBars(124),
      number('fName', '', { x: 0, y: -54, anchorX: 0.5, color: color.gold, fontSize: 22 }),
    ]),
  ]),
  props: { hit: 'through' },
};
