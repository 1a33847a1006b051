import { end, enter, fade, film, hero, onMap, open, say, turn, wait, walk } from './kit/actions';
import { people } from './kit/people';
import { story } from './kit/story';

const { shenFeng, xiaoZhou, aMan, baiZhi, laoTie, headquarters } = people;
const geneTest = 391892;

/** The squad comes home. Dusk, floodlights, a gate; under its paint shows a 7. */
export default story({ hideUI: true }, [
  enter(shenFeng, onMap(28.4, 12, 270)),
  enter(xiaoZhou, onMap(21, 5, 0)),
  enter(aMan, onMap(26, 18, 200)),
  enter(baiZhi, onMap(24, 6, 0)),
  enter(hero, onMap(13, 12, 90)),

  [film('homeRoad'), [walk(hero, onMap(25.4, 12, 90))]],
  wait(0.3),
  say(shenFeng, '回来几个？'),
  say(hero, '都在。'),
  say(shenFeng, '那就是赢了。开门。'),

  [film('homeRunner'), [walk(xiaoZhou, onMap(24.6, 10.4, 30))]],
  turn(hero, onMap(25.4, 12, 210)),
  say(xiaoZhou, '你是电台里那个！三年了，头一个回话的。'),

  [film('homeDepot'), [walk(aMan, onMap(26, 14.2, 200))]],
  turn(hero, onMap(25.4, 12, 15)),
  say(aMan, '新兵补给箱，签字。'),
  say(hero, '多了一盒罐头。'),
  say(aMan, '我没看见。'),

  [film('homeDoctor'), [walk(baiZhi, onMap(25, 10, 10))]],
  open(geneTest),
  say(baiZhi, 'S级？……机器没坏，我查过了。'),

  film('homeGate'),
  say(laoTie, '再给我两天。'),
  say(headquarters, '收到。请继续。'),
  // it stays dark until the next picture
  fade(0.6, 1, 0, false),
  wait(0.8),
  end(),
]);
