import type { Client } from '../game/Client';
import { topLevel } from './standing';

/** Adds experience to the pool. What it can't hold at the level of the best hero is lost. */
export function fillPool(client: Client, more: number): void {
  const { player } = client;
  player.exper_pool = Math.max(player.exper_pool, Math.min(player.exper_pool + more, mostOf(client)));
  client.push(10020003, { exper_pool: player.exper_pool });
}

export function isPoolFull(client: Client): boolean {
  return client.player.exper_pool >= mostOf(client);
}

const mostOf = ({ game, player }: Client): number => game.st.GetRoleRankLimit(topLevel(player)) ?? 0;
