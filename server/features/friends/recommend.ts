import { socialOf } from '../../common/social';
import { topLevel } from '../../common/standing';
import type { Client } from '../../game/Client';

const most = 10;

/** Players near one's own level with whom one could make friends; who plays at the moment comes first. */
export function recommend({ game, player }: Client): number[] {
  const { friends, blocked } = socialOf(player);
  const known = new Set([player.role_id, ...friends, ...blocked]);
  const awake = new Set([...game.playing(player.server_id)].map(({ role_id }) => role_id));
  const level = topLevel(player);
  return game.players
    .ofServer(player.server_id)
    .filter(({ role_id, heroes }) => heroes.length > 0 && !known.has(role_id))
    .sort((a, b) => Math.abs(topLevel(a) - level) - Math.abs(topLevel(b) - level))
    .slice(0, most)
    .map(({ role_id }) => role_id)
    .sort((a, b) => Number(awake.has(b)) - Number(awake.has(a)));
}
