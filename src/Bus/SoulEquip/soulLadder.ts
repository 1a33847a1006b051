import { Ladder } from '../Common/growth/Ladder';
import type { ConfigTables, Id } from '../Store/ConfigTables';

/** Levels of a soul machine. What is fed fills a level up. */
export const soulLadder = new Ladder('cfg_soulmachinestrengthen', {
  gives: (row) => row.attributes,
  price: () => [],
});

/** Levels that the skills of a machine have reached on a row; those that still sleep are missing. */
export function soulSkills(tables: ConfigTables, id: Id): Map<number, number> {
  const skills = new Map<number, number>();
  let { now } = soulLadder.at(tables, id);
  while (now) {
    const [[skill = 0, level = 0] = []] = now.skill_lv ?? [];
    if (skill && !skills.has(skill)) skills.set(skill, level);
    now = soulLadder.at(tables, now.id - 1).now;
  }
  return skills;
}
