import { runOf } from '../../common/campaigns';
import { grant, season, wishesIn } from '../../features/wishes/machine';
import { now, secondsADay } from '../../game/clock';
import type { Habit } from '../Habit';

/** Wishes at the first visit, and on each day of somebody with a pace of 100. */
const [first, aDay] = [10, 10];

/** Between their own affairs people try their luck, as long as the machine stands there. */
export default {
  idles(self) {
    const run = runOf(self, season);
    if (!run) return;
    const days = (now() - run.since) / secondsADay;
    const due = first + Math.floor((days * aDay * self.character.pace) / 100) - wishesIn(self, run);
    if (due > 0) grant(self, run, due);
  },
} satisfies Habit;
