/*
 * Checks when the prize board asks for attention, and how it writes answers into its state.
 * `request` answers at once with a good result plus whatever `reply` holds, so a test sets `reply`
 * before each call to the board. The table has a single row, 60 pieces of `other`, from which an
 * exchange takes its number.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { Told } from '#src/Torv/TorvCore/Net/Told';
import { smallStore } from '../../../../test/smallStore';
import { Board } from './Board';

// The rest of the engine needs a page.
vi.mock('#engine', () => vi.importActual('../../../../engine/time/clocks'));

const [grand, other, plain] = [101, 102, 103];
let tickets = 0;
let reply: object;

beforeEach(() => {
  tickets = 0;
  const request = (_id: number, _data: object, cb: (reply: { data: object }) => void): void =>
    cb({ data: { res: { result: 1 }, ...reply } });
  Object.assign(m, {
    netMgr: { request },
    bag_m: { getBagNumByItemId: () => tickets },
    st: smallStore({ cfg_treasurefever: { 1: { lv: 1, type: 1, reward: [other, 60] } } }),
  });
});

/**
 * Slots 0 to 3 hold items 101, 111, 121 and 131, so the grand prize is in slot 0.
 */
const top = [0, 1, 2, 3].map((place) => ({ place, type_id: grand + 10 * place, number: 1 }));
const layer = (layer: number, location_list: vorlane_pt.Pt_location[]) => ({ layer, location_list });
const find = (type_id: number) => ({ place: 7, type_id, number: 1 });

function boardOf(state?: Partial<vorlane_pt.Sc_10500001>): Board {
  const data = new Told<10500001>();
  // Without a state the value stays unset, which is different from `{}`, a state with no layers in
  // it.
  if (state) data.set(vorlane_pt.Sc_10500001.create(state));
  return new Board(data);
}

it.each([
  { when: 'nothing was told yet', state: undefined, with: 1, has: false },
  { when: 'there is a ticket', state: { top_prize: [layer(1, top)] }, with: 1, has: true },
  { when: 'no layer has begun', state: {}, with: 0, has: true },
  { when: 'all is closed, without a ticket', state: { top_prize: [layer(1, top)] }, with: 0, has: false },
  {
    when: 'the second layer waits for its choice',
    state: { top_prize: [layer(1, top)], extract: [layer(1, [find(grand)])] },
    with: 0,
    has: true,
  },
  {
    when: 'the second layer has begun',
    state: { top_prize: [layer(1, top), layer(2, top)], extract: [layer(1, [find(grand)])] },
    with: 0,
    has: false,
  },
  {
    when: 'nothing is left to open, with a ticket',
    state: { top_prize: [layer(1, top), layer(2, top)], extract: [layer(1, top), layer(2, top)] },
    with: 1,
    has: false,
  },
])('the dot while $when: $has', ({ state, with: owned, has }) => {
  tickets = owned;
  expect(boardOf(state).hasDot).toBe(has);
});

it('keeps what the server answers: choice, exchange, and each find once', async () => {
  const board = boardOf({ top_prize: [layer(1, [])] });
  // Cloned because the board keeps the answered list itself, and the exchange below writes into
  // it; `top` would change for other tests. The new entry counts, not the empty one told before,
  // as the last entry of a layer wins.
  reply = { top_prize: layer(1, structuredClone(top)) };
  await board.begin(1, top);
  expect(board.hasBegun(1)).toBe(true);

  // The answer has no number for the new prize; the 60 expected below comes from the table.
  reply = { layer: 1, place: 0, type_id: other };
  await board.exchange(1, 0, other);
  expect(board.chosen(1)[0]).toEqual({ place: 0, type_id: other, number: 60 });

  // Both answers name place 7. The first creates the entry of the layer, the second finds the
  // place taken and adds nothing.
  for (const type_id of [plain, plain]) {
    reply = { layer: 1, ...find(type_id) };
    await board.open(1, 7);
  }
  expect(board.found(1)).toEqual([find(plain)]);
  // `plain` is no top prize, hence -1; `other` now lies in slot 0.
  expect([plain, other].map((item) => board.rareOf(1, item))).toEqual([-1, 0]);
});
