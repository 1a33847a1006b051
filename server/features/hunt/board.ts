import type { Payload, vorlane_pt } from '#messages';
import type { Run } from '../../common/campaigns';
import type { Client } from '../../game/Client';
import type { Handlers } from '../../game/Feature';

type Layers = Payload<vorlane_pt.Pt_award_location>[];

export const boardHandlers = {} satisfies Handlers;

/** What a player has chosen and found on the prize board in a run. */
export function boardOf(_client: Client, _run: Run): { top_prize: Layers; extract: Layers } {
  return { top_prize: [], extract: [] };
}
