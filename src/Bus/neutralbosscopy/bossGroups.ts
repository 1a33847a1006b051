import type { IT_instanceBossDps } from '#tables';

/** Bosses of one level, who stand in one row of the list; the first one speaks for all. */
export interface BossGroup {
  readonly first: IT_instanceBossDps;
  readonly copies: readonly number[];
  /** The squad may fight there. */
  readonly isOpen: boolean;
}

/** The highest group, and how many closed ones are shown. */
const [highest, ahead] = [19, 2];

/** Groups the bosses of the server's list; at the third group that is closed the list ends. */
export function bossGroups(
  rows: readonly IT_instanceBossDps[],
  isMet: (row: IT_instanceBossDps) => boolean,
): BossGroup[] {
  const groups: BossGroup[] = [];
  for (let level = 1; level <= highest; level++) {
    const members = rows.filter(({ instance_lv }) => instance_lv === level);
    const [first] = members;
    if (!first) continue;
    const isOpen = isMet(first);
    if (!isOpen && groups.filter((group) => !group.isOpen).length === ahead) break;
    groups.push({ first, isOpen, copies: members.map(({ id }) => id) });
  }
  return groups;
}
