import type { Client } from '../game/Client';
import { meets } from './standing';

/** Tells whether a player's heroes have reached the level that a function of `cfg_functionopen` opens at. */
export function isOpen({ game, player }: Pick<Client, 'game' | 'player'>, func_id: number): boolean {
  const limit = game.st.getFuncOpenLvLimit(func_id);
  return limit !== undefined && meets(player, limit);
}
