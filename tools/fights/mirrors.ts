/*
 * Lets each possible squad of up to five classes fight its double and prints the share of
 * victories among the decided fights. Both sides come from `heroesOf` with the same classes and
 * level, and `watch` keeps the fighters so that the outcome can be read from who still stands.
 */
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { ECopy } from '#src/Const/ECopy';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { features } from '../../server/features';
import { heroesOf } from '../../server/fights/anyFight';
import { writeReport } from '../../server/fights/writeReport';

const repeats = 400;
const level = 60;
/**
 * Five classes make 2 ** 5 - 1 = 31 squads. The bits of i + 1 choose the members: i = 4 gives 5,
 * binary 101, thus classes 1 and 3.
 */
const classes = [1, 2, 3, 4, 5];

/** All squads of different classes. */
const squads = Array.from({ length: 2 ** classes.length - 1 }, (_, i) =>
  classes.filter((_class, bit) => (i + 1) & (1 << bit)),
).sort((a, b) => a.length - b.length);

/** Prints how often a squad wins in the arena against one that is just like it; who stands to the end has not won. */
export function printMirrors(st: Lookups): void {
  const mapId = st.getCopyOneData(ECopy.Arena)?.map_id ?? 0;
  console.log(`\nIn the arena against their like, ${repeats} times each`);
  for (const classes of squads) {
    // The sides number their heroes from 1 and from 11, which leaves room for five on each.
    const side = (firstId: number) => heroesOf({ st, features }, { classes, level }, firstId);
    let [won, lost] = [0, 0];
    for (let i = 0; i < repeats; i++) {
      let fighters: ReadonlyMap<number, IEntity> = new Map();
      const watch = (all: typeof fighters) => {
        fighters = all;
      };
      writeReport(st, { mapId, heroes: side(1), enemies: side(11), watch });
      const stands = (camp: number) =>
        [...fighters.values()].some(
          ({ [EAFCompType.Fighter]: one }) => one?.campType === camp && !one.isDead,
        );
      // Camp 2 is looked at first, so a fight in which both sides fell counts as won. If both
      // stand, it counts for neither: 150 won and 130 lost print 54 % of 280.
      if (!stands(2)) won++;
      else if (!stands(1)) lost++;
    }
    const names = classes.map((hero) => st.GetHeroData(hero)?.name).join('、');
    console.log(`${Math.round((100 * won) / (won + lost))} %`.padEnd(6), `of ${won + lost}`.padEnd(7), names);
  }
}
