import { talk } from '../../../art/overHeads';
import { box, caption, color, fightBars, fill, image, label, number, view } from '../../kit';

/** What floats over a head: name and badge, life, energy, what is said. The view's place is the head. */
export default {
  ...view([
    box('infoBox', { x: 0, y: 0 }, [
      fightBars(96),
      box('nameBox', { x: 0, y: 0 }, [
        image('nameFocusImg', talk.dh_a02, { x: -10, y: -56, anchorX: 0.5, height: 34, visible: false }),
        image('militaryRankImg', '', { y: -53, anchorX: 1, width: 26, height: 26 }),
        number('fName', '', { x: 0, y: -52, anchorX: 0.5 }),
        caption('orgName', '', { x: 0, y: -80, anchorX: 0.5, fontSize: 20, color: color.energy, stroke: 3 }),
        image('title', '', { x: 0, y: -86, anchorX: 0.5, anchorY: 1, width: 184, height: 44 }),
        box('msgBox', { x: 0, y: -74, anchorX: 0.5, anchorY: 1, visible: false }, [
          image('dialogBg', talk.dh_a01, fill),
          image('', talk.dh_a03, { centerX: 0, bottom: -14 }),
          label('msgLabel', '', {
            left: 16,
            right: 16,
            top: 8,
            wordWrap: true,
            fontSize: 22,
            leading: 6,
          }),
        ]),
      ]),
    ]),
  ]),
  props: { hit: 'through' },
};
