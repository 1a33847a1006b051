import type { Client } from '../game/Client';
import { topLevel } from './standing';

/** Adds experience to the pool. What it can't hold at the level of the best hero is lost. */
export function fillPool(client: Client, more: number): void {
  const { player } = client;
  player.exper_pool = Math.max(player.exper_pool, Math.min(player.exper_pool + more, mostOf(client)));
  client.push(10020003, { exper_pool: player.exper_pool });
}

/** Whether more would be lost. Once nobody can grow any more, nobody minds. */
export function isPoolFull(client: Client): boolean {
  const { player, game } = client;
  const canGrow = player.heroes.some(({ grade }) => game.st.GetRoleRankData(grade + 1));
  return canGrow && player.exper_pool >= mostOf(client);
}

const mostOf = ({ game, player }: Client): number => game.st.GetRoleRankLimit(topLevel(player)) ?? 0;
