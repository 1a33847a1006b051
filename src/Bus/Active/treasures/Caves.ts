import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { askTwice } from '#src/Torv/TorvCore/Net/askTwice';
import type { Told } from '#src/Torv/TorvCore/Net/Told';
import type { IT_treasurecaves } from '#tables';
import { coverWhile } from '../../Common/touch/coverWhile';
import { CaveFight } from './CaveFight';

/** The caves of the hunt, one after the other. */
export class Caves {
  private readonly fight = new CaveFight(this);

  constructor(private readonly state: Told<10500001>) {}

  /** The next one; nothing when all are cleared. */
  get next(): IT_treasurecaves | undefined {
    return m.st.table.cfg_treasurecaves.rows.get(String(this.state.value?.instance_id));
  }

  /** Leads into the fight for a cave. */
  async reqTreasuresStarChallage(cave: IT_treasurecaves): Promise<Answer<unknown>> {
    const answer = await coverWhile(ask(10500006, { instance_id: cave.id }));
    if (answer.ok) void this.fight.go(cave);
    return answer;
  }

  /** Learns how the fight goes; it is the same however often it is asked for. */
  reqTreasuresStartBattle({ id }: IT_treasurecaves): Promise<Answer<vorlane_pt.Sc_10500007>> {
    return askTwice(10500007, { instance_id: id });
  }

  /** Takes what lay in a cave, and comes to the next one. */
  async reqTreasuresAward({ id }: IT_treasurecaves): Promise<Answer<vorlane_pt.Sc_10500008>> {
    const answer = await askTwice(10500008, { instance_id: id });
    const { value } = this.state;
    if (answer.ok && value) {
      value.instance_id = answer.data.instance_id;
      this.state.set();
    }
    return answer;
  }

  leave(): Promise<void> {
    return this.fight.end();
  }
}
