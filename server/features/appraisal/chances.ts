import { merged } from '#src/Bus/Common/goods/merged';
import { General } from '#src/Const/General';
import { letters } from '../../../content/tables/kit/letters';
import type { Run } from '../../common/campaigns';
import { Deed, progress } from '../../common/deeds';
import { post } from '../../common/letters';
import type { Client } from '../../game/Client';
import { part } from '../../game/part';
import { dealChests, thingsIn } from './chests';

declare module '../../game/part' {
  interface PlayerParts {
    appraisal: {
      /** The run that the next two belong to: what was spent before it, and the chances that are used. */
      run: number;
      spentBefore: number;
      used: number;
      /** They lie there until one of them is opened. */
      chests: number[];
      /** When the player last had them laid out, in seconds since 1970. */
      dealtAt: number;
      /** The chest that was opened last. */
      opened: number;
    };
  }
}

export const ownPart = part('appraisal', {
  run: 0,
  spentBefore: 0,
  used: 0,
  chests: [],
  dealtAt: 0,
  opened: 0,
});

/** What a player has of a run, which begins with the first look at it. */
export function inRun(client: Client, { since }: Run) {
  const own = ownPart(client.player);
  if (own.run !== since) {
    endRun(client);
    Object.assign(own, { run: since, spentBefore: spent(client), used: 0 });
  }
  return own;
}

/** Sends the chests for which a player has not used his chances. */
export function endRun(client: Client): void {
  const own = ownPart(client.player);
  const items = own.run === 0 ? [] : merged(dealChests(unused(client)).flatMap(thingsIn));
  own.run = 0;
  if (items.length > 0)
    post(client.game, client.player.role_id, { config_id: letters.appraisal, goods: { items } });
}

/** How many chests a player may still open; those that lie before him count as one. */
export function chances(client: Client, run: Run): number {
  const { chests } = inRun(client, run);
  return unused(client) + Number(chests.length > 0);
}

function unused(client: Client): number {
  const { spentBefore, used } = ownPart(client.player);
  return Math.floor((spent(client) - spentBefore) / priceOf(client)[1]) - used;
}

const spent = (client: Client): number => progress(client, { deed: Deed.pay, of: priceOf(client)[0] });

function priceOf({ game }: Client): readonly [currency: number, amount: number] {
  const [[currency = 0, amount = 0] = []] = game.st.generalCfgItem(General.appraisal)?.value2 ?? [];
  return [currency, amount];
}
