import { box, caption, color, image, number, ui, view } from '../../kit';

/** Width of both bars. */
const width = 96;

/** What floats over a head: name and badge, life, energy. The view's place is the head; all of it stands above. */
export default {
  ...view([
    box('infoBox', { x: 0, y: 0 }, [
      box('fightStatBox', { x: -width / 2, y: -24, width, height: 24 }, [
        image('hpBox', ui.lifeGround, { left: 0, top: 0, width, height: 14 }, [
          image('', ui.life, { name: 'bar', left: 1, top: 1, width: width - 2, height: 12 }),
        ]),
        image('apBox', ui.lifeGround, { left: 0, top: 15, width, height: 8 }, [
          image('', ui.energy, { name: 'bar', left: 1, top: 1, width: width - 2, height: 6 }),
          image('', ui.energy, { name: 'fullEf', left: -2, right: -2, top: -2, bottom: -2, visible: false }),
        ]),
      ]),
      image('militaryRankImg', '', { x: -width / 2 - 34, y: -56, width: 32, height: 32 }),
      number('fName', '', { x: 0, y: -52, anchorX: 0.5 }),
      caption('orgName', '', { x: 0, y: -80, anchorX: 0.5, fontSize: 20 }),
      image('title', '', { x: 0, y: -130, anchorX: 0.5 }),
    ]),
    image(
      'msgBox',
      ui.tip,
      { x: 0, y: -60, anchorX: 0.5, anchorY: 1, width: 260, height: 80, visible: false },
      [caption('msgLabel', '', { left: 18, right: 18, top: 10, wordWrap: true, color: color.text })],
    ),
  ]),
  props: { hit: 'through' },
};
