import { Outcome } from '#src/Bus/Arena/Outcome';
import { seasonOf } from '../../features/arena/season';
import { scoreFight, standingOf } from '../../features/arena/standing';
import { now, secondsADay } from '../../game/clock';
import type { Habit } from '../Habit';
import type { Person } from '../Person';

/** Fights a day of somebody with a pace of 100. */
const aDay = 5;

/** Of seven fights people win four: that makes 25 points a day. */
const [won, of] = [4, 7];
/** Chances to win of who has won less than that, and of who has won more. */
const [behind, ahead] = [0.85, 0.3];

/** Between their own affairs people train against each other, over the whole week and by their pace. */
export default {
  hears: {
    // comes with each login
    10030001: (_, self) => self.soon(30, 300, () => void self.ask(10450007, { id: 1 })),
  },

  idles(self) {
    const { game, player, character } = self;
    const { begin } = seasonOf(game, player.server_id);
    const due = Math.floor((((now() - begin) / secondsADay) * aDay * character.pace) / 100);
    for (let done = fightsOf(self, begin); done < due; done++) {
      const { fights, wins } = standingOf(player);
      const chance = done > 0 && wins * of > fights * won ? ahead : behind;
      scoreFight(game, player, begin, Math.random() < chance ? Outcome.won : Outcome.lost);
    }
  },
} satisfies Habit;

function fightsOf({ player }: Person, season: number): number {
  const { season: own, fights } = standingOf(player);
  return own === season ? fights : 0;
}
