import { Language } from '#src/Const/Language';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import type { Held } from '#src/Torv/TorvCore/Net/Held';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_compound } from '#tables';
import { isBagFull } from '../goods/isBagFull';
import { watchDot } from '../opening/watchDot';
import { Picker } from '../pages/Picker';
import { canPay } from '../prices/purse';
import { likeliestFirst, type Piece, piecesOf } from './pieces';
import { Recipes } from './Recipes';

/** What came out of a recipe. */
export interface Made {
  readonly item: number;
  /** Unique ids of its stacks. */
  readonly ids: readonly number[];
  readonly num: number;
}

/** Makes things by recipes: what can be made, what lies on the bench for it, and how it is made. */
export abstract class Workshop {
  /** Another recipe or another piece lies on the bench. */
  readonly changed = new Signal('changed');
  readonly recipes: Recipes;
  recipe: IT_compound | undefined;
  /** Place on the bench for which a piece is being chosen. */
  place = 0;
  readonly pieces = new Picker<Piece>({
    owned: () => piecesOf([...new Set(this.slots.flat())], this.selectedAddress),
    fits: () => true,
    order: likeliestFirst,
    room: 4,
  });

  /** `showsAll` leaves recipes in sight that the server doesn't name yet. */
  constructor(
    readonly list: Held<10060009>,
    showsAll: boolean,
  ) {
    this.recipes = new Recipes(list, showsAll);
    this.pieces.changed.add(() => this.changed.dispatch());
  }

  /** Lets the player choose a piece for the place that is being filled. */
  protected abstract openPicker(): unknown;

  /** Shows what was made. */
  protected abstract present(made: Made): unknown;

  /** Lets the player choose a piece for a place on the bench. */
  showSelectedUI(place: number): void {
    this.place = place;
    this.openPicker();
  }

  /** Whether a piece that somebody wears may go into the shown recipe. */
  get selectedAddress(): boolean {
    return this.recipe?.choose_wear === 1;
  }

  /** What fits each slot of the recipe. */
  get slots(): readonly (readonly number[])[] {
    return this.recipe?.equipments ?? [];
  }

  /** Whether several can be made at once. */
  get isBatch(): boolean {
    const { id = 0 } = this.recipe ?? {};
    const categories = [...m.st.table.cfg_compoundAll.rows.values()];
    return categories.some(({ batch, group_id }) => batch === 1 && group_id.includes(id));
  }

  /** Lays out another recipe; nothing is chosen for it yet. */
  layOut(recipe: IT_compound | undefined): void {
    this.recipe = recipe;
    this.pieces.clear();
  }

  /** What can go into the place that is being filled: no piece that lies on the bench already. */
  get candidates(): Piece[] {
    const items = this.slots[this.place] ?? [];
    return this.pieces.things.filter((piece) => items.includes(piece.item) && !this.pieces.has(piece.id));
  }

  /**
   * Fills all slots anew with the weakest pieces of the bag, as the server takes them. What heroes wear the player has to
   * choose himself.
   */
  fill(): void {
    this.pieces.clear();
    for (const [place, items] of this.slots.entries()) {
      const rest = this.pieces.things.filter(({ id, item }) => items.includes(item) && !this.pieces.has(id));
      const weakest = rest.findLast(({ worn }) => !worn);
      if (weakest) {
        this.pieces.put(weakest.id, place);
      } else {
        if (rest.length > 0) this.showSelectedUI(place);
        else refuse(m.st.getLanguage(Language.COM_LACKMATERIAL));
        return;
      }
    }
  }

  /** Makes what the bench is laid out for, so many at once; completes with nothing when something is missing. */
  async make(several = 1): Promise<Answer<unknown> | undefined> {
    const { recipe, pieces } = this;
    if (!recipe || this.isShort(recipe, several)) return undefined;
    const { chosen } = pieces;
    const ids: number[] = [];
    for (const piece of chosen) {
      const id = await inBag(piece);
      if (!id) return undefined;
      ids.push(id);
    }
    const [goods_id] = ids;
    const answer = await ask(10060006, {
      tar_item_id: recipe.id,
      item_id_list: chosen.map(({ item }) => item),
      ...(goods_id && ids.length === 1 && { goods_id }),
      ...(several > 1 && { compose_num: several }),
    });
    // after a silence the player may try the same again
    if (!answer.timedOut) pieces.clear();
    if (!answer.ok) return answer;
    const { base_id, equip_id, compose_num, current_compound_time } = answer.data;
    const entry = this.list.value?.compound_list.find(({ small_card_id }) => small_card_id === recipe.id);
    if (entry) entry.compound_times = current_compound_time;
    this.list.set();
    this.present({ item: base_id, ids: equip_id, num: compose_num });
    return answer;
  }

  /** Has dots and pages follow whatever decides about what can be made. */
  protected watch(button: number): void {
    const { recipes } = this;
    const { item_num_change } = m.bag_m;
    const others = [m.YMain.coinItemChange, m.equip_m.equip_change, m.role_m.roleDataChange];
    item_num_change.add(recipes.forgetItems, recipes);
    for (const signal of others) signal.add(recipes.forget, recipes);
    watchDot(button, this.list.changed, item_num_change, ...others);
  }

  /** Whether something is missing, of which the player hears. */
  private isShort({ props = [], cost }: IT_compound, several: number): boolean {
    const times = ([id, amount]: readonly [number, number]) => [id, amount * several] as const;
    const { places } = this.pieces;
    const missing =
      this.slots.some((_, place) => !places[place]) || !canPay(props.map(times))
        ? Language.COM_LACKMATERIAL
        : cost && !canPay([times(cost)]) && Language.COM_LACKCOINS;
    if (missing) refuse(m.st.getLanguage(missing));
    return Boolean(missing) || isBagFull();
  }
}

/** Unique id of a piece in the bag. What a hero wears is taken off; when that fails, the player has heard why. */
async function inBag({ id, worn }: Piece): Promise<number | undefined> {
  if (!worn) return id;
  const answer = await m.equip_m.unWear(worn.pos, worn.hid);
  if (!answer?.ok) return undefined;
  if (!answer.data.eid) refuse('背包中找不到该装备，请先卸下装备！');
  return answer.data.eid;
}
