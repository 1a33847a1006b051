import type { Payload, vorlane_pt } from '#messages';
import { type Run, takePart } from '../../common/campaigns';
import { times } from '../../common/counts';
import { sell } from '../../common/offers';
import { rowOf } from '../../common/rowOf';
import type { Client } from '../../game/Client';
import type { Handlers } from '../../game/Feature';
import { hunt } from './campaign';

const keyOf = (id: number): string => `ware of the hunt ${id}`;

export const shopHandlers = {
  10500005: ({ table_id }, client) => {
    const run = takePart(client, hunt).since;
    const { frequency, price, goods_id } = rowOf(client, 'cfg_treasureshop', table_id);
    const key = keyOf(table_id);
    sell(client, { key, price: [price], goods: { items: [[goods_id, 1]] }, limit: [frequency, { run }] });
    return { table_id, residual: frequency - times(client, key, { run }) };
  },
} satisfies Handlers;

/** What a player has bought of the trader in a run: rows of `cfg_treasureshop`, and how often each. */
export function purchasesOf(client: Client, { since }: Run): Payload<vorlane_pt.Pt_BaseGoods>[] {
  return [...client.game.st.table.cfg_treasureshop.rows.values()].flatMap(({ id }) => {
    const num = times(client, keyOf(id), { run: since });
    return num > 0 ? [{ base_id: id, num }] : [];
  });
}
