import { fightButtons, plainButton, worldView } from '../../kit';

/** Over the fight against a personal boss, whose life runs out with the clock. */
export default worldView(220, 260, [
  plainButton('goBack', '退 出', { right: 24, top: 24, width: 132 }),
  fightButtons('rightList', { right: 8, top: 372, width: 88, height: 104 }),
]);
