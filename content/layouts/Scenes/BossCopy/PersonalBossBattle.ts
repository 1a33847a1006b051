import { box, fightButtons, image, plainButton, ui, view } from '../../kit';

/** Over the fight against a personal boss, whose life runs out with the clock. */
export default view([
  image('', ui.headShade, { left: 0, right: 0, top: 0, height: 220, hit: 'through' }),
  image('', ui.footShade, { left: 0, right: 0, bottom: 0, height: 260, hit: 'through' }),
  plainButton('goBack', '退 出', { right: 24, top: 24, width: 132 }),
  fightButtons('rightList', { right: 8, top: 372, width: 88, height: 104 }),
  box('', { visible: false }),
]);
