import { Deed, happened } from '../common/deeds';
import { pay } from '../common/purse';
import { rowOf } from '../common/rowOf';
import { topLevel } from '../common/standing';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { part } from '../game/part';

declare module '../game/part' {
  interface PlayerParts {
    /** How often each reagent was taken. */
    reagents: Record<string, number>;
  }
}

const reagentsOf = part('reagents', {});

/** Attributes out of a bottle, for all heroes; each rank bears more of them. */
export default {
  opens: { 392005: [10280002] },
  handlers: {
    10280001: (_, { player, game: { st } }) => ({
      reagent_msg: [...st.table.cfg_reagent.rows.values()].map(({ id }) => ({
        reagent_id: id,
        reagent_used_num: reagentsOf(player)[id] ?? 0,
      })),
    }),

    10280002: ({ reagent_id }, client) => {
      const { player, game } = client;
      const rank = game.st.GetRoleRankMilitRank(topLevel(player)) ?? 1;
      const limits = rowOf(client, 'cfg_reagent', reagent_id).up_limit;
      const most = limits.findLast(([from]) => from <= rank)?.[1] ?? 0;
      const used = reagentsOf(player)[reagent_id] ?? 0;
      if (used >= most) throw new Refusal(ErrorCode.HIGHEST);
      pay(client, [[reagent_id, 1]]);
      reagentsOf(player)[reagent_id] = used + 1;
      happened(client, Deed.useReagent);
      return { reagent_id };
    },
  },

  players: {
    rich: { reagents: { 20901: 12, 20902: 9 } },
    end: { reagents: { 20901: 60, 20902: 60, 20903: 60 } },
  },

  strength: {
    about: 'reagents',
    attributes: (player, _, st) =>
      [...st.table.cfg_reagent.rows.values()].flatMap(({ id, attribute }) =>
        attribute.map(([key, value]): [number, number] => [key, value * (reagentsOf(player)[id] ?? 0)]),
      ),
  },
} satisfies Feature;
