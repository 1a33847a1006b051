/*
 * Shows the guild's shop, raises its level and sells its goods for contribution. Level and funds
 * belong to the guild, while contribution and the weekly count belong to the buyer, so shop
 * records are built for one client at a time.
 */
import { contribution } from '../../../content/tables/kit/goods';
import { times } from '../../common/counts';
import { comrade, type Guild, ownGuild, tellMembers } from '../../common/guilds';
import { sell } from '../../common/offers';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Handlers } from '../../game/Feature';
import { build } from './buildings';

/** The shop, where contribution buys what the guild has in store. */
export const shop = {
  10240001: (_, client) => shopRecord(client, ownGuild(client)),

  10240002: (_, client) => {
    const { st } = client.game;
    const guild = build(client, 'shop', (own) => {
      const { sect_lvl_need, sect_money_cost } = st.getGuildShop(own.shop) ?? {};
      // The row of the present level holds the price, but the next must exist: a shop at level 2
      // pays by row 2 and needs row 3. Otherwise `build` gets no price.
      return st.getGuildShop(own.shop + 1) && { funds: sect_money_cost ?? 0, hall: sect_lvl_need ?? 0 };
    });
    tellMembers(client.game, guild, 10240001, (member) => shopRecord(member, guild), client);
    return { faction_gold: guild.funds, faction_shop_lv: guild.shop };
  },

  10240003: ({ shop_id }, client) => {
    const { player, game } = client;
    const goods = game.st.getGuildShopItemById(shop_id);
    const guild = ownGuild(client);
    // Unknown goods and goods above the shop's level are refused alike, before anything is paid.
    if (!goods || guild.shop < goods.sect_shop_lvl) throw new Refusal(ErrorCode.BAD_REQUEST);
    sell(client, {
      key: keyOf(shop_id),
      price: goods.contribution_cost,
      goods: { items: [[shop_id, goods.pieces]] },
      limit: [goods.limit_num, 'week'],
    });
    // Noted only once `sell` has gone through. Each sale replaces the one before, and `shopRecord`
    // shows it as `latest`.
    guild.sale = { role_id: player.role_id, about: shop_id };
    return { shop_id, bug_sum: left(client, shop_id), my_contribute: player.assets[contribution] ?? 0 };
  },
} satisfies Handlers;

function shopRecord(client: Client, { shop: shop_lv, hall, funds, sale }: Guild) {
  const { game, player } = client;
  return {
    shop_list: [...game.st.table.cfg_sectShopItem.rows.keys()].map((id) => ({
      shop_id: Number(id),
      bug_sum: left(client, Number(id)),
    })),
    my_contribute: player.assets[contribution] ?? 0,
    shop_lv,
    faction_hall_lv: hall,
    faction_gold: funds,
    latest: comrade(game, sale),
  };
}

/**
 * The sale and `left` must use the same key, or purchases wouldn't lower what remains: 3 bought of
 * 5 leave 2.
 */
const keyOf = (id: number): string => `guild goods ${id}`;

/** How often a member may still buy something this week. */
const left = (client: Client, id: number): number =>
  Math.max(0, (client.game.st.getGuildShopItemById(id)?.limit_num ?? 0) - times(client, keyOf(id), 'week'));
