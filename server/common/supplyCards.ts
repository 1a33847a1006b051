import type { Pairs } from '#src/Its/Goods';
import type { IT_armamentsupply } from '#tables';
import { supplyCards } from '../../content/tables/kit/supplyCards';
import { opening } from '../../content/tables/kit/vip';
import type { Client } from '../game/Client';
import { dayStart } from '../game/clock';
import { part } from '../game/part';
import { mapOf } from '../game/startValues';
import { whole } from './whole';

interface CardRecord {
  /** For which parcels are still to come. */
  days: number;
  /** Up to when they have come: the beginning of a day, in seconds since 1970. */
  since: number;
}

declare module '../game/part' {
  interface PlayerParts {
    /** By the rows of `cfg_armamentsupply`. */
    supplyCards: Record<string, CardRecord>;
  }
}

export const cardsOf = part('supplyCards', mapOf<CardRecord>({ days: 0, since: 0 }));

type Rewards = IT_armamentsupply['daily_reward_prop'];

/** What of a card's rewards somebody gets, for so many days or cards. */
export const rewardsOf = ({ player }: Client, rewards: Rewards, times = 1): Pairs =>
  rewards
    .filter(([, , isForRegulars]) => isForRegulars === 0 || player.vip_grade >= opening.cards)
    .map(([id, amount]) => [id, amount * times]);

/** The supply cards among what somebody is given work at once: what one brings takes its place. */
export function withCardsUsed(client: Client, given: Pairs): Pairs {
  return given.flatMap(([item, count]) => {
    const card = supplyCards[item];
    const row = client.game.st.getAllYueKa().get(String(card?.type));
    if (!card || !row) return [[item, count] as const];
    const all = cardsOf(client.player);
    const { days, since } = all[card.type] ?? { days: 0, since: 0 };
    all[card.type] = { days: days + card.days * whole(count), since: days > 0 ? since : dayStart() };
    const brought = rewardsOf(client, [...row.buy_reward_prop, ...row.buy_reward_currency], count);
    tellCards(client, { [card.type]: brought });
    return brought;
  });
}

/** Shows the cards as they are, with what one has just brought. */
export const tellCards = (client: Client, brought?: Readonly<Record<string, Pairs>>): void =>
  client.push(10540001, { card_info: cardInfo(client, brought) });

export const cardInfo = ({ player }: Client, brought: Readonly<Record<string, Pairs>> = {}) =>
  Object.entries(cardsOf(player)).map(([type, { days }]) => ({
    type: Number(type),
    leave_days: days,
    goods: (brought[type] ?? []).map(([base_id, num]) => ({ base_id, num })),
  }));
