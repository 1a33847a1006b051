import type { IT_tactics } from '#tables';
import { Deed, happened } from '../common/deeds';
import { pay } from '../common/purse';
import { rowOf } from '../common/rowOf';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import type { PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';
import { listOf } from '../game/startValues';

/** A tactic that the player has, with who stands where in it. */
interface Tactic {
  /** Row of `cfg_tactics` at its level. */
  id: number;
  /** Heroes by position, from the first on; 0 is empty. */
  readonly heroes: number[];
}

declare module '../game/part' {
  interface PlayerParts {
    tactics: { active: number; owned: Tactic[] };
  }
}

const tacticsOf = part('tactics', { active: 0, owned: listOf<Tactic>({ id: 0, heroes: [] }) });
const positions = 5;

/** How the squad stands together. */
export default {
  opens: { 400401: [10510004, 10510005, 10510006] },
  handlers: {
    10510001: (_, { player }) => {
      const { active, owned } = tacticsOf(player);
      return {
        tactics_id: active,
        tactics: owned.map((tactic) => ({
          tactics_id: tactic.id,
          pos_info: placesOf(player, tactic).map((hero_id, place) => ({ pos_id: place + 1, hero_id })),
        })),
      };
    },

    10510004: ({ tactics_id, pos1, pos2 }, { player }) => {
      const tactic = ownedOne(player, tactics_id);
      const heroes = placesOf(player, tactic);
      const [first, second] = [heroes[pos1 - 1], heroes[pos2 - 1]];
      if (first === undefined || second === undefined) throw new Refusal(ErrorCode.BAD_REQUEST);
      heroes[pos1 - 1] = second;
      heroes[pos2 - 1] = first;
      tactic.heroes.splice(0, positions, ...heroes);
      return {};
    },

    10510005: ({ tactics_id }, { player }) => {
      tacticsOf(player).active = ownedOne(player, tactics_id).id;
      return {};
    },

    10510006: ({ old_tactics_id, new_tactics_id }, client) => {
      const { player } = client;
      const tactics = tacticsOf(player);
      const next = rowAt(client, new_tactics_id);
      if (old_tactics_id === 0) {
        const isKnown = tactics.owned.some(({ id }) => rowAt(client, id).type === next.type);
        if (next.lv !== 1 || isKnown) throw new Refusal(ErrorCode.BAD_REQUEST);
        pay(client, next.stuff);
        tactics.owned.push({ id: next.id, heroes: [] });
      } else {
        const tactic = ownedOne(player, old_tactics_id);
        if (next.id !== tactic.id + 1 || rowAt(client, tactic.id).type !== next.type) {
          throw new Refusal(ErrorCode.BAD_REQUEST);
        }
        pay(client, next.stuff);
        if (tactics.active === tactic.id) tactics.active = next.id;
        tactic.id = next.id;
      }
      happened(client, Deed.raiseTactics);
      return {};
    },
  },

  players: {
    rich: { tactics: { active: 1015, owned: [{ id: 1015 }, { id: 2010 }] } },
    end: { tactics: { active: 3033, owned: [{ id: 1048 }, { id: 2040 }, { id: 3033 }] } },
  },

  /** The active tactic gives something to all, and more to who stands in the right place. */
  strength: {
    about: 'tactics',
    attributes: (player, { id }, st) => {
      const { row, place } = standing(player, id, (tactic) => st.getTacticsItem(tactic));
      const own = row?.attribute_add?.filter(([position]) => position === place) ?? [];
      return [
        ...(row?.attribute_all ?? []),
        ...own.map(([, attribute, value]): [number, number] => [attribute, value]),
      ];
    },
    skills: (player, { id }, st) => {
      const { row, place } = standing(player, id, (tactic) => st.getTacticsItem(tactic));
      const own = row?.skill_add?.filter(([position]) => position === place).map(([, skill]) => skill) ?? [];
      return [...(row?.all_skill ?? []), ...own].map((skill): [number, number] => [skill, row?.lv ?? 1]);
    },
  },
} satisfies Feature;

const rowAt = (client: Client, id: number) => rowOf(client, 'cfg_tactics', id);

function ownedOne(player: PlayerRecord, id: number): Tactic {
  const tactic = tacticsOf(player).owned.find((one) => one.id === id);
  if (!tactic) throw new Refusal(ErrorCode.BAD_REQUEST);
  return tactic;
}

/** Who stands where; heroes who have joined since take the places that are free. */
function placesOf({ heroes }: PlayerRecord, tactic: Tactic): number[] {
  const places = Array.from({ length: positions }, (_, place) => tactic.heroes[place] ?? 0);
  for (const { id } of heroes) {
    if (!places.includes(id)) places[places.indexOf(0)] = id;
  }
  return places;
}

function standing(player: PlayerRecord, hid: number, row: (id: number) => IT_tactics | undefined) {
  const { active, owned } = tacticsOf(player);
  const tactic = owned.find(({ id }) => id === active);
  return { row: tactic && row(tactic.id), place: tactic ? placesOf(player, tactic).indexOf(hid) + 1 : 0 };
}
