import { ECopy } from '#src/Const/ECopy';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { Entries } from '../Common/prices/Entries';
import type { BossEntry } from './NeutralConst';

/** What the server tells of neutral bosses outside their fights. */
export class NeutralModel {
  /** All bosses, and the entries that are left. */
  readonly list = new Held(10180001, { id: 0 });
  readonly entries = new Entries(ECopy.NeutralBoss, countsIn(this.list), () => ask(10180010, { id: 0 }));
  /** Ticks that the server doesn't know yet, by copy. */
  private readonly ticks = new Map<number, boolean>();

  getBossListItemData(copy: number): BossEntry | undefined {
    return this.list.value?.boss_msg_list.find(({ id }) => id === copy);
  }

  /** Whether the player wants to hear when a boss is back. */
  isFollowed({ id, focus_falg }: BossEntry): boolean {
    return this.ticks.get(id) ?? focus_falg !== 0;
  }

  /** Turns that round. The tick shows at once, and a refusal takes it back. */
  async requestFocusOnBoss(entry: BossEntry): Promise<Answer<unknown>> {
    const { id } = entry;
    const isFollowed = !this.isFollowed(entry);
    this.ticks.set(id, isFollowed);
    this.list.set();
    const answer = await ask(10180002, { fuben_id: id });
    this.ticks.delete(id);
    const now = this.getBossListItemData(id);
    if (answer.ok && now) now.focus_falg = Number(isFollowed);
    this.list.set();
    return answer;
  }
}

/** The entries in the list of bosses, as other kinds of fights have them. */
const countsIn = (list: Held<10180001>) => ({
  load: () => list.load(),
  get value() {
    const { value } = list;
    return (
      value && {
        challenge_num: value.surplus_num,
        challenge_total: value.total_num,
        buy_num: value.buy_num,
      }
    );
  },
});
