import type { IT_mysterystore } from '#tables';
import { pickSome } from '../common/chance';
import { times } from '../common/counts';
import { sell } from '../common/offers';
import { pay } from '../common/purse';
import { topLevel } from '../common/standing';
import type { Client } from '../game/Client';
import { dayStart } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { part } from '../game/part';
import { mapOf } from '../game/startValues';

/** What a shop offers a player until the next day, or until he orders other goods. */
interface Shelf {
  /** Beginning of its day, in seconds since 1970. */
  readonly day: number;
  /** Counts how often the shelf was filled: what was bought before may be bought again. */
  readonly run: number;
  readonly goods: readonly number[];
}

declare module '../game/part' {
  interface PlayerParts {
    /** By shop. */
    shelves: Record<string, Shelf>;
  }
}

const emptyShelf: Shelf = { day: 0, run: 0, goods: [] };
const shelvesOf = part('shelves', mapOf(emptyShelf));

const view = 390903;
/** Places on a shelf, and how many of them hold something rare. */
const [places, rarePlaces] = [9, 2];

/** How many shops each client knows of. */
const told = new WeakMap<Client, number>();

/** The wandering trader: each of his shops has some of its goods a day, one of each. */
export default {
  opens: { [view]: [10050001, 10050002, 10050003] },
  handlers: {
    10050001: ({ shop_id }, client) => {
      const shop = shopOf(client, shop_id);
      return offerOf(client, shop, shelfOf(client, shop));
    },

    10050002: ({ shop_id, id }, client) => {
      const shelf = shelfOf(client, shopOf(client, shop_id));
      const row = client.game.st.getMallGoodsItem(id);
      if (!row || !shelf.goods.includes(id)) throw new Refusal(ErrorCode.GOODS_GONE);
      const { price, counts } = row;
      sell(client, {
        key: keyOf(id),
        price: [price],
        goods: { items: [counts] },
        limit: [1, { run: shelf.run }],
        shop: view,
      });
      return { item_info: entryOf(client, shelf, id) };
    },

    10050003: ({ shop_id }, client) => {
      const shop = shopOf(client, shop_id);
      const before = shelfOf(client, shop);
      pay(client, [shop.cost_item]);
      return offerOf(client, shop, filled(client, shop, before));
    },
  },

  arrived: tellShops,

  afterChange(client) {
    if (told.has(client) && told.get(client) !== shopsOf(client).length) tellShops(client);
  },
} satisfies Feature;

const keyOf = (id: number): string => `mystery goods ${id}`;

/** The shops that are open to a player. */
const shopsOf = ({ game, player }: Client): IT_mysterystore[] =>
  [...game.st.getAllMall().values()].filter(({ open_lv }) => topLevel(player) >= open_lv);

function tellShops(client: Client): void {
  const shops = shopsOf(client);
  told.set(client, shops.length);
  if (shops.length === 0) return;
  client.push(10050004, {
    shop_info: shops.map(({ id, type, lvl }) => ({ shop_id: id, shop_type: type, shop_lvl: lvl })),
  });
}

function shopOf(client: Client, id: number): IT_mysterystore {
  const shop = shopsOf(client).find((shop) => shop.id === id);
  if (!shop) throw new Refusal(ErrorCode.BAD_REQUEST);
  return shop;
}

/** What a shop offers today. */
function shelfOf(client: Client, shop: IT_mysterystore): Shelf {
  const shelf = shelvesOf(client.player)[shop.id];
  return shelf?.day === dayStart() ? shelf : filled(client, shop, shelf);
}

/** Puts other goods on a shelf than those that lay there. */
function filled({ game, player }: Client, { id }: IT_mysterystore, before = emptyShelf): Shelf {
  const others = [...game.st.table.cfg_mysterystoregoods.rows.values()].filter(
    (row) => row.shop === id && !before.goods.includes(row.id),
  );
  // a thing that is sold at two prices lies there once
  const things = (isRare: boolean) => [
    ...new Map(
      pickSome(others, others.length)
        .filter(({ rare }) => Boolean(rare) === isRare)
        .map((row) => [row.counts[0], row.id]),
    ).values(),
  ];
  const goods = [...pickSome(things(true), rarePlaces), ...pickSome(things(false), places - rarePlaces)];
  const shelf = { day: dayStart(), run: before.run + 1, goods };
  shelvesOf(player)[id] = shelf;
  return shelf;
}

const offerOf = (client: Client, { cost_item: [item_id] }: IT_mysterystore, shelf: Shelf) => ({
  item_list: shelf.goods.map((id) => entryOf(client, shelf, id)),
  item_fresh: { item_id },
});

const entryOf = (client: Client, { run }: Shelf, id: number) => ({
  id,
  item_id: client.game.st.getMallGoodsItem(id)?.counts[0] ?? 0,
  item_bought: times(client, keyOf(id), { run }),
});
