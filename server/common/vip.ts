import type { Lookups } from '#src/Bus/Store/Lookups';
import { patrolBox } from '../../content/tables/kit/goods';
import { letters } from '../../content/tables/kit/letters';
import type { Client } from '../game/Client';
import type { PlayerRecord } from '../game/PlayerRecord';
import { announce, News } from './chat';
import { handOutBox } from './guildBoxes';
import { deliver } from './letters';
import { isTaken } from './offers';

/** Adds VIP experience. Each grade that it reaches pays its reward, and brings the guild a box. */
export function raiseVip(client: Client, experience: number): void {
  const { game, player } = client;
  const before = player.vip_grade;
  player.vip_exp += experience;
  climb(game.st, player);
  for (let grade = before + 1; grade <= player.vip_grade; grade++) {
    deliver(client, { config_id: letters.vip, goods: { items: game.st.getVipLVData(grade)?.item ?? [] } });
    handOutBox(game, player.role_id, patrolBox);
  }
  if (player.vip_grade > before)
    announce(game, player.server_id, News.vip, player.nickname, `${player.vip_grade}`);
}

/** Turns experience into grades, as far as it goes. */
export function climb(st: Lookups, player: PlayerRecord): void {
  for (;;) {
    const need = st.getVipLVData(player.vip_grade)?.exp_need ?? 0;
    if (need === 0 || player.vip_exp < need) return;
    player.vip_exp -= need;
    player.vip_grade++;
  }
}

/** Tells of a rise as it has happened; the client shows the new grade in a window. */
export const tellVip = (client: Client): void => client.push(10440001, vipOf(client));

/** By which the gift of a grade is bought, once. */
export const gradeGift = (grade: number): string => `vip gift ${grade}`;

/** A player's grade, his experience in it, and the grades whose gift he has bought. */
export function vipOf(client: Client) {
  const { vip_grade: level, vip_exp: exp } = client.player;
  const grades = [...client.game.st.getAllVipLVData().values()].map(({ lvl }) => lvl);
  return { level, exp, gift_list: grades.filter((grade) => isTaken(client, gradeGift(grade), 'ever')) };
}
