import type { Client } from '../game/Client';
import { topLevel } from './standing';

/** Adds experience to the pool. What it can't hold at the level of the best hero is lost. */
export function fillPool(client: Client, more: number): void {
  const { player } = client;
  player.exper_pool = Math.max(player.exper_pool, Math.min(player.exper_pool + more, mostOf(client)));
  client.push(10020003, { exper_pool: player.exper_pool });
}

/** How much experience would still fit. Without end once nobody can grow any more: nobody minds what is lost. */
export function roomIn(client: Client): number {
  return canGrow(client) ? Math.max(0, mostOf(client) - client.player.exper_pool) : Infinity;
}

/** Whether experience is still of use to some hero. */
export const canGrow = ({ player, game }: Client): boolean =>
  player.heroes.some(({ grade }) => game.st.GetRoleRankData(grade + 1));

const mostOf = ({ game, player }: Client): number => game.st.GetRoleRankLimit(topLevel(player)) ?? 0;
