import { bloodLadder, sleepingBloodlines } from '#src/Bus/blood/bloodLadder';
import type { Lookups } from '#src/Bus/Store/Lookups';
import type { Pairs } from '#src/Its/Goods';
import { Deed, happened } from '../common/deeds';
import { learned } from '../common/learned';
import { raise } from '../common/raise';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import type { PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';

declare module '../game/part' {
  interface PlayerParts {
    /** Steps that each bloodline has taken, by the row that it began with. */
    bloodlines: Record<string, number>;
  }
}

const bloodlinesOf = part('bloodlines', {});

/** What runs in the blood of the whole squad. */
export default {
  opens: { 392004: [10290002] },
  handlers: {
    10290001: (_, { player, game: { st } }) => ({ blood_list: standing(player, st) }),

    10290002: ({ id }, client) => {
      const { player, game } = client;
      const first = sleepingBloodlines(game.st)[standing(player, game.st).indexOf(id)];
      if (first === undefined) throw new Refusal(ErrorCode.BAD_REQUEST);
      const next = raise(client, bloodLadder, id);
      bloodlinesOf(player)[first] = next - first;
      happened(client, Deed.raiseBloodline);
      return { id: next };
    },
  },

  players: {
    rich: { bloodlines: { 1000: 9, 2000: 4 } },
    end: { bloodlines: { 1000: 40, 2000: 36, 3000: 20 } },
  },

  strength: {
    about: 'blood',
    attributes: (player, _, st) =>
      standing(player, st).flatMap((id): Pairs => {
        const { now, gives } = bloodLadder.at(st, id);
        const { skill_id } = st.table.cfg_blood.rows.get(String(now?.blood_id)) ?? {};
        return [...gives, ...learned(st, skill_id, now?.skill_lv ?? 0)];
      }),
  },
} satisfies Feature;

/** The row on which each bloodline stands. */
function standing(player: PlayerRecord, st: Lookups): number[] {
  return sleepingBloodlines(st).map((first) => first + (bloodlinesOf(player)[first] ?? 0));
}
