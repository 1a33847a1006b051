import type { Requests } from '#messages';
import { ComposeForgeType } from '#src/Const/craftTabs';
import { mostCrafted } from '#src/Const/mostCrafted';
import type { IT_compound, IT_compoundAll } from '#tables';
import { mountsDue } from '../../content/tables/kit/mounts';
import { newStack } from '../common/bag';
import { chance } from '../common/chance';
import { count, times } from '../common/counts';
import { Deed, happened } from '../common/deeds';
import { isSpareKey, mountOf } from '../common/mounts';
import { isOpen } from '../common/opening';
import { scoreOf } from '../common/pieces';
import { give, pay } from '../common/purse';
import { putPieces, takeStack } from '../common/stacks';
import { topLevel } from '../common/standing';
import { wornOf } from '../common/worn';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import type { GoodsRecord } from '../game/PlayerRecord';

/** Views of the tabs in which things are forged. */
const forges = new Set<number>(Object.values(ComposeForgeType));

/** The levels for which each client was last told his recipes. */
const told = new WeakMap<Client, string>();

/** Makes better things of others, by recipes. */
export default {
  handlers: {
    10060009: (_, client) => {
      told.set(client, levelsOf(client));
      return { compound_list: listed(client) };
    },

    10060006: (request, client) => {
      const { recipe, category } = find(client, request.tar_item_id);
      const several = Object.hasOwn(request, 'compose_num') ? request.compose_num : 1;
      if (several > (category.batch ? mostCrafted : 1)) throw new Refusal(ErrorCode.BAD_REQUEST);
      const done = madeOf(client, recipe) + several;
      if (recipe.max && done > recipe.max) throw new Refusal(ErrorCode.CRAFTED_OUT);

      const { props = [], cost } = recipe;
      pay(client, cost ? [...props, cost] : props, several);
      const chosen = useUp(client, recipe, request);
      const reply = { base_id: recipe.item_id, tar_item_id: recipe.id };
      // bad luck keeps the price
      if (!chance(recipe.probability)) return { ...reply, res: { result: ErrorCode.CRAFT_FAILED } };
      const made = make(client, recipe.item_id, several, chosen);
      happened(client, forges.has(category.open_id) ? Deed.forge : Deed.craft, several);
      return {
        ...reply,
        equip_id: made.map(({ id }) => id),
        compose_num: several,
        current_compound_time: count(client, keyOf(recipe.id), 'ever', several),
      };
    },
  },

  /** With a new level come new recipes. */
  afterChange(client) {
    if (!told.has(client) || told.get(client) === levelsOf(client)) return;
    told.set(client, levelsOf(client));
    client.push(10060009, { compound_list: listed(client) });
  },
} satisfies Feature;

const keyOf = (recipe: number): string => `recipe ${recipe}`;
const timesOf = (client: Client, recipe: number): number => times(client, keyOf(recipe), 'ever');
const levelsOf = ({ player }: Client): string => player.heroes.map(({ grade }) => grade).join();

/** The recipes that the player is to see, with how often he has made each. */
function listed(client: Client) {
  return [...client.game.st.table.cfg_compound.rows.values()]
    .filter(({ item_id }) => isOfUse(client, item_id))
    .map((recipe) => ({ small_card_id: recipe.id, compound_times: madeOf(client, recipe) }));
}

/** How often somebody has made a recipe; that for a key which would be of no use counts as made. */
function madeOf(client: Client, { id, item_id, max = 0 }: IT_compound): number {
  return isSpareKey(client, item_id) ? max : timesOf(client, id);
}

/** Gear that some hero can wear, mounts that are due, and things whose feature is open. */
function isOfUse(client: Client, item: number): boolean {
  const { st } = client.game;
  const gear = st.getEquipItem(item);
  if (gear) return gear.equip_lvl <= topLevel(client.player);
  const mount = mountOf(st, item);
  if (mount) return mount <= mountsDue(topLevel(client.player));
  const view = st.getUIViewItem(st.GetItemData(item)?.open_ui);
  return !view?.func_id || isOpen(client, view.func_id);
}

/** A recipe and where it stands, if its tab is open. */
function find(client: Client, id: number): { recipe: IT_compound; category: IT_compoundAll } {
  const { cfg_compound, cfg_compoundAll } = client.game.st.table;
  const recipe = cfg_compound.rows.get(String(id));
  const category = [...cfg_compoundAll.rows.values()].find(({ group_id }) => group_id.includes(id));
  if (!recipe || !category) throw new Refusal(ErrorCode.NO_RECIPE);
  if (!isOpen(client, category.open_id)) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
  return { recipe, category };
}

/**
 * Takes the pieces that were chosen, one for each slot. A single one is exactly the chosen one and comes back; of
 * several the weakest of their kinds go.
 */
function useUp(
  client: Client,
  { equipments = [], choose_wear }: IT_compound,
  { item_id_list, goods_id }: Requests[10060006],
): GoodsRecord | undefined {
  const fits = equipments.every((items, slot) => items.includes(item_id_list[slot] ?? 0));
  if (!fits || item_id_list.length !== equipments.length) throw new Refusal(ErrorCode.NO_MATERIAL);
  if (equipments.length !== 1) {
    pay(
      client,
      item_id_list.map((item) => [item, 1]),
    );
    return undefined;
  }
  const worn = wornOf(client.player);
  const place = choose_wear ? worn.findIndex(({ id }) => id === goods_id) : -1;
  const [piece = takeStack(client, goods_id, 1)] = place < 0 ? [] : worn.splice(place, 1);
  if (piece.base_id !== item_id_list[0]) throw new Refusal(ErrorCode.NO_MATERIAL);
  return piece;
}

/** What was refined into a piece stays in what grows out of it. */
function make(client: Client, item: number, several: number, from: GoodsRecord | undefined): GoodsRecord[] {
  if (!from?.refine_attr.length) return give(client, { items: [[item, several]] });
  const refined = { ...newStack(client.game, item), refine_attr: from.refine_attr };
  const piece = { ...refined, score: scoreOf(client.game.st, refined) };
  putPieces(client, [piece]);
  return [piece];
}
