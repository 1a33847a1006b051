import type { Rows, Written } from '#src/Its/tables';
import { type BodyName, bodies, borrowed } from './kit/bodies';
import { blade, coat } from './kit/bossDrops';
import { crews } from './kit/crews';
import { sharedBoss } from './kit/enemies';
import { stoneItem } from './kit/energyStones';
import { firstKind, kinds } from './kit/genes';
import { shards } from './kit/goods';
import { gearItem, opensAt, tierOf } from './kit/growth';
import { list } from './kit/list';

/** Where somebody still works: the number of its picture, and what he says. */
type Shop = readonly [name: string, picture: number, ...people: (readonly [BodyName, says: string])[]];

/** From the lowest to the highest; who works there by night is stronger. */
const shops: readonly Shop[] = [
  ['老街', 1, ['tailor', '手抬高。'], ['cobbler', '哪只脚？']],
  ['影院', 2, ['projectionist', '安静，开演了。']],
  ['眼镜店', 3, ['optometrist', '看最下面一行。']],
  ['奶站', 4, ['milkman', '空瓶放门口。']],
  ['锁铺', 5, ['locksmith', '换把锁就好。']],
  ['后厨', 6, ['dishwasher', '盘子给我。']],
  ['搬家公司', 7, ['mover', '轻放。']],
  ['宠物诊所', 8, ['vet', '按住它。']],
  ['气象站', 9, ['weatherman', '今天有雨。']],
  ['礼堂', 10, ['weddingHost', '请新人入场。']],
  ['操场', 11, ['sportsTeacher', '再跑一圈。']],
  ['裁缝铺·夜班', 12, ['nightTailor', '手抬高。']],
  ['修鞋摊·夜班', 13, ['nightCobbler', '哪只脚？']],
  ['影院·夜场', 2, ['nightProjectionist', '安静，开演了。']],
  ['眼镜店·夜班', 3, ['nightOptometrist', '看最下面一行。']],
  ['奶站·夜班', 4, ['nightMilkman', '空瓶放门口。']],
  ['锁铺·夜班', 5, ['nightLocksmith', '换把锁就好。']],
  ['后厨·夜班', 6, ['nightDishwasher', '盘子给我。']],
  ['搬家公司·夜班', 7, ['nightMover', '轻放。']],
];

/** Where they are fought, in turn. */
const grounds = [404301, 404302, 404303, 405111];

const bosses = shops.flatMap(([shop, picture, ...people], i) =>
  people.map(([body, says]) => ({ shop, picture, group: i + 1, lv: 25 + 5 * i, body, says })),
);

export default {
  cfg_monster: Object.fromEntries(
    bosses.map(({ lv, body, says }, i): [number, Written<'cfg_monster'>] => [
      720001 + i,
      {
        monstername: bodies[body].name,
        monstertype: 3,
        ...borrowed(body),
        lv,
        desc: `「${says}」`,
        mon_attribute: sharedBoss(lv, crews.neutral),
        show_blood: 5,
      },
    ]),
  ),

  cfg_instanceBossDps: Object.fromEntries(
    bosses.map(({ shop, picture, group, lv }, i): [number, Written<'cfg_instanceBossDps'>] => [
      224001 + i,
      {
        instance_lv: group,
        instance_name: shop,
        src: `uiRes/neutralBossCopy/group_${picture}.png`,
        boss_id: [720001 + i],
        map_boss_id: grounds[i % grounds.length] ?? 404301,
        // who runs ahead alone doesn't pull his squad along
        lvl_limit: [group === 1 ? 1 : 3, lv],
        gene_show: [0, 1, 2].map((place) => [firstKind + ((i + 3 * place) % kinds), 1, 1]),
        item_show: list(
          [shards, 1],
          [gearItem(tierOf(lv), 5, blade), 1],
          lv < opensAt('stones')
            ? [gearItem(tierOf(lv), 3, coat), 1]
            : [stoneItem((i % 10) + 1, (i % 3) + 1, 3), 1],
        ),
        blood_num: 5,
        award: [],
      },
    ]),
  ),
} satisfies Rows;
