import type { Client } from '../game/Client';
import { meets } from './standing';

/** Rows of `cfg_functionopen` that parties and the team trial hang on. */
export const partyFunction = 391805;
export const trialFunction = 380906;

/** Tells whether a player's heroes have reached the level that a function of `cfg_functionopen` opens at. */
export function isOpen({ game, player }: Pick<Client, 'game' | 'player'>, func_id: number): boolean {
  const limit = game.st.getFuncOpenLvLimit(func_id);
  return limit !== undefined && meets(player, limit);
}
