import { gemFrame, talentLevels } from '#src/Const/talents';
import type { Rows, Written } from '#src/Its/tables';
import { attack, defense, hp } from './kit/attributes';
import { diamonds, resetBook, talentGems } from './kit/goods';
import { opensAt, points, worthIn } from './kit/growth';
import { join, series } from './kit/series';

/** Hero levels by which the pages are full; a fifth of their worth sits in the gems, two a page. */
const pageFull = [47, 77, 107];
const inGems = 0.2;
const gemsOfPage = 2;

/** What a page adds to the pages before it. */
const worthOf = (page: number) =>
  points('talents', pageFull[page] ?? 0) - (page > 0 ? points('talents', pageFull[page - 1] ?? 0) : 0);

/** Talents by their plates: plain ones, those with room for a gem, and those that a page is built around. */
const [plain, socket, key] = [1, gemFrame, 3];

type Talent = readonly [
  place: string,
  before: number,
  frame: number,
  raises: number,
  icon: string,
  name: string,
  says: string,
];

/** Talents page by page, numbered from 1 on; `before` is the number of the one that leads to it. */
const pages: readonly (readonly Talent[])[] = [
  [
    ['1,2', 0, key, hp, 'body', '强健体魄', '先练身子，再练枪。'],
    ['2,1', 1, socket, hp, 'blood', '战地急救', '自己能包的伤，别喊林雾。'],
    ['2,3', 1, plain, defense, 'armor', '重甲训练', '甲重？多穿两天就不重了。'],
    ['3,1', 2, plain, hp, 'lungs', '闭气下潜', '水下三分钟，出来还能骂人。'],
    ['3,3', 3, plain, defense, 'speed', '负重奔袭', '背着队友也得跑得动。'],
    ['4,2', 4, socket, defense, 'shield', '能量护盾', '盾亮着，人就站着。'],
  ],
  [
    ['1,1', 0, key, attack, 'firepower', '火力专精', '打光一箱，再来说会不会。'],
    ['1,3', 0, plain, attack, 'aim', '弱点瞄准', '专打露出来的那一块。'],
    ['2,1', 7, socket, attack, 'rage', '贴身搏击', '枪没子弹，拳头还有。'],
    ['2,3', 8, plain, attack, 'grenade', '投弹手感', '数到二就扔，别数到三。'],
    ['3,2', 9, socket, attack, 'skull', '致命一击', '一下能完的事，别打两下。'],
    ['4,3', 10, key, attack, 'overload', '极限过载', '过热了？那就是热身完了。'],
  ],
  [
    ['1,2', 0, key, hp, 'command', '战场指挥', '嗓门大，也算本事。'],
    ['2,2', 13, socket, attack, 'radio', '短波联络', '听得见，才打得准。'],
    ['2,1', 14, plain, defense, 'scout', '前方侦察', '先看一眼，少躺一天。'],
    ['2,3', 14, plain, hp, 'whistle', '集合哨声', '哨一响，谁也别掉队。'],
    ['3,1', 15, socket, attack, 'flag', '插旗占点', '旗插下去，谁也别想拔。'],
    ['4,3', 16, plain, defense, 'wall', '死守不退', '身后有人，就没有后路。'],
  ],
];

const effects = new Map([
  [hp, '提升生命'],
  [attack, '提升攻击'],
  [defense, '提升防御'],
]);

/** All of them, in the order of their numbers. */
const talents = pages.flatMap((nodes, page) =>
  nodes.map(([coordinates, before, frame, raises, icon, name, says]) => ({
    page,
    coordinates,
    before,
    frame,
    raises,
    icon,
    name,
    says,
    worth: ((1 - inGems) * worthOf(page)) / nodes.length,
  })),
);

/** On sale so often a week, once there are talents. */
const aWeek = (weekly_purchase: number): Partial<Written<'cfg_marketItemgene'>> => ({
  buy_lv: [1, opensAt('talents')],
  weekly_purchase,
  weekly_reply: [1, 5],
});

export default {
  cfg_talent: Object.fromEntries(
    talents.map(
      (
        { page, coordinates, before, frame, raises, icon, name, says },
        i,
      ): [number, Written<'cfg_talent'>] => [
        i + 1,
        {
          page: page + 1,
          coordinates,
          ...(before && { pre_pos: before }),
          talent_name: name,
          talent_detail: `${says}${effects.get(raises)}${frame === socket ? '，可镶嵌一枚晶片' : ''}。`,
          icon: `uiRes/nature/${icon}.png`,
          frame,
          talent_points: talentLevels,
        },
      ],
    ),
  ),

  cfg_talentGrade: join(
    talents.map(({ before, raises, worth }, i) =>
      series(100 * (i + 1) + 1, 100 * (i + 1) + talentLevels, (id): Written<'cfg_talentGrade'> => {
        const level = id % 100;
        return {
          attributes: [worthIn(raises, (worth * level) / talentLevels)],
          // no talent gets ahead of the one that leads to it
          ...(before && { front_talent: [before, level] }),
        };
      }),
    ),
  ),

  cfg_talentStone: Object.fromEntries(
    [attack, hp, defense].map((raises, page): [number, Written<'cfg_talentStone'>] => [
      talentGems[page] ?? 0,
      { attributes: [worthIn(raises, (inGems * worthOf(page)) / gemsOfPage)] },
    ]),
  ),

  cfg_marketItemgene: {
    10011: { item: [[resetBook, 1]], discount: [[diamonds, 100]], ...aWeek(2) },
    ...Object.fromEntries(
      talentGems.map((gem, page): [number, Written<'cfg_marketItemgene'>] => [
        10012 + page,
        { item: [[gem, 1]], discount: [[diamonds, 120]], ...aWeek(3) },
      ]),
    ),
  },
} satisfies Rows;
