import type { Share } from '../../common/bosses/BossNews';
import { type Guild, guildOf } from '../../common/guilds';
import type { Game } from '../../game/Game';

/** What a guild has done to a boss. */
export interface GuildShare {
  readonly guild: Guild;
  hurt: number;
  /** How many of its members have fought. */
  people: number;
}

/** The guilds of all who have hurt a boss; which did most is first. */
export function rankGuilds(game: Game, shares: readonly Share[]): GuildShare[] {
  const all = new Map<number, GuildShare>();
  for (const { role_id, hurt } of shares) {
    const guild = guildOf(game, role_id);
    if (!guild || hurt === 0) continue;
    const share = all.get(guild.id) ?? { guild, hurt: 0, people: 0 };
    all.set(guild.id, share);
    share.hurt += hurt;
    share.people++;
  }
  return [...all.values()].sort((a, b) => b.hurt - a.hurt);
}

/** The same as messages tell it. */
export const rankRecord = ({ guild: { name }, people: people_num, hurt }: GuildShare) => ({
  name,
  people_num,
  hurt,
});
