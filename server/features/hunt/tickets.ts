import type { Pairs } from '#src/Its/Goods';
import { diamonds, huntTicket } from '../../../content/tables/kit/goods';
import { letters } from '../../../content/tables/kit/letters';
import { runOf } from '../../common/campaigns';
import { post } from '../../common/letters';
import { owned, pay } from '../../common/purse';
import type { Client } from '../../game/Client';
import { hunt } from './campaign';

/** Diamonds for each ticket that nobody has used. */
const worth = 5;

/** What an activity box of the daily tasks holds besides, while the hunt goes on. */
export const ticketsInBox = (client: Client): Pairs => (runOf(client, hunt) ? [[huntTicket, 1]] : []);

/** Takes back what is left after a hunt. */
export function buyTickets(client: Client): void {
  const left = owned(client.player, huntTicket);
  if (left === 0) return;
  pay(client, [[huntTicket, left]]);
  post(client.game, client.player.role_id, {
    config_id: letters.huntTickets,
    content: [String(left)],
    goods: { items: [[diamonds, worth * left]] },
  });
}
