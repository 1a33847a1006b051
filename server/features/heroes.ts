import {
  attributesOf,
  fighterOf,
  isAlike,
  listAttributes,
  type Member,
  powerOf,
  squadOf,
} from '../common/squad';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { firstStage } from '../game/PlayerRecord';

/** What each client was last told of his heroes. */
const told = new WeakMap<Client, readonly Member[]>();

const names = ['铁壁', '赤刃', '念潮', '雷霆', '夜莺'];

/** A squad by the levels of its heroes, each of another class. */
const squad = (...levels: readonly number[]) =>
  levels.map((grade, index) => ({ hero_id: index + 1, hero_name: names[index] ?? '', grade }));

/** The player's heroes and what raises them. */
export default {
  handlers: {
    10020001: ({ hid }, { game, player }) => {
      const member = squadOf(game, player).find(({ hero }) => hero.id === hid);
      if (!member) throw new Refusal(ErrorCode.BAD_REQUEST);
      return { att_list: listAttributes(member) };
    },

    10020008: (_, { game, player }) => ({ hero_att_list: squadOf(game, player).map(attributesOf) }),

    10040008: (_, { game, player }) => ({
      war_heros: squadOf(game, player)
        .map((member) => fighterOf(game.st, member))
        .reverse(),
    }),

    10430001: (_, { player }) => ({
      number: player.customs_id - firstStage,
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
  strength: {
    attributes: (_, { hero_id, grade }, st) => {
      const level = st.GetRoleRankData(grade);
      return [
        ...(st.GetHeroData(hero_id)?.attribute ?? []),
        ...(level?.attribute ?? []),
        ...(st.getArmyRankItem(level?.rank)?.attribute ?? []),
      ];
    },
    skills: (_, { hero_id }, st) => {
      const { skill_initi = [], skill_passive = [] } = st.GetHeroData(hero_id) ?? {};
      return [...skill_initi, ...skill_passive].map((skill) => [skill, 1]);
    },
  },

  players: {
    new: { heroes: squad(1), headicon_id: 1 },
    hour: { heroes: squad(21, 20, 18, 15), headicon_id: 1, exper_pool: 52_000 },
    rich: { heroes: squad(62, 61, 60, 60, 58), headicon_id: 1, exper_pool: 2_600_000 },
    end: {
      heroes: squad(120, 120, 120, 120, 120),
      headicon_id: 1,
      exper_pool: 6_200_000,
    },
  },
} satisfies Feature;

/** Sends attributes and fight power, if they are others than the client was told. */
function tellStrength(client: Client): void {
  const { game, player } = client;
  const squad = squadOf(game, player);
  if (!isAlike(squad, told.get(client))) {
    client.push(10020008, { hero_att_list: squad.map(attributesOf) });
    game.afterwards(() => told.set(client, squad));
  }
  const fighting = powerOf(squad);
  if (fighting === player.fighting) return;
  player.fighting = fighting;
  client.push(10010006, { fighting });
}
