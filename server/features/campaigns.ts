import { type Campaign, type Run, runOf } from '../common/campaigns';
import { attempt } from '../game/attempt';
import type { Client } from '../game/Client';
import type { Feature } from '../game/Feature';
import type { Game } from '../game/Game';
import { part } from '../game/part';

declare module '../game/part' {
  interface PlayerParts {
    /** The runs that a player takes part in, by campaign. */
    campaigns: Record<string, number>;
  }
}

const metOf = part('campaigns', {});

/** Tells players which campaigns are open, and settles those that are over. */
export default {
  arrived(client) {
    for (const campaign of campaignsOf(client.game)) {
      const run = runOf(client, campaign);
      turn(client, campaign, run);
      tell(client, campaign, run);
    }
  },

  everySecond(game) {
    const campaigns = campaignsOf(game);
    for (const client of game.playing()) {
      for (const campaign of campaigns) {
        attempt(`Campaign ${campaign.id}`, () =>
          game.change(() => {
            const run = runOf(client, campaign);
            if (turn(client, campaign, run)) tell(client, campaign, run);
          }),
        );
      }
    }
  },
} satisfies Feature;

const campaignsOf = ({ features }: Game): readonly Campaign[] =>
  features.flatMap(({ campaigns = [] }) => campaigns);

/** Leads a player from one run into the next; tells whether there was a change. */
function turn(client: Client, { id, settle }: Campaign, run: Run | undefined): boolean {
  const met = metOf(client.player);
  const before = met[id] ?? 0;
  if (before === (run?.since ?? 0)) return false;
  if (before > 0) settle?.(client, before);
  if (run) met[id] = run.since;
  else delete met[id];
  return true;
}

function tell(client: Client, { id, greet }: Campaign, run: Run | undefined): void {
  client.push(10480004, { campaign_id: id, is_open: Number(run !== undefined) });
  if (run) greet?.(client, run);
}
