import { isSpare, melt, meltingOf } from '../../common/melting';
import { takeStack } from '../../common/stacks';
import type { Client } from '../../game/Client';
import type { Handlers, Strength } from '../../game/Feature';

/** Melts the gear that nobody wears. */
export const furnaceHandlers = {
  10060004: (_, client) => stateOf(client),

  10060005: ({ item_list }, client) => {
    melt(
      client,
      item_list.map(({ id }) => takeStack(client, id, 1)),
    );
    return stateOf(client);
  },
} satisfies Handlers;

export const furnaceStrength: Strength = {
  about: 'melting',
  attributes: (player, _, st) =>
    st.table.cfg_melting.rows.get(String(meltingOf(player).level))?.attribute_melting ?? [],
};

/** The furnace, and what can go into it. */
function stateOf(client: Client) {
  const { level, experience } = meltingOf(client.player);
  return {
    melting_exp: experience,
    melting_lvl: level,
    item_list: client.player.bag
      .filter((piece) => isSpare(client, piece))
      .map(({ id, base_id }) => ({ id, item_id: base_id })),
  };
}
