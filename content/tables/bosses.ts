import type { Rows, Written } from '#src/Its/tables';
import { type BodyName, borrowed } from './kit/bodies';
import { sharedBoss } from './kit/enemies';
import { list } from './kit/list';

/** A boss whom several squads fight; it says what it said at work. */
const boss = (
  monstername: string,
  says: string,
  body: BodyName,
  lv: number,
  players: number,
  seconds: number,
): Written<'cfg_monster'> => ({
  monstername,
  monstertype: 3,
  ...borrowed(body),
  lv,
  desc: `「${says}」`,
  mon_attribute: sharedBoss(lv, players, seconds),
  show_blood: 5,
});

export default {
  cfg_monster: {
    730001: { ...boss('播音员', '现在播送寻人启事。', 'announcer', 30, 10, 300), show_isable: 1 },
  },

  cfg_instanceBossSect: {
    1: {
      boss_name: '播音员',
      boss_id: [[730001, 1]],
      map_id: 404301,
      intance_type: 12,
      resurrection: '20:00',
      join_award: [1101],
      rank_award: list([1, 1102], [2, 1102], [3, 1101]),
      kill_award: [1102],
    },
  },
} satisfies Rows;
