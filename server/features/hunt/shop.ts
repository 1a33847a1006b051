import type { Payload, vorlane_pt } from '#messages';
import type { Run } from '../../common/campaigns';
import type { Client } from '../../game/Client';
import type { Handlers } from '../../game/Feature';

export const shopHandlers = {} satisfies Handlers;

/** What a player has bought of the trader in a run: rows of `cfg_treasureshop`, and how often each. */
export function purchasesOf(_client: Client, _run: Run): Payload<vorlane_pt.Pt_BaseGoods>[] {
  return [];
}
