import type { vorlane_pt } from '#messages';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import type { RequestOf } from '#src/Torv/TorvCore/Net/INet';

/** Gives an order of game masters; the caller reads the result. */
export function SendGMOrderProto(
  gmOrder: RequestOf<10000001>,
  cb: (reply: vorlane_pt.Sc_10000001) => void,
): void {
  m.netMgr.request(10000001, gmOrder, ({ data }) => cb(data));
}

/** Asks for the saved states of the player. */
export async function SendGetGMLoadInfo(cb: (reply: vorlane_pt.Sc_10000004) => void): Promise<void> {
  const answer = await ask(10000004, { id: 1 });
  if (answer.ok) cb(answer.data);
  else explain(answer);
}
