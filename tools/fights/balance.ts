/*
 * Has made-up squads fight many times and prints their share of victories with the usual length of
 * a fight. Lone newcomers come first, then squads at chosen stages with less and less strength,
 * then squads against their equals. All go through the local play(), which makes one padded cell
 * of the output from a series of fights. Squads are handed over as functions, so that those drawn
 * with dice differ from fight to fight.
 */
import type { Lookups } from '#src/Bus/Store/Lookups';
import { WarRes } from '#src/Const/warResults';
import { strength } from '../../content/tables/kit/growth';
import { squadAt, stageId, stageLevel } from '../../content/tables/kit/stages';
import { features } from '../../server/features';
import { heroesOf, type Squad } from '../../server/fights/anyFight';
import { eachOf } from '../../server/fights/fightFor';
import { writeReport } from '../../server/fights/writeReport';
import type { Dice } from './randomTables';

const repeats = 60;
const guards = [1, 4];
const others = [2, 3, 5];
const shares = [1, 0.95, 0.9, 0.85, 0.8];

/** Prints who wins fights of the tables, and how long they last. */
export function printBalance(st: Lookups, dice: Dice): void {
  const play = (squad: () => Squad, enemies: readonly number[] | (() => Squad)) => {
    const heroes = (of: () => Squad, firstId: number) => heroesOf({ st, features }, of(), firstId);
    // Enemies are either ids of monsters, used as they are, or a second squad. That one is
    // numbered from 11, apart from the first, which begins at 1.
    const reports = Array.from({ length: repeats }, () =>
      writeReport(st, {
        mapId: 403105,
        heroes: heroes(squad, 1),
        enemies: typeof enemies === 'function' ? heroes(enemies, 11) : enemies,
      }),
    );
    const won = reports.filter(({ war_res }) => war_res === WarRes.won).length;
    const seconds = reports.map(({ bs }) => (bs?.length ?? 0) / 10).sort((a, b) => a - b);
    // Leaves out the extremes: of 60 sorted lengths, at(0.1) takes index 5 and at(0.9) index 53.
    const at = (part: number) => seconds[Math.floor(part * (repeats - 1))]?.toFixed(0);
    return `${Math.round((100 * won) / repeats)} % in ${at(0.1)}–${at(0.9)} s`.padEnd(19);
  };
  const bossesOf = (n: number) => (st.getBattleItem(stageId(n))?.boss ?? []).flatMap(eachOf);

  console.log('\nOne newcomer');
  for (const hero of [1, 2, 3, 4, 5]) {
    const alone = () => ({ classes: [hero], level: 1 });
    const waves = [600111, 600112].map((id) => play(alone, [id, id, id]));
    console.log(
      `${st.GetHeroData(hero)?.name}`.padEnd(8),
      'three walkers, three hounds:',
      ...waves,
      '1-1:',
      play(alone, bossesOf(1)),
    );
  }

  console.log('\nStage     ', ...shares.map((share) => `${100 * share} % strong`.padEnd(19)), 'idle wave');
  for (const n of [2, 3, 4, 5, 6, 7, 8, 9, 10, 15, 20, 29, 30, 50, 71, 80, 101, 120, 129, 130]) {
    const level = Math.max(1, n < 4 ? n : Math.round(stageLevel(n)));
    // Levels are whole numbers, so the share makes up for the rounding: a stage level of 24.6 is
    // played at level 25 with strength(24.6) / strength(25). The first three stages use their
    // number as the level and need no correction.
    const exact = n < 4 ? 1 : strength(stageLevel(n)) / strength(level);
    const squad = (share: number) => () => ({
      classes: squadOf(dice, squadAt(n)),
      level,
      share: share * exact,
    });
    // Takes only the first entry of the idle monsters; an unknown stage gives an empty wave.
    const wave = (st.getBattleItem(stageId(n))?.afk_monster ?? []).slice(0, 1).flatMap(eachOf);
    const results = shares.map((share) => play(squad(share), bossesOf(n)));
    // Ten stages make a chapter in the label: 15 becomes 2-5, and 20 becomes 2-10. The number in
    // brackets is the size of the squad.
    console.log(
      `${Math.ceil(n / 10)}-${((n - 1) % 10) + 1} (${squadAt(n)})`.padEnd(10),
      ...results,
      play(squad(1), wave),
    );
  }

  console.log('\nSquads of one strength');
  for (const level of [18, 40, 70, 100]) {
    const squad = () => ({ classes: squadOf(dice, level < 33 ? 4 : 5), level });
    console.log(`level ${level}`.padEnd(10), play(squad, squad));
  }
}

/** Somebody for the front, and whoever else. */
export function squadOf(dice: Dice, count: number): number[] {
  // The first is drawn from the guards alone. The rest comes from both lists without him, so he
  // cannot be drawn a second time, though another guard can.
  const [first = 1] = dice.some(guards, 1);
  return [
    first,
    ...dice.some(
      [...guards, ...others].filter((id) => id !== first),
      count - 1,
    ),
  ];
}
