import { firstStage } from '#src/Const/firstStage';
import type { Character } from '../../content/people/cast';
import { contribution, diamonds, gold } from '../../content/tables/kit/goods';
import { aDay, coins, days } from '../../content/tables/kit/growth';
import { highestLevel } from '../../content/tables/kit/promotion';
import { stageCount } from '../../content/tables/kit/stages';
import { titles } from '../../content/tables/kit/titles';
import { genesOf } from '../common/genes';
import { lettersOf } from '../common/letters';
import { powerOf, squadOf } from '../common/squad';
import { stonesOf } from '../common/stones';
import { titlesOf } from '../common/titles';
import { climb } from '../common/vip';
import type { Game } from '../game/Game';
import type { PlayerRecord } from '../game/PlayerRecord';

/** Level from which somebody has each of his heroes. */
const heroLevels = [1, 4, 8, 17, 33];

/** What a keen day brings: minutes of idle income, diamonds and VIP experience. */
const keenDay = { minutes: 1440, diamonds: 200, vip: 100 };

/** Days after which somebody stops to train: who plays less does so earlier, which leaves company for each level. */
const trainingOf = ({ pace }: Character): number => pace ** 2 / 150;

/** Brings one of the people to where he stands after so many days on which somebody played on his server. */
export function grow(game: Game, player: PlayerRecord, character: Character, day: number): void {
  const { st, store } = game;
  const { name, classes, level, pace } = character;
  const trained = Math.min(day, trainingOf(character));
  const reached = Math.round(100 * Math.cbrt((level / 100) ** 3 + (pace * trained) / 3000));
  // nobody ever falls back
  const grade = Math.min(highestLevel, Math.max(reached, player.heroes[0]?.grade ?? 0));
  const count = heroLevels.filter((first) => grade >= first).length;
  player.heroes = classes.slice(0, count).map((hero_id, index) => ({
    id: player.heroes[index]?.id ?? store.newId(),
    hero_id,
    hero_name: index === 0 ? name : (st.GetHeroData(hero_id)?.name ?? ''),
    grade,
  }));
  const names = titles.filter((title) => title.level <= grade && !title.goal.daily);
  Object.assign(titlesOf(player), {
    owned: names.map(({ id }) => ({ id, ends: 0, isSeen: true })),
    // each likes another one
    shown: names[level % names.length]?.id ?? 0,
  });
  // the road is a little shorter than the levels
  player.customs_id = firstStage + Math.min(stageCount - 1, Math.floor(grade / 0.8) - 1);
  Object.assign(player.assets, {
    [diamonds]: Math.round((keenDay.diamonds * pace) / 100),
    [gold]: coins((keenDay.minutes * pace) / 100, grade),
    [contribution]: Math.round(((aDay[contribution] ?? 0) * pace) / 100),
  });
  player.vip_exp = Math.round(keenDay.vip * days(grade));
  player.vip_grade = 0;
  climb(st, player);
  // nobody goes through what they have found
  for (const things of [player.bag, genesOf(player), stonesOf(player).bag, lettersOf(player)])
    things.length = 0;
  player.fighting = powerOf(squadOf(game, player));
}
