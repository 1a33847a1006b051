/*
 * Answers for the VIP page: it shows the grade, sells each grade's gift once, and turns items into
 * VIP experience. Both buying and using check everything about the request first and change the
 * player afterwards, then read the reply from vipOf, so that it shows the new state.
 */
import { General } from '#src/Const/General';
import { diamonds } from '../../content/tables/kit/goods';
import { vipItems } from '../../content/tables/kit/vip';
import { sell } from '../common/offers';
import { owned, pay } from '../common/purse';
import { gradeGift, raiseVip, vipOf } from '../common/vip';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';

const useAll = 1;

/** VIP grades: their gifts, and the items that bring experience. */
export default {
  opens: { 390102: [10440002, 10440003] },
  handlers: {
    10440001: (_, client) => vipOf(client),

    10440002: ({ level }, client) => {
      const [item, , price = 0] = client.game.st.getVipLVData(level)?.gift_item ?? [];
      if (item === undefined) throw new Refusal(ErrorCode.BAD_REQUEST);
      // The grade must be reached, not matched: at VIP 5 the gift of grade 3 can still be bought.
      if (client.player.vip_grade < level) throw new Refusal(ErrorCode.VIP_TOO_LOW);
      const goods = { items: [[item, 1]] as const };
      sell(client, { key: gradeGift(level), price: [[diamonds, price]], goods, limit: [1, 'ever'] });
      return { gift_list: vipOf(client).gift_list };
    },

    // without a push: the page shows what the reply says, and no window opens
    10440003: ({ type, goods_id }, client) => {
      const { game, player } = client;
      const experience = vipItems[goods_id];
      const usable = game.st.getVipLVData(player.vip_grade)?.experience_item ?? [];
      if (experience === undefined || !usable.some(([item]) => item === goods_id)) {
        throw new Refusal(ErrorCode.NOT_TO_USE);
      }
      const isAll = type === useAll;
      // Using one and using all ask for different grades; a missing setting counts as 0 and lets
      // everybody through.
      const from = game.st.generalCfg(isAll ? General.vipItemsAtOnce : General.vipItems) ?? 0;
      if (player.vip_grade < from) throw new Refusal(ErrorCode.VIP_TOO_LOW);
      // Whoever owns none is still charged for one, so the payment is never for zero items.
      const several = isAll ? Math.max(1, owned(player, goods_id)) : 1;
      pay(client, [[goods_id, several]]);
      // Comes after the payment, so a refusal there brings no experience. Seven items worth 10
      // each raise it by 70.
      raiseVip(client, experience * several);
      const { level, exp } = vipOf(client);
      return { level, exp };
    },
  },
} satisfies Feature;
