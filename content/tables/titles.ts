import type { Rows } from '#src/Its/tables';
import { points, worth } from './kit/growth';
import { eventDays, titles } from './kit/titles';

/** Half of what titles give comes from all that somebody has, half from the one that he wears. */
const half = (level: number) => points('titles', level) / 2;
const levels = titles.map(({ level }) => level).sort((a, b) => a - b);
/** Without what a first title gives too little of. */
const gains = (points: number) => worth(points).filter(([, value]) => value > 0);
const before = (level: number) => levels.findLast((other) => other < level) ?? 0;

export default {
  cfg_title: Object.fromEntries(
    titles.map(({ id, type, level, says, goal }) => [
      id,
      {
        title_type: type,
        title_path: `uiRes/epithet/title_${id}.png`,
        activation_attributes: gains(half(level) - half(before(level))),
        wear_attributes: gains(half(level)),
        title_access: [`有角色升到${level}级`, says, ...(goal.daily ? [`保留${eventDays}天`] : [])].join(','),
      },
    ]),
  ),
} satisfies Rows;
