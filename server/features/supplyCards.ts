import { letters } from '../../content/tables/kit/letters';
import { post } from '../common/letters';
import { cardInfo, cardsOf, rewardsOf, tellCards } from '../common/supplyCards';
import type { Client } from '../game/Client';
import { dayStart, daysBetween } from '../game/clock';
import type { Feature } from '../game/Feature';

const names: Readonly<Record<string, string>> = { 1: '周补给', 2: '月补给' };

/** Supply cards: each morning at five a parcel comes by mail, also to whoever is away. */
export default {
  handlers: {
    10540001: (_, client) => ({ card_info: cardInfo(client) }),
  },

  arrived: (client) => void sendParcels(client),

  everySecond(game) {
    for (const client of game.playing()) if (sendParcels(client)) tellCards(client);
  },

  players: {
    rich: { supplyCards: { 2: { days: 23, since: dayStart() } } },
  },
} satisfies Feature;

/** Sends what the cards owe since the last parcel, in one for each card; tells whether there was any. */
function sendParcels(client: Client): boolean {
  const { game, player } = client;
  const today = dayStart();
  let isSent = false;
  for (const [type, card] of Object.entries(cardsOf(player))) {
    const row = game.st.getAllYueKa().get(type);
    const days = Math.min(card.days, daysBetween(card.since, today));
    if (!row || days <= 0) continue;
    card.days -= days;
    card.since = today;
    post(game, player.role_id, {
      config_id: letters.parcel,
      title: [names[type] ?? ''],
      content: [String(days)],
      goods: { items: rewardsOf(client, [...row.daily_reward_prop, ...row.daily_reward_currency], days) },
    });
    isSent = true;
  }
  return isSent;
}
