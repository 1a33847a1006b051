import type { Rows, Written } from '#src/Its/tables';
import { type BodyName, borrowed } from './kit/bodies';
import { bossDrops } from './kit/bossDrops';
import { victoryMaterials, victoryShare } from './kit/crews';
import { enemy } from './kit/enemies';
import { join } from './kit/series';

/** Who waits for each class, and what he said at work. */
const people: readonly (readonly [name: string, says: string, body: BodyName])[] = [
  ['房东', '该交租了。', 'landlord'],
  ['理发师', '低头。', 'barber'],
  ['修表匠', '下周来取。', 'watchmaker'],
  ['钢琴老师', '从头再来。', 'pianoTeacher'],
  ['图书管理员', '请安静。', 'librarian'],
];

/** They live above each other, each some levels higher than the last. */
const floors = [...'一二三四五六七八九十', '十一', '十二', '十三', '十四'];
const levelOf = (floor: number) => 4 + 8 * floor;
/** A crater, and the apron of the world bosses. */
const grounds = [404301, 404302];

const rows = people.flatMap(([name, says, body], i) =>
  floors.map((word, index) => {
    const [classId, floor] = [i + 1, index + 1];
    const lv = levelOf(floor);
    const monster: Written<'cfg_monster'> = {
      monstername: `${word}楼${name}`,
      monstertype: 3,
      ...borrowed(body),
      lv,
      desc: `「${says}」`,
      mon_attribute: enemy('boss', lv),
      show_blood: 4,
    };
    const monsterId = 760000 + 100 * classId + floor;
    const drop = 102016 + 14 * classId + floor;
    const copy: Written<'cfg_instanceBossPerson'> = {
      name: monster.monstername,
      classify: classId,
      lv: [floor === 1 ? 1 : 3, lv],
      monster_id: [monsterId],
      map_boss_id: grounds[index % grounds.length] ?? 404301,
      expend: [[22000 + classId, 1]],
      award: [drop],
      blood_num: 4,
      time: 40,
    };
    const drops = bossDrops(
      lv,
      victoryMaterials.personal.map((item) => [item, victoryShare.personal]),
      [1001, 1002],
      { classId, leavesGear: false },
    );
    return {
      monsters: { [monsterId]: monster },
      copies: { [222000 + 100 * classId + floor]: copy },
      drops: { [drop]: drops },
    };
  }),
);

export default {
  cfg_monster: join(rows.map(({ monsters }) => monsters)),
  cfg_instanceBossPerson: join(rows.map(({ copies }) => copies)),
  cfg_drop: join(rows.map(({ drops }) => drops)),
} satisfies Rows;
