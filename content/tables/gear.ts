import type { Rows, Written } from '#src/Its/tables';
import { armourModel, armourSkills } from './kit/armour';
import { allDamage, allProtection, hp, violent, ward } from './kit/attributes';
import { firstMecha, mecha, type Part, parts, tierName } from './kit/gearParts';
import { gold, rods } from './kit/goods';
import { coins, gear, gearItem, points, tierLevel, tiers, worth, worthIn } from './kit/growth';
import { type ItemPlan, items } from './kit/items';
import { list } from './kit/list';
import { qualitiesOf } from './kit/recipes';
import { regions } from './kit/road/regions';

interface Piece {
  readonly tier: number;
  readonly rare: number;
  readonly part: Part;
}

/** First words of the names, by quality from 1 on. */
const series = ['制式', '巡逻', '哨兵', '黎明', '坠星', '穹顶'];
/** What some blades and pistols go by. */
const nicknames = ['敲门', '回礼', '加班', '还债', '守夜', '拦路'];
/** Orange and red pieces with names of their own. */
const ownNames = new Map([
  [gearItem(1, 4, 6), '裂锋长刀'],
  ...nicknames.flatMap((name, i): [number, string][] => [
    [gearItem(i + 2, 4, 12), `${name}手枪`],
    [gearItem(i + 8, 5, 6), `${name}长刀`],
  ]),
]);

const nameOf = ({ tier, rare, part }: Piece) =>
  ownNames.get(gearItem(tier, rare, part.position)) ??
  series[rare - 1] + part.name + (tier > 1 ? `·${tierName(tier)}` : '');

/** Tiers with which gear changes its looks, and armour. */
const newLooks = [5, 9];
const newArmour = [9, 12];
const lookOf = ({ tier, part }: Piece) =>
  (part.position === mecha ? newArmour : newLooks).filter((first) => tier >= first).length;
const iconOf = (piece: Piece) => piece.part.icon + (lookOf(piece) ? `_${lookOf(piece) + 1}` : '');

/** Nobody finds armour: each hero's grows at the workbench. */
const accessTo = ({ tier, rare, part }: Piece) =>
  [
    part.position !== mecha && rare <= 5 && `${regions[tier - 1]?.name}挂机`,
    part.position !== mecha && rare >= 3 && rare <= 5 && '击败首领',
    (part.position === mecha || rare >= 4) && part.made,
  ]
    .filter(Boolean)
    .join();

/** Ten pieces of his tier fill what a hero's ways to grow leave; a quality more is a tenth more, and at least 1. */
function baseOf({ tier, rare, part }: Piece): [number, number][] {
  const level = 8 * tier - 3;
  const quality = 0.7 + 0.1 * rare;
  if (!part.raises) return worth(0.6 * points('mecha', level) * quality);
  const [raised, value] = worthIn(part.raises, (gear(level) / 10) * quality);
  const [[, below = 0] = []] = rare > 1 ? baseOf({ tier, rare: rare - 1, part }) : [];
  return [[raised, Math.max(value, below + 1)]];
}

/** What the workbench makes of a piece. */
function betterOf({ tier, rare, part }: Piece): number | undefined {
  const isMade = part.made === '合成' && qualitiesOf(part).some((quality) => quality === rare + 1);
  return isMade ? gearItem(tier, rare + 1, part.position) : undefined;
}

const item = (piece: Piece): ItemPlan => ({
  name: nameOf(piece),
  type: 2,
  rare: piece.rare,
  icon: iconOf(piece),
  des1: piece.part.lines[piece.rare - 1],
  access: accessTo(piece),
  // what took long to get isn't sold by a slip: the furnace takes it, once no hero would wear it
  price: piece.rare < 3 ? [gold, coins(piece.rare / 2, tierLevel(piece.tier))] : undefined,
  choose: 1,
  put_entrepot: 1,
  show: 1,
  compose_ui: betterOf(piece),
});

const equipment = (piece: Piece): Written<'cfg_itemequip'> => ({
  name: nameOf(piece),
  parts: piece.part.position,
  rare: piece.rare,
  equip_lvl: tierLevel(piece.tier),
  base_attribute: baseOf(piece),
  ...(piece.rare > 3 && {
    high_attribute: list([violent, 100], [ward, 100], [allDamage, 50], [allProtection, 50]),
    high_num: piece.rare - 3,
  }),
  melting: 10 * piece.rare * piece.tier,
  ...(piece.part.position === mecha && { mode: armourModel(lookOf(piece), piece.rare) }),
});

/** A refining adds 1 to 3 % of the health that armour can take; half of all wakes its skill. */
function refining(piece: Piece): Written<'cfg_itemequiprefine'> {
  const { tier, rare } = piece;
  const [id, most] = worthIn(hp, 0.4 * points('mecha', 8 * tier - 3) * (0.7 + 0.1 * rare));
  return {
    refine: [[id, Math.ceil(most / 100), Math.ceil((3 * most) / 100)]],
    refine_limit: [[id, most]],
    activation: [[5000, armourSkills[lookOf(piece)] ?? 0]],
    item: [[rods, 1]],
  };
}

const pieces = new Map<number, Piece>();
for (let tier = 1; tier <= tiers; tier++) {
  for (let rare = 1; rare <= series.length; rare++) {
    for (const part of parts) {
      if (part.position === mecha && tier < firstMecha) continue;
      pieces.set(gearItem(tier, rare, part.position), { tier, rare, part });
    }
  }
}
const armour = [...pieces].filter(([, { part }]) => part.position === mecha);

const rows = <Row>(of: Iterable<[number, Piece]>, row: (piece: Piece) => Row) =>
  Object.fromEntries([...of].map(([id, piece]) => [id, row(piece)]));

export default {
  cfg_item: items(rows(pieces, item)),
  cfg_itemequip: rows(pieces, equipment),
  cfg_itemequiprefine: rows(armour, refining),
} satisfies Rows;
