/*
 * Holds the finished tables against the curve in growth.ts, so that a change to one feature cannot
 * quietly upset the balance. `powerOf` turns attributes into points and is the common measure:
 * first for the sum of what a hero has at a level, then for the single steps of each ladder. The
 * last test leaves power aside and looks at the stages, whose bosses must exist and whose chapter
 * ends must not get easier.
 */
import { expect, it } from 'vitest';
import bloodlines from '../bloodlines';
import drones from '../drones';
import energyStones from '../energyStones';
import equipment from '../equipment';
import gear from '../gear';
import genes from '../genes';
import guild from '../guild';
import heroes from '../heroes';
import levels from '../levels';
import mounts from '../mounts';
import refits from '../refits';
import soulMachines from '../soulMachines';
import stages from '../stages';
import suits from '../suits';
import tactics from '../tactics';
import { attack, baseAttack, baseDefense, baseHp, defense, hp } from './attributes';
import { gearPlaces } from './gearParts';
import { gearItem, points, strength, tierOf, type Way, ways } from './growth';

type Pairs = readonly (readonly [attribute: number, value: number])[];
type Table<Row> = { readonly [id: number]: Row };

/** What an attribute adds to fight power. */
const weight = new Map([
  [baseHp, 1],
  [hp, 1],
  ...[baseAttack, attack, baseDefense, defense].map((id): [number, number] => [id, 10]),
]);
/**
 * Attributes without a weight, such as true damage, count as 0, and so does a missing list. The
 * weights undo `worth`: 2900 points become 1200 health, 120 attack and 50 defence, which add up to
 * 1200 + 1200 + 500 = 2900 again.
 */
const powerOf = (pairs: Pairs = []) =>
  pairs.reduce((sum, [id, value]) => sum + value * (weight.get(id) ?? 0), 0);

/** The row of a ladder that is due at a level, when the first is due at `from`. */
const due = <Row>(rows: Table<Row>, level: number, from: number, every: number, first = 0) =>
  rows[first + Math.floor((level - from) / every)];

it.each([10, 21, 37, 61, 85, 100])('a hero of level %i has the strength that his level asks for', (level) => {
  // A full set of quality 3 in the best tier for the level: at level 37 that is tier 5, so the
  // helmet is item 405302. A piece that is not in the table adds nothing and pulls the sum down.
  const worn = gearPlaces.map((position) =>
    powerOf(gear.cfg_itemequip[gearItem(tierOf(level), 3, position)]?.base_attribute),
  );
  // Three ladders share the table, with first rows at 1000, 2000 and 3000. A row counts once for
  // each of its parts. At level 10 the first ladder is at row 1000 + floor(9 / 3) = 1003.
  const strengthened = [1, 2, 3].map((type) => {
    const row = due(equipment.cfg_itemequipstrengthen, level, 1, 3, 1000 * type);
    return (row?.parts.length ?? 0) * powerOf(row?.attribute);
  });
  // These ways are read from their tables below; `points` would count them a second time.
  const counted: string[] = ['strengthen', 'rank', 'melting'];
  // The remaining ways enter with the points that growth.ts plans for them, not with what their
  // tables give. Ways that are still closed add 0, which is true of all of them at level 10.
  const others = Object.keys(ways).filter((way): way is Way => !counted.includes(way));
  const power = [
    powerOf(heroes.cfg_hero[1].attribute),
    powerOf(levels.cfg_herolvl[level]?.attribute),
    powerOf(due(levels.cfg_heroMilitaryrank, level, 10, 10, 1)?.attribute),
    powerOf(due(equipment.cfg_melting, level, 6, 2, 1)?.attribute_melting),
    ...worn,
    ...strengthened,
    ...others.map((way) => points(way, level)),
  ].reduce((sum, part) => sum + part);
  // At level 10 the strength is about 7705, so the sum has to lie between some 6935 and 8861.
  expect(power / strength(level)).toBeGreaterThan(0.9);
  expect(power / strength(level)).toBeLessThan(1.15);
});

/**
 * Integer keys come out in ascending order, so steps are compared by id, however the table was put
 * together.
 */
const steps = (rows: Table<{ gives: Pairs; price: number }>) => Object.values(rows);
const mapped = <Row>(rows: Table<Row>, read: (row: Row) => { gives: Pairs; price: number }) =>
  steps(Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, read(row)])));

// Drones and research subjects are split up first, so that the last row of one is not compared
// with the first of the next. The second subject, for instance, takes rows 48 to 95. Other slices
// end at a fixed row, and rows after it are not compared.
it.each([
  ['genes', mapped(genes.cfg_genelv, (row) => ({ gives: row.attribute, price: row.cost_item[0]?.[1] ?? 0 }))],
  [
    'tactics',
    mapped(tactics.cfg_tactics, (row) => ({ gives: row.attribute_all, price: row.stuff[0]?.[1] ?? 0 })).slice(
      0,
      49,
    ),
  ],
  [
    'driving',
    mapped(mounts.cfg_rideLv, (row) => ({
      gives: row.ride_lv_attribute,
      price: row.item_cost[0]?.[1] ?? 0,
    })),
  ],
  [
    'refits',
    mapped(refits.cfg_rideRefit, (row) => ({
      gives: row.attribute,
      price: row.item_cost[0]?.[1] ?? 0,
    })).slice(0, 61),
  ],
  [
    'the first bloodline',
    mapped(bloodlines.cfg_bloodstrengthen, (row) => ({
      gives: row.attributes,
      price: row.cost[0]?.[1] ?? 0,
    })).slice(0, 44),
  ],
  ...[1, 2, 3].map((drone): [string, { gives: Pairs; price: number }[]] => [
    `drone ${drone}`,
    Object.values(drones.cfg_uavstrength)
      .filter(({ uav_id }) => uav_id === drone)
      .map(({ attributes, limit }) => ({ gives: attributes, price: limit })),
  ]),
  [
    'a soul machine',
    mapped(soulMachines.cfg_soulmachinestrengthen, (row) => ({
      gives: row.attributes,
      price: row.exp,
    })).slice(0, 23),
  ],
  [
    'stones',
    mapped(energyStones.cfg_energystoneStrengthen, (row) => ({
      gives: row.attribute,
      price: row.cost[0]?.[1] ?? 0,
    })),
  ],
  [
    'a general piece',
    mapped(suits.cfg_itemequipsuitstage, (row) => ({
      gives: suits.cfg_itemequipsuitattribute[row.suit_attribute]?.attribute1 ?? [],
      price: row.suit_item?.[0]?.[1] ?? 0,
    })).slice(0, 8),
  ],
  [
    'an elite piece',
    mapped(suits.cfg_itemequipsuitintensify, (row) => ({
      gives: suits.cfg_itemequipsuitattribute[row.suit_attribute]?.attribute1 ?? [],
      price: row.intensify_item?.[0]?.[1] ?? 0,
    })).slice(0, 8),
  ],
  ...[0, 1, 2, 3].map((subject): [string, { gives: Pairs; price: number }[]] => [
    `research ${subject + 1}`,
    mapped(guild.cfg_sectTechnologyAtt, (row) => ({
      gives: row.attribute ?? [],
      price: row.contribution_cost?.[0]?.[1] ?? 0,
    })).slice(48 * subject, 48 * (subject + 1)),
  ]),
])('each step of %s gives more and costs no less than the one before', (_, rows) => {
  for (const [i, { gives, price }] of rows.entries()) {
    const before = rows[i - 1];
    if (!before) continue;
    // Strictly more, so a step whose gain is rounded away fails here. Prices may repeat, since
    // `cost` rounds to whole numbers and never goes below 1.
    expect(powerOf(gives)).toBeGreaterThan(powerOf(before.gives));
    expect(price).toBeGreaterThanOrEqual(before.price);
  }
});

it('every stage has its enemies, and the bosses at the end of the chapters grow', () => {
  const bosses = Object.values(stages.cfg_instanceplot).map(({ section, boss }) => {
    const rows = boss.map(([id]) => stages.cfg_monster[id]);
    expect(rows).not.toContain(undefined);
    // The first attribute of the first boss is taken for his health, which relies on `enemy` and
    // `sharedBoss` putting health first.
    return section === 10 ? (rows[0]?.mon_attribute?.[0]?.[1] ?? 0) : undefined;
  });
  const walls = bosses.filter((health) => health !== undefined);
  // One for each chapter, as many as there are tiers of gear.
  expect(walls).toHaveLength(13);
  // Sorting works in place, so it needs a copy; otherwise the list would be compared with itself.
  // Without the comparator, numbers would be sorted as text.
  expect(walls).toEqual([...walls].sort((a, b) => a - b));
});
