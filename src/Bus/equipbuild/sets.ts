import type { Pairs } from '#src/Its/Goods';
import type { IT_itemequipsuitattribute } from '#tables';
import { fightPower } from '../Common/growth/fightPower';
import type { ConfigTables } from '../Store/ConfigTables';
import type { SuitPiece } from './suits';

/** Parts whose pieces make a set once they are of one level. */
export const groups = {
  armour: { name: '防具套装', parts: [2, 3, 4, 8, 5] },
  jewellery: { name: '首饰套装', parts: [9, 10, 11] },
  weapons: { name: '武器套装', parts: [6, 12] },
} as const;
export type Group = (typeof groups)[keyof typeof groups];

export const groupOf = (part: number): Group | undefined =>
  Object.values(groups).find(({ parts }) => parts.some((one) => one === part));

/** How many pieces of a group are of exactly that level. */
export function countAt(pieces: readonly SuitPiece[], { parts }: Group, level: number): number {
  const levelOf = (part: number) => pieces.find((piece) => piece.part === part)?.level ?? 0;
  return parts.filter((part) => levelOf(part) === level).length;
}

/** What so many pieces of a set add to it. */
export interface Tier {
  readonly count: number;
  readonly gives: Pairs;
}

export function tiersOf(set: IT_itemequipsuitattribute): Tier[] {
  const gives = [set.attribute1, set.attribute2, set.attribute3, set.attribute4];
  return set.activate.map((count, i) => ({ count, gives: gives[i] ?? [] }));
}

/** What a set adds to attributes in 1/10000, by the number of its pieces. */
export const sharesOf = (set: IT_itemequipsuitattribute) =>
  [
    ['防具生命 +', set.armor_hp_add],
    ['防具防御 +', set.armor_defense_add],
    ['武器攻击 +', set.weapon_att_add],
    ['饰品攻击 +', set.ornament_att_add],
    ['基因攻击 +', set.gene_att_add],
  ] as const;

/** The sets that pieces make, with how many of each there are. */
function setsOf({ table }: ConfigTables, pieces: readonly SuitPiece[]) {
  const made = pieces.filter(({ level }) => level > 0);
  return [...new Set(made.map(({ set }) => set))].flatMap((id) => {
    const set = table.cfg_itemequipsuitattribute.rows.get(String(id));
    return set ? [{ set, count: made.filter((piece) => set.parts.includes(piece.id)).length }] : [];
  });
}

/**
 * What pieces give their hero: they do it by their sets alone. The n-th best piece of a group wakes the tier of n pieces
 * at its own level; the best two may leave the others to a set of their own, if that is more. So no step makes a hero
 * weaker.
 */
export const gainsOf = (tables: ConfigTables, pieces: readonly SuitPiece[]): Pairs =>
  Object.values(groups).flatMap(({ parts }) => {
    const best = pieces
      .filter(({ part }) => parts.some((one) => one === part))
      .sort((a, b) => b.level - a.level);
    const one = wokenBy(tables, best);
    const two = [...wokenBy(tables, best.slice(0, 2)), ...wokenBy(tables, best.slice(2))];
    return fightPower(two) > fightPower(one) ? two : one;
  });

const wokenBy = ({ table }: ConfigTables, pieces: readonly SuitPiece[]): Pairs =>
  pieces.flatMap(({ set }, i) => {
    const row = table.cfg_itemequipsuitattribute.rows.get(String(set));
    return row ? tiersOf(row).flatMap(({ count, gives }) => (count === i + 1 ? gives : [])) : [];
  });

const sumOf = (pairs: Pairs): number => pairs.reduce((sum, [, value]) => sum + value, 0);

/**
 * What a suit is worth. A set counts with the tiers that its pieces reach, and with the shares that name their number.
 */
export function getSuitScore(tables: ConfigTables, pieces: readonly SuitPiece[]): number {
  const counted = setsOf(tables, pieces).flatMap(({ set, count }): Pairs => {
    const tiers = tiersOf(set);
    const last = tiers.findLastIndex((tier) => tier.count <= count);
    const shares = sharesOf(set).map(([, share]) => share?.find(([number]) => number === count));
    const gives = tiers.slice(0, last + 1).flatMap((tier) => tier.gives);
    return [...gives, ...shares.filter((pair) => pair !== undefined)];
  });
  return sumOf(counted);
}
