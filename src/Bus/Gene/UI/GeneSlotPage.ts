import type { Node } from '#engine';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { HeroPage } from '../../Common/pages/HeroPage';
import type { GeneSlot } from '../GeneRecords';
import { drawStars, type GeneList, slotRecord } from './geneCells';

/** What a layout has in it: `heads: 'role_box'` of `growPage`, and `geneStrip('gene_list')`. */
type WithSlots = Node & { readonly role_box: Node; readonly gene_list: GeneList };

/**
 * A page on which one slot of a hero grows. It opens with the first hero who has a dot, and with his first slot that
 * has one. `draw` begins with `drawSlots`, which says what the rest of the page is about.
 */
export abstract class GeneSlotPage<L extends WithSlots = WithSlots> extends HeroPage<L> {
  /** The chosen slot, from 1 on; 0 while there is none. */
  protected pos = 0;
  /** So many cells show at least; what isn't open yet has a padlock. */
  protected readonly places: number = 0;

  /** Whether something can be done here for a hero, and for one of his slots. */
  protected abstract heroDot(hid: number): boolean;
  protected abstract slotDot(slot: GeneSlot): boolean;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { gene_list } = this.ui;
    gene_list.renderHandler = drawStars;
    gene_list.pointerHandler = ({ kind }, index) => {
      if (kind !== 'click') return;
      const slot = this.slots[index];
      if (slot) this.select(slot.pos_id);
      else refuse('当前基因未解锁');
    };
  }

  override afterShow(): void {
    super.afterShow();
    this.pos = 0;
    void this.showHeads(this.ui.role_box, (hid) => this.heroDot(hid));
  }

  /** What the hero can choose from: slots whose gene has a star, unless a page says otherwise. */
  protected get slots(): readonly GeneSlot[] {
    const slots = m.gene_m.getRoleGene(this.hid)?.hero_genes_info ?? [];
    return slots.filter(({ gene_item }) => gene_item?.star_rank);
  }

  protected override choose(hid: number): void {
    // the heads, once they are there, choose again whom the page shows already
    if (hid !== this.hid) this.pos = 0;
    super.choose(hid);
  }

  protected select(pos: number): void {
    this.pos = pos;
    this.redraw();
  }

  /** What the page's cells tell besides. */
  protected noteOf(_slot: GeneSlot): object {
    return {};
  }

  /** Draws the strip. The chosen slot comes back with its gene; nothing when the hero has none to choose. */
  protected drawSlots(): GeneSlot | undefined {
    const { slots } = this;
    const chosen =
      slots.find(({ pos_id }) => pos_id === this.pos) ?? slots.find(this.slotDot, this) ?? slots[0];
    this.pos = chosen?.pos_id ?? 0;
    const closed = Array.from({ length: Math.max(0, this.places - slots.length) }, () =>
      slotRecord(undefined),
    );
    const open = slots.map((slot) => ({
      ...slotRecord(slot),
      ...this.noteOf(slot),
      light: slot === chosen,
      dot: this.slotDot(slot),
    }));
    this.ui.gene_list.fill([...open, ...closed]);
    return chosen;
  }
}
