import { diamonds } from '../../content/tables/kit/goods';
import { diamondsAYuan } from '../../content/tables/kit/offers';
import { experienceAYuan } from '../../content/tables/kit/vip';
import { deliver } from '../common/letters';
import { give } from '../common/purse';
import { raiseVip, tellVip } from '../common/vip';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';

/** Row of `cfg_mail` with what came along and found no room. */
const letter = 33;

/** The cashier: where test payments are on, an order counts as paid. */
export default {
  handlers: {
    10420001: ({ product_id }, client) => {
      const { rules, st } = client.game;
      if (!rules.testPayments) throw new Refusal(ErrorCode.NO_PAYMENTS);
      const offer = st.getRechargeData(product_id);
      if (!offer) throw new Refusal(ErrorCode.BAD_REQUEST);
      give(client, { items: [[diamonds, offer.gain]] });
      if (offer.gift) deliver(client, { config_id: letter, goods: { items: offer.gift } });
      raiseVip(client, (offer.gain / diamondsAYuan) * experienceAYuan);
      client.push(10420002, { product_id });
      tellVip(client);
      return {};
    },
  },
} satisfies Feature;
