import type { Lookups } from '#src/Bus/Store/Lookups';
import { tiers } from '../../content/tables/kit/tower';
import { features } from '../../server/features';
import { fightFloor, type Wounded } from '../../server/fights/floorFight';
import { heroesOf } from '../../server/fights/trialFight';
import { squadOf } from './balance';
import type { Dice } from './randomTables';

const repeats = 6;
/** Levels that a squad has over the one that opens its tier. */
const ahead = [0, 5, 10, 15, 19];

/** Prints how many floors of the tower squads climb, from the day that opens a tier to the last one in it. */
export function printClimbs(st: Lookups, dice: Dice): void {
  console.log('\nFloors climbed');
  for (const [i, start] of tiers.entries()) {
    const rows = [...st.table.cfg_instanceTower.rows.values()].filter(
      ({ instance_tier, lv_type }) => instance_tier === i + 1 && lv_type === 1,
    );
    const climbs = ahead.map((more) => {
      const runs = Array.from({ length: repeats }, () => {
        const squad = { classes: squadOf(dice, start < 33 ? 4 : 5), level: start + more, share: 0.95 };
        const heroes = heroesOf({ st, features }, squad);
        let wounded: Wounded = {};
        const lost = rows.findIndex(({ map_afk: mapId, afk_monster }) => {
          const enemies = afk_monster.flatMap(([id, count]) => Array<number>(count).fill(id));
          const floor = fightFloor(st, { mapId, heroes, enemies, rounds: 550 }, wounded);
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
