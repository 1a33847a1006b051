import { experienceAYuan } from '#src/Const/experienceAYuan';
import type { Pairs } from '#src/Its/Goods';
import { diamonds } from '../../content/tables/kit/goods';
import { letters } from '../../content/tables/kit/letters';
import { diamondsAYuan } from '../../content/tables/kit/offers';
import { deliver } from '../common/letters';
import { giftEnds, giftsFor } from '../common/limitedGifts';
import { give } from '../common/purse';
import { raiseVip, tellVip } from '../common/vip';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';

interface Order {
  readonly yuan: number;
  readonly items: Pairs;
}

/** The cashier: where test payments are on, an order counts as paid. */
export default {
  handlers: {
    10420001: ({ product_id }, client) => {
      if (!client.game.rules.testPayments) throw new Refusal(ErrorCode.NO_PAYMENTS);
      const { yuan, items } = diamondsFor(client, product_id) ?? takeGift(client, product_id);
      if (items.length > 0) deliver(client, { config_id: letters.purchase, goods: { items } });
      raiseVip(client, yuan * experienceAYuan);
      client.push(10420002, { product_id });
      tellVip(client);
      return {};
    },
  },
} satisfies Feature;

/** Gives the diamonds of an offer; what comes along is left. */
function diamondsFor(client: Client, id: number): Order | undefined {
  const offer = client.game.st.getRechargeData(id);
  if (!offer) return undefined;
  give(client, { items: [[diamonds, offer.gain]] });
  return { yuan: offer.gain / diamondsAYuan, items: offer.gift ?? [] };
}

/** Takes a gift from those that the player can buy for a time. */
function takeGift(client: Client, id: number): Order {
  const gift = giftsFor(client).find((one) => one.id === id);
  if (!gift)
    throw new Refusal(client.game.st.getTimeLimlitedGift(id) ? ErrorCode.OFFER_GONE : ErrorCode.BAD_REQUEST);
  giftEnds(client.player)[id] = 0;
  return { yuan: gift.cost, items: gift.gift_content };
}
