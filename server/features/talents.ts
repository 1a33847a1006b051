import { gemFrame, talentLevels } from '#src/Const/talents';
import type { Pairs } from '#src/Its/Goods';
import { resetBook } from '../../content/tables/kit/goods';
import { opensAt } from '../../content/tables/kit/growth';
import { Deed, happened } from '../common/deeds';
import { give, pay } from '../common/purse';
import { takeStack } from '../common/stacks';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import type { Game } from '../game/Game';
import type { HeroRecord, PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';
import { listOf } from '../game/startValues';

/** A talent that a hero has learned. */
interface Talent {
  readonly hid: number;
  /** Row of `cfg_talent`. */
  readonly id: number;
  level: number;
  /** Item of the gem in it; 0 is none. */
  gem: number;
}

declare module '../game/part' {
  interface PlayerParts {
    talents: Talent[];
  }
}

const talentsOf = part('talents', listOf<Talent>({ hid: 0, id: 0, level: 0, gem: 0 }));

/** What a request does to a talent. */
enum Act {
  learn = 0,
  putIn = 1,
  takeOut = 2,
  exchange = 3,
}

/** What heroes learn, and the gems in it. */
export default {
  opens: { 400601: [10560002, 10560003] },
  handlers: {
    10560001: (_, { player, game: { st } }) => ({
      talent_info: player.heroes.map((hero, place) => ({
        hero_id: hero.hero_id,
        index_id: place + 1,
        talent_point: pointsLeft(player, hero),
        talent_tree_info: talentsOf(player)
          .filter(({ hid }) => hid === hero.id)
          .map(({ id, level, gem }) => ({
            talent_type: st.table.cfg_talent.rows.get(String(id))?.page ?? 0,
            talent_id: id,
            talent_lv: level,
            gemstone_id: gem,
          })),
      })),
    }),

    10560002: ({ index_id, talent_id, gemstone_id, flag }, client) => {
      const hero = heroAt(client, index_id);
      if (flag === Act.learn) learn(client, hero, talent_id);
      else setGem(client, hero, talent_id, flag, gemstone_id);
      return {};
    },

    10560003: ({ index_id }, client) => {
      const hero = heroAt(client, index_id);
      const talents = talentsOf(client.player);
      const own = talents.filter(({ hid }) => hid === hero.id);
      if (own.length === 0) throw new Refusal(ErrorCode.NOT_TO_USE);
      pay(client, [[resetBook, 1]]);
      const gems = own.flatMap(({ gem }): [number, number][] => (gem ? [[gem, 1]] : []));
      if (gems.length > 0) give(client, { items: gems });
      talents.splice(0, talents.length, ...talents.filter(({ hid }) => hid !== hero.id));
      return {};
    },
  },

  players: {
    hour: { talents: learned([4, 2], [3]) },
    rich: {
      talents: learned(
        [10, 8, 10, 5, 6, 4, 8, 6, 5],
        [10, 6, 8, 6, 4, 3],
        [10, 10, 4, 4],
        [8, 6, 6, 2, 1],
        [6, 4],
      ),
    },
    end: { talents: learned(...Array.from({ length: 5 }, () => Array.from({ length: 16 }, () => 10))) },
  },

  strength: {
    about: 'talents',
    attributes: (player, { id }, st) =>
      talentsOf(player)
        .filter(({ hid }) => hid === id)
        .flatMap((talent): Pairs => {
          const row = st.table.cfg_talentGrade.rows.get(String(talent.id * 100 + talent.level));
          const stone = st.table.cfg_talentStone.rows.get(String(talent.gem));
          return [...(row?.attributes ?? []), ...(stone?.attributes ?? [])];
        }),
  },
} satisfies Feature;

/** Levels of the first talents, for one hero after the other. */
function learned(...heroes: readonly (readonly number[])[]) {
  return heroes.flatMap((levels, place) => levels.map((level, i) => ({ hid: place + 1, id: i + 1, level })));
}

/** By the place in the squad, from 1: a class may stand in it twice. */
function heroAt({ player }: Client, index: number): HeroRecord {
  const hero = player.heroes[index - 1];
  if (!hero) throw new Refusal(ErrorCode.BAD_REQUEST);
  return hero;
}

/** From the level on that opens talents, a hero gets two points a level. */
function pointsLeft(player: PlayerRecord, { id, grade }: HeroRecord): number {
  const spent = talentsOf(player)
    .filter(({ hid }) => hid === id)
    .reduce((sum, { level }) => sum + level, 0);
  return Math.max(0, 2 * (grade - opensAt('talents') + 1)) - spent;
}

/** Whether a hero has points left, and a talent that takes them. */
export function canLearn({ game, player }: Client, hero: HeroRecord): boolean {
  if (pointsLeft(player, hero) < 1) return false;
  return [...game.st.table.cfg_talent.rows.values()].some(
    ({ id }) => nextOf(game, player, hero, id)?.isReady,
  );
}

/** The next level of a talent, and whether those before it allow it; nothing above the highest. */
function nextOf({ st }: Pick<Game, 'st'>, player: PlayerRecord, hero: HeroRecord, id: number) {
  const levelOf = (talent: number) =>
    talentsOf(player).find((one) => one.hid === hero.id && one.id === talent)?.level ?? 0;
  const row = st.table.cfg_talent.rows.get(String(id));
  const level = levelOf(id) + 1;
  const next = st.table.cfg_talentGrade.rows.get(String(id * 100 + level));
  if (!row || level > talentLevels || !next) return undefined;
  const [before = 0, beforeLevel = 0] = next.front_talent ?? [];
  return { level, isReady: (!row.pre_pos || levelOf(row.pre_pos) > 0) && levelOf(before) >= beforeLevel };
}

function learn(client: Client, hero: HeroRecord, id: number): void {
  const { player, game } = client;
  const next = nextOf(game, player, hero, id);
  if (!next) throw new Refusal(ErrorCode.HIGHEST);
  if (!next.isReady) throw new Refusal(ErrorCode.NOT_TO_USE);
  if (pointsLeft(player, hero) < 1) throw new Refusal(ErrorCode.NO_TALENT_POINTS);
  const { level } = next;
  const talents = talentsOf(player);
  const known = talents.find((one) => one.hid === hero.id && one.id === id);
  if (known) known.level = level;
  else talents.push({ hid: hero.id, id, level, gem: 0 });
  happened(client, Deed.raiseTalent);
}

/** `gem` names a stack of the bag; when a gem is only taken out, its item. */
function setGem(client: Client, hero: HeroRecord, id: number, act: Act, gem: number): void {
  const { st } = client.game;
  const talent = talentsOf(client.player).find((one) => one.hid === hero.id && one.id === id);
  const hasRoom = st.table.cfg_talent.rows.get(String(id))?.frame === gemFrame;
  if (!talent || !hasRoom || (talent.gem === 0) !== (act === Act.putIn)) {
    throw new Refusal(ErrorCode.BAD_REQUEST);
  }
  const old = talent.gem;
  talent.gem = act === Act.takeOut ? 0 : takeStack(client, gem, 1).base_id;
  if (talent.gem && !st.table.cfg_talentStone.rows.has(String(talent.gem))) {
    throw new Refusal(ErrorCode.NOT_TO_USE);
  }
  if (old) give(client, { items: [[old, 1]] });
}
