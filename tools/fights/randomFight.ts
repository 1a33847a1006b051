/*
 * Draws a fight at random for a given set of tables. One level is drawn first, and the monsters,
 * the heroes and a possible enemy squad are chosen or built to suit it. Every choice here goes
 * through the one Dice, so the outcome hangs on the order of the draws: adding, dropping or moving
 * one changes everything that is drawn after it for the same seed.
 */
import type { Lookups } from '#src/Bus/Store/Lookups';
import { strength, worth } from '../../content/tables/kit/growth';
import { type Member, squadOf } from '../../server/common/squad';
import type { Fight } from '../../server/fights/writeReport';
import { startingPlayer } from '../../server/game/PlayerRecord';
import { type Dice, special } from './randomTables';

const health = 11003;
const healthNow = 11004;
const energyNow = 11008;
/** Classes of heroes; all higher ones are bodies of monsters. */
const classes = [1, 2, 3, 4, 5];
const firstStageMap = 403105;

/** Any squad with any skills, against monsters of its level, or against another squad. */
export function randomFight(st: Lookups, dice: Dice): Fight {
  const level = dice.whole(1, 60);
  // At level 30 this keeps monsters of level 11 to 49. A row without a level counts as 0 and drops
  // out.
  const monsters = [...st.table.cfg_monster.rows.values()]
    .filter(
      ({ monstertype, lv = 0 }) =>
        monstertype >= 1 && monstertype <= 3 && Math.abs(lv - level) < 20 && lv > 0,
    )
    .map(({ id }) => id);
  // Each call draws anew, so waves differ; with fewer monsters than the number drawn, a wave holds
  // all of them.
  const wave = () => dice.some(monsters, dice.whole(1, 6));
  return {
    mapId: firstStageMap,
    place: dice.whole(0, 2),
    heroes: randomSquad(st, dice, level, 1).map((member) => (dice.happens(20) ? worn(member, dice) : member)),
    enemies: dice.happens(30) ? randomSquad(st, dice, level, 11) : wave(),
    waves: dice.happens(20) ? [wave(), wave()] : [],
    rounds: 300,
    seed: dice.whole(1, 1e9),
  };
}

function randomSquad(st: Lookups, dice: Dice, level: number, firstId: number): Member[] {
  const skills = [...st.table.cfg_skillV2.rows.values()];
  const ofType = (type: number) => skills.filter(({ skill_type }) => skill_type === type).map(({ id }) => id);
  // At most five heroes stand in a squad, so ids from 1 and ids from 11 can't meet in one fight.
  const heroes = dice.some(classes, dice.whole(1, 5)).map((hero_id, i) => ({
    id: firstId + i,
    hero_id,
    hero_name: '',
    grade: level,
  }));
  const share = {
    attributes: () => [...worth(strength(level)), ...special(dice, 5)],
    skills: (_: unknown, { hero_id }: { hero_id: number }) => {
      const own = st.GetHeroData(hero_id)?.skill_initi ?? [];
      // A skill that the hero has from the start isn't given a second time.
      const more = dice.some(ofType(1), dice.whole(0, 2)).filter((id) => !own.includes(id));
      const passives = dice.some(ofType(2), dice.whole(0, 4));
      return [...own, ...more, ...passives].map((id): [number, number] => [id, dice.whole(1, 5)]);
    },
  };
  const base = {
    attributes: (_: unknown, { hero_id }: { hero_id: number }) => st.GetHeroData(hero_id)?.attribute ?? [],
  };
  return squadOf({ st, features: [{ strength: base }, { strength: share }] }, { ...startingPlayer, heroes });
}

/** Somebody who comes from another fight; perhaps he fell there. */
function worn(member: Member, dice: Dice): Member {
  const most = member.attributes.get(health) ?? 0;
  const attributes = new Map(member.attributes);
  // Health is left in tenths, rounded down: of 1234 a draw of 7 leaves 863, and a draw of 0 leaves
  // none.
  attributes.set(healthNow, Math.floor((most * dice.whole(0, 10)) / 10));
  attributes.set(energyNow, dice.whole(0, 100));
  return { ...member, attributes };
}
