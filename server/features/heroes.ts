import type { Payload, vorlane_pt } from '#messages';
import { canHaveClass } from '#src/Bus/Common/people/canHaveClass';
import { longestName } from '#src/Const/nameLengths';
import { gearPlaces } from '../../content/tables/kit/gearParts';
import { gearItem, tierOf } from '../../content/tables/kit/growth';
import { recruitLevel } from '../../content/tables/kit/promises';
import { forge } from '../common/bag';
import { raiseLevel } from '../common/levels';
import { checkName } from '../common/names';
import {
  attributeRecord,
  fighterOf,
  heroOf,
  isAlike,
  listAttributes,
  type Member,
  powerOf,
  squadOf,
} from '../common/squad';
import { stagesWon, topLevel } from '../common/standing';
import { strengthOf } from '../common/strength';
import { wornOf } from '../common/worn';
import type { Client } from '../game/Client';
import { dataOf } from '../game/Entry';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import type { Game } from '../game/Game';
import { type PlayerRecord, startingGoods } from '../game/PlayerRecord';

/** What was reckoned from a player's record. */
interface Reckoned<Result> {
  readonly result: Result;
  /** Tells whether none of what it was made of has changed since. */
  holds(player: PlayerRecord): boolean;
}

/** What each client was last told of his heroes. */
const told = new WeakMap<Client, Reckoned<readonly Member[]>>();

/** Quality of his gear. */
const plain = 1;

/** What heroes are called at first, by class. */
const names = ['铁壁', '赤刃', '念潮', '雷霆', '夜莺'];

/** A squad by the levels of its heroes, each of another class. */
const squad = (...levels: readonly number[]) =>
  levels.map((grade, index) => ({ hero_id: index + 1, hero_name: names[index] ?? '', grade }));

/** The player's heroes and what raises them. */
export default {
  handlers: {
    10020001: ({ hid }, { game, player }) => {
      return { att_list: listAttributes(strengthOf(game, player, heroOf(player, hid))) };
    },

    10020004: ({ hid }, client) => {
      const hero = heroOf(client.player, hid);
      raiseLevel(client, hero);
      return { hero_info: { hid, grade: hero.grade } };
    },

    10020006: ({ hid, hero_name }, { game, player }) => {
      heroOf(player, hid).hero_name = checkName(game.st, hero_name, longestName.hero);
      return {};
    },

    10020009: ({ hero_id }, { game, player }) => ({ hero_msg: recruit(game, player, hero_id) }),

    10020008: (_, { game, player }) => ({ hero_att_list: squadOf(game, player).map(attributeRecord) }),

    10040008: (_, { game, player }) => ({
      war_heros: squadOf(game, player)
        .map((member) => fighterOf(game.st, member))
        .reverse(),
    }),

    10430001: (_, { player }) => ({
      number: stagesWon(player),
      role_info: player.heroes.map(({ hero_id }) => ({ roel_id: hero_id })),
    }),
  },

  welcome(client) {
    const { game, player } = client;
    player.fighting = powerOf(squadOf(game, player));
    client.push(10020003, { exper_pool: player.exper_pool });
  },

  arrived: tellStrength,

  afterChange(client) {
    if (told.has(client)) tellStrength(client);
  },

  /** What class, level and military rank give. */
  strength: [
    {
      about: 'level',
      attributes: (_, { hero_id, grade }, st) => [
        ...(st.GetHeroData(hero_id)?.attribute ?? []),
        ...(st.GetRoleRankData(grade)?.attribute ?? []),
      ],
      skills: (_, { hero_id }, st) => {
        const { skill_initi = [], skill_passive = [] } = st.GetHeroData(hero_id) ?? {};
        return [...skill_initi, ...skill_passive].map((skill) => [skill, 1]);
      },
    },
    {
      about: 'rank',
      attributes: (_, { grade }, st) => st.getArmyRankItem(st.GetRoleRankData(grade)?.rank)?.attribute ?? [],
    },
  ],

  players: {
    new: { heroes: squad(1) },
    hour: { heroes: squad(21, 20, 18, 15), exper_pool: 52_000 },
    rich: { heroes: squad(62, 61, 60, 60, 58), exper_pool: 2_600_000 },
    end: {
      heroes: squad(120, 120, 120, 120, 120),
      exper_pool: 6_200_000,
    },
  },
} satisfies Feature;

/** Adds a hero to the squad, if the player has won the stages for him. He comes half trained, in plain gear. */
function recruit(game: Game, player: PlayerRecord, hero_id: number): Payload<vorlane_pt.Pt_HeroMsg> {
  const { heroes } = player;
  const place = heroes.length + 1;
  const unlock = game.st.getRoleUnlockItem(place);
  if (!unlock || stagesWon(player) < unlock.lvl_num) throw new Refusal(ErrorCode.NO_HERO_YET);
  const classes = heroes.map((hero) => hero.hero_id);
  if (!canHaveClass(game.st, classes, hero_id)) throw new Refusal(ErrorCode.CLASS_NOT_ALLOWED);
  const hero = {
    id: game.store.newId(),
    hero_id,
    hero_name: names[hero_id - 1] ?? game.st.getProfessionName(hero_id),
    grade: Math.max(1, Math.floor(recruitLevel * topLevel(player))),
  };
  heroes.push(hero);
  const worn = gearPlaces.map((pos) => {
    const base_id = gearItem(tierOf(hero.grade), plain, pos);
    return {
      ...startingGoods,
      ...forge(game.st, base_id),
      id: game.store.newId(),
      base_id,
      hid: hero.id,
      pos,
    };
  });
  wornOf(player).push(...worn);
  return { ...hero, index_id: place };
}

/** Sends attributes and fight power, if they are others than the client was told. */
function tellStrength(client: Client): void {
  const { game, player } = client;
  const before = told.get(client);
  if (before?.holds(player)) return;
  const now = reckon(player, (record) => squadOf(game, record));
  game.afterwards(() => told.set(client, now));
  const squad = now.result;
  if (!isAlike(squad, before?.result)) client.push(10020008, { hero_att_list: squad.map(attributeRecord) });
  const fighting = powerOf(squad);
  if (fighting === player.fighting) return;
  player.fighting = fighting;
  client.push(10010006, { fighting });
}

/** Reckons something from a player's record, and notes which of its parts that takes. */
function reckon<Result>(player: PlayerRecord, make: (player: PlayerRecord) => Result): Reckoned<Result> {
  const parts = new Set<string | symbol>();
  const watched = new Proxy(player, {
    get(record, name) {
      parts.add(name);
      return Reflect.get(record, name);
    },
  });
  const result = make(watched);
  const read = (record: PlayerRecord) =>
    JSON.stringify([...parts].map((name) => Reflect.get(dataOf(record), name)));
  const before = read(player);
  return { result, holds: (record) => read(record) === before };
}
