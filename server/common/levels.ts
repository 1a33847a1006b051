import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { HeroRecord } from '../game/PlayerRecord';
import { Deed, happened } from './deeds';
import { topLevel } from './standing';

/**
 * Raises a hero by one level for experience of the pool. The last step of a rank costs nothing, but nobody passes it
 * before the leader has been promoted.
 */
export function raiseLevel(client: Client, hero: HeroRecord): void {
  const { player, game } = client;
  const price = game.st.GetRoleRankExp(hero.grade);
  if (price === undefined || !game.st.GetRoleRankData(hero.grade + 1)) throw new Refusal(ErrorCode.HIGHEST);
  if (price === 0 && hero.grade >= topLevel(player)) throw new Refusal(ErrorCode.NO_PROMOTION);
  if (price > player.exper_pool) throw new Refusal(ErrorCode.NO_EXPERIENCE);
  player.exper_pool -= price;
  client.push(10020003, { exper_pool: player.exper_pool });
  grow(client, hero);
}

/** Lets the leader pass the last step of his rank: the hero with the highest level, the first of several. */
export function promote(client: Client): void {
  const { player, game } = client;
  const leader = player.heroes.find(({ grade }) => grade === topLevel(player));
  if (!leader || game.st.GetRoleRankExp(leader.grade) !== 0) throw new Refusal(ErrorCode.BAD_REQUEST);
  if (!game.st.GetRoleRankData(leader.grade + 1)) throw new Refusal(ErrorCode.HIGHEST);
  grow(client, leader);
}

function grow(client: Client, hero: HeroRecord): void {
  hero.grade++;
  client.push(10020005, { hero_info: { hid: hero.id, grade: hero.grade } });
  happened(client, Deed.raiseHero);
}
