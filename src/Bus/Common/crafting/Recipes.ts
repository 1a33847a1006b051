import type { Held } from '#src/Torv/TorvCore/Net/Held';
import type { IT_compound, IT_compoundAll } from '#tables';
import { canPay } from '../prices/purse';
import { wornPieces } from './pieces';

/** Recipes of one kind, as a page lists them. */
export interface Category {
  readonly row: IT_compoundAll;
  readonly recipes: readonly IT_compound[];
}

/** What the player can make, and for what he has all that it takes. */
export class Recipes {
  /** For each recipe whether it can be made now, until something changes. */
  private readonly ready = new Map<number, boolean>();
  /** How often each recipe that the server names has been made. */
  private times: ReadonlyMap<number, number> | undefined;
  /** How many of each piece heroes wear. */
  private worn: Map<number, number> | undefined;

  /** `showsAll` leaves recipes in sight that the server doesn't name yet. */
  constructor(
    private readonly list: Held<10060009>,
    private readonly showsAll: boolean,
  ) {
    list.changed.add(this.forget, this);
  }

  /** The categories of a tab, in the order of its page. */
  of(tab: number): Category[] {
    const { table } = m.st;
    return m.st
      .getComposeAllDataByTypeId(tab)
      .map((row) => ({
        row,
        recipes: row.group_id.flatMap((id) => {
          const recipe = table.cfg_compound.rows.get(String(id));
          return recipe && (this.showsAll || this.made(id) !== undefined) ? recipe : [];
        }),
      }))
      .filter(({ recipes }) => this.showsAll || recipes.length > 0);
  }

  /** Something was gained, spent or worn: what could be made has to be found out anew. */
  forget(): void {
    this.ready.clear();
    this.times = undefined;
    this.worn = undefined;
  }

  /** Whether a recipe hasn't been made as often as it can be. */
  isLeft({ id, max }: IT_compound): boolean {
    return !max || this.listed.size === 0 || (this.made(id) ?? max) < max;
  }

  /** Whether the player has all that a recipe takes. */
  isReady(recipe: IT_compound): boolean {
    let isReady = this.ready.get(recipe.id);
    if (isReady === undefined) {
      isReady = this.isLeft(recipe) && this.hasMaterial(recipe);
      this.ready.set(recipe.id, isReady);
    }
    return isReady;
  }

  /** Whether a tab has something to make. Materials can always be changed into others, which is no news. */
  hasReady(tab: number): boolean {
    return this.of(tab).some(
      ({ row, recipes }) => !row.batch && recipes.some((recipe) => this.isReady(recipe)),
    );
  }

  private hasMaterial({ equipments = [], props = [], cost, choose_wear }: IT_compound): boolean {
    if (equipments.length + props.length === 0) return false;
    const countOf = (item: number): number =>
      m.bag_m.getBagNumByItemId(item) + (choose_wear ? this.wornNum(item) : 0);
    const hasPieces =
      equipments.length === 0 ||
      equipments.some((items) => items.some((item) => countOf(item) >= equipments.length));
    return hasPieces && canPay(cost ? [cost, ...props] : props);
  }

  private wornNum(item: number): number {
    if (!this.worn) {
      this.worn = new Map();
      for (const piece of wornPieces()) this.worn.set(piece.item, (this.worn.get(piece.item) ?? 0) + 1);
    }
    return this.worn.get(item) ?? 0;
  }

  private made(id: number): number | undefined {
    return this.listed.get(id);
  }

  private get listed(): ReadonlyMap<number, number> {
    const { compound_list = [] } = this.list.known() ?? {};
    this.times ??= new Map(
      compound_list.map(({ small_card_id, compound_times }) => [small_card_id, compound_times]),
    );
    return this.times;
  }
}
