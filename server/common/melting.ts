import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { GoodsRecord, HeroRecord } from '../game/PlayerRecord';
import { part } from '../game/part';
import { Deed, happened } from './deeds';
import { piecesOf } from './worn';

declare module '../game/part' {
  interface PlayerParts {
    melting: { level: number; experience: number };
  }
}

/** The furnace that melts what nobody wears. */
export const meltingOf = part('melting', { level: 1, experience: 0 });

/** Gear that would make no hero stronger. */
export function isSpare({ player, game: { st } }: Client, { base_id, score }: GoodsRecord): boolean {
  const { melting, parts } = st.getEquipItem(base_id) ?? {};
  const isWorse = ({ id }: HeroRecord) =>
    piecesOf(player, id).some((worn) => worn.pos === parts && worn.score >= score);
  return Boolean(melting) && player.heroes.every(isWorse);
}

/** Heats the furnace with pieces of gear, which are no longer anywhere else, and raises it as far as that goes. */
export function melt(client: Client, pieces: readonly Pick<GoodsRecord, 'base_id'>[]): void {
  const { player, game } = client;
  const furnace = meltingOf(player);
  for (const { base_id } of pieces) {
    const { melting } = game.st.getEquipItem(base_id) ?? {};
    if (!melting) throw new Refusal(ErrorCode.NOT_TO_USE);
    furnace.experience += melting;
  }
  if (pieces.length > 0) happened(client, Deed.melt, pieces.length);
  for (;;) {
    const needed = game.st.table.cfg_melting.rows.get(String(furnace.level))?.melting;
    if (!needed || furnace.experience < needed) return;
    furnace.experience -= needed;
    furnace.level += 1;
  }
}
