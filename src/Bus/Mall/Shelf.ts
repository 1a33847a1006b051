import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import type { ReplyOf } from '#src/Torv/TorvCore/Net/INet';

/** What one shop offers. Each shop has its own, so no late answer fills or sells that of another. */
export class Shelf extends Held<10050001> {
  constructor(private readonly shop_id: number) {
    super(10050001, { shop_id });
  }

  get goods(): readonly vorlane_pt.Pt_ItemList[] {
    return this.value?.item_list ?? [];
  }

  /** A reply that names no goods leaves what was there. */
  override set(value?: ReplyOf<10050001>): void {
    super.set(value?.item_list.length ? value : undefined);
  }

  async buy(id: number): Promise<Answer<unknown>> {
    const answer = await ask(10050002, { shop_id: this.shop_id, id });
    const { value } = this;
    const sold = answer.ok ? answer.data.item_info : undefined;
    if (value && sold) {
      this.set({
        ...value,
        item_list: value.item_list.map((goods) => (goods.id === sold.id ? sold : goods)),
      });
    }
    return answer;
  }

  /** Has other goods brought. */
  async refresh(): Promise<Answer<unknown>> {
    const answer = await ask(10050003, { shop_id: this.shop_id });
    if (answer.ok) this.set(answer.data);
    return answer;
  }
}
