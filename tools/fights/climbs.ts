/*
 * Sends drawn squads through the tower, the lair and the caves and prints how far they come. For
 * tower and lair, the floors are fought in the order of their rows until one is lost, and the
 * lowest and highest result of several runs are printed. Caves are single fights, of which the
 * share of victories and the longest duration are given. Only the tower carries wounds from one
 * floor to the next.
 */
import type { Lookups } from '#src/Bus/Store/Lookups';
import { WarRes } from '#src/Const/warResults';
import { tiers } from '../../content/tables/kit/tower';
import { features } from '../../server/features';
import { heroesOf } from '../../server/fights/anyFight';
import { eachOf } from '../../server/fights/fightFor';
import { fightFloor, type Wounded } from '../../server/fights/floorFight';
import { strengthened } from '../../server/fights/strengthened';
import { roundsIn, writeReport } from '../../server/fights/writeReport';
import { squadOf } from './balance';
import type { Dice } from './randomTables';

const repeats = 6;
/** Levels that a squad has over the one that opens its tier. */
const ahead = [0, 5, 10, 15, 19];

/** Prints how many floors of the tower squads climb, from the day that opens a tier to the last one in it. */
export function printClimbs(st: Lookups, dice: Dice): void {
  console.log('\nFloors climbed');
  for (const [i, start] of tiers.entries()) {
    // Tiers count from 1 in the table but from 0 in the loop.
    const rows = [...st.table.cfg_instanceTower.rows.values()].filter(
      ({ instance_tier, lv_type }) => instance_tier === i + 1 && lv_type === 1,
    );
    const climbs = ahead.map((more) => {
      const runs = Array.from({ length: repeats }, () => {
        const squad = { classes: squadOf(dice, start < 33 ? 4 : 5), level: start + more, share: 0.95 };
        const heroes = heroesOf({ st, features }, squad);
        // Begins empty for each run and is replaced after each floor, so the fights of a run
        // depend on their order.
        let wounded: Wounded = {};
        // findIndex stops at the first lost floor, and its index is the number of floors won:
        // losing at index 7 means seven climbed. The -1 for no loss becomes the full number of
        // rows below.
        const lost = rows.findIndex(({ map_afk: mapId, afk_monster, challenge_time }) => {
          const enemies = afk_monster.flatMap(eachOf);
          const floor = fightFloor(st, { mapId, heroes, enemies, rounds: roundsIn(challenge_time) }, wounded);
          wounded = floor.wounded;
          return !floor.isWon;
        });
        return lost < 0 ? rows.length : lost;
      });
      return `${start + more}: ${Math.min(...runs)}–${Math.max(...runs)}`.padEnd(12);
    });
    console.log(`tier ${i + 1}`.padEnd(8), ...climbs);
  }
}

/** Levels at which squads go down to the lair. */
const visits = [60, 70, 80, 90, 100, 110, 120];

/** Prints which floor of the lair stops squads of a level. */
export function printLair(st: Lookups, dice: Dice): void {
  const rows = [...st.table.cfg_instanceZombie.rows.values()];
  const stops = visits.map((level) => {
    const ends = Array.from({ length: repeats }, () => {
      const heroes = heroesOf({ st, features }, { classes: squadOf(dice, 5), level, share: 0.95 });
      // far below their level nobody loses
      const first = Math.max(0, level - 66);
      const lost = rows.slice(first).findIndex((row) => {
        const { map_afk: mapId, afk_monster, challenge_time, player_variation = [] } = row;
        // Gathers the lasting attributes of the skills that this floor lays on the squad; a skill
        // that is not in the tables adds nothing.
        const rates = player_variation.flatMap((skill) => st.getSkillItem(skill)?.permanent_attribute ?? []);
        const enemies = afk_monster.flatMap(eachOf);
        // The rates belong to this row, so the squad is made from the heroes anew for each floor.
        const squad = heroes.map((hero) => strengthened(hero, rates));
        const rounds = roundsIn(challenge_time);
        return writeReport(st, { mapId, heroes: squad, enemies, rounds }).war_res !== WarRes.won;
      });
      // The index counts from the first floor fought, so the skipped ones are added as won: at
      // level 100, 34 are skipped, and a loss at index 3 gives 37.
      return lost < 0 ? rows.length : first + lost;
    });
    return `${level}: ${Math.min(...ends)}–${Math.max(...ends)}`.padEnd(12);
  });
  console.log('\nFloors of the lair\n', ...stops);
}

/** Prints how often squads of a cave's level beat who waits there, and those of other levels. */
export function printCaves(st: Lookups, dice: Dice): void {
  console.log('\nCaves of the hunt, by what squads have over their level');
  for (const { lv, boss_id, scene: mapId, challenge_time } of st.table.cfg_treasurecaves.rows.values()) {
    const enemies = boss_id.flatMap(eachOf);
    // The first enemy stands for the level of the cave; if the tables do not know it, the level is
    // 1.
    const level = st.getMoster(enemies[0])?.lv ?? 1;
    const results = [-6, -3, 0, 3, 6].map((more) => {
      // Eighteen fights for each cell, so a single victory moves the result by about 6 %.
      const fights = Array.from({ length: 3 * repeats }, () => {
        // The size of the squad goes by its own level, not the cave's: at a cave of level 38, six
        // levels less gives 32 and four heroes, while an equal squad has five.
        const squad = { classes: squadOf(dice, level + more < 35 ? 4 : 5), level: level + more, share: 0.95 };
        const heroes = heroesOf({ st, features }, squad);
        return writeReport(st, { mapId, heroes, enemies, rounds: roundsIn(challenge_time) });
      });
      const won = fights.filter(({ war_res }) => war_res === WarRes.won).length;
      const seconds = Math.max(...fights.map(({ bs }) => (bs?.length ?? 0) / 10));
      return `${more}: ${Math.round((100 * won) / fights.length)} % in ${seconds.toFixed(0)} s`.padEnd(18);
    });
    console.log(`cave ${lv}, ${level}`.padEnd(12), ...results);
  }
}
