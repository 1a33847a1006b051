import { LOG_LEVEL } from '#src/Torv/TorvCore/utils/ELog';
import type { Member } from '../../../server/common/squad';
import { readTables } from '../../../server/common/tables';
import { features } from '../../../server/features';
import { heroesOf } from '../../../server/fights/anyFight';
import { eachOf } from '../../../server/fights/fightFor';
import { writeReport } from '../../../server/fights/writeReport';
import type { Bench } from '../Bench';

const runs = 60;
/** In ms. */
const minute = 60_000;
/** Nobody falls, so that all go on fighting for the whole minute. */
const endless = ({ attributes, ...member }: Member): Member => ({
  ...member,
  attributes: new Map([...attributes, [11003, 1e9], [11004, 1e9]]),
});

/** How much faster the server fights than the client shows it. */
export function measureFights(bench: Bench): void {
  const st = readTables();
  ELog.logLv = LOG_LEVEL.ERROR;
  const heroes = heroesOf({ st, features }, { classes: [1, 2, 3, 4, 5], level: 1 }).map(endless);
  // elites, hounds and walkers of a late stage, too strong for newcomers
  const crowd = Array.from({ length: 20 }, (_, i) => 612901 + (i % 3));
  for (const count of [5, 20]) {
    const fight = { mapId: 403105, heroes, enemies: crowd.slice(0, count), rounds: 600 };
    // other programs only make it slower
    const fastest = Math.min(
      ...Array.from({ length: runs }, (_, seed) => timeOf(() => writeReport(st, { ...fight, seed }))),
    );
    const remark = `at least 1000; ${fastest.toFixed(1)} ms`;
    bench.print(`a minute of fight, 5 against ${count}, to its length`, Math.round(minute / fastest), remark);
  }
}

/** How long a player waits for a floor of the tower, and what a whole climb costs the server. */
export function measureClimb(bench: Bench): void {
  const st = readTables();
  const heroes = heroesOf({ st, features }, { classes: [1, 2, 3, 4, 5], level: 50 }).map(endless);
  const floors = [...st.table.cfg_instanceTower.rows.values()].filter(
    ({ instance_tier }) => instance_tier === 2,
  );
  const times = floors.map(({ map_afk: mapId, afk_monster }) => {
    const enemies = afk_monster.flatMap(eachOf);
    return Math.min(
      ...[1, 2, 3].map((seed) =>
        timeOf(() => writeReport(st, { mapId, heroes, enemies, rounds: 550, seed })),
      ),
    );
  });
  const climb = times.reduce((sum, time) => sum + time, 0);
  bench.print('ms for the report of a floor', Number(Math.max(...times).toFixed(1)), 'at most 20');
  bench.print('ms for those of a whole climb', Math.round(climb), 'at most 300');
}

function timeOf(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}
