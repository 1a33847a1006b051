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
  /** For each recipe whether it can be made now, until something changes that it takes. */
  private readonly ready = new Map<number, boolean>();
  private readonly tabs = new Map<number, readonly Category[]>();
  /** For each item the recipes that take it. */
  private users: Map<number, number[]> | undefined;
  /** How often each recipe that the server names has been made. */
  private times: ReadonlyMap<number, number> = new Map();
  /** How many of each piece heroes wear. */
  private worn: Map<number, number> | undefined;

  /** `showsAll` leaves recipes in sight that the server doesn't name yet. */
  constructor(
    private readonly list: Held<10060009>,
    private readonly showsAll: boolean,
  ) {
    list.changed.add(this.takeList, this);
  }

  /** The categories of a tab, in the order of its page. */
  of(tab: number): readonly Category[] {
    // whoever looks at them first has them asked for
    this.list.known();
    let categories = this.tabs.get(tab);
    if (!categories) {
      categories = m.st
        .getComposeAllDataByTypeId(tab)
        .map((row) => ({ row, recipes: row.group_id.flatMap((id) => this.shown(id)) }))
        .filter(({ recipes }) => this.showsAll || recipes.length > 0);
      this.tabs.set(tab, categories);
    }
    return categories;
  }

  /** The recipe in a place of a tab; nothing for the very first, which says that any will do. */
  at(tab: number, category: number, recipe: number): IT_compound | undefined {
    return category || recipe ? this.of(tab)[category]?.recipes[recipe] : undefined;
  }

  /** Money has changed, or what heroes wear: what can be made has to be found out anew. */
  forget(): void {
    this.ready.clear();
    this.worn = undefined;
  }

  /** The same for what takes some of these items. */
  forgetItems([items]: readonly [items: readonly number[]]): void {
    this.users ??= usersOf(m.st.table.cfg_compound.rows.values());
    for (const item of items) for (const id of this.users.get(item) ?? []) this.ready.delete(id);
  }

  /** Whether a recipe hasn't been made as often as it can be. */
  isLeft({ id, max }: IT_compound): boolean {
    return !max || this.times.size === 0 || (this.times.get(id) ?? max) < max;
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

  /** Whether a tab is open and has something to make. Materials can always be changed into others, which is no news. */
  hasReady(tab: number): boolean {
    return (
      m.YMain.get_is_open(tab) &&
      this.of(tab).some(({ row, recipes }) => !row.batch && recipes.some((recipe) => this.isReady(recipe)))
    );
  }

  private takeList(): void {
    const { compound_list = [] } = this.list.value ?? {};
    this.times = new Map(
      compound_list.map(({ small_card_id, compound_times }) => [small_card_id, compound_times]),
    );
    this.tabs.clear();
    this.ready.clear();
  }

  private shown(id: number): IT_compound[] {
    const recipe = m.st.table.cfg_compound.rows.get(String(id));
    return recipe && (this.showsAll || this.times.has(id)) ? [recipe] : [];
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
}

function usersOf(recipes: Iterable<IT_compound>): Map<number, number[]> {
  const users = new Map<number, number[]>();
  for (const { id, equipments = [], props = [] } of recipes) {
    for (const item of new Set([...equipments.flat(), ...props.map(([prop]) => prop)])) {
      users.set(item, [...(users.get(item) ?? []), id]);
    }
  }
  return users;
}
