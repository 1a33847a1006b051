import { extraTime, priceAfter, usesADay } from '#src/Bus/BattleQuick/terms';
import type { Pairs } from '#src/Its/Goods';
import { diamonds, gold } from '../../content/tables/kit/goods';
import { newStack } from '../common/bag';
import { experienceRate } from '../common/bonuses';
import { Deed, happened, progress } from '../common/deeds';
import { roomIn } from '../common/experiencePool';
import { foundGoods, idleStageOf, yieldOf } from '../common/idleBox';
import { isSpare, melt } from '../common/melting';
import { give, pay } from '../common/purse';
import { putPieces } from '../common/stacks';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';

/** Answers that are no refusals: the client leads to what is full. */
const fullOf: { readonly [code: number]: number } = { [ErrorCode.POOL_TOO_FULL]: 1, [ErrorCode.BAG_FULL]: 2 };

/** Hours in the idle field at once, a few times a day. */
export default {
  opens: { 380904: [10320002] },
  handlers: {
    10320001: (_, client) => ({ innum: foughtToday(client), total: progress(client, quickBattles) }),

    10320002: (_, client) => {
      const { game, player } = client;
      const row = game.st.getQuickBattleData();
      if (!row) throw new Refusal(ErrorCode.BAD_REQUEST);
      const today = foughtToday(client);
      if (today >= usesADay(row, player.vip_grade)) throw new Refusal(ErrorCode.NO_PURCHASE_LEFT);

      const war_time = row.time + extraTime(row, progress(client, quickBattles));
      const price = priceAfter(row, today);
      try {
        return game.change(() => {
          // what doesn't fit is told before what is missing for the price
          const rapid_award = fight(client, war_time / 60);
          if (price > 0) pay(client, [[diamonds, price]]);
          happened(client, Deed.quickBattle);
          const innum = today + 1;
          return { err_type: 0, instance_map: idleStageOf(game, player).id, war_time, rapid_award, innum };
        });
      } catch (error) {
        const err_type = error instanceof Refusal && fullOf[error.code];
        if (err_type) return { err_type, innum: today };
        throw error;
      }
    },
  },
} satisfies Feature;

const quickBattles = { deed: Deed.quickBattle };
const foughtToday = (client: Client): number => progress(client, { ...quickBattles, daily: true });

/** Gives what so many minutes bring; gear that no hero would wear goes into the furnace at once. */
function fight(client: Client, minutes: number) {
  const { game, player } = client;
  const { experience, gold: money, items, genes } = yieldOf(client, minutes, experienceRate(game, player));
  if (experience > roomIn(client)) throw new Refusal(ErrorCode.POOL_TOO_FULL);
  const isGear = ([item]: Pairs[number]): boolean => Boolean(game.st.getEquipItem(item));
  const gear = items
    .filter(isGear)
    .flatMap(([item, amount]) => Array.from({ length: amount }, () => newStack(game, item)));
  const spare = gear.filter((piece) => isSpare(client, piece));
  const kept = gear.filter((piece) => !spare.includes(piece));
  const materials = items.filter((pair) => !isGear(pair));

  melt(client, spare);
  putPieces(client, kept);
  give(client, { items: [[gold, money], ...materials], genes, experience });
  return {
    exp: experience,
    gold: money,
    goods: foundGoods(game, [...kept.map(pairOf), ...materials]),
    melt_goods: foundGoods(game, spare.map(pairOf)),
  };
}

const pairOf = ({ base_id, num }: { base_id: number; num: number }): Pairs[number] => [base_id, num];
