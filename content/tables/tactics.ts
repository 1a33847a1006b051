import type { Rows, Written } from '#src/Its/tables';
import { attack, defense, hp } from './kit/attributes';
import { manuals } from './kit/goods';
import { aDay, cost, opensAt, points, worthIn } from './kit/growth';
import { highestLevel } from './kit/promotion';
import { join, series } from './kit/series';

/** What a tactic gives everybody; the rest goes by position. */
const forAll = 0.6;
const positions = 5;
/** Hero levels from one step to the next. */
const every = 2;
/** Steps from one break-through to the next. */
const stretch = 10;

interface Tactic {
  readonly type: number;
  /** Hero level at which it can be paid for. */
  readonly from: number;
  readonly name: string;
  readonly icon: string;
  /** Attribute of everybody, and those of the positions from the first on. */
  readonly raises: number;
  readonly places: readonly number[];
  /** What the squad learns at the first break-through. */
  readonly skill: number;
}

const tactics: readonly Tactic[] = [
  {
    type: 1,
    from: opensAt('tactics'),
    name: '楔形阵',
    icon: 'wedge',
    raises: attack,
    places: [hp, attack, attack, defense, hp],
    skill: 1911,
  },
  {
    type: 2,
    from: 39,
    name: '环形阵',
    icon: 'circle',
    raises: hp,
    places: [defense, hp, attack, hp, defense],
    skill: 1912,
  },
  {
    type: 3,
    from: 54,
    name: '雁形阵',
    icon: 'wings',
    raises: defense,
    places: [attack, defense, hp, defense, attack],
    skill: 1913,
  },
];

const opening = tactics[0]?.from ?? 0;
const manualsFor = (from: number, to: number) => cost(aDay[manuals] ?? 0, from, to);

/** The levels of a tactic. A later one begins where the first one is by then, and costs as much to get there. */
function levelsOf({ type, from, name, icon, raises, places, skill }: Tactic) {
  const first = 1000 * type + 1;
  return series(first, first + Math.floor((highestLevel - from) / every), (id): Written<'cfg_tactics'> => {
    const n = id - first;
    const level = from + every * n;
    /** Level of the tactic at which a position was raised last: one after the other has its turn. */
    const turnOf = (place: number) => n - ((n - place + positions) % positions);
    return {
      type,
      name,
      icon: `uiRes/tactics/${icon}.png`,
      lv: n + 1,
      break: n > 0 && n % stretch === 0 ? 1 : 0,
      stuff: [[manuals, n > 0 ? manualsFor(level - every, level) : manualsFor(opening, from)]],
      attribute_all: [worthIn(raises, forAll * points('tactics', level))],
      attribute_add: places.flatMap((attribute, place): [number, number, number][] => {
        const turn = turnOf(place);
        const worth = (1 - forAll) * points('tactics', from + every * turn);
        return turn < 0 ? [] : [[place + 1, ...worthIn(attribute, worth)]];
      }),
      ...(n >= stretch && { all_skill: [skill] }),
    };
  });
}

/** What a squad in the right order is worth beyond its numbers. */
const drill = (name: string, icon: string, desc: string, attribute: number): Written<'cfg_skillV2'> => ({
  name,
  icon: `uiRes/tactics/${icon}.png`,
  desc,
  skill_type: 2,
  priority: 1,
  cd: 0,
  gcd: 0,
  skill_distance: 0,
  target_type: 13,
  permanent_attribute: [[attribute, 200]],
});

export default {
  cfg_tactics: join(tactics.map(levelsOf)),
  cfg_skillV2: {
    1911: drill('齐射', 'volley', '一起开火，全队攻击提升2%。', 12003),
    1912: drill('背靠背', 'back_to_back', '身后有人，全队生命提升2%。', 12001),
    1913: drill('交替掩护', 'cover', '一个走，一个看，全队防御提升2%。', 12004),
  },
} satisfies Rows;
