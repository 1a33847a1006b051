/*
 * Joins the shop table with what the player has bought, and keeps that count up to date after a
 * purchase. Both sides work on the shared state of the hunt.
 */
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import type { Told } from '#src/Torv/TorvCore/Net/Told';
import type { IT_treasureshop } from '#tables';

/** Something that the trader sells. */
export interface Ware {
  readonly row: IT_treasureshop;
  /** How many the player can still buy. */
  readonly left: number;
}

/** Sells what hunters need. */
export class Trader {
  constructor(private readonly treasuresData: Told<10500001>) {}

  get wares(): readonly Ware[] {
    const bought = this.treasuresData.value?.mall_list ?? [];
    return [...m.st.table.cfg_treasureshop.rows.values()].map((row) => {
      const num = bought.find(({ base_id }) => base_id === row.id)?.num ?? 0;
      // Never below 0, even if more was bought than the row now allows.
      return { row, left: Math.max(0, row.frequency - num) };
    });
  }

  async buy(table_id: number): Promise<Answer<unknown>> {
    const answer = await ask(10500005, { table_id });
    const row = m.st.table.cfg_treasureshop.rows.get(String(table_id));
    const { value } = this.treasuresData;
    if (!answer.ok || !row || !value) return answer;
    // The answer tells what remains, but the state counts what was bought: of 5 with 3 remaining,
    // 2 are stored, and `wares` gives 3 again.
    const num = row.frequency - answer.data.residual;
    const entry = value.mall_list.find(({ base_id }) => base_id === table_id);
    if (entry) entry.num = num;
    else value.mall_list.push({ base_id: table_id, num });
    this.treasuresData.set();
    return answer;
  }
}
