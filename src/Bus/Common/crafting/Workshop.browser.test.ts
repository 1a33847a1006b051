import { beforeEach, expect, it, vi } from 'vitest';
import type { vorlane_pt } from '#messages';
import { Language } from '#src/Const/Language';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { smallStore } from '../../../../test/smallStore';
import { type Made, Workshop } from './Workshop';

const said = vi.hoisted(() => vi.fn());
vi.mock('#src/Torv/TorvEngine/utils/tweenEffects/tips', async (original) => ({
  ...(await original<object>()),
  refuse: said,
}));

const [gold, ore, key] = [2, 20, 30];
/** Three helmets make a better one; a blade grows out of another, worn or not, and some ore; a key is made once. */
const [helmet, better, blade, longBlade] = [41, 42, 51, 52];
const [gearTab, forgeTab, itemTab] = [1, 2, 3];

interface World {
  /** Stacks of the bag. */
  bag: readonly (readonly [id: number, item: number, num: number, score: number])[];
  money: number;
  /** Who wears blades. */
  wearers: readonly number[];
  /** How often each recipe was made that the server names. */
  times: { readonly [recipe: number]: number };
  /** A tab that isn't open yet. */
  closed?: number;
  /** What the server says to a craft; it keeps silent without. */
  answer?: object | undefined;
}
let world: World;
const someOre = (num: number): Partial<World> => ({ bag: [[9, ore, num, 0]] });
const sent = vi.fn();
const unWear = vi.fn();

const inBag = (item: number) => world.bag.filter(([, base_id]) => base_id === item);

class Bench extends Workshop {
  made: Made | undefined;
  constructor(showsAll = false) {
    super(new Held(10060009, { id: 1 }), showsAll);
  }
  async open(recipe: number): Promise<void> {
    await this.list.load();
    this.layOut(m.st.table.cfg_compound.rows.get(String(recipe)));
  }
  override readonly openPicker = vi.fn();
  protected override present(made: Made): void {
    this.made = made;
  }
}

beforeEach(() => {
  for (const mock of [said, sent, unWear]) mock.mockReset();
  world = {
    bag: [1, 2, 3].map((id) => [id, helmet, 1, 10 * id]),
    money: 500,
    wearers: [],
    times: { [better]: 0, [longBlade]: 0, [key]: 0 },
  };
  const st = smallStore({
    cfg_language: {},
    cfg_general: { 1: { value: 200 } },
    cfg_compoundAll: {
      1: { open_id: gearTab, sort: 1, group_id: [better] },
      2: { open_id: forgeTab, sort: 1, group_id: [longBlade] },
      3: { open_id: itemTab, sort: 1, group_id: [key] },
    },
    cfg_compound: {
      [better]: { item_id: better, equipments: [[helmet], [helmet], [helmet]], cost: [gold, 500] },
      [longBlade]: { item_id: longBlade, equipments: [[blade]], props: [[ore, 2]], choose_wear: 1 },
      [key]: { item_id: key, props: [[ore, 5]], max: 1 },
    },
  });
  Object.assign(m, {
    st: Object.assign(st, { getLanguage: (id: number) => String(id) }),
    bag_m: {
      getBagNumByItemId: (item: number) => inBag(item).reduce((sum, [, , num]) => sum + num, 0),
      getItemGroupByItemGroup: (item: number) =>
        inBag(item).map(([id, base_id, num, score]) => ({ id, base_id, num, score })),
      getAllBagGoodsId: () => world.bag.map(([id]) => id),
    },
    YMain: {
      get_is_open: (tab: number) => tab !== world.closed,
      getCurrencyItemByType: (id: number) => (id === gold ? { num: world.money } : undefined),
    },
    role_m: {
      getCurHid: () => 8,
      getRolesArr: () =>
        [7, 8].map((h_id) => ({
          h_id,
          equips: world.wearers.includes(h_id) ? [{ id: 100 + h_id, item_id: blade, pos: 6, score: 5 }] : [],
        })),
    },
    equip_m: { unWear },
    netMgr: {
      request: (id: number, request: object, reply: (head: object) => void, silence: () => void): void => {
        const compound_list = Object.entries(world.times).map(([recipe, compound_times]) => ({
          small_card_id: Number(recipe),
          compound_times,
        }));
        const list = id === 10060009 && { res: { result: 1 }, compound_list };
        if (!list) sent(request);
        const data = list || world.answer;
        if (data) reply({ data });
        else silence();
      },
    },
  });
});

const reply = (rest: Partial<vorlane_pt.Sc_10060006> = {}) => ({
  res: { result: 1 },
  base_id: better,
  equip_id: [9],
  compose_num: 1,
  current_compound_time: 1,
  ...rest,
});

it.each<[string, Partial<World>, number, boolean]>([
  ['three alike and the money', {}, gearTab, true],
  ['a coin less', { money: 499 }, gearTab, false],
  ['a piece less', { bag: [[1, helmet, 1, 0]] }, gearTab, false],
  ['a recipe that the server does not name', { times: { [key]: 0 } }, gearTab, false],
  ['a worn piece and enough ore', { wearers: [7], ...someOre(2) }, forgeTab, true],
  ['ore alone', someOre(2), forgeTab, false],
  ['a tab that is still closed', { closed: gearTab }, gearTab, false],
  ['enough for what can be made once', someOre(5), itemTab, true],
  ['the same when it was made', { times: { [key]: 1 }, ...someOre(5) }, itemTab, false],
])('a dot knows %s', async (_, change, tab, isLit) => {
  Object.assign(world, change);
  const bench = new Bench();
  await bench.list.load();
  expect(bench.recipes.hasReady(tab)).toBe(isLit);
});

it('the automatic choice takes the weakest of the bag, and says when there are too few', async () => {
  const bench = new Bench();
  await bench.open(better);
  world.bag = [...world.bag, [4, helmet, 1, 5]];
  bench.fill();
  expect(bench.pieces.places.map((piece) => piece?.id)).toEqual([4, 1, 2]);
  world.bag = world.bag.slice(2);
  bench.fill();
  expect(bench.pieces.chosen.map(({ id }) => id)).toEqual([4, 3]);
  expect(said).toHaveBeenCalledExactlyOnceWith(String(Language.COM_LACKMATERIAL));
});

it('the automatic choice leaves it to the player whose weapon goes', async () => {
  Object.assign(world, { wearers: [7], ...someOre(2) });
  const bench = new Bench();
  await bench.open(longBlade);
  bench.fill();
  expect([bench.pieces.chosen, bench.openPicker.mock.calls.length]).toEqual([[], 1]);
  expect(said).not.toHaveBeenCalled();
});

it('what lies on the bench is not offered again', async () => {
  const bench = new Bench();
  await bench.open(better);
  bench.pieces.put(2, 0);
  bench.showSelectedUI(1);
  expect(bench.candidates.map(({ id }) => id)).toEqual([3, 1]);
});

const manyThings = Array.from({ length: 197 }, (_, i) => [200 + i, 60, 1, 0] as const);
it.each<[string, boolean, () => Partial<World>, number]>([
  ['a place is free', false, () => ({}), Language.COM_LACKMATERIAL],
  ['money is short', true, () => ({ money: 1 }), Language.COM_LACKCOINS],
  ['the bag is full', true, () => ({ bag: [...world.bag, ...manyThings] }), Language.COM_OVER_BAG],
])('nothing is asked for when %s', async (_, isFilled, change, words) => {
  const bench = new Bench();
  await bench.open(better);
  if (isFilled) bench.fill();
  Object.assign(world, change());
  expect(await bench.make()).toBeUndefined();
  expect(said).toHaveBeenCalledExactlyOnceWith(String(words));
  expect(sent).not.toHaveBeenCalled();
});

it('a worn piece is taken off the hero who was chosen, and goes by the name that it has in the bag', async () => {
  Object.assign(world, { wearers: [7, 8], answer: reply(), ...someOre(2) });
  unWear.mockResolvedValue({ ok: true, data: { eid: 77 } });
  const bench = new Bench();
  await bench.open(longBlade);
  expect(bench.candidates.map(({ worn }) => worn?.hid)).toEqual([8, 7]);
  bench.pieces.put(107, 0);
  await bench.make();
  expect(unWear).toHaveBeenCalledExactlyOnceWith(6, 7);
  expect(sent).toHaveBeenCalledWith({ tar_item_id: longBlade, item_id_list: [blade], goods_id: 77 });
  unWear.mockResolvedValue({ ok: false });
  bench.pieces.put(107, 0);
  expect(await bench.make()).toBeUndefined();
  expect(sent).toHaveBeenCalledTimes(1);
});

it.each([
  ['a success', reply(), 0, better],
  ['bad luck', reply({ res: { result: 25002, param: [] } }), 0, undefined],
  ['silence', undefined, 3, undefined],
])('after %s the bench holds what is left to try', async (_, answer, left, made) => {
  world.answer = answer;
  const bench = new Bench();
  await bench.open(better);
  bench.fill();
  const { ok } = (await bench.make()) ?? {};
  expect([ok, bench.pieces.chosen.length, bench.made?.item]).toEqual([made !== undefined, left, made]);
  expect(sent).toHaveBeenCalledWith({ tar_item_id: better, item_id_list: [helmet, helmet, helmet] });
});
