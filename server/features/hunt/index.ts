import { type Run, takePart } from '../../common/campaigns';
import type { Client } from '../../game/Client';
import { now } from '../../game/clock';
import type { Feature } from '../../game/Feature';
import { boardHandlers, boardOf } from './board';
import { hunt } from './campaign';
import { caveHandlers, caveOf, payLate } from './caves';
import { purchasesOf, shopHandlers } from './shop';
import { buyTickets } from './tickets';

/** For a week: caves full of miners, a board to dig, and a trader. */
export default {
  campaigns: [
    { ...hunt, greet: (client, run) => client.push(10500001, stateOf(client, run)), settle: buyTickets },
  ],
  handlers: {
    10500001: (_, client) => stateOf(client, takePart(client, hunt)),
    ...caveHandlers,
    ...boardHandlers,
    ...shopHandlers,
  },
  arrived: payLate,
} satisfies Feature;

const stateOf = (client: Client, run: Run) => ({
  instance_id: caveOf(client, run),
  ...boardOf(client, run),
  mall_list: purchasesOf(client, run),
  end_time: run.until - now(),
});
