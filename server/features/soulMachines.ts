import { soulLadder, soulSkills } from '#src/Bus/SoulEquip/soulLadder';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { Deed, happened } from '../common/deeds';
import { learned } from '../common/learned';
import { pay } from '../common/purse';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import type { PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';
import { mapOf } from '../game/startValues';

interface Machine {
  /** Row of its level. */
  readonly strengthen_id: number;
  /** Points towards the next one. */
  readonly current_exp: number;
}

declare module '../game/part' {
  interface PlayerParts {
    /** The machines that were fed, by their rows. */
    soulMachines: Record<string, Machine>;
  }
}

const machinesOf = part('soulMachines', mapOf<Machine>({ strengthen_id: 0, current_exp: 0 }));

/** Machines that play an old recording, and make the whole squad stronger. */
export default {
  opens: { 400901: [10580002] },
  handlers: {
    10580001: (_, { player, game: { st } }) => ({ soul_machine_info: standing(player, st) }),

    10580002: ({ strengthen_id, item_id: [item], num }, client) => {
      const { player, game } = client;
      const { st } = game;
      const { now, next } = soulLadder.at(st, strengthen_id);
      const machine = st.getSoulMachineItem(now?.soulmachine_id);
      const points = machine?.materials.find(([id]) => id === item)?.[1];
      const at = standing(player, st).find((one) => one.strengthen_id === strengthen_id);
      if (!machine || !item || !points || !at) throw new Refusal(ErrorCode.BAD_REQUEST);
      if (!next) throw new Refusal(ErrorCode.HIGHEST);
      pay(client, [[item, 1]], num);
      const soul_machine_info = fed(st, at, points * num);
      machinesOf(player)[machine.id] = soul_machine_info;
      const levels = soul_machine_info.strengthen_id - strengthen_id;
      if (levels > 0) happened(client, Deed.raiseSoulMachine, levels);
      return { soul_machine_info };
    },
  },

  players: {
    end: {
      soulMachines: {
        1: { strengthen_id: 119, current_exp: 40 },
        2: { strengthen_id: 213, current_exp: 0 },
      },
    },
  },

  strength: {
    about: 'souls',
    attributes: (player, _, st) =>
      standing(player, st).flatMap(({ strengthen_id }) => [
        ...soulLadder.at(st, strengthen_id).gives,
        ...[...soulSkills(st, strengthen_id)].flatMap(([skill, level]) => learned(st, skill, level)),
      ]),
  },
} satisfies Feature;

/** How far each machine is; all of them are there from the start. */
function standing(player: PlayerRecord, st: Lookups): Machine[] {
  const rows = [...st.table.cfg_soulmachinestrengthen.rows.values()];
  return st.getSoulMachines().map(({ id }) => {
    const first = rows.find(({ soulmachine_id }) => soulmachine_id === id);
    return machinesOf(player)[id] ?? { strengthen_id: first?.id ?? 0, current_exp: 0 };
  });
}

/** Where a machine stands when it has been fed. */
function fed(st: Lookups, { strengthen_id, current_exp }: Machine, points: number): Machine {
  const { now, next } = soulLadder.at(st, strengthen_id);
  if (!now || !next) return { strengthen_id, current_exp: 0 };
  const sum = current_exp + points;
  if (sum < now.exp) return { strengthen_id, current_exp: sum };
  return fed(st, { strengthen_id: next.id, current_exp: 0 }, sum - now.exp);
}
