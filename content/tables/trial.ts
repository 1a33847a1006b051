import type { Rows, Written } from '#src/Its/tables';
import { type BodyName, bodies, borrowed } from './kit/bodies';
import { enemy, sharedBoss } from './kit/enemies';
import { refitBoxes } from './kit/goods';
import { hordeEnemy } from './kit/horde';
import { list } from './kit/list';
import { join } from './kit/series';

/** Somebody who waits for an exam, what it takes with him, and what there is to know or hear. */
type Target = readonly [body: BodyName, task: string, desc: string];

/** The nine exams of 石磊: an ordinary enemy with his men, a horde, and a boss. */
const exams: readonly (readonly [name: string, says: string, ...targets: Target[]])[] = [
  [
    '报到',
    '名字写大一点！',
    ['security', '绕过门口的保安', '「证件拿出来。拿近一点。」'],
    ['walker', '点完这一队的名', '排得很直，没有一个答到。'],
    ['keeper', '向看守报到', '「没有票，不许进。」'],
  ],
  [
    '负重',
    '背上锅再跑！',
    ['loader', '从搬运机手里抢背包', '力气很大，就是分不清人和货。'],
    ['porter', '卸下这一车人', '肩上的箱子三十年没放下过。'],
    ['driver', '拦下司机', '「往里走，后面还有人。」'],
  ],
  [
    '射击',
    '打靶子，别打我！',
    ['patrol', '压住巡逻兵的火力', '子弹还有很多，打得也不省。'],
    ['stinger', '打完一整排蝎子', '尾巴比你的枪准，离远一点打。'],
    ['meterReader', '打掉抄表员', '「有人在家吗？」'],
  ],
  [
    '急救',
    '先止血，再喊疼！',
    ['carrier', '抢回水和绷带', '一人两桶，一滴没洒过。'],
    ['rat', '赶走药箱里的老鼠', '止痛片吃多了，打它也不躲。'],
    ['surveyor', '抬走勘测队长', '「退后，正在测量。」'],
  ],
  [
    '排雷',
    '脚别乱放！',
    ['sentry', '关掉哨戒机', '开关在背后，它不让人看背后。'],
    ['sweeper', '清掉路上的清扫机', '见到什么扫什么，地雷也扫。'],
    ['marshaller', '拆掉引导机', '「请保持间距。」'],
  ],
  [
    '夜行',
    '灯关了也得走直线！',
    ['lightsOut', '摸黑找到熄灯人', '听见脚步停了，他就在你旁边。'],
    ['hound', '别让狗叫起来', '一只叫了，就全都叫了。'],
    ['pilot', '跟上引水员', '「跟着灯走。」'],
  ],
  [
    '协同',
    '一个人抬不动！',
    ['welder', '合力掀翻焊接机', '别盯着火花看，它等的就是这个。'],
    ['crab', '背靠背打退蟹群', '壳硬，肚子软，先翻过来。'],
    ['forester', '围住护林员', '「别踩，刚种的。」'],
  ],
  [
    '断后',
    '你们先走，我最后！',
    ['brute', '挡住辐射巨怪', '它不快，只是不停。'],
    ['walker', '守到最后一个人过去', '很多，很慢，后面还有。'],
    ['purser', '送走乘务长', '「请回到座位。」'],
  ],
  [
    '毕业',
    '汤在锅里，考完来喝！',
    ['patrol', '走过仪仗队', '步子一样齐，枪口也一样齐。'],
    ['hound', '追上毕业证', '证在它嘴里，跑直线的追不上。'],
    ['teacher', '向班主任敬礼', '「安静，点名。」'],
  ],
];

/** Hero level for which an exam is made. */
const levelOf = (n: number) => 33 + 5 * n;
/** So many come with somebody stronger, and so many in a horde. */
const [men, horde] = [3, 15];
/** Squads that bring a boss down in so many seconds. */
const crew = { seats: 3, seconds: 60 };
/** Seconds for S, A, B, C and D, and what they bring. */
const limits = [180, 240, 330, 450, 600];
const boxes = [6, 5, 4, 3, 2];
/** The ring of the yard, for reports and for bosses. */
const [ring, bossRing] = [405110, 405111];

/**
 * Those who stand at the places of the yard are known by the exam and their place in it. They only stand there: who
 * fights in their stead comes after them.
 */
const first = (n: number) => 750001 + 10 * n;
const firstTarget = (n: number) => 225091 + 10 * n;

function monsters(n: number, targets: readonly Target[]): Record<number, Written<'cfg_monster'>> {
  const [leader, crowd, chief] = targets;
  if (!leader || !crowd || !chief) return {};
  const lv = levelOf(n);
  const id = first(n);
  const row = ([body, , desc]: Target, monstertype: number) => ({
    monstername: bodies[body].name,
    monstertype,
    ...borrowed(body),
    lv,
    desc,
  });
  const strong = { mon_attribute: enemy('elite', lv, 4, 1.2) };
  const weak = { mon_attribute: enemy('walker', lv, 4, 1.2) };
  const many = { mon_attribute: hordeEnemy(lv, 1) };
  return {
    [id]: row(leader, 3),
    [id + 1]: row(crowd, 3),
    [id + 2]: { ...row(chief, 3), mon_attribute: sharedBoss(lv, crew), show_blood: 5 },
    [id + 3]: { ...row(leader, 2), ...strong },
    [id + 4]: { ...row(leader, 1), ...weak },
    [id + 5]: { ...row(crowd, 1), ...many },
  };
}

function targetRows(
  n: number,
  targets: readonly Target[],
): Record<number, Written<'cfg_instanceBossTrialspass'>> {
  const id = first(n);
  const fights: readonly Omit<Written<'cfg_instanceBossTrialspass'>, 'target_explain'>[] = [
    {
      target_type: 2,
      monster_num: 1 + men,
      map_boss_id: ring,
      boss_id: list([id, 0], [id + 3, 1], [id + 4, men]),
    },
    {
      target_type: 3,
      monster_num: horde,
      map_boss_id: ring,
      boss_id: list([id + 1, 0], [id + 5, horde]),
    },
    { target_type: 1, monster_num: 100, map_boss_id: bossRing, boss_id: list([id + 2, 1]), blood_num: 5 },
  ];
  return Object.fromEntries(
    fights.map((fight, i) => [firstTarget(n) + i, { ...fight, target_explain: targets[i]?.[1] ?? '' }]),
  );
}

/** Nine exams in the training yard, one after the other. */
export default {
  cfg_monster: join(exams.map(([, , ...targets], i) => monsters(i + 1, targets))),
  cfg_instanceBossTrialspass: join(exams.map(([, , ...targets], i) => targetRows(i + 1, targets))),
  cfg_instanceBossTrials: Object.fromEntries(
    exams.map(([name, says], i) => [
      i + 1,
      {
        pass_name: `第${'一二三四五六七八九'[i]}考·${name}`,
        icon: `exam_${i + 1}`,
        layer_describe: `[t=color:#FCD035]${name}[/t]<br>石磊：「${says}」`,
        pass_id: [0, 1, 2].map((target) => firstTarget(i + 1) + target),
        pass_time: limits.at(-1) ?? 0,
        map_safety_id: 405101 + i,
        layer_time: limits.map((limit, grade): [number, number] => [grade + 1, limit]),
        layer_award: boxes.map((amount): [number, number] => [refitBoxes, amount]),
        layer_condition: [1, limits[0] ?? 0],
        trusteeship_open: 3,
      },
    ]),
  ),
} satisfies Rows;
