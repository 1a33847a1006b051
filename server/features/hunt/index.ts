import { type Run, runOf } from '../../common/campaigns';
import type { Client } from '../../game/Client';
import { dayStart, now } from '../../game/clock';
import type { Feature } from '../../game/Feature';
import type { Game } from '../../game/Game';
import { once } from '../../game/once';
import { boardHandlers, boardOf } from './board';
import { hunt } from './campaign';
import { caveHandlers, caveOf, isFirstToday, payLate } from './caves';
import { purchasesOf, shopHandlers } from './shop';
import { buyTickets } from './tickets';

/** Whose records have changed in this second. */
const changed = new WeakSet<Client>();
/** The day on which each game last told everybody. */
const lastTold = once((_: Game) => ({ day: 0 }));
/** What each client was told last, but for the time. */
const told = new WeakMap<Client, string>();

/** For a week: caves full of miners, a board to dig, and a trader. */
export default {
  campaigns: [{ ...hunt, greet: tell, settle: buyTickets }],
  handlers: { ...caveHandlers, ...boardHandlers, ...shopHandlers },
  arrived: payLate,
  afterChange: (client) => void changed.add(client),

  // answers come first; whoever has missed his learns it now
  everySecond(game) {
    const today = dayStart();
    const last = lastTold(game);
    const isNewDay = last.day !== today;
    last.day = today;
    for (const client of game.playing()) {
      const run = (changed.delete(client) || isNewDay) && runOf(client, hunt);
      if (run) tell(client, run);
    }
  },
} satisfies Feature;

function tell(client: Client, run: Run): void {
  const state = {
    instance_id: caveOf(client, run),
    has_ticket: isFirstToday(client),
    ...boardOf(client, run),
    mall_list: purchasesOf(client, run),
  };
  const text = JSON.stringify([run.since, state]);
  if (told.get(client) === text) return;
  client.push(10500001, { ...state, end_time: run.until - now() });
  client.game.afterwards(() => told.set(client, text));
}
