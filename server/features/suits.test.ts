import { beforeEach, expect, it } from 'vitest';
import { fightPower } from '#src/Bus/Common/growth/fightPower';
import { gainsOf, getSuitScore } from '#src/Bus/equipbuild/sets';
import { type Suit, suits } from '#src/Bus/equipbuild/suits';
import type { Pairs } from '#src/Its/Goods';
import { crystals, gears } from '../../content/tables/kit/goods';
import { startGame, type TestClient } from '../../test/testGame';
import { strengthOf } from '../common/strength';
import { readTables } from '../common/tables';

const st = readTables();
const plenty = 9999;

let client: TestClient;

beforeEach(() => {
  const heroes = [1, 2].map((id) => ({ id, hero_id: id, hero_name: '', grade: 41 }));
  const bag = [gears, crystals].map((base_id, i) => ({ id: i + 1, base_id, num: plenty }));
  client = startGame({ heroes, bag }, { st });
});

const owned = () =>
  [gears, crystals].map((item) => client.player.bag.find((one) => one.base_id === item)?.num);
const heldBy = (hero: number, suit: Suit): number[] => {
  const { list = [] } = client.ask(10210001, { id: 0 }) ?? {};
  return (list.find(({ hero_id }) => hero_id === hero)?.[suits[suit].held] ?? []).map(Number);
};
const raise = (suit: Suit, parts: number, hero_id = 1) => client.ask(suits[suit].upgrade, { hero_id, parts });
const split = (suit: Suit, parts: number) => client.ask(suits[suit].split, { hero_id: 1, parts });

it('both suits climb piece by piece, give what their sets promise, and give back all that they have cost', () => {
  const attack = () => {
    const [hero] = client.player.heroes;
    return hero ? (strengthOf(client.game, client.player, hero).attributes.get(11009) ?? 0) : 0;
  };
  const promised = () => {
    const pieces = (['general', 'elite'] as const).map((suit) =>
      heldBy(1, suit).flatMap((id) => suits[suit].piece(st, id) ?? []),
    );
    const gains: Pairs = pieces.flatMap((some) => gainsOf(st, some));
    return gains.reduce((sum, [id, value]) => sum + (id === 11011 ? value : 0), 0);
  };
  const before = attack();
  for (const suit of ['general', 'elite'] as const) {
    for (let level = 0; level < 2; level++) {
      for (const id of heldBy(1, suit)) {
        expect(raise(suit, id)).toMatchObject({ hero_id: 1, parts: id + 1 });
        expect(attack() - before).toBe(promised());
      }
    }
  }
  expect(attack()).toBeGreaterThan(before);
  expect(Math.max(...heldBy(2, 'general').map((id) => id % 100))).toBe(0);

  for (const suit of ['elite', 'general'] as const) {
    for (const id of heldBy(1, suit)) split(suit, id);
  }
  expect([owned(), attack()]).toEqual([[plenty, plenty], before]);
});

it('a piece is raised from the row on which it stands, and an elite one behind the general one of its part', () => {
  const [general = 0] = heldBy(1, 'general');
  const [elite = 0] = heldBy(1, 'elite');
  expect(() => raise('elite', elite)).toThrow(/^refused with 26001/);
  expect(() => split('general', general)).toThrow(/^refused/);
  raise('general', general);
  raise('elite', elite);
  // as a double tap does
  expect(() => raise('general', general)).toThrow(/^refused/);
  expect(() => raise('general', general, 3)).toThrow(/^refused/);
  expect(owned()).toEqual([plenty - 1, plenty - 1]);

  expect(() => split('general', general + 1)).toThrow(/^refused with 26002/);
  split('elite', elite + 1);
  split('general', general + 1);
  expect(owned()).toEqual([plenty, plenty]);
});

it.each(['general', 'elite'] as const)('no step of the %s suit makes a hero weaker', (suit) => {
  const parts = [2, 3, 4, 8, 5];
  const unmade = suits[suit].unmade(st);
  const power = (levels: readonly number[]) => {
    const pieces = unmade.flatMap(({ id, part }) => {
      const level = levels[parts.indexOf(part)];
      return level ? (suits[suit].piece(st, id + level) ?? []) : [];
    });
    return fightPower(gainsOf(st, pieces));
  };
  const losses = armours().flatMap((levels) => {
    const before = power(levels);
    const steps = levels
      .map((level, i) => levels.with(i, level + 1))
      .filter((next) => Math.max(...next) <= 8);
    return steps.filter((next) => power(next) < before).map((next) => [levels, next]);
  });
  expect(losses).toEqual([]);
  expect(power([2, 2, 2, 2, 2])).toBeGreaterThan(power([1, 1, 1, 1, 1]));
});

/** All levels that five pieces can have together, whichever has which. */
const armours = (pieces = 5, highest = 8): number[][] =>
  pieces === 0
    ? [[]]
    : Array.from({ length: highest + 1 }, (_, level) => level).flatMap((level) =>
        armours(pieces - 1, level).map((others) => [level, ...others]),
      );

it('a set counts for the score with the tiers that its pieces reach', () => {
  const unmade = suits.general.unmade(st);
  const armour = [2, 3, 4, 8, 5];
  const scores = armour.map((_, made) =>
    getSuitScore(
      st,
      unmade.flatMap((piece) =>
        armour.indexOf(piece.part) <= made && armour.includes(piece.part)
          ? (suits.general.piece(st, piece.id + 1) ?? [])
          : piece,
      ),
    ),
  );
  const [one, two = 0, three = 0, four, five] = scores;
  expect([one, four]).toEqual([0, three]);
  expect(two).toBeGreaterThan(0);
  expect(three).toBeGreaterThan(two);
  expect(five).toBeGreaterThan(three);
});
