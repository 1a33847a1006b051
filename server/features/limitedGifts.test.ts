import { afterEach, expect, it, vi } from 'vitest';
import { startGame } from '../../test/testGame';
import { giftEnds, giftsFor } from '../common/limitedGifts';
import { mountOf } from '../common/mounts';
import { give, owned } from '../common/purse';
import { readTables } from '../common/tables';
import { ErrorCode } from '../game/ErrorCode';

afterEach(() => void vi.useRealTimers());

const st = readTables();
const noon = new Date(2026, 5, 1, 12);
const aDay = 86_400_000;

/** A player with one hero; `grow` brings him to another level. */
function start(grade: number) {
  vi.useFakeTimers({ toFake: ['Date'], now: noon });
  const client = startGame({ heroes: [{ id: 1, hero_id: 1, grade }] }, { st });
  return {
    client,
    grow: (grade: number) =>
      client.game.change(() => {
        for (const hero of client.player.heroes) hero.grade = grade;
      }),
    order: (product_id: number) => client.ask(10420001, { product_id }),
    /** The gifts that he was last told of. */
    gifts: () => client.told.findLast(({ id }) => id === 10550001)?.message,
  };
}

const listOf = (...ids: number[]) => ({ gift_package: ids.map((id) => ({ id })) });

it('a success brings a gift for a day, once; one that lies back brings none', () => {
  const { client, grow, gifts, order } = start(40);
  grow(59);
  expect(gifts()).toBeUndefined();
  grow(60);
  expect(gifts()).toEqual(listOf(102, 103));
  order(102);
  expect(gifts()).toEqual(listOf(103));
  const [[item = 0, count = 0] = []] = st.getTimeLimlitedGift(102)?.gift_content ?? [];
  expect(owned(client.player, item)).toBeGreaterThanOrEqual(count);
  expect([client.player.vip_grade, client.player.vip_exp]).toEqual([1, 0]);
  expect(() => order(102)).toThrow(`${ErrorCode.OFFER_GONE}`);

  vi.setSystemTime(noon.getTime() + aDay);
  client.game.beat();
  expect(gifts()).toEqual(listOf());
  expect(() => order(103)).toThrow(`${ErrorCode.OFFER_GONE}`);
  grow(59);
  grow(60);
  expect(gifts()).toEqual(listOf());
});

it('offers no key to a mount that runs already, or to which another key lies in the bag', () => {
  const gifts = [...st.table.cfg_timeLimlitedGift.rows.values()];
  const gift = gifts.find(({ gift_content }) => gift_content.some(([item]) => mountOf(st, item)));
  const [key = 0] = gift?.gift_content.flatMap(([item]) => (mountOf(st, item) ? [item] : [])) ?? [];
  const { client } = start(40);
  const isOffered = () => giftsFor(client).some(({ id }) => id === gift?.id);
  client.game.change(() => {
    giftEnds(client.player)[gift?.id ?? 0] = Date.now();
  });
  expect(isOffered()).toBe(true);
  client.game.change(() => give(client, { items: [[key, 1]] }));
  expect(isOffered()).toBe(false);
  client.ask(10030008, { id: client.player.bag[0]?.id ?? 0, use_num: 1 });
  expect(isOffered()).toBe(false);
});
