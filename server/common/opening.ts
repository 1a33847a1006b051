import type { Client } from '../game/Client';
import { heroesFrom } from './standing';

/** Tells whether a player's heroes have reached the level that a function of `cfg_functionopen` opens at. */
export function isOpen({ game, player }: Pick<Client, 'game' | 'player'>, func_id: number): boolean {
  const [heroes, level] = game.st.getFuncOpenLvLimit(func_id) ?? [];
  if (heroes === undefined || level === undefined) return false;
  return heroesFrom(player, level) >= heroes;
}
