import { act, end, hero, say, shake } from './kit/actions';
import { bossOf, people } from './kit/people';
import { bossSpeaks, lookAtBoss } from './kit/scenes';
import { story } from './kit/story';

const keeper = bossOf(10);
const dogKeeper = bossOf(3);

/** The first boss. Bowls stand in a row, and a broad man lifts a ladle. */
export const firstBoss = story({ hideUI: true }, [
  lookAtBoss(dogKeeper),
  [act(dogKeeper, 'skill'), shake(0.08, 0.5)],
  say(dogKeeper, '开饭了。别挤，都有份。'),
  say(hero, '它说的饭，是我们？'),
  say(people.ya, '是。'),
  end(),
]);

export const boss = bossSpeaks(
  1,
  say(keeper, '没有票，不许进。'),
  say(hero, '我们来借个火。大门缺块铁。'),
  say(keeper, '请退到黄线后面。'),
);
