/*
 * Shows the tree and lets a player shake it; both requests take price, shakes left and gold from
 * treeOf. A shake is counted by reporting its deed, and treeOf reads that count back as today's
 * progress, so no counter is kept here.
 */
import { diamonds, gold } from '../../content/tables/kit/goods';
import { coins } from '../../content/tables/kit/growth';
import { goldBonus, multiples, shakeMinutes, shakePrice, shakes } from '../../content/tables/kit/moneyTree';
import { draw } from '../common/chance';
import { Deed, happened, progress } from '../common/deeds';
import { give, pay } from '../common/purse';
import { topLevel } from '../common/standing';
import type { Client } from '../game/Client';
import { untilNewDay } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';

const chances = multiples.map(([, percent]) => percent);

/** The money tree gives gold to whoever shakes it: once a day for nothing, then for diamonds. */
export default {
  opens: { 400801: [10570002] },
  handlers: {
    10570001: (_, client) => ({ tree_msg: treeOf(client) }),

    10570002: (_, client) => {
      // Read before the deed is reported, so price and gold are the ones the player was shown.
      const { consume, surplus_innum, least_gold } = treeOf(client);
      if (surplus_innum === 0) throw new Refusal(ErrorCode.NO_ENTRY);
      // Payment comes before the gift: whoever can't pay gets no gold.
      if (consume > 0) pay(client, [[diamonds, consume]]);
      const [dorp_multiple] = multiples[draw(chances)] ?? [1];
      give(client, { items: [[gold, least_gold * dorp_multiple]] });
      happened(client, Deed.shakeTree);
      // Worked out anew, so consume is already the price of the next shake.
      return { tree_msg: treeOf(client), dorp_multiple };
    },
  },
} satisfies Feature;

function treeOf(client: Client) {
  const { player } = client;
  const { vip_grade } = player;
  const today = progress(client, { deed: Deed.shakeTree, daily: true });
  const bonus = goldBonus(vip_grade);
  // With coins of 1000 and a bonus of 5, least_gold is floor(1000 * 105 / 100) = 1050 and
  // vip_ratio is 500.
  return {
    consume: today === 0 ? 0 : shakePrice,
    surplus_innum: Math.max(0, shakes(vip_grade) - today),
    count_down_time: untilNewDay(),
    least_gold: Math.floor((coins(shakeMinutes, topLevel(player)) * (100 + bonus)) / 100),
    vip_ratio: 100 * bonus,
  };
}
