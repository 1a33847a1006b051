import { expect, it } from 'vitest';
import type { vorlane_pt } from '#messages';
import prizes from '../../../content/tables/huntPrizes';
import { alloy, diamonds, huntTicket } from '../../../content/tables/kit/goods';
import { smallStore } from '../../../test/smallStore';
import { startGame } from '../../../test/testGame';
import { orderCampaign } from '../../common/campaigns';
import { owned } from '../../common/purse';
import { ErrorCode } from '../../game/ErrorCode';
import campaigns from '../campaigns';
import hunt from '.';

const { cfg_treasurefever, cfg_treasureshop } = prizes;
const rows = Object.values(cfg_treasurefever);
const things = [huntTicket, ...rows.map(({ reward }) => reward[0])];

/** A hunt that has just begun, for somebody with so many tickets. */
function start(tickets: number, room = 200) {
  const st = smallStore({
    cfg_item: Object.fromEntries([diamonds, alloy, ...things].map((id) => [id, {}])),
    cfg_instanceplot: { 200001: {} },
    cfg_general: { 1: { value: room }, 8: { value: 100 } },
    cfg_treasurefever,
    cfg_treasureshop,
  });
  const bag = [{ id: 1, base_id: huntTicket, num: tickets }];
  const client = startGame(
    { heroes: [{ id: 1, hero_id: 1, grade: 31 }], bag, assets: { [diamonds]: 1000 } },
    { st, features: [campaigns, hunt] },
  );
  const { game, player } = client;
  const order = (isOpen: boolean): void => {
    game.change(() => orderCampaign(game, 10, isOpen));
    game.beat();
  };
  order(true);
  return {
    player,
    order,
    /** As the client knows it a second later. */
    state: (): Partial<vorlane_pt.Sc_10500001> => {
      game.beat();
      return client.heard(10500001) ?? {};
    },
    begin: (layer: number, chosen = choiceOf(layer)) =>
      client.ask<10500002>(10500002, {
        top_prize: { layer, location_list: chosen.map((type_id, place) => ({ place, type_id })) },
      }),
    exchange: (layer: number, place: number, type_id: number) =>
      client.ask(10500003, { layer, place, type_id }),
    open: (layer: number, place: number) => client.ask(10500004, { layer, place }),
    buy: (table_id: number) => client.ask(10500005, { table_id }),
    tickets: () => owned(player, huntTicket),
  };
}

const itemsOf = (layer: number, kind: number): number[] =>
  rows.filter(({ lv, type }) => lv === layer && type === kind).map(({ reward }) => reward[0]);

/** A grand prize and three others. */
const choiceOf = (layer: number): number[] => [
  ...itemsOf(layer, 1).slice(0, 1),
  ...itemsOf(layer, 2).slice(0, 3),
];

const hatches = Array.from({ length: 24 }, (_, place) => place);
const refused = (code: number) => String(code);

it('hides what was chosen among the rest, on one layer after the other', () => {
  const { begin, open, state, tickets, player } = start(48);
  expect(() => begin(2)).toThrow(refused(ErrorCode.NOT_DUE));
  for (const layer of [1, 2]) {
    const chosen = choiceOf(layer);
    expect(begin(layer)?.top_prize?.location_list?.map(({ type_id }) => type_id)).toEqual(chosen);
    // whoever asks again gets his first choice
    expect(begin(layer, chosen.toReversed())?.top_prize?.location_list?.[0]?.type_id).toBe(chosen[0]);
    const found = hatches.map((place) => open(layer, place)?.type_id);
    expect(found.toSorted()).toEqual([...chosen, ...itemsOf(layer, 3)].toSorted());
    expect(open(layer, 5)?.type_id).toBe(found[5]);
    expect(
      state()
        .extract?.at(-1)
        ?.location_list?.map(({ type_id }) => type_id),
    ).toEqual(found);
  }
  expect(tickets()).toBe(0);
  expect(player.bag.length).toBeGreaterThan(0);
  expect(() => open(2, 24)).toThrow(refused(ErrorCode.BAD_REQUEST));
});

it('lets a top prize be exchanged until it is found', () => {
  const { begin, open, exchange, state } = start(24);
  const [grand, other = 0] = itemsOf(1, 1);
  begin(1);
  exchange(1, 0, other);
  expect(state().top_prize?.[0]?.location_list?.[0]).toMatchObject({ place: 0, type_id: other });
  const [first = 0, second = 0] = itemsOf(1, 2);
  for (const item of [second, other, alloy]) {
    expect(() => exchange(1, 1, item)).toThrow(refused(ErrorCode.BAD_REQUEST));
  }
  const found = hatches.map((place) => open(1, place)?.type_id);
  expect(found).toContain(other);
  expect(found).not.toContain(grand);
  expect(found).toContain(first);
  expect(() => exchange(1, 0, grand ?? 0)).toThrow(refused(ErrorCode.BAD_REQUEST));
});

it('takes nothing for a hatch that stays closed', () => {
  const without = start(1);
  without.begin(1);
  without.open(1, 0);
  expect(() => without.open(1, 1)).toThrow(refused(ErrorCode.NO_HUNT_TICKET));

  const full = start(30, 0);
  full.begin(1);
  const isFull = hatches.some((place) => {
    const before = full.tickets();
    try {
      full.open(1, place);
      return false;
    } catch (error) {
      expect(error).toMatchObject({ code: ErrorCode.BAG_FULL });
      expect(full.tickets()).toBe(before);
      return true;
    }
  });
  expect(isFull).toBe(true);
});

it('begins anew with each run', () => {
  const { begin, open, buy, order, state } = start(2);
  begin(1);
  open(1, 3);
  expect(buy(2)).toMatchObject({ table_id: 2, residual: 0 });
  expect(() => buy(2)).toThrow(refused(ErrorCode.NO_PURCHASE_LEFT));
  expect(state()).toMatchObject({ top_prize: [{}], extract: [{}], mall_list: [{ base_id: 2, num: 1 }] });
  order(false);
  for (const act of [() => begin(1), () => open(1, 4), () => buy(1)]) {
    expect(act).toThrow(refused(ErrorCode.CAMPAIGN_OVER));
  }
  order(true);
  expect(state()).toMatchObject({ top_prize: [], extract: [], mall_list: [] });
});
