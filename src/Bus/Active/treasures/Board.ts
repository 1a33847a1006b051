import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import type { Told } from '#src/Torv/TorvCore/Net/Told';
import { type Prizes, prizesOn, topPrizes } from './prizes';

type Location = vorlane_pt.Pt_location;
type Find = vorlane_pt.Sc_10500004;
type Layers = vorlane_pt.Pt_award_location[];

/** Item that opens a hatch. */
export const ticket = 550001;

/** The prize board: what the player has hidden there, and what he has found. */
export class Board {
  constructor(private readonly treasuresData: Told<10500001>) {}

  prizes(layer: number): Prizes {
    return prizesOn(layer, m.st.table.cfg_treasurefever.rows.values());
  }

  /** Top prizes of a layer, `place` being their slot; none before it has begun. */
  chosen(layer: number): readonly Location[] {
    return listOf(this.treasuresData.value?.top_prize, layer);
  }

  /** What lay behind the hatches that are open. */
  found(layer: number): readonly Location[] {
    return listOf(this.treasuresData.value?.extract, layer);
  }

  hasBegun(layer: number): boolean {
    return this.chosen(layer).length >= topPrizes;
  }

  /** Nothing is left to open. */
  isDug(layer: number): boolean {
    return this.hasBegun(layer) && this.found(layer).length >= topPrizes + this.prizes(layer).others.length;
  }

  /** Whether the top prize of a slot is `among` what was found. */
  isFound(layer: number, slot: number, among = this.found(layer)): boolean {
    const prize = this.chosen(layer).find(({ place }) => place === slot);
    return prize !== undefined && among.some(({ type_id }) => type_id === prize.type_id);
  }

  /** Somebody can open a hatch, or has to choose what he hopes to find. */
  get hasDot(): boolean {
    if (!this.treasuresData.value) return false;
    if (this.isDug(1) && this.isDug(2)) return false;
    if (m.bag_m.getBagNumByItemId(ticket) > 0) return true;
    if (!this.hasBegun(1) && !this.hasBegun(2)) return true;
    return this.isFound(1, 0) && this.chosen(2).length === 0;
  }

  /** Hides the chosen prizes among the others. */
  async begin(layer: number, location_list: readonly Location[]): Promise<Answer<unknown>> {
    const answer = await ask(10500002, { top_prize: { layer, location_list } });
    const { value } = this.treasuresData;
    if (answer.ok && answer.data.top_prize && value) {
      value.top_prize.push(answer.data.top_prize);
      this.treasuresData.set();
    }
    return answer;
  }

  /** Hides another top prize in the place of one that nobody has found yet. */
  async exchange(layer: number, slot: number, item: number): Promise<Answer<unknown>> {
    const answer = await ask(10500003, { layer, place: slot, type_id: item });
    if (!answer.ok) return answer;
    const { place, type_id } = answer.data;
    const prize = this.chosen(answer.data.layer).find((one) => one.place === place);
    const number = this.prizes(answer.data.layer).all.find(({ reward: [id] }) => id === type_id)?.reward[1];
    if (prize) Object.assign(prize, { type_id, number });
    this.treasuresData.set();
    return answer;
  }

  /** Opens a hatch. */
  async open(layer: number, hatch: number): Promise<Answer<Find>> {
    const answer = await ask(10500004, { layer, place: hatch });
    const { value } = this.treasuresData;
    if (answer.ok && value) {
      const { place, type_id, number } = answer.data;
      const found = value.extract.findLast((one) => one.layer === answer.data.layer);
      const find = { place, type_id, number };
      if (!found) value.extract.push({ layer: answer.data.layer, location_list: [find] });
      // the state may have been told anew in the meantime
      else if (!found.location_list.some((one) => one.place === place)) found.location_list.push(find);
      this.treasuresData.set();
    }
    return answer;
  }

  /** Slot of the top prize that an item is; -1 for any other. */
  rareOf(layer: number, item: number): number {
    return this.chosen(layer).find(({ type_id }) => type_id === item)?.place ?? -1;
  }
}

const listOf = (layers: Layers | undefined, layer: number): readonly Location[] =>
  layers?.findLast((one) => one.layer === layer)?.location_list ?? [];
