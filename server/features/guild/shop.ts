import { contribution } from '../../../content/tables/kit/goods';
import { times } from '../../common/counts';
import { ownGuild } from '../../common/guilds';
import { sell } from '../../common/offers';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Handlers } from '../../game/Feature';
import { build } from './buildings';

/** The shop, where contribution buys what the guild has in store. */
export const shop = {
  10240001: (_, client) => {
    const { shop: shop_lv, hall, funds } = ownGuild(client);
    const { st } = client.game;
    return {
      shop_list: [...st.table.cfg_sectShopItem.rows.keys()].map((id) => ({
        shop_id: Number(id),
        bug_sum: left(client, Number(id)),
      })),
      my_contribute: client.player.assets[contribution] ?? 0,
      shop_lv,
      faction_hall_lv: hall,
      faction_gold: funds,
    };
  },

  10240002: (_, client) => {
    const { st } = client.game;
    const { funds, shop: faction_shop_lv } = build(client, 'shop', (guild) => {
      const { sect_lvl_need, sect_money_cost } = st.getGuildShop(guild.shop) ?? {};
      return st.getGuildShop(guild.shop + 1) && { funds: sect_money_cost ?? 0, hall: sect_lvl_need ?? 0 };
    });
    return { faction_gold: funds, faction_shop_lv };
  },

  10240003: ({ shop_id }, client) => {
    const { player, game } = client;
    const goods = game.st.getGuildShopItemById(shop_id);
    if (!goods || ownGuild(client).shop < goods.sect_shop_lvl) throw new Refusal(ErrorCode.BAD_REQUEST);
    sell(client, {
      key: keyOf(shop_id),
      price: goods.contribution_cost,
      goods: { items: [[shop_id, 1]] },
      limit: [goods.limit_num, 'day'],
    });
    return { shop_id, bug_sum: left(client, shop_id), my_contribute: player.assets[contribution] ?? 0 };
  },
} satisfies Handlers;

const keyOf = (id: number): string => `guild goods ${id}`;

/** How many more of its goods a member may buy today. */
const left = (client: Client, id: number): number =>
  Math.max(0, (client.game.st.getGuildShopItemById(id)?.limit_num ?? 0) - times(client, keyOf(id), 'day'));
