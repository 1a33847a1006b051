/*
 * Plays a game with one newcomer on a clock of its own and prints his progress. `Date.now` gives
 * the simulated time, which moves on when the newcomer spends seconds, and jumps from visit to
 * visit. `play` calls `step` until a visit is over and keeps track of news and quiet times, which
 * `report` prints.
 */
import type { Lookups } from '#src/Bus/Store/Lookups';
import { strength } from '../../content/tables/kit/growth';
import { stageNumber } from '../../content/tables/kit/stages';
import { stagesWon, topLevel } from '../../server/common/standing';
import { openEmptyGame } from '../openEmptyGame';
import { Newcomer } from './newcomer/Newcomer';
import { step } from './newcomer/step';

/** Minutes of play: the first evening, and four visits on each later day, by their hours. */
const firstEvening = 120;
/**
 * Hours of the day, so 12.5 is half past twelve.
 */
const visits = [8, 12.5, 18, 21.5];
const visit = 22;
const minute = 60_000;
const hour = 60 * minute;

/** Has somebody play from the first minute on, and prints how he gets on. */
export async function printHour(st: Lookups, days: number): Promise<void> {
  const { game, close } = openEmptyGame(st);
  const realTime = Date.now;
  const midnight = new Date().setHours(0, 0, 0, 0);
  let time = midnight + 19 * hour;
  // Must be in place before the newcomer is made, as his requests already run on this clock.
  Date.now = () => time;
  try {
    const someone = new Newcomer(game, [1, 5, 2, 4, 3], (seconds) => {
      time += 1000 * seconds;
    });
    game.beat();
    const begin = time;
    // The last state seen, when it came, the longest time without a change since the last report,
    // and the height at the last change.
    let [last, news, quiet, told] = ['', begin, 0, 0];
    const report = (when: string) => {
      const { player } = someone;
      const levels = player.heroes.map(({ grade }) => grade);
      const should = levels.reduce((sum, level) => sum + strength(level), 0);
      // Ten stages make a chapter: 20 prints as 2-10 and 21 as 3-1.
      const n = stageNumber(player.customs_id);
      console.log(
        when.padStart(8),
        `level ${levels.join(' ')}`.padEnd(22),
        `${Math.ceil(n / 10)}-${((n - 1) % 10) + 1}`.padEnd(6),
        `${player.fighting}`.padStart(7),
        `${Math.round((100 * player.fighting) / should)} %`.padStart(6),
        `lost ${someone.losses}`.padEnd(9),
        `quiet ${(quiet / minute).toFixed(1)}`.padEnd(11),
        `exp ${player.exper_pool}, gold ${player.assets[2]}, bag ${player.bag.length}`,
      );
      quiet = 0;
    };
    const play = (until: number, isTold: boolean) => {
      // The time is checked between steps only, so the last one may run past the end.
      while (time < until) {
        step(someone);
        const { player } = someone;
        const state = `${player.heroes.map(({ grade }) => grade)} ${stagesWon(player)}`;
        if (state === last) continue;
        quiet = Math.max(quiet, time - news);
        [last, news] = [state, time];
        const height = topLevel(player) + stagesWon(player);
        if (isTold && height > told) report(`${((time - begin) / minute).toFixed(1)} min`);
        told = height;
      }
      // Counts the stretch that is still open when the visit ends.
      quiet = Math.max(quiet, time - news);
    };
    play(begin + firstEvening * minute, true);
    for (let day = 1; day <= days; day++) {
      for (const at of visits) {
        // `news` jumps along with the time, or the hours between visits would count as quiet.
        time = news = midnight + (24 * day + at) * hour;
        game.beat();
        play(time + visit * minute, false);
        report(`day ${day}`);
      }
    }
  } finally {
    // Put back even if a step throws, as the whole process shares `Date.now`.
    Date.now = realTime;
    await close();
  }
}
