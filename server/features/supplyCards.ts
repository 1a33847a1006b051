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
    for (const client of game.playing()) {
      const sent = sendParcels(client);
      if (Object.keys(sent).length > 0) tellCards(client, sent);
    }
  },

  players: {
    rich: { supplyCards: { 2: { days: 23, since: dayStart() } } },
  },
} satisfies Feature;

/** Sends what the cards owe since the last parcel, in one for each card; tells what lies in them. */
function sendParcels(client: Client) {
  const { game, player } = client;
  const today = dayStart();
  const sent = Object.entries(cardsOf(player)).flatMap(([type, card]) => {
    const row = game.st.getAllYueKa().get(type);
    const days = Math.min(card.days, daysBetween(card.since, today));
    if (!row || days <= 0) return [];
    card.days -= days;
    card.since = today;
    const items = rewardsOf(client, [...row.daily_reward_prop, ...row.daily_reward_currency], days);
    const title = [names[type] ?? ''];
    post(game, player.role_id, {
      config_id: letters.parcel,
      title,
      content: [String(days)],
      goods: { items },
    });
    return [[type, items] as const];
  });
  return Object.fromEntries(sent);
}
